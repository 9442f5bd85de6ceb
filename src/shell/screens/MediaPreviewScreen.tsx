import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

/** One picture on the whole screen; a tap on it hides and shows its caption and controls. */
export function MediaPreviewScreen() {
  const { media } = useParams(RouteNames.MEDIA_PREVIEW);
  const [controlHidden, setControlHidden] = useState(false);
  return (
    <View style={styles.page}>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={media.description || 'Imagen'}
        accessibilityHint="Muestra u oculta los controles"
        onPress={() => setControlHidden(!controlHidden)}
        style={GlobalStyles.container}
      >
        <CachedImage
          source={pictureOf(media.file)}
          resizeMode="contain"
          style={GlobalStyles.container}
        />
      </Pressable>
      {!controlHidden && (
        <>
          <View style={styles.top}>
            <CachedImage
              source={require('@/assets/imgs/overlay_top.png')}
              resizeMode="stretch"
              style={styles.shade}
            />
            <Tap label="Volver" onPress={navigateToBack} style={styles.back}>
              <FontAwesome name="angle-left" size={35} color={ThemeColors.white} />
            </Tap>
          </View>
          <CachedImage
            source={require('@/assets/imgs/overlay_bottom.png')}
            resizeMode="stretch"
            style={styles.bottom}
          >
            <ScrollView contentContainerStyle={styles.captionPlace}>
              <Text style={styles.caption}>{media.description}</Text>
            </ScrollView>
          </CachedImage>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: ThemeColors.black },
  top: { position: 'absolute', top: 0, width: '100%', height: 50 },
  shade: { position: 'absolute', width: '100%', height: 180, pointerEvents: 'none' },
  back: { width: 60, marginTop: 20, paddingHorizontal: 20 },
  bottom: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 175,
  },
  captionPlace: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  caption: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.text_center,
    fontSize: 16,
    color: ThemeColors.white,
  },
});
