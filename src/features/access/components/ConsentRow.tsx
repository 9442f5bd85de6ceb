import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { FontAwesome } from '@/ui/icons';
import { Tap } from '@/ui/Tap';

interface Props {
  text: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** Opens the document that the user agrees to. */
  onRead: () => void;
}

export const ConsentRow = ({ text, checked, onChange, onRead }: Props) => (
  <View style={styles.row}>
    <Tap
      label={text}
      role="checkbox"
      state={{ checked }}
      onPress={() => onChange(!checked)}
      style={styles.box}
    >
      <FontAwesome name={checked ? 'check-square' : 'square'} size={20} color={ThemeColors.white} />
    </Tap>
    <Tap role="link" onPress={onRead} style={GlobalStyles.container}>
      <Text style={styles.text}>{text}</Text>
    </Tap>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
});
