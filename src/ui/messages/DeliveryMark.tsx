/*
 * Draws the small state line of a message from four optional flags. They are tested in a fixed
 * order: failed, being sent, state hidden, read, and at last received or sent. The first test that
 * holds decides, so the order of the `if`s is the order of priority.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';

interface Props {
  fail_send?: boolean;
  temp?: boolean;
  show_state_message?: boolean;
  readed?: number | false;
}

const RECEIVED = 1;
const READ = 2;

/**
 * `accessible` joins the icons into one element, so that a screen reader says the label once,
 * however many checks are drawn.
 */
const Checks = ({ label, double, color }: { label: string; double: boolean; color: string }) => (
  <View accessible accessibilityRole="image" accessibilityLabel={label} style={styles.checks}>
    <FontAwesome name="check" size={12} color={color} />
    {double && <FontAwesome name="check" size={12} color={color} style={styles.second} />}
  </View>
);

/** How far an own message has come. */
export function DeliveryMark({ fail_send, temp, show_state_message, readed }: Props) {
  // With both `fail_send` and `temp` set, the error is shown and not the clock.
  if (fail_send)
    return (
      <View style={styles.failure}>
        <FontAwesome name="close" size={12} color={ThemeColors.red} />
        <Text style={styles.reason}>
          {'Algo salió mal al enviar, intenta reenviar el mensaje con  '}
          <Text style={styles.hint}>!</Text>
        </Text>
      </View>
    );
  if (temp)
    return (
      <FontAwesome
        accessibilityRole="image"
        accessibilityLabel="Enviando"
        name="clock-o"
        size={12}
        color={ThemeColors.outline}
        style={styles.checks}
      />
    );
  // Stands after the first two tests, so a failure or a clock appears even without
  // `show_state_message`.
  if (!show_state_message) return null;
  if (readed === READ) return <Checks double label="Leído" color={ThemeColors.blue} />;
  // A value of 1 gives two checks; 0, false and undefined all end as the single check "Enviado".
  const received = readed === RECEIVED;
  return (
    <Checks
      double={received}
      label={received ? 'Recibido' : 'Enviado'}
      color={ThemeColors.outline}
    />
  );
}

const styles = StyleSheet.create({
  checks: { flexDirection: 'row', alignSelf: 'flex-end' },
  second: { marginLeft: -6 },
  failure: { flexDirection: 'row', gap: 5, marginTop: 5 },
  reason: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_10,
    flexShrink: 1,
    color: ThemeColors.grayDark2,
  },
  hint: { ...GlobalStyles.fw_bold, color: ThemeColors.red },
});
