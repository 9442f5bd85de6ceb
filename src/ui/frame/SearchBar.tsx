import { StyleSheet, TextInput, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';

interface Props {
  /** What a screen reader says. */
  label: string;
  placeholder?: string;
  value: string;
  onChangeText: (text: string) => void;
}

/** A round field that searches while the user types. */
export const SearchBar = ({ label, ...input }: Props) => (
  <View style={GlobalStyles.y_center}>
    <TextInput
      {...input}
      accessibilityLabel={label}
      placeholderTextColor={ThemeColors.grayDark8}
      autoCapitalize="none"
      autoCorrect={false}
      inputMode="search"
      returnKeyType="search"
      style={styles.input}
    />
    <FontAwesome name="search" size={16} color={ThemeColors.grayDark7} style={styles.icon} />
  </View>
);

const styles = StyleSheet.create({
  icon: { position: 'absolute', left: 15, pointerEvents: 'none' },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    height: 40,
    paddingVertical: 0,
    paddingLeft: 42,
    paddingRight: 15,
    borderRadius: 20,
    backgroundColor: ThemeColors.grayLight4,
    color: ThemeColors.grayDark2,
  },
});
