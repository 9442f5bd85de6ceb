/*
 * Draws a centred button in browsers and nothing on other platforms, where the component returns
 * false. The caller owns both the refreshing and the busy flag; here the flag only swaps the icon
 * for a spinner and tells screen readers.
 */
import { Platform, StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from './GlobalStyles';
import { FontAwesome } from './icons';
import { Spinner } from './Spinner';
import { Tap } from './Tap';

interface Props {
  /**
   * Does not disable the button: a press meanwhile still reaches onPress.
   */
  busy?: boolean;
  onPress: () => void;
}

/** Stands above what can be refreshed in a browser, which cannot pull it down. */
export const RefreshButton = ({ busy, onPress }: Props) =>
  Platform.OS === 'web' && (
    <View style={styles.line}>
      <Tap state={{ busy }} onPress={onPress} style={styles.button}>
        {busy ? (
          <Spinner size={14} />
        ) : (
          <FontAwesome name="refresh" size={14} color={ThemeColors.grayDark7} />
        )}
        <Text style={styles.text}>Actualizar</Text>
      </Tap>
    </View>
  );

/**
 * The radius is half of minHeight, 22 of 44, which makes the ends round.
 */
const styles = StyleSheet.create({
  line: { alignItems: 'center', width: '100%' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: ThemeColors.white,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
});
