import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { CachedImage, type Picture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

interface Props {
  goToScreen?: () => void;
  banner?: Picture;
  title?: string;
  nameOfButton?: string;
  /** What the user has not seen yet is outlined. */
  viewed?: boolean;
}

/** A card that announces what is new in a module and opens it. */
export const SliderMenu = ({
  goToScreen,
  banner = require('@/assets/imgs/event_photo.png'),
  title = 'Ultimos eventos',
  nameOfButton = 'Ver más',
  viewed = true,
}: Props) => (
  <Tap onPress={goToScreen} style={[styles.card, !viewed && GlobalStyles.active_card]}>
    <CachedImage source={banner} style={styles.banner}>
      <CachedImage
        source={require('@/assets/imgs/events_overlay.png')}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
    </CachedImage>
    <View style={styles.strip}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.button}>
        <Text style={styles.buttonText}>{nameOfButton}</Text>
      </View>
    </View>
  </Tap>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, flex: 1 },
  banner: { ...GlobalStyles.brt_10, flex: 1 },
  strip: {
    ...GlobalStyles.brb_10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    padding: 8,
    backgroundColor: ThemeColors.white,
  },
  title: { ...text, ...GlobalStyles.fw_bold, flexShrink: 1, color: ThemeColors.grayDark2 },
  button: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 5,
    backgroundColor: ThemeColors.accent,
  },
  buttonText: { ...text, color: ThemeColors.white },
});
