/*
 * Draws a button that names the chosen period and opens a popover with one entry for each label.
 * Whether the popover is open is the only state held here. The period belongs to the caller, which
 * hears of a choice through onChoose and must pass the new period back before the button's text
 * changes.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { PopoverMenu } from '@/ui/menu/PopoverMenu';

const labels = { TODAY: 'HOY', WEEK: 'ESTA SEMANA', MONTH: 'ESTE MES' };

export type Period = keyof typeof labels;

interface Props {
  period: Period;
  onChoose: (period: Period) => void;
}

/** Chooses the days whose menus the list shows. */
export function PeriodMenu({ period, onChoose }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Anchors the popover. The collapsable={false} on its view keeps Android from flattening that
  // view away, which would leave this ref without a native view to measure.
  const button = useRef<View>(null);
  return (
    <View ref={button} collapsable={false}>
      <Tap state={{ expanded: isOpen }} onPress={() => setOpen(true)} style={styles.button}>
        <Text style={styles.text}>{labels[period]}</Text>
        <FontAwesome name="caret-down" size={18} color={ThemeColors.accent} />
      </Tap>
      <PopoverMenu
        visible={isOpen}
        anchor={button}
        items={Object.entries(labels).map(([id, title]) => ({
          title,
          // Object.entries types its keys as plain strings, so the cast restores the type; it
          // holds as long as the items come from labels alone.
          onPress: () => onChoose(id as Period),
        }))}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingLeft: 15 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
  },
});
