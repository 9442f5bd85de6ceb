import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

interface TickProps {
  label: string;
  checked: boolean;
  /** A radio is one of several of which only one holds. */
  role?: 'checkbox' | 'radio';
  onPress: () => void;
}

export const TickIcon = ({ checked }: { checked: boolean }) => (
  <FontAwesome
    name={checked ? 'check-square' : 'square-o'}
    size={20}
    color={checked ? ThemeColors.green : ThemeColors.outline}
    style={styles.icon}
  />
);

const Tick = ({ label, checked, role = 'checkbox', onPress }: TickProps) => (
  <Tap label={label} role={role} state={{ checked }} onPress={onPress} style={styles.row}>
    <TickIcon checked={checked} />
    <Text style={styles.text}>{label}</Text>
  </Tap>
);

interface Props extends TickProps {
  /** Choices that belong to this one; they show while it is ticked. */
  nested?: TickProps[];
}

/** One choice of a list that can be ticked. */
export const TickRow = ({ nested = [], ...choice }: Props) => (
  <View>
    <Tick {...choice} />
    {choice.checked && nested.length > 0 && (
      <View accessibilityLabel={choice.label} style={styles.nested}>
        {nested.map((tick) => (
          <Tick key={tick.label} {...tick} />
        ))}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 10 },
  icon: { width: 20 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
  nested: { paddingLeft: 30 },
});
