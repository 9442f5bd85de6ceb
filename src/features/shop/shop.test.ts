/*
 * Checks the shop's slice together with its requests, and the helpers of the product filter. The
 * first test drives one store through a whole visit, so its steps depend on their order.
 */
import { answering } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { cleared, newFilter, priceOf, priceText } from './productFilter';
import {
  addProductToShoppingChart,
  clearStoreUser,
  getProducts,
  getStoreUser,
  removeProductShoppingChart,
} from './requests';
import { cartItems } from './samples';
import { store as storeSlice } from './slice';

test('the store answers by itself, and outlives the session', async () => {
  // Set up before the first dispatch, so that a call to the server would be noted; the list must
  // still be empty after both requests.
  const asked = answering();
  const store = withSlice(storeSlice);
  await store.dispatch(getStoreUser());
  await store.dispatch(getProducts());
  expect(asked).toEqual([]);
  expect(store.slice()).toMatchObject({ user: { username: 'user' }, categories: [] });
  expect(store.slice().products).toHaveLength(6);

  // `first` goes in twice: the cart keeps both entries, and one removal by id takes both away,
  // leaving [second].
  const [first, second] = cartItems;
  for (const product of [first!, second!, first!])
    store.dispatch(addProductToShoppingChart(product));
  store.dispatch(clearStoreUser());
  store.dispatch({ type: 'DELETE_DATA_SESSION' });
  expect(store.slice()).toMatchObject({
    user: { locations: [] },
    shopping_cart: [first, second, first],
  });
  store.dispatch(removeProductShoppingChart(first!.id));
  expect(store.slice().shopping_cart).toEqual([second]);
});

// The dot parts thousands, so '12.000' is 12000; without digits the price is 0, which is shown as
// an empty text.
test.each([
  ['12.000', 12000, '12.000'],
  ['1500000', 1500000, '1.500.000'],
  ['', 0, ''],
  ['abc', 0, ''],
])('a price field reads "%s"', (typed, price, shown) => {
  expect([priceOf(typed), priceText(price)]).toEqual([price, shown]);
});

test('a cleared filter keeps its sections closed', () => {
  const filter = { ...newFilter, show_sort: false, subcategories_selected: [2, 4] };
  expect(cleared(filter)).toEqual({ ...newFilter, show_sort: false });
});
