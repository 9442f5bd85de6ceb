/*
 * Builds the two password inputs from a table of keys and captions. Each reads and writes its own
 * field of the parent's form, and one shared flag masks or reveals both. Whether the two values
 * match is not checked here. With corporate set, each input also gets a help button that opens the
 * rules in a popover.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { CaptionInput } from '@/ui/fields/CaptionInput';
import { EyeButton } from '@/ui/fields/EyeButton';
import { CORPORATE_RULES } from '@/ui/fields/PasswordRules';
import { Popover } from '@/ui/windows/Popover';

import type { ProfileEditForm } from '../profileForm';

/**
 * The first item of a pair is a field of ProfileEditForm; as const keeps it a literal, so that
 * form[key] type-checks. The order here is the order on the page.
 */
const FIELDS = [
  ['password', 'Nueva Contraseña'],
  ['password_confirm', 'Confirmar Nueva Contraseña'],
] as const;

interface Props {
  form: ProfileEditForm;
  onChange: (change: Partial<ProfileEditForm>) => void;
  /** The company has rules for it. */
  corporate: boolean;
}

/** The new password and its confirmation; one eye shows or hides both. */
export function NewPassword({ form, onChange, corporate }: Props) {
  // True means masked, against what the name suggests: it feeds secureTextEntry and the eye's
  // hidden, so both fields start out masked.
  const [seePassword, setSeePassword] = useState(true);
  return FIELDS.map(([key, caption]) => (
    <CaptionInput
      key={key}
      caption={caption}
      value={form[key]}
      onChangeText={(text) => onChange({ [key]: text })}
      secureTextEntry={seePassword}
      autoComplete="new-password"
      textContentType="newPassword"
      right={
        <>
          {corporate && <PolicyHelp />}
          <EyeButton hidden={seePassword} onChange={setSeePassword} />
        </>
      }
    />
  ));
}

/**
 * Each text is also its React key, so no two of them may be equal.
 */
const POLICIES = [
  ...CORPORATE_RULES,
  'Recuerda que solo puedes actualizar la contraseña cada 24 horas.',
  'La contraseña no debe coincidir con las ultimas cinco(5) que hayas usado.',
];

const POLICY = 'Políticas de contraseña';

/**
 * Each instance has its own open state and anchor, so the popover belongs to the input whose
 * button was pressed.
 */
function PolicyHelp() {
  const [isOpen, setOpen] = useState(false);
  // The popover is placed by this view. collapsable is false because Android may otherwise remove
  // a view that only does layout, which would leave nothing to measure.
  const anchor = useRef<View>(null);
  return (
    <View ref={anchor} collapsable={false}>
      <Tap label={POLICY} onPress={() => setOpen(true)} style={styles.button}>
        <FontAwesome name="question-circle" size={20} color={ThemeColors.grayDark7} />
      </Tap>
      <Popover label={POLICY} visible={isOpen} anchor={anchor} onClose={() => setOpen(false)}>
        <View style={styles.policies}>
          <Text style={[styles.text, GlobalStyles.fw_bold]}>{POLICY}</Text>
          {POLICIES.map((policy) => (
            <Text key={policy} style={styles.text}>{`- ${policy}`}</Text>
          ))}
        </View>
      </Popover>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { ...GlobalStyles.xy_center, width: 40, height: 40 },
  policies: { gap: 4, padding: 15 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
