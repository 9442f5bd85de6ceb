import { useEffect, useState } from 'react';

import { useActions } from '@/core/actions';
import { showAlert } from '@/core/alerts';
import type { Id } from '@/core/http';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';

import { likersLine } from '../LikesContent';
import { useMounted } from '../useMounted';
import { useStable } from '../useStable';

interface Options {
  /** Empty while no item is open. */
  id: Id;
  /** The key under which the store keeps the likes, and the path that gives them. */
  screen: string;
  path: string;
  /** What the list of all who liked an item calls its kind. */
  type: 'news' | 'coffeshops';
  name_plural: string;
  /** Leads back to the item from that list. */
  go_back: () => void;
}

interface Like {
  user: { first_name?: string; last_name?: string };
}

/** Who liked an item, for `<LikesContent {...likes.line} />`; `reload` asks again. */
export function useLikes({ id, screen, path, type, name_plural, go_back }: Options) {
  const { getLikes } = useActions();
  const mounted = useMounted();
  // The store can still hold those of another item.
  const [likes, setLikes] = useState<Like[]>([]);

  // The names can come after the likes, and are no reason to ask for them again.
  const report = useStable(() => showAlert(name_plural, 'No se ha podido cargar los comentarios'));
  const reload = useStable(async () => {
    const answer = await getLikes(screen, path);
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
      goToMoreLikes: () =>
        navigateTo(RouteNames.DIRECTORY_OTHERS_LIKE, {
          id,
          type,
          disable_directory_functions: true,
          go_back,
        }),
    },
  };
}
