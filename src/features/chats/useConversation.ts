import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import { showAlert } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { useBusy } from '@/ui/hooks/useBusy';
import { useInView } from '@/ui/hooks/useInView';
import { useMounted } from '@/ui/hooks/useMounted';
import { useStable } from '@/ui/hooks/useStable';

import { shownMessages } from './conversation';
import * as ChatsActions from './requests';
import type { StateWithChats } from './slice';
import { isTemporary, type ShownMessage } from './types';

const newestIn = (messages: ShownMessage[], group: Id) =>
  Math.max(
    ...messages.map((message) =>
      !isTemporary(message) && sameId(message.group_chat, group) ? Number(message.id) : 0,
    ),
    0,
  );

interface Options {
  /** The message at which the conversation opens. */
  anchor?: Id;
  onlyHighlighted: boolean;
  /** The conversation could not be loaded. */
  onFail: () => void;
}

/** The messages of a conversation, page by page; what the user has seen counts as read. */
export function useConversation(group: Id, { anchor, onlyHighlighted, onFail }: Options) {
  const { getChatsMessages, postInteractionSocial } = useActions(ChatsActions);
  const { getState } = useStore<StateWithChats>();
  const mounted = useMounted();
  /** The first page has come. */
  const [ready, setReady] = useState(false);

  const all = useSelector(({ chats }: StateWithChats) => chats.data_messages);
  const older = useSelector(({ chats }: StateWithChats) => chats.pagination_detail);
  const newer = useSelector(({ chats }: StateWithChats) => chats.pagination_detail_forward);
  const until = ready && newer.page > 0 ? undefined : anchor;
  const messages = useMemo(
    () => shownMessages(all, { group, until, onlyHighlighted }),
    [all, group, until, onlyHighlighted],
  );

  /** The newest message that came while the user could not see the conversation. */
  const unseen = useRef<Id>(undefined);
  const tellSeen = useStable(() => {
    const id = unseen.current;
    unseen.current = undefined;
    if (id !== undefined) void postInteractionSocial(id, true, 'VIEWED', 'messagechat');
  });
  const isInView = useInView(tellSeen);
  const markSeen = (id: Id) => {
    unseen.current = id;
    if (isInView()) tellSeen();
  };

  const load = async (asked: Promise<Outcome<unknown>>) => {
    const { status } = await asked;
    if (!mounted.current) return;
    if (status === 'success') setReady(true);
    const newest = newestIn(getState().chats.data_messages, group);
    if (newest) markSeen(newest);
    return status;
  };

  const [loading, loadBack] = useBusy(async (page: number) => {
    const status = await load(getChatsMessages(group, page, anchor));
    if (status !== 'fail' || page > 1) return;
    showAlert('Mensajes');
    onFail();
  });
  const [loadingNewer, loadNewer] = useBusy((page: number) =>
    load(getChatsMessages(group, page, anchor, true)),
  );

  const open = useEffectEvent(() => void loadBack(1));
  useEffect(() => open(), []);

  return {
    messages,
    ready,
    loading,
    hasOlder: older.has_next_page,
    loadingNewer,
    hasNewer: ready && newer.has_next_page,
    loadOlder: () => void loadBack(older.page + 1),
    loadNewer: () => void loadNewer(newer.page + 1),
    /** Asks what has come while there was no connection. */
    catchUp: () =>
      anchor === undefined
        ? void load(getChatsMessages(group, 1, undefined, false, true))
        : void loadNewer(Math.max(newer.page, 1)),
    markSeen,
  };
}
