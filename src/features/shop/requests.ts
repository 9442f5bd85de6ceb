/*
 * Builds the actions the store screens dispatch. A sample request is a function that dispatches
 * its REQUEST action, waits, and then dispatches the matching SUCCESS action with the sample
 * wrapped by success. The cart actions are plain objects and reach the reducer without that wait.
 * The interfaces describe the shapes that the samples and the screens share.
 */
import { success } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import type { Step } from '@/core/store/store';
import { wait } from '@/platform/wait';

import { brands, categories, customer, highlighted } from './samples';

export interface StoreCategory {
  id: number;
  name: string;
  image: string;
}

/**
 * Brands have the shape of categories, so the same grid can draw both.
 */
export type StoreBrand = StoreCategory;

export interface StoreProduct {
  id: number;
  name: string;
  price: number;
  image: string;
  short_description?: string;
  /** "20%" */
  discount?: string;
  others_details?: string;
}

export interface StoreAddress {
  id: number;
  address: string;
  department: string;
  city: string;
  /**
   * The delivery step preselects the last address that has this set, so with two defaults the
   * later one wins.
   */
  default_location: boolean;
}

/** The customer; without a username nobody has signed in. */
export interface StoreUser {
  username?: string;
  first_name?: string;
  last_name?: string;
  locations: StoreAddress[];
}

export interface SamplePage<Item> {
  pageCurrent: number;
  hasNextPage: boolean;
  results: Item[];
}

const DELAY = 500;

/**
 * Pasted into the action names, so a new member needs two entries in ActionTypes: 'BRANDS' gives
 * STORE_BRANDS_REQUEST and STORE_BRANDS_REQUEST_SUCCESS.
 */
type SampleOperation = 'CATEGORIES' | 'PRODUCTS' | 'HIGHLIGHTED' | 'BRANDS' | 'USER';

/** The store is a sample: it answers by itself, after a moment, and reaches no server. */
const answers =
  (operation: SampleOperation, sample: unknown) => (): Step<Promise<void>> => async (dispatch) => {
    // Goes out before the wait, so the state can show that a request is running.
    dispatch({ type: ActionTypes[`STORE_${operation}_REQUEST`] });
    await wait(DELAY);
    dispatch({ type: ActionTypes[`STORE_${operation}_REQUEST_SUCCESS`], data: success(sample) });
  };

export const getStoreCategories = answers('CATEGORIES', categories);
/** No screen calls it yet. */
export const getProducts = answers('PRODUCTS', categories);
export const getStoreHighlighted = answers('HIGHLIGHTED', highlighted);
export const getStoreBrands = answers('BRANDS', brands);
export const getStoreUser = answers('USER', customer);

/** No screen calls it yet. */
export const clearStoreUser = () => ({ type: ActionTypes.STORE_CLEAR_USER, data: {} });

export const addProductToShoppingChart = (product: StoreProduct) => ({
  type: ActionTypes.STORE_ADD_PRODUCT_SHOPPING_CART,
  data: { product },
});

/**
 * Takes the id alone, which must be the id of the product that was added.
 */
export const removeProductShoppingChart = (product_id: number) => ({
  type: ActionTypes.STORE_REMOVE_PRODUCT_SHOPPING_CART,
  data: { product_id },
});

export const clearProductsShoppingChart = () => ({
  type: ActionTypes.STORE_CLEAR_SHOPPING_CART,
  data: {},
});
