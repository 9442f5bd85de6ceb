/*
 * Draws the two fields of a sign-in and leaves their values, and whether the password is hidden,
 * to the parent. Typing goes out through the update callbacks and comes back as props. The
 * keyboard's submit key leads from the user name to the password, and from there to `onSubmit`.
 */
import { useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

import { EyeButton } from './EyeButton';

interface Props {
  username: string;
  password?: string;
  /** True while the password is hidden. */
  seePassword?: boolean;
  /**
   * Without it the user name stays as given, since the field shows only what the prop holds.
   */
  updateUsername?: (text: string) => void;
  updatePassword?: (text: string) => void;
  /**
   * Receives the state wanted next: a press while the password is hidden passes `false`.
   */
  setpassword?: (hidden: boolean) => void;
  /**
   * Called from the password field only; the first field just moves the focus.
   */
  onSubmit?: () => void;
}

const PLACEHOLDER = ThemeColors.grayDark7;

/** The fields of a sign-in: user name and password. */
export function FormLogin({
  username,
  password = '',
  seePassword = true,
  updateUsername,
  updatePassword,
  setpassword,
  onSubmit,
}: Props) {
  // Lets the first field hand the focus on. Its `submitBehavior` of "submit" keeps it from losing
  // focus by itself, so the keyboard needn't close in between.
  const passwordField = useRef<TextInput>(null);
  return (
    <View>
      <TextInput
        value={username}
        onChangeText={updateUsername}
        onSubmitEditing={() => passwordField.current?.focus()}
        submitBehavior="submit"
        returnKeyType="next"
        placeholder="Usuario, Identificación o Email"
        placeholderTextColor={PLACEHOLDER}
        accessibilityLabel="Usuario, Identificación o Email"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        textContentType="username"
        keyboardType="email-address"
        style={[styles.pill, styles.text]}
      />
      <View style={[styles.pill, styles.passwordRow]}>
        <TextInput
          ref={passwordField}
          value={password}
          onChangeText={updatePassword}
          onSubmitEditing={onSubmit}
          placeholder="Contraseña"
          placeholderTextColor={PLACEHOLDER}
          accessibilityLabel="Contraseña"
          secureTextEntry={seePassword}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="current-password"
          textContentType="password"
          style={[styles.password, styles.text]}
        />
        <EyeButton hidden={seePassword} onChange={setpassword} />
      </View>
    </View>
  );
}

/**
 * The left padding of 45 in `passwordRow` balances the eye button on the right: an icon of size
 * 20, twice 10 of padding and 5 of margin. The centred password thus lines up with the user name.
 * The inner height of 38 is the pill's 40 less its two borders.
 */
const styles = StyleSheet.create({
  pill: {
    height: 40,
    paddingVertical: 0,
    marginHorizontal: 10,
    marginBottom: 10,
    borderWidth: 1,
    borderColor: ThemeColors.outline,
    borderRadius: 40,
    backgroundColor: ThemeColors.white,
  },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
  passwordRow: { flexDirection: 'row', alignItems: 'center', paddingLeft: 45 },
  password: { flex: 1, height: 38, minWidth: 0, paddingVertical: 0, borderRadius: 19 },
});
