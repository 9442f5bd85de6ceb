/*
 * Shows the user's notifications page by page from the store and lets the user search, open,
 * select and delete them. ask loads a page, the slice holds the records, and usePages combines
 * both into the items that the list draws. Opening an entry posts the view and navigates, while
 * ticking goes through the selection hook. Search narrows only what is drawn and leaves the pages
 * themselves as they are.
 */
import { useSelector } from 'react-redux';

import { emit } from '@/core/announcements';
import { NotificationPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { NotificationRecord } from '@/core/notifications/requests';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useBoard, useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import { NotificationListItem } from '../components/NotificationListItem';
import type { StateWithNotifications } from '../slice';
import { useNotificationSelection } from '../useNotificationSelection';
import { useSearch } from '../useSearch';

const { NOTIFICATIONS, NOTIFICATIONS_CREATE, NOTIFICATIONS_DETAIL } = RouteNames;
const TITLE = 'Notificaciones';

/** What the school has told the user; it shows the last pages at once, and then the newest. */
export function NotificationsScreen() {
  const { viewMenu, popup } = useBoard({
    route: NOTIFICATIONS,
    receiver: 'notification',
    counter: 'notification',
  });
  const mayCreate = useMay(NotificationPermissions.CAN_CREATE_NOTIFICATIONS);

  const { getNotifications, postInteractionSocial } = useActions();
  const loaded = useLoaded();
  // Returns undefined when the answer did not load, so no page is handed on and the visit to the
  // board is not reported. The first argument is not needed, as the page number alone says what to
  // ask for.
  const ask: AskPage<NotificationRecord> = async (_, page) => {
    const answer = await getNotifications(page);
    if (!loaded(answer, TITLE)) return undefined;
    // Not awaited, so the page does not wait for this report.
    void viewMenu();
    return answer.data;
  };
  // The same records that a posted view changes, so an opened entry turns to viewed without
  // loading the list again.
  const held = useSelector(({ notifications }: StateWithNotifications) => notifications);
  const pages = usePages(ask, { autoload: true, held });
  useFreshBoard(NOTIFICATIONS, pages);

  const { search, found } = useSearch();
  // While selecting, the frame gets the selection bar with its stop and remove actions, and the
  // create button is hidden.
  const { selecting, selected, select, stop, deleting, remove } = useNotificationSelection();

  // The view is posted without waiting, so the detail opens at once; the announcement follows when
  // the post has resolved.
  const open = useStable((notification_id: Id) => {
    void postInteractionSocial(notification_id, true, 'VIEWED', 'notification').then(() =>
      emit('notificationCountReload'),
    );
    // social tells the detail screen that the view is already posted, which keeps it from being
    // posted twice. pdf lets the attachment open by itself.
    navigateTo(NOTIFICATIONS_DETAIL, { notification_id, social: true, pdf: true });
  });

  return (
    <ModuleFrame
      title={TITLE}
      search={search}
      hidesHeader={search.enabled}
      selection={
        selecting && {
          title: `Seleccionar ${TITLE}`,
          onPressLeft: stop,
          onPressRight: remove,
          loading: deleting,
        }
      }
      tab={{ route: NOTIFICATIONS }}
    >
      <BoardList
        pages={pages}
        items={found(pages.items)}
        keyOf={({ id }) => String(id)}
        renderItem={({ item: { id, title, body, publication_date, viewed } }) => (
          <NotificationListItem
            id={id}
            name={title}
            msg={body}
            date={publication_date}
            viewed={viewed}
            selecting={selecting}
            selected={selected.includes(id)}
            onPress={open}
            onSelect={select}
          />
        )}
      />
      {mayCreate && !selecting && (
        <CreateButton
          label="Crear notificación"
          search={search}
          onPress={() => navigateTo(NOTIFICATIONS_CREATE)}
        />
      )}
      {popup}
    </ModuleFrame>
  );
}
