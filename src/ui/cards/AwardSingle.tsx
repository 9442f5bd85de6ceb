import { useSelector } from 'react-redux';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';

import type { Picture } from '../base/CachedImage';

import { AwardTile } from './AwardTile';

interface Props<User> {
  id: Id;
  image?: Picture;
  title?: string;
  goToAward: (id: Id, user?: User) => void;
  /** Handed back when the award opens. */
  user?: User;
  /** The key of the screen's selection. */
  screen?: string;
}

/** An award of a screen's selection. A long press starts a selection with it, or ends the one under way. */
export function AwardSingle<User>({
  id,
  image,
  title,
  goToAward,
  user,
  screen = 'default',
}: Props<User>) {
  const { configSelector, toggleSelected } = useActions();
  const selecting = useSelector(({ selector }: CoreState) =>
    selector.some((entry) => entry.screen === screen && entry.selecting),
  );
  const select = () => {
    configSelector(screen, !selecting);
    toggleSelected(screen, id);
  };
  return (
    <AwardTile
      image={image}
      title={title}
      onPress={() => goToAward(id, user)}
      onLongPress={select}
    />
  );
}
