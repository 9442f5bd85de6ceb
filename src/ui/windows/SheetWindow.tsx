/*
 * Draws a titled, scrolling sheet in the middle of a transparent modal. It keeps no state: the
 * back button, a tap on the backdrop and the cross all call the same `onClose`, and the sheet goes
 * away when the caller then passes `visible` as false. The title serves both as the heading and as
 * the modal's name for a screen reader.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { Backdrop } from '../base/Backdrop';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

import { ScreenModal } from './ScreenModal';

interface Props {
  title: string;
  visible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** A white sheet over the page, with its title and a cross: for choices and for short facts. */
export const SheetWindow = ({ title, visible, onClose, children }: Props) => (
  <ScreenModal
    transparent
    label={title}
    visible={visible}
    onRequestClose={onClose}
    animationType="fade"
  >
    <View style={styles.window}>
      <Backdrop onPress={onClose} />
      <View style={styles.sheet}>
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.heading}>
            {title}
          </Text>
          <Tap label={GLOBAL_STRS.CLOSE} onPress={onClose} style={GlobalStyles.pxy_15}>
            <FontAwesome name="close" size={20} color={ThemeColors.grayDark7} />
          </Tap>
        </View>
        <ScrollView contentContainerStyle={GlobalStyles.pxy_10}>{children}</ScrollView>
      </View>
    </View>
  </ScreenModal>
);

/**
 * `flexShrink` holds a long sheet within the padded window, so its `ScrollView` scrolls while the
 * header stays in place; `minHeight` keeps a nearly empty one from collapsing. The heading's
 * `flex: 1` takes the free width and pushes the cross to the far side.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', paddingVertical: 20, paddingHorizontal: 15 },
  sheet: {
    flexShrink: 1,
    minHeight: 100,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center' },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_medium,
    flex: 1,
    marginVertical: 20,
    marginLeft: 10,
    color: ThemeColors.grayDark7,
  },
});
