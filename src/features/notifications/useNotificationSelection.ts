/*
 * Lets the user tick notifications and delete the ticked ones, with the ticks kept in the store
 * rather than here. The hook reads them from the slice, asks for confirmation before deleting, and
 * announces the outcome to the rest of the app.
 */
import { useSelector } from 'react-redux';

import { confirm, succeeded } from '@/core/alerts';
import { emit } from '@/core/announcements';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useBusy } from '@/ui/hooks/useBusy';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useStable } from '@/ui/hooks/useStable';

import type { StateWithNotifications } from './slice';

/** The notifications that the user ticks, and their deletion. A first tick begins the choice. */
export function useNotificationSelection() {
  const { toggleNotificationSelecting, toggleNotificationSelected, deleteNotification } =
    useActions();
  const { selecting, selected } = useSelector(
    ({ notifications }: StateWithNotifications) => notifications,
  );
  const stop = () => toggleNotificationSelecting(false);
  // `stop` is handed over only while a choice is going on.
  useHardwareBack(selecting ? stop : undefined);

  const select = useStable((id: Id) => {
    // The switch has to come before the tick, since the slice empties the ticks whenever it is
    // set.
    if (!selecting) toggleNotificationSelecting(true);
    toggleNotificationSelected(id);
  });

  const [deleting, remove] = useBusy(async () => {
    const answers = await Promise.all(selected.map((id) => deleteNotification(id)));
    emit('notificationCountReload');
    // What could not be deleted stays ticked, though it can have gone all the same.
    const failed = answers.find(({ status }) => status === 'fail');
    if (failed) emit('boardChanged', RouteNames.NOTIFICATIONS);
    // Of several failures only the first reaches `succeeded`, whose answer decides whether the
    // choice ends all the same.
    if (!failed || succeeded(failed, 'Notificaciones')) stop();
  });
  const askToRemove = () => {
    if (selected.length > 0)
      confirm(
        'Notificaciones',
        '¿Seguro que deseas eliminar las notificaciones seleccionadas?',
        () => void remove(),
      );
  };
  return { selecting, selected, select, stop, deleting, remove: askToRemove };
}
