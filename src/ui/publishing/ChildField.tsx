/*
 * Fits the list field to children: each row shows name, email and avatar, with the initials passed
 * along as the substitute for the picture. The field itself shows the full name of the chosen
 * child, which the caller holds.
 */
import { fullName, initials } from '@/core/person';
import type { Child } from '@/core/session/types';

import { PersonRow } from '../cards/PersonRow';

import { ListField } from './ListField';

interface Props {
  /** The user's children. */
  items: Child[];
  loading: boolean;
  chosen?: Child;
  onPick: (child: Child) => void;
}

/** Chooses the child that a form is about. */
export const ChildField = ({ chosen, ...list }: Props) => (
  <ListField
    {...list}
    label="Estudiante"
    placeholder="Selecciona un estudiante"
    chosen={fullName(chosen)}
    renderItem={(child) => (
      <PersonRow
        name={fullName(child)}
        detail={child.email}
        picture={child.profile?.avatar}
        instead={initials(child)}
      />
    )}
  />
);
