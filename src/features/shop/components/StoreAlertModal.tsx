/*
 * Draws an alert object in a `StoreWindow`. The object carries the texts, the open flag and
 * `close`, so nothing is stored here. The close button and the window's own ways of closing call
 * the same `alert.close`.
 */
import { StyleSheet } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

import type { StoreAlert } from '../useStoreAlert';

import { StoreWindow } from './StoreWindow';
import { Heading, Line, Rule } from './texts';

/** A message of the store; its state is from `useStoreAlert`. */
export const StoreAlertModal = ({ alert }: { alert: StoreAlert }) => (
  <StoreWindow label={alert.title} visible={alert.isOpen} onClose={alert.close}>
    <Heading style={styles.title}>{alert.title}</Heading>
    <Rule />
    <Line style={GlobalStyles.text_center}>{alert.text}</Line>
    <Tap onPress={alert.close} style={styles.close}>
      <Line bold>{GLOBAL_STRS.CLOSE}</Line>
    </Tap>
  </StoreWindow>
);

/**
 * The colour comes in addition to the heading's own style, which `Heading` applies before this
 * one.
 */
const styles = StyleSheet.create({
  title: { ...GlobalStyles.text_center, color: ThemeColors.accent },
  close: { ...GlobalStyles.xy_center, minHeight: 44 },
});
