/*
 * Lays out one row with an icon, a text input of several lines and a control that sends. The text
 * belongs to the parent: value and onChangeText go straight through to the input, and onSend
 * carries no text, so the parent sends what it holds. While sending is true a spinner replaces the
 * button and onSend cannot be called from here, but nothing locks the input.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Input } from '../base/Input';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  onSend: () => void;
  sending: boolean;
  autoCorrect?: boolean;
}

/** Where a comment of a thread is written. */
export const ThreadField = ({ onSend, sending, autoCorrect = false, ...input }: Props) => (
  <View style={styles.box}>
    <FontAwesome name="comment-o" size={20} color={ThemeColors.green} />
    <Input
      {...input}
      multiline
      autoCorrect={autoCorrect}
      autoCapitalize="none"
      accessibilityLabel="Añade un comentario"
      placeholder="Añade un comentario"
      placeholderTextColor={ThemeColors.grayDark7}
      style={styles.input}
    />
    {sending ? (
      <Spinner style={styles.send} />
    ) : (
      <Tap leavesFocus onPress={onSend} style={styles.send}>
        <Text style={styles.sendText}>Enviar</Text>
      </Tap>
    )}
  </View>
);

/**
 * Button and spinner share the send style, whose 70 by 44 points keep their place in the row when
 * one replaces the other.
 */
const styles = StyleSheet.create({
  box: {
    ...GlobalStyles.border_round,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 12,
  },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingVertical: 12,
    color: ThemeColors.grayDark2,
  },
  send: { ...GlobalStyles.xy_center, minWidth: 70, minHeight: 44 },
  sendText: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
  },
});
