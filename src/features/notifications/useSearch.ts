/*
 * Ties the search field in the title to the store's switch, and filters the given notifications by
 * what is written there.
 */
import { useSelector } from 'react-redux';

import type { NotificationRecord } from '@/core/notifications/requests';
import { useActions } from '@/core/store/actions';
import { holds } from '@/core/text';
import { useOwnSearch } from '@/ui/frame/TitleSearch';

import type { StateWithNotifications } from './slice';

/** Finds notifications among those that are loaded: the school's server does not search them. */
export function useSearch() {
  const { enabledSearchNotification } = useActions();
  const enabled = useSelector(
    (state: StateWithNotifications) => state.notifications.search.enabled,
  );
  const search = useOwnSearch(enabled, enabledSearchNotification);
  return {
    search,
    // Without a search the same array comes back. A missing title or body counts as empty text,
    // not as the word "undefined".
    found: (items: NotificationRecord[]) =>
      enabled
        ? items.filter(({ title = '', body = '' }) => holds(`${title} ${body}`, search.value))
        : items,
  };
}
