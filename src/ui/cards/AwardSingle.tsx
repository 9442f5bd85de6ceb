import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, type Picture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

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

/** An award in a grid. A long press starts a selection with it, or ends the one under way. */
export function AwardSingle<User>({
  id,
  image,
  title = '',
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
    <Tap label={title} onPress={() => goToAward(id, user)} onLongPress={select} style={styles.tile}>
      <CachedImage source={image} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 5, marginBottom: 10, padding: 5 },
  picture: { width: 80, height: 80 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_10,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark7,
  },
});
