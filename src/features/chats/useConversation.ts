import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import { tellFailure } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { pageAfter, sameId } from '@/core/store/lists';
import { useBusy } from '@/ui/hooks/useBusy';
import { useHeldAgain } from '@/ui/hooks/useHeldAgain';
import { useInView } from '@/ui/hooks/useInView';
import { useMounted } from '@/ui/hooks/useMounted';
import { useStable } from '@/ui/hooks/useStable';

import { shownMessages } from './conversation';
import { newestIn } from './messages';
import * as ChatsActions from './requests';
import type { Reach, StateWithChats } from './slice';
import { type ChatMessage, isTemporary, type ShownMessage } from './types';

/** How many messages are read back from the anchor, and on from there. */
function readIn(messages: ShownMessage[], group: Id, anchor: Id = Infinity) {
  const here = messages.filter(
    (message): message is ChatMessage => !isTemporary(message) && sameId(message.group_chat, group),
  );
  const isLater = ({ id }: ChatMessage) => Number(id) > Number(anchor);
  return {
    back: here.filter((message) => !isLater(message)).length,
    // What comes live stands behind all pages.
    on: here.filter((message) => isLater(message) && !message.live).length,
  };
}

/** The page at which to read on, also after messages were deleted. */
function useNextPage(reach: Reach, count: number) {
  const read = useRef(0);
  const note = useEffectEvent(() => {
    read.current = count;
  });
  useEffect(() => note(), [reach]);
  return () => pageAfter(reach.page, read.current, count);
}

interface Options {
  /** The message at which the conversation opens. */
  anchor?: Id;
  onlyHighlighted: boolean;
  /** The conversation could not be loaded, and has not been there before. */
  onFail: () => void;
}

/** The messages of a conversation, page by page; what the user has seen counts as read. */
export function useConversation(group: Id, { anchor, onlyHighlighted, onFail }: Options) {
  const { getChatsMessages, postInteractionSocial } = useActions(ChatsActions);
  const { getState } = useStore<StateWithChats>();
  const mounted = useMounted();
  /** The first page has come. */
  const [ready, setReady] = useState(false);
  /** It has not come again. */
  const [failed, setFailed] = useState(false);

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

  const load = async (asked: Promise<Outcome<ChatsActions.MessagePage>>) => {
    const answer = await asked;
    if (!mounted.current) return;
    if (answer.status === 'success') setReady(true);
    const newest = newestIn(getState().chats.data_messages, group);
    if (newest) markSeen(newest);
    return answer;
  };
  /** Loads the pages up to the last one wanted, or as many of them as there are. */
  const loadPages = async (first: number, last: number, forward = false) => {
    for (let page = first; page <= last; page += 1) {
      const answer = await load(getChatsMessages(group, page, anchor, forward));
      if (answer?.status !== 'success') return answer;
      if (!answer.data.hasNextPage) return;
    }
  };

  const [loading, loadBack] = useBusy(async (first: number, last: number = first) => {
    setFailed(false);
    const answer = await loadPages(first, last);
    if (answer?.status !== 'fail' || last > 1) return;
    tellFailure(answer, 'Mensajes');
    // What is being written would go with it.
    if (ready) setFailed(true);
    else onFail();
  });
  const [loadingNewer, loadOn] = useBusy((first: number, last: number = first) =>
    loadPages(first, last, true),
  );

  const open = useEffectEvent(() => void loadBack(1));
  useEffect(() => open(), []);
  // A notification can have opened another one above, whose messages are in the store now.
  const isHeld = useSelector(({ chats }: StateWithChats) => sameId(chats.open_group, group));
  useHeldAgain({ isHeld, loading }, () => loadBack(1));

  const read = useMemo(() => readIn(all, group, anchor), [all, group, anchor]);
  const nextOlder = useNextPage(older, read.back);
  const nextNewer = useNextPage(newer, read.on);

  return {
    messages,
    ready,
    loading,
    failed,
    retry: () => void loadBack(1),
    hasOlder: older.has_next_page,
    loadingNewer,
    hasNewer: ready && newer.has_next_page,
    loadOlder: () => void loadBack(nextOlder(), older.page + 1),
    loadNewer: () => void loadOn(nextNewer(), newer.page + 1),
    /** Asks what has come while there was no connection. */
    catchUp: () => {
      if (!isHeld) return;
      if (failed) void loadBack(1);
      else if (anchor === undefined) void load(getChatsMessages(group, 1, undefined, false, true));
      else void loadOn(Math.max(newer.page, 1));
    },
    markSeen,
  };
}
