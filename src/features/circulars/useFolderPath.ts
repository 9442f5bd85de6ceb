import { useState } from 'react';

import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';

/**
 * The way that the user takes down into folders. It begins anew when another folder than the one
 * shown is opened from elsewhere; `opened` is what the screen was opened with.
 */
export function useFolderPath(opened: { id: Id }) {
  const [way, setWay] = useState({ opened, path: [opened.id] });
  const shown = way.path.at(-1)!;
  if (way.opened !== opened) {
    const path = sameId(opened.id, shown) ? way.path : [opened.id];
    setWay({ opened, path });
  }
  const go = (path: Id[]) => setWay({ opened, path });
  return {
    id: shown,
    enter: (folder: Id) => go([...way.path, folder]),
    /** One level up; undefined in the folder with which the way began. */
    leave: way.path.length > 1 ? () => go(way.path.slice(0, -1)) : undefined,
  };
}
