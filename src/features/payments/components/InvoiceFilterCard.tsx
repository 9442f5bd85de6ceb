/*
 * Draws the controls that narrow the list of bills, without keeping the filter itself. The values
 * come in through `filter`, and each touch goes out through `onChange` with just the fields it
 * affects. Only whether the list of states is unfolded is kept here. Users who may bill others
 * also get the days and the switch for their own bills.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { SearchBar } from '@/ui/frame/SearchBar';
import { DayField } from '@/ui/publishing/DayField';
import { FieldCaption } from '@/ui/publishing/FieldCaption';
import { FoldButton } from '@/ui/publishing/FoldButton';

import type { InvoiceState } from '../invoice';
import type { InvoiceFilter } from '../requests';

interface Props {
  filter: InvoiceFilter;
  states: InvoiceState[];
  /** The user bills others, and so has more to look through. */
  mayBill: boolean;
  /**
   * Receives a part of the filter, so the owner has to lay it over the rest and pass the whole
   * back, or the controls will not show the change.
   */
  onChange: (change: Partial<InvoiceFilter>) => void;
}

/** Narrows the bills. */
export function InvoiceFilterCard({ filter, states, mayBill, onChange }: Props) {
  // Folding the list does not lose the chosen state, which lives in the filter.
  const [open, setOpen] = useState(false);
  // Picking either day also sets `filter_date`, without which `queryOf` leaves both days out. From
  // then on both are sent: a new start day travels with the end day that the filter already has.
  const { search, start_date, end_date, my_invoices } = filter;
  return (
    <View style={styles.card}>
      <View>
        <FieldCaption>Buscar</FieldCaption>
        <SearchBar
          label="Buscar"
          placeholder="ID,nombre, identificación"
          value={search}
          onChangeText={(text) => onChange({ search: text })}
        />
      </View>
      {mayBill && (
        <View style={styles.days}>
          <View style={GlobalStyles.container}>
            <DayField
              label="Fecha inicio"
              day={start_date}
              onPick={(day) => onChange({ start_date: day, filter_date: true })}
            />
          </View>
          <View style={GlobalStyles.container}>
            <DayField
              label="Fecha fin"
              day={end_date}
              onPick={(day) => onChange({ end_date: day, filter_date: true })}
            />
          </View>
        </View>
      )}
      <View>
        <FieldCaption>Estado</FieldCaption>
        <FoldButton label="Consultar estado" open={open} onPress={() => setOpen(!open)} />
      </View>
      {open &&
        states.map(({ id, name, color = ThemeColors.green }) => {
          // One state at most is chosen, despite the checkboxes: ticking another replaces it, and
          // tapping the ticked one sends null. With 4 chosen, a tap on 4 gives `state: null`, a
          // tap on 5 gives `state: 5`.
          const checked = sameId(id, filter.state);
          return (
            <Tap
              key={id}
              role="checkbox"
              state={{ checked }}
              onPress={() => onChange({ state: checked ? null : id })}
              style={styles.state}
            >
              <FontAwesome
                name={checked ? 'check' : 'square-o'}
                size={20}
                color={checked ? color : ThemeColors.outline}
                style={GlobalStyles.width_25}
              />
              <Text style={styles.name}>{name}</Text>
            </Tap>
          );
        })}
      {mayBill && (
        <PillButton
          role="switch"
          label="MIS RECIBOS"
          checked={my_invoices}
          color={my_invoices ? ThemeColors.accent : ThemeColors.grayDark8}
          onPress={() => onChange({ my_invoices: !my_invoices })}
        />
      )}
    </View>
  );
}

/**
 * The minimum height keeps a state easy to hit with a finger, however small its text.
 */
const styles = StyleSheet.create({
  card: { gap: 12, paddingHorizontal: 15, paddingBottom: 10 },
  days: { flexDirection: 'row', gap: 10 },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 20,
  },
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
