/*
 * Draws the inputs of the sign-up form from two tables of fields and hands each edit up to the
 * owner of the form. It keeps no state of its own: the values come from form, and changes go back
 * through onChange as updater functions, so that each one builds on the newest form. Whether the
 * platform's part shows depends on the school in the store and on the tick in the form.
 */
import type { Dispatch, SetStateAction } from 'react';
import type { TextInputProps } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import type { CoreState } from '@/core/store/store';
import { CaptionInput } from '@/ui/fields/CaptionInput';
import { TickRow } from '@/ui/fields/TickRow';

import type { Registration } from '../registration';

/**
 * The flag is left out because its value is no text: it has a tick row instead of an input.
 */
type TextKey = Exclude<keyof Registration, 'is_user_zunda'>;
type Field = [key: TextKey, caption: string, hints?: TextInputProps];

const newPassword: TextInputProps = {
  secureTextEntry: true,
  autoComplete: 'new-password',
  textContentType: 'newPassword',
};

const FIELDS: Field[] = [
  ['first_name', 'Nombres', { autoComplete: 'given-name' }],
  ['last_name', 'Apellidos', { autoComplete: 'family-name' }],
  ['email', 'Correo electrónico', { autoComplete: 'email', keyboardType: 'email-address' }],
  ['password', 'Contraseña', newPassword],
  ['password_confirm', 'Confirmar Contraseña', newPassword],
];

/** The account at the academic platform, which the school can use. */
const PLATFORM_FIELDS: Field[] = [
  ['username_zunda', 'Usuario Zunda', { autoComplete: 'off' }],
  ['password_user_zunda', 'Contraseña Zunda', { secureTextEntry: true, autoComplete: 'off' }],
];

interface Props {
  form: Registration;
  onChange: Dispatch<SetStateAction<Registration>>;
}

export function RegistrationFields({ form, onChange }: Props) {
  const hasPlatform = useSelector(({ school }: CoreState) => school.has_zunda_integration);

  // An e-mail with a space anywhere in it is refused as a whole and form.email keeps its last
  // value: after "ana", typing a space alerts and leaves "ana".
  const change = (key: TextKey) => (text: string) => {
    if (key === 'email' && text.includes(' '))
      showAlert('Registro', 'El nombre de correo no puede contener espacios');
    else onChange((now) => ({ ...now, [key]: text }));
  };

  const input = ([key, caption, hints]: Field) => (
    <CaptionInput
      key={key}
      caption={caption}
      value={form[key]}
      onChangeText={change(key)}
      {...hints}
    />
  );

  // Unticking hides the platform's inputs but leaves what was typed in them in the form.
  return (
    <>
      {FIELDS.map(input)}
      {hasPlatform && (
        <TickRow
          label="Usuario Zunda"
          checked={form.is_user_zunda}
          onPress={() => onChange((now) => ({ ...now, is_user_zunda: !now.is_user_zunda }))}
        />
      )}
      {hasPlatform && form.is_user_zunda && PLATFORM_FIELDS.map(input)}
    </>
  );
}
