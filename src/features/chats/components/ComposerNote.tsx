/*
 * Draws a strip with a colored edge and a cross around the children it is given. It keeps no
 * state: the cross only calls onClose, and the strip stays until the parent stops rendering it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

interface Props {
  /** What the cross does. */
  closeLabel: string;
  onClose: () => void;
  children: ReactNode;
}

/** Stands above the field: what the message will go with, and the way to leave it out. */
export const ComposerNote = ({ closeLabel, onClose, children }: Props) => (
  <View style={styles.note}>
    <View style={styles.content}>{children}</View>
    <Tap label={closeLabel} onPress={onClose} style={styles.close}>
      <FontAwesome name="times-circle" size={20} color={ThemeColors.grayDark7} />
    </Tap>
  </View>
);

/**
 * The content takes the width that the cross leaves and wraps onto further lines. The strip grows
 * with it, as 44 is only the least height.
 */
const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    marginHorizontal: 10,
    marginTop: 8,
    borderLeftWidth: 4,
    borderRadius: 5,
    borderColor: ThemeColors.green,
    backgroundColor: ThemeColors.grayLight4,
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 10,
    paddingVertical: 6,
  },
  close: { ...GlobalStyles.xy_center, width: 44, minHeight: 44 },
});
