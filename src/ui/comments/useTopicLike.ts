import { useCallback, useRef, useState } from 'react';

import { succeeded } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import { isUnsure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import * as TimelineActions from '@/core/timeline';
import type { Topic } from '@/core/timeline';

import { useBusy } from '../hooks/useBusy';

interface Options {
  /** What the server is to tell about a new like. */
  notice: string;
  /** The title of the alert about a like that the server refused. */
  failure: string;
  onChange: () => void;
}

/** The user's like of something on the timeline; `ask` finds out whether there is one. */
export function useTopicLike(topic: Topic, id: Id | undefined, options: Options) {
  const { notice, failure, onChange } = options;
  const { isTopicLiked, likeTopic, notifyOfTopic } = useActions(TimelineActions);
  const [known, setKnown] = useState<{ id: Id; liked: boolean }>();
  const liked = known && known.id === id ? known.liked : undefined;

  const newest = useRef<unknown>(undefined);
  const ask = useCallback(async () => {
    if (id === undefined) return undefined;
    const question = isTopicLiked(topic, id);
    newest.current = question;
    const { data } = await question;
    if (data && newest.current === question) setKnown({ id, liked: data.status });
    return data?.status;
  }, [id, isTopicLiked, topic]);

  /** The like whose answer was lost: another press must not take it back. */
  const lost = useRef<Id>(undefined);
  const [, like] = useBusy(async () => {
    if (id === undefined) return;
    const before = liked ?? (await ask()) ?? false;
    const isDone = async () => lost.current === id && (await ask()) === !before;
    if (!(await isDone())) {
      const answer = await likeTopic(topic, id);
      lost.current = isUnsure(answer) ? id : undefined;
      if (!(await isDone()) && !succeeded(answer, failure)) return;
    }
    lost.current = undefined;
    setKnown({ id, liked: !before });
    onChange();
    if (!before) void notifyOfTopic(id, { modelslug: notice });
    await ask();
  });
  return { liked, ask, like };
}
