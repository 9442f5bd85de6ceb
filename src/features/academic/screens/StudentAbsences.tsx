/*
 * Shows when the selected student missed the selected subject, for a span of days that the user
 * sets. Student and subject come from the store, while the span and the list are kept in local
 * state. Picking either day sends one request for the group and the span. The student's own row is
 * then looked up in the answer by enrolment code. Span and list change only once that row is
 * found, so a failed request leaves both as they were.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { dayjs, today } from '@/core/dates';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { NoContent } from '@/ui/base/NoContent';
import { Card, CardText } from '@/ui/cards/Card';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMounted } from '@/ui/hooks/useMounted';

import { Container } from '../components/Container';
import { LabelRow } from '../components/LabelRow';
import { PastDayField } from '../components/PastDayField';
import { SubjectHeaderCard } from '../components/SubjectHeaderCard';
import { Toolbar } from '../components/Toolbar';
import { refusalOf } from '../consume';
import { platformDate } from '../platformDate';
import * as ZundaActions from '../requests';
import { PLATFORM_DAY } from '../rollCall';
import type { StateWithZunda } from '../slice';

const TITLE = 'Inasistencia';

/** When a student was absent from the subject. */
export function StudentAbsences() {
  const { getStudentAbsences } = useActions(ZundaActions);
  const { Nombre, CodigoAsignatura, CodigoGrupo } = useSelector(
    ({ zunda }: StateWithZunda) => zunda.assignment_selected,
  );
  const student = useSelector(({ zunda }: StateWithZunda) => zunda.student_selected);
  // The selected student is a partial record and can be without this member, for example when
  // opened from the grades. The empty list keeps the mapping and the length check below working.
  const { NombreEstudiante, CodigoMatricula, Inasistencia = [] } = student;
  const [days, setDays] = useState(() => ({ first: today(), last: today() }));
  // The store's list only serves as the first value. A later answer replaces this copy and leaves
  // the student in the store as it is.
  const [absences, setAbsences] = useState(Inasistencia);
  const mounted = useMounted();

  const [loading, load] = useBusy(async (changed: Partial<typeof days>) => {
    // Only the picked end changes. With a span from the 10th to the 10th, picking the 3rd as first
    // day asks for the 3rd to the 10th, while the fields still show the old span.
    const asked = { ...days, ...changed };
    const answer = await getStudentAbsences({
      codigoasignatura: CodigoAsignatura,
      codigoGrupo: CodigoGrupo,
      fechainicio: dayjs(asked.first).format(PLATFORM_DAY),
      fechafinal: dayjs(asked.last).format(PLATFORM_DAY),
    });
    // The mounted check stands first, so that succeeded is not even called when the user has left
    // the screen before the answer came.
    if (!mounted.current || !succeeded(answer, TITLE, refusalOf(answer))) return;
    const found = answer.data.find((one) => sameId(one.CodigoMatricula, CodigoMatricula));
    if (!found) return;
    // Set together with the list, so that the two fields name the days to which the absences below
    // belong.
    setDays(asked);
    setAbsences(found.Inasistencia);
  });

  return (
    <Container opensMenu>
      <Card>
        <Toolbar intoCard label={TITLE} />
        <CardText label="Estudiante" value={NombreEstudiante || 'Nombre del Estudiante'} />
        <SubjectHeaderCard hidesSubject />
        <CardText noBorder label="Codigo Matricula" value={String(CodigoMatricula || '123456')} />
        <PastDayField
          label="Fecha de Inicio"
          day={days.first}
          disabled={loading}
          onPick={(first) => load({ first })}
        />
        <PastDayField
          label="Fecha de Fin"
          day={days.last}
          disabled={loading}
          onPick={(last) => load({ last })}
        />
      </Card>
      <LabelRow label="Faltas / Inasistencia" />
      {loading && <LabelRow label="Cargando..." />}
      {!loading &&
        absences.map((absence, index) => (
          <Card key={index}>
            <CardText label="Materia" value={Nombre || 'Nombre de la Materia'} />
            <CardText label="Fecha" value={platformDate(absence.Fecha, 'DD/MM/YYYY')} />
            <CardText
              noBorder
              noBottom
              label="Observaciones"
              value={
                absence.Observacion || 'El estudiante no se presento a clase por motivos de...'
              }
            />
          </Card>
        ))}
      {!loading && absences.length === 0 && (
        <NoContent text="El estudiante no tiene Inasistencias" />
      )}
    </Container>
  );
}
