import type { StoreCategory } from './requests';

export const SORTS = [
  { id: 'MOST_SELL', label: 'Más Vendidos' },
  { id: 'PRICE_ASC', label: 'Menor Precio' },
  { id: 'PRICE_DESC', label: 'Mayor Precio' },
] as const;

type Section = 'show_sort' | 'show_range_prices' | 'show_subcategories';

/** How the customer wants to see the products; the sample store keeps it and changes nothing by it. */
export interface StoreProductFilter extends Record<Section, boolean> {
  sort_selected: (typeof SORTS)[number]['id'];
  price_range: { low: number; max: number };
  subcategories: { id: number; label: string }[];
  /** In the order in which they were chosen. */
  subcategories_selected: number[];
}

const nothingChosen = {
  sort_selected: 'MOST_SELL',
  price_range: { low: 1000, max: 500000 },
  subcategories_selected: [],
} satisfies Partial<StoreProductFilter>;

export const newFilter: StoreProductFilter = {
  ...nothingChosen,
  subcategories: [],
  show_sort: true,
  show_range_prices: true,
  show_subcategories: true,
};

export const cleared = (filter: StoreProductFilter) => ({ ...filter, ...nothingChosen });

export const withSubcategories = (filter: StoreProductFilter, items: StoreCategory[]) => ({
  ...filter,
  subcategories: items.map(({ id, name }) => ({ id, label: name })),
});

export const toggled = (chosen: number[], id: number) =>
  chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id];

/** The number that a price field holds; an empty one holds 0. */
export const priceOf = (text: string) => parseInt(text.replaceAll('.', ''), 10) || 0;

/** With a dot between the thousands; nothing stands for 0, so that the field can be emptied. */
export const priceText = (price: number) =>
  price ? String(price).replace(/\B(?=(\d{3})+$)/g, '.') : '';
