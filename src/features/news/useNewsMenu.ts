/*
 * Supplies what the screens need to decide who may edit a news item and to carry out deletion or
 * reporting. Deletion runs from the menu through a confirmation to the request, then to a delayed
 * alert whose closing refreshes the list and leaves the page. Reporting follows the same path
 * without the delay or the leaving.
 */
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { confirm, showAlert } from '@/core/alerts';
import { emit } from '@/core/events';
import { sameId } from '@/core/lists';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';
import type { ModuleDisplayName } from '@/core/school/types';
import type { CoreState } from '@/core/store';
import { useBusy } from '@/ui/useBusy';
import { useMay } from '@/ui/useMay';

import { NewsPermissions } from './permissions';
import * as NewsRequests from './requests';
import type { OpenNews } from './slice';

// The result must not come while the question is still closing.
const CLOSING = 1000;

/** What those who may change a news item can do with it. */
export function useNewsEditing(item: OpenNews, names: ModuleDisplayName, onDeleted: () => void) {
  // Optional in practice: without it, `leave` announces the change with a `boardChanged` event
  // instead.
  const { reload_index } = useParams<{ reload_index: () => void }>();
  const { deleteNews } = useActions(NewsRequests);
  const { name_plural, name_singular } = names;

  // An item without an id ends here before any request. `leave` is only built at this point; it
  // runs when the success alert is closed, refreshing the list before `onDeleted`.
  const [deleting, remove] = useBusy(async () => {
    if (item.id === undefined) return;
    const { status } = await deleteNews(item.id);
    const leave = () => {
      if (reload_index) reload_index();
      else emit('boardChanged', RouteNames.NEWS);
      onDeleted();
    };
    // The failure tuple has one entry, so `onClose` is undefined and the user stays on the item.
    const [message, onClose] =
      status === 'success'
        ? [`La ${name_singular} se ha eliminado con exito`, leave]
        : [`No se ha podido eliminar la ${name_singular}`];
    // The timer is not awaited: the callback ends first and the alert follows 1000 ms later.
    setTimeout(() => showAlert(name_plural, message, onClose), CLOSING);
  });

  const menu = [
    {
      title: 'Editar',
      // Compared with undefined and not by truthiness, so an id of 0 would still open the form.
      onPress: () =>
        item.id !== undefined && navigateTo(RouteNames.NEWS_CREATE, { newobject: item }),
    },
    {
      title: 'Eliminar',
      onPress: () =>
        confirm('Media', '¿Esta seguro que desea eliminar este contenido?', () => void remove()),
    },
  ];
  return { deleting, menu };
}

/** Some users may change every item. */
export const useMayEditAll = () => useMay(NewsPermissions.CAN_EDIT_ALL_NEWS);

/** Whether the user has written the item. */
export const useIsAuthor = ({ created_by }: OpenNews) =>
  useSelector(({ user }: CoreState) => sameId(created_by, user.profile.id));

/** Reports the item to the school, once the user is sure. */
export function useNewsReport({ id }: OpenNews, { key, name_plural }: ModuleDisplayName) {
  const { reportContent } = useActions();
  // Either outcome ends in an alert; only its text depends on `isError`.
  const report_content = async () => {
    if (id === undefined) return;
    const { isError } = await reportContent(id, key);
    showAlert(
      name_plural,
      isError ? 'error al reportar publicación' : 'Se ha reportado la pubicación',
    );
  };
  return () =>
    confirm('Chat', '¿Seguro que desea reportar esta publicación?', () => void report_content());
}
