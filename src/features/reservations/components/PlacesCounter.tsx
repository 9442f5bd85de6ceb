/*
 * Offers a counter with a minus and a plus button, and a box that tells how many places are left.
 * The number is held by the caller: a press only reports the next value, and the counter shows
 * whatever comes back. The box is left out when the number is null or undefined, but it does show
 * 0, which tells the user that a day is full.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

interface Props {
  label: string;
  /**
   * Expected to be a whole number that is not negative, because the minus button is disabled at
   * exactly 0.
   */
  places: number;
  /**
   * With 3 here, plus goes from 2 to 3 and is then disabled. A number that is already above the
   * limit cannot grow either, but it can still be lowered. Infinity leaves the counter without an
   * upper end.
   */
  most: number;
  onChange: (places: number) => void;
}

/** Counts the people who come, or the places that they take. */
export const PlacesCounter = ({ label, places, most, onChange }: Props) => (
  <View>
    <FieldCaption>{label}</FieldCaption>
    <View style={styles.row}>
      <Tap
        label="Quitar uno"
        disabled={places === 0}
        onPress={() => onChange(places - 1)}
        style={[styles.button, places === 0 && styles.disabled]}
      >
        <FontAwesome name="minus" size={16} color={ThemeColors.accent} />
      </Tap>
      <Text accessibilityLabel={`${label}: ${places}`} style={styles.number}>
        {places}
      </Text>
      <Tap
        label="Agregar uno"
        disabled={places >= most}
        onPress={() => onChange(places + 1)}
        style={[styles.button, places >= most && styles.disabled]}
      >
        <FontAwesome name="plus" size={16} color={ThemeColors.accent} />
      </Tap>
    </View>
  </View>
);

/** What is left of them, where the school says it. */
export const PlacesLeft = ({ places }: { places?: number | null }) =>
  places != null && (
    <View style={styles.left}>
      <Text style={styles.text}>Cantidad disponible</Text>
      <Text style={[styles.text, GlobalStyles.fw_bold]}>Quedan: {places}</Text>
    </View>
  );

const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  button: {
    ...GlobalStyles.xy_center,
    width: 44,
    height: 44,
    borderWidth: 1,
    borderColor: ThemeColors.outline,
    borderRadius: 22,
  },
  disabled: { opacity: 0.4 },
  number: { ...text, ...GlobalStyles.fz_18, ...GlobalStyles.text_center, minWidth: 30 },
  left: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 12,
    borderWidth: 1,
    borderColor: ThemeColors.red_2,
    borderRadius: 8,
  },
  text: { ...text, ...GlobalStyles.fz_14 },
});
