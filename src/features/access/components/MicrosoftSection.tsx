/*
 * Offers the sign-in with a Microsoft account and covers the screen while the school's server
 * handles it. Both the sign-in and the waiting state belong to the parent: a tap only calls
 * onPress, and the window follows waiting. The parent must therefore clear waiting after a failure
 * too, or the window stays.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Spinner } from '@/ui/base/Spinner';
import { Tap } from '@/ui/base/Tap';
import { ScreenModal } from '@/ui/windows/ScreenModal';

/**
 * The colours also serve as React keys, so no two may be the same.
 */
const TILES = ['#F25022', '#7FBA00', '#00A4EF', '#FFB900'];
/**
 * Given to the window as its close handler, so that a request to close it, such as Android's back
 * button, does not end the wait.
 */
const nothing = () => {};

interface Props {
  onPress: () => void;
  /** The school's server is letting the user in. */
  waiting: boolean;
}

/** The way in for those whose account is at Microsoft. */
export const MicrosoftSection = ({ onPress, waiting }: Props) => (
  <View>
    <Text style={styles.or}>Ó inicia usando</Text>
    <Tap label="Microsoft" onPress={onPress} style={styles.button}>
      <View style={styles.tiles}>
        {TILES.map((backgroundColor) => (
          <View key={backgroundColor} style={[styles.tile, { backgroundColor }]} />
        ))}
      </View>
      <Text style={styles.name}>Microsoft</Text>
    </Tap>
    <ScreenModal transparent label="Iniciando sesión" visible={waiting} onRequestClose={nothing}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Text style={styles.wait}>{'Iniciando sesión, \npor favor espere'}</Text>
          <Spinner size="large" />
        </View>
      </View>
    </ScreenModal>
  </View>
);

/**
 * The tiles wrap into two rows of two, because 9 + 2 + 9 fills the width of 20 exactly. A change
 * to tile or gap needs a matching width.
 */
const styles = StyleSheet.create({
  or: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.text_center,
    marginBottom: 10,
    color: ThemeColors.white,
  },
  button: {
    ...GlobalStyles.button,
    ...GlobalStyles.button_round,
    flexDirection: 'row',
    gap: 8,
    backgroundColor: ThemeColors.white,
  },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', width: 20, gap: 2 },
  tile: { width: 9, height: 9 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark7,
  },
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: 70,
    backgroundColor: ThemeColors.black80,
  },
  card: { gap: 15, padding: 20, borderRadius: 10, backgroundColor: ThemeColors.white },
  wait: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: '#78909C',
  },
});
