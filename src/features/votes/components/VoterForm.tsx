/*
 * Lists the voter's data as inputs, followed by the consent text. With change, each edit is passed
 * up as an entry for the one field typed in, which the parent has to merge into voter for the
 * input to show it; without change the inputs are read-only.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { CaptionInput } from '@/ui/fields/CaptionInput';

import type { Voter } from '../requests';

interface Props {
  voter: Voter;
  /** Without it the data are those of the user's profile, and stay as they are. */
  change?: (entry: Partial<Voter>) => void;
  /** What the voter agrees to. */
  terms?: string;
}

/**
 * The first of each pair is a key of Voter, used to read the value and to name the change; the
 * order is that on screen.
 */
const fields = [
  ['first_name', 'Nombre'],
  ['last_name', 'Apellido'],
  ['identification', 'Identificación'],
  ['email', 'Correo'],
] as const;

/**
 * Fields missing here get 'text'. The cast to 'email' in the lookup just satisfies the compiler:
 * for identification the value read is still 'numeric'.
 */
const keyboards = { identification: 'numeric', email: 'email' } as const;

/** Who votes, and what the voter agrees to. */
export const VoterForm = ({ voter, change, terms }: Props) => (
  <View>
    <Text style={styles.text}>
      Para participar de esta votación debes competar la siguiente información
    </Text>
    <View style={GlobalStyles.my_20}>
      {fields.map(([name, caption]) => (
        <CaptionInput
          key={name}
          caption={`${caption}:`}
          placeholder={caption}
          value={voter[name]}
          onChangeText={(typed) => change?.({ [name]: typed })}
          readOnly={!change}
          inputMode={name in keyboards ? keyboards[name as 'email'] : 'text'}
        />
      ))}
    </View>
    <Text accessibilityRole="header" style={styles.heading}>
      CONSENTIMIENTO INFORMADO
    </Text>
    <Text style={styles.text}>{terms}</Text>
  </View>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  text,
  heading: { ...text, ...GlobalStyles.fw_bold, marginBottom: 10 },
});
