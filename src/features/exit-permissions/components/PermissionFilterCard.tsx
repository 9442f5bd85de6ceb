/*
 * Draws a search field and a foldable list of states for narrowing permissions. The filter itself
 * belongs to the parent: each input reports just the part it changes through `onChange`, and the
 * new values come back as `filter`. Whether the list is unfolded is the one thing kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TickRow } from '@/ui/fields/TickRow';
import { SearchBar } from '@/ui/frame/SearchBar';
import { FieldCaption } from '@/ui/publishing/FieldCaption';
import { FoldButton } from '@/ui/publishing/FoldButton';

import type { PermissionFilter } from '../requests';

/**
 * The ids go into the filter as they stand and are compared with `===`, so they must keep the type
 * that `filter.state` has. A state of `null` ticks none of the rows.
 */
const STATES = [
  { id: 1, title: 'Activo' },
  { id: 2, title: 'Cancelado' },
  { id: 5, title: 'Recibido' },
];

interface Props {
  filter: PermissionFilter;
  /**
   * Receives a partial filter, such as `{ search: 'ana' }`; the parent must merge it, or the
   * chosen state would be lost.
   */
  onChange: (change: Partial<PermissionFilter>) => void;
}

/** Narrows the permissions by a person and by their state. */
export function PermissionFilterCard({ filter, onChange }: Props) {
  const [open, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <FieldCaption>Buscar</FieldCaption>
      <SearchBar
        label="Buscar"
        placeholder="Nombre, identificación"
        value={filter.search}
        onChangeText={(search) => onChange({ search })}
      />
      <FieldCaption>Estado</FieldCaption>
      <FoldButton label="Consultar estado" open={open} onPress={() => setOpen(!open)} />
      {open && (
        <View accessibilityRole="radiogroup" accessibilityLabel="Estado" style={styles.states}>
          {STATES.map(({ id, title }) => (
            <TickRow
              key={id}
              label={title}
              role="radio"
              checked={id === filter.state}
              onPress={() => onChange({ state: id })}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, paddingHorizontal: 15, paddingBottom: 10 },
  states: { paddingHorizontal: 20 },
});
