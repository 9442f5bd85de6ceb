/*
 * Shows the entries of the health section as cards that lead to other screens or, for the
 * questionnaire, call the function that was passed in. Reports, absent people and the reminder
 * depend on the user's permissions, while the questionnaire and the QR code are always there. The
 * reminder's card loads its own data, so nothing is asked for users who do not get that card.
 */
import { type ComponentProps, useCallback } from 'react';
import { useSelector } from 'react-redux';

import { HealthReportPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { FontAwesome } from '@/ui/base/icons';
import { BlockCard } from '@/ui/cards/BlockCard';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMay } from '@/ui/hooks/useMay';

import * as HealthActions from '../requests';

const { CAN_SEE_REPORT_TEACHER, CAN_SEE_REPORT_ADMIN, CAN_SHOW_DONT_GO, can_set_remainder_covid } =
  HealthReportPermissions;

const {
  COVID_REPORT_REPORTS,
  COVID_MY_QR,
  COVID_REPORT_USERS_CANNOT_ATTEND,
  COVID_REPORT_SETTING_REMAINDER_USER,
} = RouteNames;

interface EntryProps {
  title: string;
  icon: ComponentProps<typeof FontAwesome>['name'];
  color?: string;
  onPress: () => void;
}

const Entry = ({ icon, ...card }: EntryProps) => (
  <BlockCard {...card} icon={<FontAwesome name={icon} size={34} color={ThemeColors.white} />} />
);

/** Its colour tells whether the user has a reminder. */
function ReminderEntry() {
  const id = useSelector(({ user }: CoreState) => user.profile.id);
  const { getOwnReminder } = useActions(HealthActions);
  // The request stays the same function between renders and is made anew when the id changes.
  const { data, reload } = useAnswer(useCallback(() => getOwnReminder(id), [getOwnReminder, id]));
  // Ties the reload to the name of the screen where the reminder is set; without it the colour
  // could stay out of date after a change there.
  useBoardChanged(COVID_REPORT_SETTING_REMAINDER_USER, reload);
  // Green stands for no reminder and also for an answer that has not come yet; one entry or more
  // turns the card grey.
  return (
    <Entry
      title="Configurar recordatorio"
      icon="bell"
      color={data?.length ? ThemeColors.grayDark7 : ThemeColors.green}
      onPress={() => navigateTo(COVID_REPORT_SETTING_REMAINDER_USER)}
    />
  );
}

/** What each user can do about the health of the school. */
export function HealthMenu({ onSurvey }: { onSurvey: () => void }) {
  // Hooks must run in the same order at each render, so all four are called before any condition.
  // Joining the first two calls with `||` would skip the second for a teacher.
  const seesAsTeacher = useMay(CAN_SEE_REPORT_TEACHER);
  const seesAsAdmin = useMay(CAN_SEE_REPORT_ADMIN);
  const seesAbsent = useMay(CAN_SHOW_DONT_GO);
  const setsReminder = useMay(can_set_remainder_covid);
  return (
    <>
      <Entry title="Encuesta" icon="heartbeat" onPress={onSurvey} />
      {(seesAsTeacher || seesAsAdmin) && (
        <Entry title="Consulta" icon="users" onPress={() => navigateTo(COVID_REPORT_REPORTS)} />
      )}
      <Entry title="Mostrar QR" icon="qrcode" onPress={() => navigateTo(COVID_MY_QR)} />
      {seesAbsent && (
        <Entry
          title="No pueden asistir"
          icon="user-times"
          onPress={() => navigateTo(COVID_REPORT_USERS_CANNOT_ATTEND)}
        />
      )}
      {setsReminder && <ReminderEntry />}
    </>
  );
}
