/*
 * Draws a passenger with the address and three controls: notes, notice and attendance. The row
 * holds no state; it shows what the passenger object says and reports presses to the parent. A
 * notice that names another route locks the attendance switch, while notes and notice can still be
 * opened.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fullName, initials } from '@/core/person';
import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { FactLine } from '@/ui/cards/FactLine';
import { PersonRow } from '@/ui/cards/PersonRow';
import { SwitchIcon } from '@/ui/publishing/SwitchRow';

import type { TransportPassenger } from '../types';

interface Props {
  passenger: TransportPassenger;
  route_id: Id;
  /**
   * Gets the passenger as it was before the press, with `attend` not yet changed. The switch moves
   * when the parent passes a new value.
   */
  onAttend: (passenger: TransportPassenger) => void;
  onRead: (about: 'notice' | 'notes') => void;
}

/** A student on the route. Whoever rides another one these days cannot be marked on this one. */
export function PassengerRow({ passenger, route_id, onAttend, onRead }: Props) {
  // The default covers missing notes, so the counter shows 0. `has_notice` only drives the alert
  // on the person; the icon and the lock depend on `notices`.
  const { user, address, attend, has_notice, notices, notes = [] } = passenger;
  const name = fullName(user);
  const hasNotice = Boolean(notices?.id);
  // With a notice for route 5, the row on route 3 is locked and the one on route 5 is not. Without
  // a notice the first condition fails, so a missing route cannot lock the row.
  const ridesElsewhere = hasNotice && !sameId(notices?.route, route_id);
  return (
    <View style={styles.row}>
      <PersonRow
        name={name}
        picture={user?.profile?.avatar}
        instead={initials(user)}
        alert={has_notice}
      />
      <FactLine label="Dirección" value={address?.name} />
      <Text style={styles.text}>{address?.address}</Text>
      {Boolean(address?.description) && <Text style={styles.text}>{address?.description}</Text>}
      <View style={GlobalStyles.fd_row}>
        <Control
          label={`Notas de ${name}: ${notes.length}`}
          text="Notas"
          onPress={() => onRead('notes')}
        >
          <Text style={styles.number}>{notes.length}</Text>
        </Control>
        <Control
          label={`Novedad de ${name}: ${hasNotice ? 'sí' : 'no'}`}
          text="Novedad"
          onPress={() => onRead('notice')}
        >
          <FontAwesome
            name={hasNotice ? 'check' : 'close'}
            size={20}
            color={hasNotice ? ThemeColors.green_dark : ThemeColors.red}
          />
        </Control>
        <Control
          label={`Asistió ${name}`}
          text="Asistió"
          checked={attend}
          disabled={ridesElsewhere}
          onPress={() => onAttend(passenger)}
        >
          <SwitchIcon on={attend} />
        </Control>
      </View>
    </View>
  );
}

/**
 * What the three controls of a row share; `children` is the sign above the caption.
 */
interface ControlProps {
  /**
   * Read out in place of the short caption, and therefore names the passenger and the present
   * value.
   */
  label: string;
  text: string;
  /** For a switch. */
  checked?: boolean;
  disabled?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * Leaving out `checked` makes a button. False is not the same as missing: it makes a switch that
 * is off.
 */
const Control = ({ label, text, checked, disabled, onPress, children }: ControlProps) => (
  <Tap
    label={label}
    role={checked === undefined ? 'button' : 'switch'}
    state={{ checked }}
    disabled={disabled}
    onPress={onPress}
    style={[styles.control, disabled && styles.disabled]}
  >
    <View style={styles.sign}>{children}</View>
    <Text style={styles.text}>{text}</Text>
  </Tap>
);

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 };

/**
 * `sign` has a fixed height so that a number, an icon and a switch leave their captions on one
 * line.
 */
const styles = StyleSheet.create({
  row: { ...GlobalStyles.hr_xs, gap: 4, marginHorizontal: 15, paddingVertical: 8 },
  text,
  number: { ...text, ...GlobalStyles.fz_18 },
  control: { flex: 1, alignItems: 'center', minHeight: 54, paddingTop: 6 },
  sign: { ...GlobalStyles.xy_center, height: 28 },
  disabled: { opacity: 0.5 },
});
