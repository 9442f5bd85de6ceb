/*
 * Joins the comments about an award, the user's own like and the line of likers into one object
 * for a page. The likers are asked for only when readable is set and the award has an id, and the
 * comments get the same condition. A like goes to the server first; only a success flips the local
 * state, calls onLiked and asks for the likers again.
 */
import { useCallback, useMemo, useState } from 'react';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { likersLine } from '@/ui/comments/LikesContent';
import { useCommentsPage } from '@/ui/comments/useCommentsPage';
import { useBusy } from '@/ui/hooks/useBusy';
import { nothingAsked, useAnswer } from '@/ui/hooks/useLoad';

import { awardComments } from './awardComments';
import * as PeopleActions from './requests';
import type { GrantedAward } from './requests';

interface Options {
  name_plural: string;
  /** The school can keep its members from talking about awards. */
  readable: boolean;
  toInput?: boolean;
  onLiked?: () => void;
}

/** What is said about an award that somebody got, and who likes it. */
export function useAwardTalk(
  award: Partial<GrantedAward> | undefined,
  { name_plural, readable, toInput, onLiked }: Options,
) {
  const id = award?.userbadge_id;
  const { getAwardLikes, likeAward } = useActions(PeopleActions);
  const isOpen = readable && id !== undefined;

  const source = useMemo(() => awardComments(id), [id]);
  const page = useCommentsPage(source, { name_plural, readable: isOpen, toInput });

  // The id is asserted because ask is handed on only when isOpen has shown that there is one.
  const ask = useCallback(() => getAwardLikes(id!), [getAwardLikes, id]);
  const { data, failed, reload } = useAnswer(isOpen ? ask : nothingAsked);
  // Empty until a like succeeds; from then on it wins over award.liked.
  const [changed, setChanged] = useState<boolean>();
  const liked = changed ?? award?.liked ?? false;
  const [, like] = useBusy(async () => {
    if (id === undefined || (await likeAward(id, !liked)).status !== 'success') return;
    setChanged(!liked);
    onLiked?.();
    void reload();
  });

  // After a failure without data the list is empty, so likes is filled instead of looking as if it
  // were still awaited.
  const likers = data ?? (failed ? [] : undefined);
  return {
    ...page,
    liked,
    like,
    /** Nothing until they have come. */
    likes: likers && {
      ...likersLine(likers.map(({ interactor }) => interactor)),
      goToMoreLikes: () => navigateTo(RouteNames.DIRECTORY_OTHERS_LIKE, { userbadge_id: id }),
    },
  };
}
