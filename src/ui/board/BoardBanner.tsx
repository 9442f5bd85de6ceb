import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/server/addresses';
import { storedInstance } from '@/core/session/instances';
import type { CoreState } from '@/core/store/store';

import { CachedImage } from '../base/CachedImage';

interface Props {
  /** The board's own route, and what the school's banners call it. */
  route: string;
  screen: string;
}

/** The picture that the headquarter has put above a board. */
export function BoardBanner({ route, screen }: Props) {
  const banner = useSelector(({ user }: CoreState) => {
    const instance = storedInstance(user, route);
    return user.member?.headquarters?.banners?.find(
      (one) =>
        one.screen === screen &&
        (instance === undefined || (one.instance ?? null) === (instance || null)),
    );
  });
  if (!banner) return null;
  return (
    <CachedImage source={pictureOf(banner.image)} resizeMode="stretch" style={styles.banner} />
  );
}

const styles = StyleSheet.create({ banner: { height: 120, marginTop: -10, marginBottom: 10 } });
