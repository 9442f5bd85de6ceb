import { memo } from 'react';

import type { ActivityEntry } from './activity';
import type { Opening } from './openings';
import { PersonTile } from './PersonTile';
import { tileOf } from './tiles';

interface Props {
  entry: ActivityEntry;
  /** What the school's menu calls the classifieds. */
  offers?: string;
  open: (opening: Opening) => void;
}

/** What another member did, with the way to it. */
export const ActivityTile = memo(function ActivityTile({ entry, offers, open }: Props) {
  const tile = tileOf(entry, offers);
  if (!tile) return null;
  const { opening, ...shown } = tile;
  return <PersonTile {...shown} onPress={opening && (() => open(opening))} />;
});
