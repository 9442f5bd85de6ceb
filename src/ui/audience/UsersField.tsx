import { StyleSheet, Text } from 'react-native';

import { fullName } from '@/core/person';
import type { FoundUser } from '@/core/server/search';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { type UserPicker, UserSearchModal } from '../windows/UserSearchModal';

export interface UsersFieldOptions extends UserPicker {
  label?: string;
  /** What stands in the field; by default the users are listed. */
  summaryOf?: (users: FoundUser[]) => string;
  /** How the chosen users are listed. */
  nameOf?: (user: FoundUser) => string;
  /** The search opens with nobody ticked, and what is ticked there replaces the earlier choice. */
  startsEmpty?: boolean;
}

interface Props extends UsersFieldOptions {
  users: FoundUser[];
  onChange: (users: FoundUser[]) => void;
}

/** The users that receive something; a tap opens the search for them. */
export const UsersField = ({
  users,
  label = 'Para:',
  nameOf = fullName,
  summaryOf = (chosen) => chosen.map(nameOf).join(', ') || 'Agregar destinatario',
  startsEmpty = false,
  ...picker
}: Props) => (
  <UserSearchModal
    title="Seleccionar destinatarios"
    multi={false}
    autoload={false}
    selected={startsEmpty ? undefined : users}
    {...picker}
  >
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.names}>{summaryOf(users)}</Text>
  </UserSearchModal>
);

const styles = StyleSheet.create({
  label: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.accent },
  names: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.hr_xs,
    minHeight: 40,
    paddingVertical: 10,
    color: ThemeColors.grayDark2,
  },
});
