import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { BadgeCounter } from '@/core/notifications/slice';
import { pictureOf } from '@/core/server/addresses';
import type { CoreState } from '@/core/store/store';
import { CachedImage } from '@/ui/base/CachedImage';
import { NoContent } from '@/ui/base/NoContent';

import { HomeMenuGrid } from './HomeMenuGrid';

interface Props {
  counters: BadgeCounter[];
  onRefresh: () => Promise<unknown>;
}

/** What the school has chosen to show on its home. */
export function HomeTemplate(props: Props) {
  const home_template = useSelector((state: CoreState) => state.school.home_template);
  // The menu is chosen by the text only: a school without settings of its own has the number.
  if (home_template === '1') return <HomeMenuGrid {...props} />;
  if (String(home_template) === '2') return <RecentsHome />;
  if (String(home_template) === '3') return <NoContent />;
  return null;
}

/** A banner over what is new at the headquarter. */
function RecentsHome() {
  const banners = useSelector((state: CoreState) => state.user.member?.headquarters?.banners);
  const banner = banners?.find(({ screen }) => screen === 'home');
  return (
    <ScrollView>
      {banner && <CachedImage source={pictureOf(banner.image)} style={styles.banner} />}
      <NoContent />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ banner: { height: 120 } });
