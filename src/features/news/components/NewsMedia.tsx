/*
 * Decides from the embedded video, the cover and the uploaded file what is drawn for a news item.
 * An uploaded file makes the plain cover give way, because `NewsVideo` draws that same picture
 * under its play button; drawing both would show it twice.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { cdn, pictureOf } from '@/core/server/addresses';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { RenderedPage } from '@/ui/publications/PublicationBody';

import type { OpenNews } from '../slice';

interface Props {
  item: OpenNews;
}

/** What stands above a news item: a video of another site, or the cover. */
export function NewsCover({ item: { id, title = '', video_embebed, cover_image, file } }: Props) {
  // The embed wins over the cover, but its page is drawn by id, so an item without an id falls
  // through to the cover.
  if (video_embebed && id !== undefined)
    return (
      <View style={styles.cover}>
        <RenderedPage fills id={id} type="video" title={title} />
      </View>
    );
  if (!cover_image || file) return null;
  return <CachedImage source={pictureOf(cover_image)} resizeMode="stretch" style={styles.cover} />;
}

/** Plays the video that was uploaded with a news item. */
export function NewsVideo({ item: { cover_image, file } }: Props) {
  // Has to stand before the early return, since React needs the same hooks on each render.
  const color = useSelector(({ school }: CoreState) => school.secondary_color);
  if (!file) return null;
  const open = () =>
    navigateTo(RouteNames.GALLERY_OLD_PREVIEW, {
      document: { uri: cdn(file) },
      show_delete: false,
    });
  // Without a cover the box shrinks from 200 to 80, still enough for the button's 60.
  return (
    <Tap label="Reproducir video" onPress={open}>
      <CachedImage
        source={pictureOf(cover_image)}
        resizeMode="stretch"
        style={[GlobalStyles.xy_center, cover_image ? styles.cover : styles.alone]}
      >
        <View style={[styles.play, { backgroundColor: color }]}>
          <FontAwesome name="play" size={25} color={ThemeColors.white} />
        </View>
      </CachedImage>
    </Tap>
  );
}

const styles = StyleSheet.create({
  cover: { height: 200 },
  alone: { height: 80 },
  play: { ...GlobalStyles.xy_center, width: 60, height: 60, borderRadius: 30, paddingLeft: 5 },
});
