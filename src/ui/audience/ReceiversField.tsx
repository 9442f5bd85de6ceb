import { StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { KeyboardScroll } from '../base/KeyboardScroll';
import { Tap } from '../base/Tap';
import { NavbarInternal } from '../frame/NavbarInternal';
import { PageModal } from '../windows/PageModal';

import { AudienceForm, type AudienceFormProps } from './AudienceForm';
import type { Receivers } from './useReceivers';

interface Props extends Omit<AudienceFormProps, 'audience'> {
  /** The state, from `useReceivers`. */
  receivers: Receivers;
  /** The window's title. */
  windowTitle: string;
  /** Names the confirmed receivers. */
  summary: string;
  /** Stands in the field as long as nobody is confirmed. */
  placeholder: string;
  /** A step before the choice is confirmed, such as a question. */
  onConfirm?: () => void;
}

/** Names who receives a message; a tap opens the window in which they are chosen. */
export const ReceiversField = ({
  receivers,
  windowTitle,
  summary,
  placeholder,
  onConfirm = receivers.confirm,
  ...form
}: Props) => (
  <>
    <Tap onPress={receivers.open} style={styles.field}>
      <Text style={[styles.text, !summary && styles.empty]}>{summary || placeholder}</Text>
      <FontAwesome name="user" size={20} color={ThemeColors.accent} />
    </Tap>
    <PageModal label={windowTitle} visible={receivers.isOpen} onClose={receivers.close}>
      <NavbarInternal
        title={windowTitle}
        closes
        onPressLeft={receivers.close}
        item_right="Confirmar"
        onPressRight={onConfirm}
      />
      <KeyboardScroll contentStyle={GlobalStyles.pxy_20}>
        <AudienceForm {...form} audience={receivers.audience} onClose={receivers.confirm} />
      </KeyboardScroll>
    </PageModal>
  </>
);

const styles = StyleSheet.create({
  field: {
    ...GlobalStyles.outlined,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    marginTop: 10,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, flex: 1, color: ThemeColors.grayDark2 },
  empty: { color: ThemeColors.grayDark7 },
});
