import { StyleSheet, Text } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { PhotoCard } from '@/ui/cards/PhotoCard';
import { useMenuNames } from '@/ui/hooks/useModuleNames';

import * as DailyReportsActions from '../requests';
import type { ReportStudent } from '../requests';

interface Props {
  student: ReportStudent;
  /** Somebody has written today's report, which can be edited. */
  hasReport: boolean;
  disabled: boolean;
}

/** A student, with today's report and those before. */
export function StudentRow({ student, hasReport, disabled }: Props) {
  const { name_singular } = useMenuNames(RouteNames.DAILY_REPORTS);
  const { setChildrenActive } = useActions(DailyReportsActions);
  const { id } = student;
  const write = () => navigateTo(RouteNames.DAILY_REPORTS_DO_REPORT, { student_id: id, student });
  const edit = () => {
    setChildrenActive(id);
    navigateTo(RouteNames.DAILY_REPORTS_DO_REPORT, { student_id: id, edit: true });
  };
  const openHistory = () =>
    navigateTo(RouteNames.DAILY_REPORTS_SHOW_REPORT, {
      child_id: id,
      show_calendar: true,
      student,
    });
  const name = fullName(student);
  const label = `${hasReport ? 'Editar' : 'Generar'} ${name_singular}`;
  const begin = hasReport || disabled ? undefined : write;
  return (
    <PhotoCard avatar={student.profile?.avatar} label={`${label} de ${name}`} onPress={begin}>
      <Text onPress={begin} style={styles.name}>
        {name}
      </Text>
      <PillButton
        label={label}
        disabled={disabled}
        onPress={hasReport ? edit : write}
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
