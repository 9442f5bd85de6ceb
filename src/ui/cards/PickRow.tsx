import { Tap } from '../base/Tap';
import { TickIcon } from '../fields/TickRow';

import { PersonRow, type PersonRowProps } from './PersonRow';

interface Props extends Omit<PersonRowProps, 'children'> {
  /** Without it the row has no tick box: a tap picks it at once. */
  checked?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** A person or a group that the user can pick. */
export const PickRow = ({ checked, disabled, onPress, ...person }: Props) => (
  <Tap
    disabled={disabled}
    onPress={onPress}
    {...(checked !== undefined && { label: person.name, role: 'checkbox', state: { checked } })}
  >
    <PersonRow {...person}>{checked !== undefined && <TickIcon checked={checked} />}</PersonRow>
  </Tap>
);
