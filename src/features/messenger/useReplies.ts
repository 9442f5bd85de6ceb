import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { emit } from '@/core/announcements';
import { dayjs } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useMounted } from '@/ui/hooks/useMounted';
import { useStable } from '@/ui/hooks/useStable';

import { repliesOf, type StateWithMessages } from './slice';
import type { MessengerReply } from './types';

const NO_REPLIES: MessengerReply[] = [];

/** The newest one by its date; the server's order does not tell. */
export const newestOf = (replies: MessengerReply[]) =>
  replies.reduce<MessengerReply | undefined>(
    (newest, reply) =>
      newest && !dayjs(reply.created_date).isAfter(newest.created_date) ? newest : reply,
    undefined,
  );

/** Loads the replies of a thread, and tells the server each time that the user has seen them. */
export function useReplies(thread: Id) {
  const replies = useSelector(
    ({ message_open }: StateWithMessages) => repliesOf(message_open, thread) ?? NO_REPLIES,
  );
  const { getMessagesResponse, postInteractionSocial } = useActions();
  const mounted = useMounted();
  const [{ loading, failed }, setState] = useState({ loading: true, failed: false });
  const running = useRef(false);
  const missed = useRef(false);
  /** The newest date that a load has brought; the own replies can be newer than what is still to come. */
  const since = useRef<string>(undefined);

  const tellSeen = async () => {
    await postInteractionSocial(thread, true, 'VIEWED', 'message');
    if (mounted.current) emit('notificationCountReload');
  };

  const load = async (from?: string) => {
    if (running.current) {
      missed.current = true;
      return;
    }
    running.current = true;
    setState({ loading: true, failed: false });
    const answer = await getMessagesResponse(thread, from);
    running.current = false;
    if (!mounted.current) return;
    setState({ loading: false, failed: answer.status === 'fail' });
    if (answer.status === 'success') {
      since.current = newestOf(answer.data as MessengerReply[])?.created_date ?? since.current;
      void tellSeen();
    }
    if (missed.current) loadNews();
  };
  /** Asks for what has come since; a change during a load may not be in its answer. */
  const loadNews = () => {
    missed.current = false;
    void load(since.current);
  };

  const loadAll = useStable(() => void load());
  useEffect(loadAll, [loadAll]);

  return { replies, loading, failed, loadAll, loadNews };
}
