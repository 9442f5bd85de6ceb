/*
 * Holds the shop's part of the Redux store: the lists on offer, the customer and the cart. The
 * four list requests share `listed`, which puts the results of the answered page under the given
 * name and so replaces the former list. The customer and the cart have handlers of their own. With
 * `keepOnLogout` the slice outlives the session, so emptying the customer or the cart takes an
 * action of its own.
 */
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { buildReducer } from '@/core/store/reducer';

import type { SamplePage, StoreBrand, StoreCategory, StoreProduct, StoreUser } from './requests';
import { customer } from './samples';

interface StoreState {
  categories: StoreCategory[];
  highlighted: StoreProduct[];
  brands: StoreBrand[];
  user: StoreUser;
  products: StoreCategory[];
  /** One entry for each time that a product was added. */
  shopping_cart: StoreProduct[];
}

/**
 * The part of the root state that shop selectors rely on; the slice must be mounted under `store`.
 */
export interface StateWithStore {
  store: StoreState;
}

/** Keeps the results of a page under a name of the slice. */
const listed =
  (name: 'categories' | 'highlighted' | 'brands' | 'products') =>
  (state: StoreState, { data }: SuccessAction<SamplePage<never>>) => ({
    ...state,
    [name]: data.data.results,
  });

export const store = buildReducer<StoreState>(
  {
    categories: [],
    highlighted: [],
    brands: [],
    user: { locations: customer.locations },
    products: [],
    shopping_cart: [],
  },
  {
    [ActionTypes.STORE_CATEGORIES_REQUEST_SUCCESS]: listed('categories'),
    [ActionTypes.STORE_PRODUCTS_REQUEST_SUCCESS]: listed('products'),
    [ActionTypes.STORE_HIGHLIGHTED_REQUEST_SUCCESS]: listed('highlighted'),
    [ActionTypes.STORE_BRANDS_REQUEST_SUCCESS]: listed('brands'),
    // Replaces the customer whole, so nothing of the former one is left over.
    [ActionTypes.STORE_USER_REQUEST_SUCCESS]: (state, { data }: SuccessAction<StoreUser>) => ({
      ...state,
      user: data.data,
    }),
    // Leaves an empty list rather than no user, since screens read `user.locations` without a
    // check.
    [ActionTypes.STORE_CLEAR_USER]: (state) => ({ ...state, user: { locations: [] } }),
    // Appends without looking for the same product, so adding it twice gives two entries.
    [ActionTypes.STORE_ADD_PRODUCT_SHOPPING_CART]: (
      state,
      { data }: { data: { product: StoreProduct } },
    ) => ({ ...state, shopping_cart: [...state.shopping_cart, data.product] }),
    // Drops every entry with this id: from products 1, 2, 1, removing 1 leaves just 2.
    [ActionTypes.STORE_REMOVE_PRODUCT_SHOPPING_CART]: (
      state,
      { data }: { data: { product_id: number } },
    ) => ({
      ...state,
      shopping_cart: state.shopping_cart.filter(({ id }) => id !== data.product_id),
    }),
    [ActionTypes.STORE_CLEAR_SHOPPING_CART]: (state) => ({ ...state, shopping_cart: [] }),
    // Samples belong to no headquarter.
    [ActionTypes.PROFILE_CHANGE_HEADQUARTER]: (state) => state,
  },
  { keepOnLogout: true },
);
