/*
 * Shows a card that opens the list of absences when a group has been called today but not yet
 * notified. A tap checks the groups again and either explains what is still to do or moves on.
 */
import { showAlert } from '@/core/alerts';
import type { ReceiverGroup } from '@/core/common/slice';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { FontAwesome } from '@/ui/base/icons';
import { BlockCard } from '@/ui/cards/BlockCard';

const TITLE = 'Asistencia';

/** Leads to the absences of all groups, once all rolls have been called. */
export function GlobalNotice({ groups }: { groups: ReceiverGroup[] }) {
  const isUntold = (group: ReceiverGroup) =>
    Boolean(group.attendance_today) && !group.notification_absence_today;
  // Groups without students, or without a known number, are left out, so that a roll nobody can
  // call does not hold up the rest.
  const staffed = groups.filter(({ number_students = 0 }) => number_students > 0);
  const active = groups.some(isUntold);

  const open = () => {
    // This goes first: with two groups of 20 and 18 students and only one roll called, the user is
    // told to finish, though one group could already be notified.
    if (!staffed.every(({ attendance_today }) => attendance_today))
      return showAlert(
        TITLE,
        'Para notificar globalmente primero llamar asistencia de todos los grupos',
        undefined,
        'OK',
      );
    if (staffed.some(isUntold)) return navigateTo(RouteNames.ABSENCE_OF_THE_ATTENDANCES);
    showAlert(TITLE, 'Todos los grupos ya fueron notificados', undefined, 'OK');
  };

  return (
    <BlockCard
      strong
      title="Notificar Inasistencia"
      color={active ? ThemeColors.green : ThemeColors.gray}
      icon={<FontAwesome name="bell" size={35} color={ThemeColors.white} />}
      disabled={!active}
      onPress={open}
    />
  );
}
