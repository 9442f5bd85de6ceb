/*
 * Edits a product filter that the caller owns. Each tap or keystroke builds a new filter and sends
 * it up through `updateFilterState`; it comes back as `filter_state` and is drawn again. Changes
 * therefore count at once, and closing the window neither confirms nor undoes them. The filter
 * also holds which of the three sections are open, so that is remembered along with the choices.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import {
  cleared,
  priceOf,
  priceText,
  SORTS,
  type StoreProductFilter,
  toggled,
} from '../productFilter';

import { StoreWindow } from './StoreWindow';
import { ChosenIcon, Ends, Heading, Line, Link } from './texts';

/**
 * `filter_state` is never changed in place; `updateFilterState` always receives a complete new
 * filter, not just the changed part.
 */
interface Props {
  show_filter: boolean;
  filter_state: StoreProductFilter;
  updateFilterState: (filter: StoreProductFilter) => void;
  closeModal: () => void;
}

/** Chooses the order, the prices and the subcategories of a product list. */
export function StoreFilterModal({
  show_filter,
  filter_state,
  updateFilterState,
  closeModal,
}: Props) {
  // The merge is shallow: a nested value replaces the old one entirely. That is why the price
  // fields spread `price_range` first; with 1000 to 500000 and a new low of 2000 they send `{ low:
  // 2000, max: 500000 }`, and without the spread `max` would be lost.
  const change = (news: Partial<StoreProductFilter>) =>
    updateFilterState({ ...filter_state, ...news });
  // `subcategories` are the ones on offer, `subcategories_selected` the ids chosen from them.
  // `toggled` removes an id that is present and appends one that is not: with [3, 5], a tap on 3
  // gives [5], and another tap gives [5, 3].
  const { sort_selected, price_range, subcategories, subcategories_selected } = filter_state;
  // Only the toggles of the sections change these flags. `cleared` resets order, prices and chosen
  // ids but leaves the flags and the offered subcategories as they are.
  const { show_sort, show_range_prices, show_subcategories } = filter_state;
  return (
    <StoreWindow label="Filtrar" visible={show_filter} onClose={closeModal}>
      <Ends>
        <Link onPress={() => updateFilterState(cleared(filter_state))}>Limpiar Filtro</Link>
        <Link onPress={closeModal}>{GLOBAL_STRS.CLOSE}</Link>
      </Ends>
      <Section title="Ordernar" open={show_sort} onToggle={() => change({ show_sort: !show_sort })}>
        {SORTS.map(({ id, label }) => (
          <Choice
            key={id}
            role="radio"
            label={label}
            chosen={id === sort_selected}
            onPress={() => change({ sort_selected: id })}
          />
        ))}
      </Section>
      <Section
        title="Rango de Precios"
        open={show_range_prices}
        onToggle={() => change({ show_range_prices: !show_range_prices })}
      >
        <View style={styles.prices}>
          <Price
            label="Minimo"
            price={price_range.low}
            onChange={(low) => change({ price_range: { ...price_range, low } })}
          />
          <Price
            label="Maximo"
            price={price_range.max}
            onChange={(max) => change({ price_range: { ...price_range, max } })}
          />
        </View>
      </Section>
      <Section
        title="Categorias"
        open={show_subcategories}
        onToggle={() => change({ show_subcategories: !show_subcategories })}
      >
        {subcategories.map(({ id, label }) => (
          <Choice
            key={id}
            role="checkbox"
            label={label}
            chosen={subcategories_selected.includes(id)}
            onPress={() => change({ subcategories_selected: toggled(subcategories_selected, id) })}
          />
        ))}
      </Section>
    </StoreWindow>
  );
}

/**
 * The section does not know its own state: `open` comes from the filter, and `onToggle` has to
 * flip it there.
 */
interface SectionProps {
  title: string;
  open: boolean;
  onToggle: () => void;
  children: ReactNode;
}

/**
 * Closing a section unmounts its children. Nothing is lost by that, because their values live in
 * the filter. The arrow has no text, so the title serves as its label too.
 */
const Section = ({ title, open, onToggle, children }: SectionProps) => (
  <View>
    <Ends>
      <Heading>{title}</Heading>
      <Tap label={title} state={{ expanded: open }} onPress={onToggle} style={styles.toggle}>
        <FontAwesome
          name={open ? 'angle-up' : 'angle-down'}
          size={24}
          color={ThemeColors.grayDark8}
        />
      </Tap>
    </Ends>
    {open && children}
  </View>
);

/**
 * `role` only tells assistive technology what kind of choice it is. Whether one or several can be
 * chosen is decided by what `onPress` does: the orders overwrite a single id, the subcategories
 * toggle a list.
 */
interface ChoiceProps {
  role: 'radio' | 'checkbox';
  label: string;
  chosen: boolean;
  onPress: () => void;
}

const Choice = ({ role, label, chosen, onPress }: ChoiceProps) => (
  <Tap role={role} state={{ checked: chosen }} onPress={onPress} style={styles.choice}>
    <Line>{label}</Line>
    <ChosenIcon chosen={chosen} />
  </Tap>
);

/**
 * The price travels as a number in both directions; only the field itself deals with text.
 */
interface PriceProps {
  label: string;
  price: number;
  onChange: (price: number) => void;
}

/**
 * Each keystroke goes from text to number and back. Adding 5 to `1.000` gives `1.0005`, which
 * `priceOf` reads as 10005 and `priceText` shows as `10.005`. Emptying the field gives 0, which is
 * shown as an empty field again.
 */
const Price = ({ label, price, onChange }: PriceProps) => (
  <View style={styles.price}>
    <Line>{label}</Line>
    <View style={styles.field}>
      <Text style={styles.sign}>$</Text>
      <TextInput
        accessibilityLabel={label}
        inputMode="numeric"
        value={priceText(price)}
        onChangeText={(text) => onChange(priceOf(text))}
        style={styles.input}
      />
    </View>
  </View>
);

/**
 * `choice` spreads label and icon to the two ends and keeps each row at least 44 high for the
 * finger; `price` has `flex: 1` so that both price fields share the width equally.
 */
const styles = StyleSheet.create({
  toggle: { ...GlobalStyles.xy_center, width: 44, height: 44 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
  prices: { flexDirection: 'row', gap: 15 },
  price: { flex: 1, gap: 6 },
  field: { ...GlobalStyles.outlined, flexDirection: 'row', alignItems: 'center', paddingLeft: 12 },
  sign: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark8 },
  input: { ...GlobalStyles.input_line, ...GlobalStyles.text_center },
});
