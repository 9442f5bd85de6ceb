/*
 * Lets a teacher pick a period, edit one student's grades and save them. The period picker decides
 * which divisions are loaded, the grade list writes its edits into the store, and saving turns
 * those same divisions into submissions. The spinner replaces the list while a period loads and
 * the button while a save runs.
 */
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { useActions } from '@/core/store/actions';
import { RoundedButton } from '@/ui/base/RoundedButton';
import { Separator } from '@/ui/base/Separator';
import { Spinner } from '@/ui/base/Spinner';
import { Card, CardText } from '@/ui/cards/Card';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMounted } from '@/ui/hooks/useMounted';

import { Container } from '../components/Container';
import { GradeList } from '../components/GradeList';
import { PeriodPicker } from '../components/PeriodPicker';
import { SubjectHeaderCard } from '../components/SubjectHeaderCard';
import { ZundaToolbar } from '../components/ZundaToolbar';
import { refusalOf } from '../consume';
import { submissionsOf } from '../grades';
import * as ZundaActions from '../requests';
import type { StateWithZunda } from '../slice';
import { usePeriod } from '../usePeriod';

const TITLE = 'Evaluaciones';

/** The teacher changes the grades of one student. */
export function GradeEntry() {
  const { submitEvaluations } = useActions(ZundaActions);
  const { nombre, codigo_matricula } = useSelector(
    ({ zunda }: StateWithZunda) => zunda.student_selected,
  );
  const divisions = useSelector(({ zunda }: StateWithZunda) => zunda.evaluations_detail);
  const { period, loading, choose } = usePeriod();
  const mounted = useMounted();

  const [saving, save] = useBusy(async () => {
    // Gives nothing back when the grades cannot be turned into submissions; the alert then asks
    // for numbers and no request goes out, not even for the readable ones.
    const grades = submissionsOf(divisions, codigo_matricula!);
    if (!grades) return showAlert(TITLE, 'Escribe cada nota como un número, por ejemplo 4.5');
    // The submissions run side by side and succeed or fail on their own, so some grades may be
    // saved although another was refused.
    const answers = await Promise.all(grades.map(submitEvaluations));
    // Only the first failure in the order of the submissions is reported: of success, fail, fail
    // the second answer supplies the message. The check for mounted keeps the alert from appearing
    // after the screen is gone.
    const failed = answers.find(({ status }) => status !== 'success');
    if (failed && mounted.current) showAlert(TITLE, refusalOf(failed));
  });

  return (
    <Container opensMenu>
      <Card>
        <ZundaToolbar intoCard label={TITLE} />
        <CardText label="Estudiante" value={nombre || 'Nombre del Estudiante'} />
        <SubjectHeaderCard />
        <PeriodPicker period={period} onChoose={choose} />
      </Card>
      {loading ? <Spinner /> : <GradeList />}
      <Separator height={20} />
      {saving ? <Spinner size="large" /> : <RoundedButton label="GUARDAR" handleClick={save} />}
    </Container>
  );
}
