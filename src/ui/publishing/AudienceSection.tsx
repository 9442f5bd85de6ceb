import { useState } from 'react';
import { View } from 'react-native';

import { usernameOf } from '@/core/person';

import { AudienceForm, type AudienceFormProps } from '../audience/AudienceForm';
import { GlobalStyles } from '../base/GlobalStyles';

import { FoldButton } from './FoldButton';

interface Props extends AudienceFormProps {
  label?: string;
  /** There are groups of the levels to choose from, which load only when they are shown. */
  hasLevels?: boolean;
}

/** Narrows who receives a publication; what is chosen counts while the section is closed too. */
export function AudienceSection({
  label = '¿Deseas filtrar el contenido?',
  hasLevels = false,
  ...form
}: Props) {
  const [open, setOpen] = useState(false);
  const { levels, freeGroups, roles, routes } = form.audience;
  const lists = [levels.groups, freeGroups.items, roles.items, routes.items];
  // A search that finds no groups must not take the open section away.
  if (!open && !hasLevels && lists.every((list) => list.length === 0)) return null;
  return (
    <View>
      <FoldButton label={label} open={open} onPress={() => setOpen(!open)} />
      {open && (
        <View style={GlobalStyles.mt_20}>
          <AudienceForm nameOf={usernameOf} multi {...form} />
        </View>
      )}
    </View>
  );
}
