import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { useFormLeave } from '@/ui/publishing/useFormBack';
import type { Sending } from '@/ui/publishing/useSending';

interface Props {
  label?: string;
  /** Nothing lies before this screen. */
  isFirst?: boolean;
  border?: boolean;
  /** It heads a card, which has a margin of its own. */
  intoCard?: boolean;
  /** How the screen's form is sent; until then the way back waits. */
  sending?: Sending;
  /** Something on it is still to be sent. */
  isOpen?: boolean;
}

/**
 * The title of a screen or a card, with the way back. The platform's first screens answer the
 * hardware back button for all others.
 */
export function Toolbar({
  label = 'Asignación académica',
  isFirst = false,
  border = false,
  intoCard = false,
  sending,
  isOpen,
}: Props) {
  const goBack = useFormLeave({ sending, holdsForm: Boolean(sending), isOpen });
  return (
    <View style={[styles.bar, border && styles.border, intoCard && styles.intoCard]}>
      {!isFirst && (
        <Tap label="Volver" onPress={goBack} style={styles.back}>
          <FontAwesome name="chevron-left" size={18} color={ThemeColors.grayDark2} />
        </Tap>
      )}
      <Text accessibilityRole="header" style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginTop: 15 },
  border: { borderBottomWidth: 1, borderColor: ThemeColors.grayLight7 },
  intoCard: { marginTop: -10, marginBottom: 10 },
  back: { ...GlobalStyles.xy_center, width: 44, height: 44, marginLeft: -13 },
  label: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
});
