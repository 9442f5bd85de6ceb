/*
 * Opens the roll call and the evaluations of the selected subject, and gets today's roll call
 * ready before the teacher goes there. On arrival, and whenever subject or group changes, the
 * stored list is emptied and then asked for again. A new day does the same unless the list already
 * carries that day's date.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { dayjs } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { Separator } from '@/ui/base/Separator';
import { Card } from '@/ui/cards/Card';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { useStable } from '@/ui/hooks/useStable';

import { Container } from '../components/Container';
import { MenuCard } from '../components/MenuCard';
import { SubjectHeaderCard } from '../components/SubjectHeaderCard';
import { Toolbar } from '../components/Toolbar';
import * as ZundaActions from '../requests';
import { PLATFORM_DAY } from '../rollCall';
import type { StateWithZunda } from '../slice';

/** A subject, from which the teacher calls the roll and enters grades. */
export function SubjectDetail() {
  const { getAbsences, setAbsencesToday, setPeriodoSelected } = useActions(ZundaActions);
  const { Nombre, CodigoAsignatura, CodigoGrupo } = useSelector(
    ({ zunda }: StateWithZunda) => zunda.assignment_selected,
  );
  // The first record's date stands for the whole list. An empty list gives undefined, which equals
  // no day, so a new day then prepares the roll call again.
  const begun = useSelector(
    ({ zunda }: StateWithZunda) => zunda.absences_today[0]?.FechaInasistencia,
  );
  const prepareRollCall = useStable(() => {
    // Another group's students must not stand under this subject.
    setAbsencesToday([]);
    // Worked out at each run and not once per screen, so that a run after midnight asks for the
    // new day. The same value is sent as first and last day, which makes a span of one day.
    const today = dayjs().format(PLATFORM_DAY);
    void getAbsences({
      codigoasignatura: CodigoAsignatura,
      codigoGrupo: CodigoGrupo,
      fechainicio: today,
      fechafinal: today,
    });
  });
  useEffect(() => prepareRollCall(), [CodigoAsignatura, CodigoGrupo, prepareRollCall]);
  // A list dated yesterday is emptied and asked for again. One that already bears today's date is
  // kept, since emptying it would drop what has been entered in it.
  useNewDay(() => {
    // The roll call can have begun anew by itself.
    if (begun !== dayjs().format(PLATFORM_DAY)) prepareRollCall();
  });

  const openEvaluations = () => {
    navigateTo(RouteNames.ZUNDA_TEACHER_EVALUATIONS);
    // 0 stands for no period, so the choice made for an earlier subject does not carry over.
    setPeriodoSelected(0);
  };
  return (
    <Container opensMenu>
      <Toolbar label={Nombre || 'Matematicas'} />
      <Separator height={20} />
      <Card styles={{ paddingBottom: 5 }}>
        <SubjectHeaderCard hidesSubject />
      </Card>
      <MenuCard
        label="Inasistencia"
        icon="calendar"
        onClick={() => navigateTo(RouteNames.ZUNDA_TEACHER_ABSENCE)}
      />
      <MenuCard label="Evaluaciones" icon="list-ul" onClick={openEvaluations} />
    </Container>
  );
}
