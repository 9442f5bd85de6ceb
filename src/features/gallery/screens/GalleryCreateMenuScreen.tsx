/*
 * Draws the menu of what can be created in the gallery, a single card that leads to the album
 * form; the header's left button goes back.
 */
import { StyleSheet, Text } from 'react-native';

import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { InnerPage } from '@/ui/frame/InnerPage';

/**
 * In React Native a required image is a number that stands for the bundled asset, hence the cast.
 * The path must stay a literal, because the bundler resolves it at build time.
 */
const albumPicture = require('@/assets/imgs/gallery_album_create.png') as number;

/** What can be created in the gallery. */
export const GalleryCreateMenuScreen = () => (
  <InnerPage title="Crear nuevo" onPressLeft={navigateToBack}>
    <Tap onPress={() => navigateTo(RouteNames.GALLERY_CREATE_ALBUM)} style={styles.card}>
      <CachedImage source={albumPicture} style={styles.picture} />
      <Text style={styles.text}>Crear álbum</Text>
    </Tap>
  </InnerPage>
);

const styles = StyleSheet.create({
  card: { ...GlobalStyles.xy_center, ...GlobalStyles.white_card, gap: 12, margin: 20, padding: 24 },
  picture: { width: 78, height: 67 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
