import { useState } from 'react';
import { useSelector } from 'react-redux';

import type { NotificationRecord } from '@/core/notifications/requests';
import { useActions } from '@/core/store/actions';
import { holds } from '@/core/text';

import type { StateWithNotifications } from './slice';

/** Finds notifications among those that are loaded: the school's server does not search them. */
export function useSearch() {
  const { enabledSearchNotification } = useActions();
  const enabled = useSelector(
    (state: StateWithNotifications) => state.notifications.search.enabled,
  );
  const [value, change] = useState('');
  const clear = () => change('');
  return {
    search: {
      enabled,
      value,
      change,
      clear,
      open: () => enabledSearchNotification(true),
      close: () => {
        enabledSearchNotification(false);
        clear();
      },
    },
    found: (items: NotificationRecord[]) =>
      enabled && value
        ? items.filter(({ title = '', body = '' }) => holds(`${title} ${body}`, value))
        : items,
  };
}
