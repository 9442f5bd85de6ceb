/*
 * Draws a text button that shows a spinner while its action runs. The press goes through useBusy,
 * so an onPress that takes time should return its promise; one that starts work without returning
 * it gives the link nothing to wait for. The label stays the text, so the button keeps its name
 * while the spinner replaces the words.
 */
import { type ColorValue, StyleSheet, Text } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';
import { useBusy } from '../hooks/useBusy';

interface Props {
  text: string;
  /** The link waits for it; another press does nothing meanwhile. */
  onPress: () => unknown;
  color?: ColorValue;
  disabled?: boolean;
  leavesFocus?: boolean;
}

/** The text buttons among the comments. */
export function CommentLink({
  text,
  onPress,
  color = ThemeColors.grayDark7,
  disabled,
  leavesFocus,
}: Props) {
  // Busy and disabled both block the press, but only disabled dims the link.
  const [busy, press] = useBusy(onPress);
  return (
    <Tap
      leavesFocus={leavesFocus}
      label={text}
      state={{ busy }}
      disabled={busy || disabled}
      onPress={press}
      style={[styles.link, disabled && styles.disabled]}
    >
      {busy ? (
        <Spinner size="small" color={color} />
      ) : (
        <Text style={[styles.text, { color }]}>{text}</Text>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 36, justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, ...GlobalStyles.fw_bold },
});
