import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';

import { emit } from '@/core/announcements';
import { instanceOrNone, sameInstance } from '@/core/session/instances';
import type { ModuleInstance } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';

import { useMounted } from './useMounted';

interface Module {
  route: string;
  /** For a module that exists several times. */
  instance?: ModuleInstance;
  /** What the server calls the module's items. */
  receiver: string;
  /** The module's badge counter, when it has one of its own. */
  counter?: string;
}

/**
 * Gives the step that tells the server that the user has seen a module, and then brings the badges
 * up to date. A screen runs it when it opens or when its list has come; one that lies under another
 * screen, as below what a notification has opened, tells it when it first has the focus.
 */
export function useMenuViewed({ route, instance, receiver, counter }: Module) {
  const { getState } = useStore<CoreState>();
  const { postInteractionSocial, getNotificationsCount } = useActions();
  const mounted = useMounted();

  const tell = useCallback(async () => {
    const item = getState().menu_availables.find(
      (each) =>
        each.route === route && (instance === undefined || sameInstance(each.instance, instance)),
    );
    if (!item) return;
    await postInteractionSocial(item.id, true, 'VIEWED_MENU', receiver);
    if (counter) await getNotificationsCount(counter, instanceOrNone(instance));
    if (mounted.current) emit('notificationCountReload');
  }, [
    route,
    instance,
    receiver,
    counter,
    getState,
    postInteractionSocial,
    getNotificationsCount,
    mounted,
  ]);

  const wasSeen = useRef(false);
  const isWaiting = useRef(false);
  useFocusEffect(
    useCallback(() => {
      wasSeen.current = true;
      if (isWaiting.current) void tell();
      isWaiting.current = false;
    }, [tell]),
  );

  return useCallback(async () => {
    if (wasSeen.current) await tell();
    else isWaiting.current = true;
  }, [tell]);
}
