/*
 * Lists the people for whom the user can answer, and decides at each tap whether the form may
 * open. A tap first refreshes the profile, then reads today's status from the store, then checks
 * the time windows; it navigates to the form only when all of these allow it, and otherwise shows
 * an alert. The cards are drawn from the profile in the store, while the windows and the refresh
 * come from the parent.
 */
import { StyleSheet, Text } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { HealthReportPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { rolesText } from '@/core/roles';
import type { Id } from '@/core/server/http';
import type { Child } from '@/core/session/types';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import { useStillHere } from '@/ui/hooks/useStillHere';

import { isOpenNow, windowsText } from '../fillWindows';
import type { HealthFillWindow } from '../requests';
import { statusOf } from '../survey';

import { SurveyCard } from './SurveyCard';

const { CAN_FILL_AS_COLLABORATOR, CAN_FILL_AS_STUDENT } = HealthReportPermissions;

/** The group in which a child learns, and where that is. */
const placeOf = ({ group }: Child) =>
  [group?.name, group?.headquarters?.name].filter(Boolean).join(' - ');

interface Props {
  name_plural: string;
  /** When the questionnaire can be answered. */
  windows: HealthFillWindow[];
  /** Tells whether today's profile is there, which says who has answered. */
  learnProfile: () => Promise<boolean>;
}

/** For whom the user answers the questionnaire: for himself and for his children. */
export function SurveyPeople({ name_plural, windows, learnProfile }: Props) {
  const { profile, member } = useSelector(({ user }: CoreState) => user);
  const isCollaborator = useMay(CAN_FILL_AS_COLLABORATOR);
  const isStudent = useMay(CAN_FILL_AS_STUDENT);
  const { childrens = [] } = profile;
  // The handler below reads the store through getState after its await, since the profile captured
  // by the render would still be the one from before the refresh.
  const { getState } = useStore<CoreState>();

  const isStillHere = useStillHere();

  const [asking, start] = useBusy(async (child_id: Id | null) => {
    // Else somebody who has answered could do it a second time.
    const isKnown = await learnProfile();
    // The user can leave while learnProfile is running; without this test an alert or a navigation
    // would break in on another screen.
    if (!isStillHere()) return;
    // Without today's profile the status in the store may be out of date, so the form stays
    // closed.
    if (!isKnown) return showAlert(name_plural);
    // Tested before the windows, so that somebody who is done is told to come back tomorrow even
    // while a window is open. For a single window the alert ends in a text such as "06:00:00 -
    // 09:00:00"; several are joined by commas.
    if (statusOf(getState().user.profile, child_id).poll_covid_complete_today)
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
  });

  // A student answers under his own id and a collaborator under null. Whoever has both permissions
  // is taken as a student, and a student profile without an id falls back to null. NoContent
  // appears only for a user with neither permission and no children.
  const answersForSelf = isCollaborator || isStudent;
  return (
    <>
      <ConnectionErrorView loading={asking} />
      {answersForSelf && (
        <SurveyCard
          person={profile}
          detail={rolesText(member?.roles)}
          onPress={() => start(isStudent ? (profile.id ?? null) : null)}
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
          onPress={() => start(child.id)}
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
