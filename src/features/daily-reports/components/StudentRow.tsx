/*
 * Draws a student as a card with one button to write or edit today's report and another for the
 * history. The `hasReport` prop settles the label and whether the card and the name can be
 * pressed, but not what opens. Pressing the first button asks the server again, the answer goes
 * through the slice, and the store as it then stands decides between a new report and an edit.
 */
import { StyleSheet, Text } from 'react-native';
import { useStore } from 'react-redux';

import { agrees, tellFailure } from '@/core/alerts';
import { DailyReportsPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { PhotoCard } from '@/ui/cards/PhotoCard';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useStillHere } from '@/ui/hooks/useStillHere';

import * as DailyReportsActions from '../requests';
import type { ReportStudent } from '../requests';
import { hasReportToday, type StateWithDailyReports } from '../slice';

const UNCHECKED =
  'No hemos podido comprobar si un colega ha escrito hoy sobre el estudiante. ¿Quieres continuar de todas formas?';

interface Props {
  student: ReportStudent;
  /** Somebody has written today's report, which can be edited. */
  hasReport: boolean;
  disabled: boolean;
}

/** A student, with today's report and those before. */
export function StudentRow({ student, hasReport, disabled }: Props) {
  const { name_singular } = useMenuNames(RouteNames.DAILY_REPORTS);
  const { getReports, setChildrenActive } = useActions(DailyReportsActions);
  const { getState } = useStore<StateWithDailyReports>();
  const maySee = useMay(DailyReportsPermissions.CAN_SEE_REPORTS);
  const isStillHere = useStillHere();
  const { id } = student;
  const write = () => navigateTo(RouteNames.DAILY_REPORTS_DO_REPORT, { student_id: id, student });
  // The edit screen gets no student object here. `editedReport` finds the report through the
  // active student in the store, so that has to be set before the navigation.
  const edit = () => {
    setChildrenActive(id);
    navigateTo(RouteNames.DAILY_REPORTS_DO_REPORT, { student_id: id, edit: true });
  };
  /** A colleague can have written about the student since the list was loaded. */
  const [opening, open] = useBusy(async () => {
    // Without the permission nothing is asked: `answer` stays undefined, passes the checks below,
    // and the reports already in the store decide.
    const answer = maySee ? await getReports({ student_id: id }) : undefined;
    // The wait leaves time to go elsewhere, and a navigation after that would pull the user away
    // from the new place.
    if (answer?.status === 'late' || !isStillHere()) return;
    if (answer?.status === 'fail') {
      // An expired failure ends here with a message. After any other the user may go on, and the
      // choice then rests on the older reports.
      if (answer.cause === 'expired') return tellFailure(answer, name_singular);
      if (!(await agrees(name_singular, UNCHECKED))) return;
    }
    // `getState` is read after the wait because a value from the render would predate the answer.
    // If a colleague wrote at 9:00 and the list is from 8:50, `hasReport` is still false, yet this
    // opens the edit.
    if (hasReportToday(getState().daily_reports.data, id)) edit();
    else write();
  });
  const openHistory = () =>
    navigateTo(RouteNames.DAILY_REPORTS_SHOW_REPORT, {
      child_id: id,
      show_calendar: true,
      student,
    });
  const name = fullName(student);
  const label = `${hasReport ? 'Editar' : 'Generar'} ${name_singular}`;
  // With a report present the card and the name do nothing, so an edit starts only from its
  // button.
  const begin = hasReport || disabled ? undefined : open;
  return (
    <PhotoCard avatar={student.profile?.avatar} label={`${label} de ${name}`} onPress={begin}>
      <Text onPress={begin} style={styles.name}>
        {name}
      </Text>
      <PillButton
        label={label}
        busy={opening}
        disabled={disabled || opening}
        onPress={open}
        style={styles.button}
      />
      <PillButton
        outlined
        label="Ver Historial"
        disabled={disabled}
        onPress={openHistory}
        style={styles.button}
      />
    </PhotoCard>
  );
}

const styles = StyleSheet.create({
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  button: { marginHorizontal: 0, marginTop: 4 },
});
