/*
 * Draws a store picture at a fixed height, with a round bookmark on top if asked. The picture
 * component acts as the container of the bookmark.
 */
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';

interface Props {
  image: string;
  /** For products, which nobody can keep yet. */
  bookmark?: boolean;
}

export const Bookmark = () => (
  <View style={styles.bookmark}>
    <FontAwesome name="bookmark" size={20} color={ThemeColors.green} />
  </View>
);

/**
 * The bookmark is just a drawing without a press handler.
 */
export const StorePicture = ({ image, bookmark = false }: Props) => (
  <CachedImage source={{ uri: image }} style={styles.picture}>
    {bookmark && <Bookmark />}
  </CachedImage>
);

/**
 * `alignItems: 'flex-end'` moves the bookmark to the right, and its margin of 8 keeps it off the
 * corner.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'flex-end', height: 200, borderRadius: 15 },
  bookmark: {
    ...GlobalStyles.xy_center,
    width: 44,
    height: 44,
    margin: 8,
    borderRadius: 22,
    backgroundColor: ThemeColors.white,
  },
});
