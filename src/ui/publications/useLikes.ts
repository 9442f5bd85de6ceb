import { useEffect, useState } from 'react';

import { showAlert } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { BoardTalk } from '@/core/publications/types';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';

import { likersLine } from '../comments/LikesContent';
import { useMounted } from '../hooks/useMounted';
import { useStable } from '../hooks/useStable';

interface Options {
  board: BoardTalk;
  /** Empty while no item is open. */
  id: Id;
  name_plural: string;
}

interface Like {
  user?: { first_name?: string; last_name?: string } | null;
}

/** Who liked an item, for `<LikesContent {...likes.line} />`; `reload` asks again. */
export function useLikes({ board, id, name_plural }: Options) {
  const { getLikes } = useActions();
  const mounted = useMounted();
  // The store can still hold those of another item.
  const [likes, setLikes] = useState<Like[]>([]);

  // The names can come after the likes, and are no reason to ask for them again.
  const report = useStable(() => showAlert(name_plural, 'No se ha podido cargar los comentarios'));
  const reload = useStable(async () => {
    const answer = await getLikes(board.likes, `${board.base}${id}/like/`);
    if (answer.status === 'success' && Array.isArray(answer.data)) setLikes(answer.data as Like[]);
    if (answer.status === 'fail' && mounted.current) report();
  });

  useEffect(() => {
    if (id !== '') void reload();
  }, [id, reload]);

  return {
    reload,
    line: {
      ...likersLine(likes.map(({ user }) => user)),
      goToMoreLikes: () => navigateTo(RouteNames.DIRECTORY_OTHERS_LIKE, { id, type: board.type }),
    },
  };
}
