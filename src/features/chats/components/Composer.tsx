import { StyleSheet, TextInput, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  onSend: () => void;
}

const PLACEHOLDER = 'Escribe un mensaje...';

/** Where a message is written. */
export const Composer = ({ value, onChangeText, onSend }: Props) => (
  <View style={styles.bar}>
    <TextInput
      multiline
      autoCapitalize="sentences"
      accessibilityLabel={PLACEHOLDER}
      placeholder={PLACEHOLDER}
      placeholderTextColor={ThemeColors.grayDark7}
      value={value}
      onChangeText={onChangeText}
      style={styles.input}
    />
    <Tap label="Enviar" onPress={onSend} style={styles.send}>
      <FontAwesome name="arrow-right" size={18} color={ThemeColors.white} />
    </Tap>
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, padding: 8 },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    maxHeight: 140,
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderRadius: 22,
    backgroundColor: ThemeColors.grayLight4,
    color: ThemeColors.grayDark2,
  },
  send: {
    ...GlobalStyles.xy_center,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: ThemeColors.green,
  },
});
