import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

import { FieldCaption } from './FieldCaption';

interface Props {
  label: string;
  /** Stands above a chosen file; by default the label. */
  caption?: string;
  /** Takes the label's place in the row once a file is chosen. */
  change: string;
  icon: 'image' | 'upload' | 'paperclip';
  hint?: string;
  onPress: () => void;
  /** The chosen file. */
  children?: ReactNode;
}

/** Chooses a file of a form, and shows the one that is chosen; a tap on it chooses another. */
export const FileField = ({
  label,
  caption = label,
  change,
  icon,
  hint,
  onPress,
  children,
}: Props) => (
  <View>
    {children && <FieldCaption>{caption}</FieldCaption>}
    <Tap label={children ? `${label}: ${change}` : label} onPress={onPress} style={styles.field}>
      <View style={styles.row}>
        <Text style={styles.text}>{children ? change : label}</Text>
        <FontAwesome name={icon} size={20} color={ThemeColors.green} />
      </View>
      {children}
    </Tap>
    {hint && <Text style={styles.hint}>{hint}</Text>}
  </View>
);

const styles = StyleSheet.create({
  field: { ...GlobalStyles.outlined, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 12,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  hint: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_11,
    marginTop: 6,
    color: ThemeColors.grayDark7,
  },
});
