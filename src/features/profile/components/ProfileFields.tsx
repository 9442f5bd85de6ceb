/*
 * Builds the profile form from tables of keys, captions and input hints. input turns a table row
 * into a text field, and shown decides which rows and blocks appear; the birthday, the platform
 * tick and the schedule have controls of their own. Each edit leaves through onChange as a partial
 * change, and the values come back in form.
 */
import type { TextInputProps } from 'react-native';

import { ProfilePermissions } from '@/core/constants';
import { CaptionInput } from '@/ui/fields/CaptionInput';
import { TickRow } from '@/ui/fields/TickRow';
import { useMay } from '@/ui/hooks/useMay';
import { DayField } from '@/ui/publishing/DayField';

import type { ProfileEditForm } from '../profileForm';
import type { ShownFields } from '../shownFields';

import { AttentionSchedule } from './AttentionSchedule';

/**
 * The form's keys whose values are strings: the others map to never, which drops out of the union.
 * A key such as scheduler, which holds a list, is thus refused in the tables below.
 */
type TextKey = {
  [Key in keyof ProfileEditForm]: ProfileEditForm[Key] extends string ? Key : never;
}[keyof ProfileEditForm];

type Field<Key extends TextKey = TextKey> = [key: Key, caption: string, hints?: TextInputProps];

/**
 * satisfies checks each row, while as const keeps the keys literal so that shown[key] accepts
 * them. A row added here needs a flag of the same name in ShownFields.
 */
const DATA = [
  ['identification_id', 'Identificación'],
  ['first_name', 'Nombres', { autoComplete: 'given-name' }],
  ['last_name', 'Apellidos', { autoComplete: 'family-name' }],
  ['email', 'Correo electrónico', { autoComplete: 'email', keyboardType: 'email-address' }],
  ['user_bio', 'Sobre mí'],
  ['biography', 'Cargo'],
  ['location', 'Teléfono', { autoComplete: 'tel', keyboardType: 'phone-pad' }],
  ['extension', 'Extensión', { keyboardType: 'phone-pad' }],
] as const satisfies Field[];

/** The account at the academic platform. */
const PLATFORM: Field[] = [
  ['username_zunda', 'Usuario kelvra', { autoComplete: 'off' }],
  ['password_user_zunda', 'Contraseña kelvra', { secureTextEntry: true, autoComplete: 'off' }],
];

const handle = { placeholder: '@nombreusuario' };

const NETWORKS: Field[] = [
  ['twitter', 'Twitter', handle],
  ['facebook', 'Facebook', handle],
  ['pinterest', 'Pinterest', handle],
  ['instagram', 'Instagram', handle],
  ['linkedin', 'Linkedin', handle],
];

interface Props {
  form: ProfileEditForm;
  onChange: (change: Partial<ProfileEditForm>) => void;
  shown: ShownFields;
}

/** All that the user may change about himself, but for the pictures and the password. */
export function ProfileFields({ form, onChange, shown }: Props) {
  // Without the permission the birthday is disabled, not hidden; shown.birth_date decides whether
  // it appears.
  const changesBirthday = useMay(ProfilePermissions.CAN_EDIT_BIRTH_DATE);

  // The computed key lets one handler serve all rows: typing in the twitter row reports { twitter:
  // text }. The hints are spread last, so one named like a prop above would replace it.
  const input = ([key, caption, hints]: Field) => (
    <CaptionInput
      key={key}
      caption={caption}
      value={form[key]}
      onChangeText={(text) => onChange({ [key]: text })}
      {...hints}
    />
  );

  // The two account inputs need platform and platformAccount in shown as well as the tick in the
  // form. Clearing the tick hides them, but that change alone leaves their text in the form.
  return (
    <>
      {DATA.filter(([key]) => shown[key]).map(input)}
      {shown.birth_date && (
        <DayField
          label="Fecha de cumpleaños"
          day={form.birth_date}
          placeholder="YYYY-MM-DD"
          disabled={!changesBirthday}
          onPick={(birth_date) => onChange({ birth_date })}
        />
      )}
      {shown.platform && (
        <TickRow
          label="Usuario kelvra"
          checked={form.is_user_zunda}
          onPress={() => onChange({ is_user_zunda: !form.is_user_zunda })}
        />
      )}
      {shown.platform && shown.platformAccount && form.is_user_zunda && PLATFORM.map(input)}
      {shown.networks && NETWORKS.map(input)}
      {shown.scheduler && (
        <AttentionSchedule
          scheduler={form.scheduler}
          onChange={(scheduler) => onChange({ scheduler })}
        />
      )}
    </>
  );
}
