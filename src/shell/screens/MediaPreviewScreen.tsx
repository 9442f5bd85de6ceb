/*
 * Shows one picture inside MediaFrame, with its description at the foot. The frame passes a toggle
 * to its child function, and a press anywhere on the picture area calls it. The description
 * doubles as the accessibility label, with a general word when it is empty.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';

import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { MediaFrame } from '@/ui/media/MediaFrame';

/** One picture on the whole screen, with its caption. */
export function MediaPreviewScreen() {
  const { media } = useParams(RouteNames.MEDIA_PREVIEW);
  return (
    <MediaFrame
      foot={
        <ScrollView style={styles.bottom} contentContainerStyle={styles.captionPlace}>
          <Text style={styles.caption}>{media.description}</Text>
        </ScrollView>
      }
    >
      {(toggleControls) => (
        <Pressable
          accessibilityRole="imagebutton"
          accessibilityLabel={media.description || 'Imagen'}
          accessibilityHint="Muestra u oculta los controles"
          onPress={toggleControls}
          style={GlobalStyles.container}
        >
          <CachedImage
            source={pictureOf(media.file)}
            resizeMode="contain"
            style={GlobalStyles.container}
          />
        </Pressable>
      )}
    </MediaFrame>
  );
}

/**
 * The caption area keeps a height of 175. With flexGrow a short caption fills that area and is
 * centred, while a longer one grows past it and scrolls.
 */
const styles = StyleSheet.create({
  bottom: { height: 175 },
  captionPlace: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  caption: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.text_center,
    fontSize: 16,
    color: ThemeColors.white,
  },
});
