/*
 * Asks for categories, highlighted products and brands when a component mounts, and gives it the
 * shop's slice.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/store/actions';

import * as StoreActions from './requests';
import type { StateWithStore } from './slice';

/** What the store offers, asked for anew whenever a screen opens. */
export function useCatalogue() {
  const { getStoreCategories, getStoreHighlighted, getStoreBrands } = useActions(StoreActions);
  useEffect(() => {
    // Not awaited: the answers arrive through the slice.
    void getStoreCategories();
    void getStoreHighlighted();
    void getStoreBrands();
  }, [getStoreCategories, getStoreHighlighted, getStoreBrands]);
  // Selects the whole slice, so a change of the cart also redraws the caller.
  return useSelector(({ store }: StateWithStore) => store);
}
