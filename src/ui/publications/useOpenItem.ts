import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { succeeded } from '@/core/alerts';
import { emit } from '@/core/announcements';
import { navigateToBack } from '@/core/navigation';
import type { PublicationItem } from '@/core/publications/types';
import type { Id } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';

import { useHeldAgain } from '../hooks/useHeldAgain';
import { useLoad } from '../hooks/useLoad';
import { useMounted } from '../hooks/useMounted';
import { useStable } from '../hooks/useStable';

interface Options<Item> {
  /** Without one, the item that was open before stays. */
  id?: Id;
  /** The open item of the board, as the store holds it. */
  held: Partial<Item>;
  /** Asks for an item, which the store then holds. */
  load: (id: Id) => Promise<Outcome<{ id: Id }>>;
  /** What the server calls the board's items, to which it counts the views. */
  receiver: string;
  /** Guests leave no trace. */
  counts?: boolean;
  onSeen?: () => void;
  /** The title of the alert about a mark that the server refused. */
  name_plural: string;
  onMarked?: () => void;
  /** The item could not be loaded; without it the detail closes. */
  onMissing?: () => void;
}

const notLoaded = {};

/**
 * Loads the item of a detail and tells the server that it was seen. Once the item is there it stays
 * in view, also while it is loaded again and when that fails.
 */
export function useOpenItem<Item extends PublicationItem>(options: Options<Item>) {
  const { id, held, load, receiver, counts = true, onSeen, name_plural, onMarked } = options;
  const { onMissing = navigateToBack } = options;
  const { postInteractionSocial } = useActions();
  const mounted = useMounted();
  // The server can answer with another id than the one asked for.
  const [answered, setAnswered] = useState<{ asked: Id; id: Id }>();
  const ownId = answered?.asked === id ? answered?.id : undefined;
  const isThere = ownId !== undefined;
  // What the store still has of an earlier opening can be out of date.
  const isHeld = id === undefined || (isThere && sameId(held.id, ownId));
  const [last, setLast] = useState<Partial<Item>>(notLoaded);
  if (isHeld && last !== held) setLast(held);
  const item: Partial<Item> = isHeld ? held : isThere ? last : notLoaded;

  const tellSeen = useStable(async () => {
    if (!counts) return;
    await postInteractionSocial(id!, true, 'VIEWED', receiver);
    onSeen?.();
    emit('notificationCountReload');
  });
  const open = useCallback(async () => {
    if (id === undefined) return true;
    const answer = await load(id);
    if (answer.status === 'success' && mounted.current) {
      setAnswered({ asked: id, id: answer.data.id });
      void tellSeen();
    }
    return answer.status !== 'fail';
  }, [id, load, mounted, tellSeen]);
  const { loading, failed, reload } = useLoad(open);

  const isFocused = useIsFocused();
  const isMissing = failed && !isThere;
  const giveUp = useEffectEvent(() => onMissing());
  // The user can have gone elsewhere meanwhile, and must not be thrown out there.
  useEffect(() => {
    if (isFocused && isMissing) giveUp();
  }, [isFocused, isMissing]);

  useHeldAgain({ isHeld, loading, failed }, reload);

  return {
    item,
    loading: loading && !isThere,
    reload,
    /**
     * Sends a mark that the user gives the item, or takes back; tells whether it worked. `liked` is
     * what he wants if it is a like.
     */
    mark: async (send: (id: Id, liked: boolean) => Promise<Outcome<unknown>>) => {
      if (item.id === undefined) return false;
      if (!succeeded(await send(item.id, !item.liked), name_plural)) return false;
      onMarked?.();
      return true;
    },
  };
}
