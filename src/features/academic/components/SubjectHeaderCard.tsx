import { useSelector } from 'react-redux';

import { CardText } from '@/ui/cards/Card';

import type { StateWithZunda } from '../slice';

/** The lines of a card that say which subject and group the screen is about. */
export function SubjectHeaderCard({ hidesSubject = false }: { hidesSubject?: boolean }) {
  const { Nombre, CodigoGrado, CodigoGrupo, AnoLectivo } = useSelector(
    ({ zunda }: StateWithZunda) => zunda.assignment_selected,
  );
  return (
    <>
      {!hidesSubject && <CardText label="Materia" value={Nombre || 'Nombre de la Materia'} />}
      <CardText label="Grado" value={CodigoGrado || 'Primero'} />
      <CardText label="Grupo" value={CodigoGrupo || 'Nombre del Grupo'} />
      <CardText noBorder label="Año Lectivo" value={AnoLectivo || '2020 - A'} />
    </>
  );
}
