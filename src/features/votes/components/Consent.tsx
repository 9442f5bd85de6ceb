/*
 * Offers a link to the policy above a pair of yes and no buttons. It keeps no answer itself: a
 * press reports true or false through answer, and the parent's given comes back to mark the
 * button.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';

/**
 * Serves as the text of the link and as the spoken name of the radio group.
 */
const CONSENT = 'Acepto politíca de privacidad';

interface Props {
  /** Nothing as long as the voter has not answered. */
  given?: boolean;
  /**
   * False is an answer too and differs from undefined: the strict comparison with given marks No
   * for false and neither button for undefined.
   */
  answer: (given: boolean) => void;
  showPolicy: () => void;
}

/** Asks whether the voter accepts the privacy policy, which can be read first. */
export const Consent = ({ given, answer, showPolicy }: Props) => (
  <View>
    <Tap role="link" onPress={showPolicy} style={styles.link}>
      <Text style={styles.text}>{CONSENT}</Text>
    </Tap>
    <View accessibilityRole="radiogroup" accessibilityLabel={CONSENT} style={styles.answers}>
      {[true, false].map((one) => (
        <PillButton
          key={String(one)}
          label={one ? 'SI' : 'No'}
          color={given === one ? ThemeColors.accent : ThemeColors.grayDark7}
          outlined={given !== one}
          checked={given === one}
          onPress={() => answer(one)}
          style={GlobalStyles.container}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  link: { ...GlobalStyles.xy_center, minHeight: 44, marginTop: 10 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
    textDecorationLine: 'underline',
  },
  answers: { flexDirection: 'row', marginVertical: 10 },
});
