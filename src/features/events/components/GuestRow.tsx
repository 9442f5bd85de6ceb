import type { ReactNode } from 'react';
import { View } from 'react-native';

import { fullName, initials } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PersonRow } from '@/ui/cards/PersonRow';

import type { Invited } from '../requests';

interface Props {
  /** Missing for somebody whom the school has deleted. */
  user?: Invited;
  /** Whether the guest will attend; without it nothing is said about that. */
  attends?: boolean;
  /** What there is to say of the guest in place of the address. */
  marks?: ReactNode;
}

/** A person who is invited to an event. */
export const GuestRow = ({ user, attends, marks }: Props) => (
  <View style={GlobalStyles.hr_xs}>
    <PersonRow
      name={fullName(user)}
      detail={marks ? undefined : user?.email}
      marks={marks}
      picture={user?.profile?.avatar}
      instead={initials(user)}
    >
      {attends !== undefined && (
        <FontAwesome
          accessibilityRole="image"
          accessibilityLabel={attends ? 'Asistirá' : 'No asistirá'}
          name={attends ? 'check' : 'times'}
          size={20}
          color={attends ? ThemeColors.green : ThemeColors.red}
        />
      )}
    </PersonRow>
  </View>
);
