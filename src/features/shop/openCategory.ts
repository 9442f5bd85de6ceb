import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';

import type { StoreCategory } from './requests';

/** Shows the products of a category. */
export const openCategory = (obj: StoreCategory) =>
  navigateTo(RouteNames.STORE_LIST_PRODUCTS, { type: { type: 'category', obj } });
