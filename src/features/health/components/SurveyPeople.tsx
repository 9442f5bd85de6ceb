import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { HealthReportPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { rolesText } from '@/core/roles';
import type { Id } from '@/core/server/http';
import type { Child, HealthSurveyStatus } from '@/core/session/types';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { useMay } from '@/ui/hooks/useMay';

import { isOpenNow, windowsText } from '../fillWindows';
import type { HealthFillWindow } from '../requests';

import { SurveyCard } from './SurveyCard';

const { CAN_FILL_AS_COLLABORATOR, CAN_FILL_AS_STUDENT } = HealthReportPermissions;

/** The group in which a child learns, and where that is. */
const placeOf = ({ group }: Child) =>
  [group?.name, group?.headquarters?.name].filter(Boolean).join(' - ');

interface Props {
  name_plural: string;
  /** When the questionnaire can be answered. */
  windows: HealthFillWindow[];
}

/** For whom the user answers the questionnaire: for himself and for his children. */
export function SurveyPeople({ name_plural, windows }: Props) {
  const { profile, member } = useSelector(({ user }: CoreState) => user);
  const isCollaborator = useMay(CAN_FILL_AS_COLLABORATOR);
  const isStudent = useMay(CAN_FILL_AS_STUDENT);
  const { childrens = [] } = profile;

  const start = (status: HealthSurveyStatus, child_id: Id | null) => {
    if (status.poll_covid_complete_today)
      showAlert(
        name_plural,
        `Ya llenaste la encuesta y debes volver mañana en el horario habilitado. ${windowsText(windows)}`,
      );
    else if (isOpenNow(windows)) navigateTo(RouteNames.COVID_REPORT_FILL_REPORT, { child_id });
    else
      showAlert(
        name_plural,
        `Debes llenar la encuesta en el horario configurado: ${windowsText(windows)}`,
      );
  };

  const answersForSelf = isCollaborator || isStudent;
  return (
    <>
      {answersForSelf && (
        <SurveyCard
          person={profile}
          detail={rolesText(member?.roles)}
          onPress={() => start(profile, isStudent ? (profile.id ?? null) : null)}
        />
      )}
      {childrens.length > 0 && (
        <Text accessibilityRole="header" style={styles.heading}>
          Mis Hijos
        </Text>
      )}
      {childrens.map((child) => (
        <SurveyCard
          key={child.id}
          person={child}
          detail={placeOf(child)}
          onPress={() => start(child, child.id)}
        />
      ))}
      {!answersForSelf && childrens.length === 0 && <NoContent />}
    </>
  );
}

const styles = StyleSheet.create({
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_15,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
});
