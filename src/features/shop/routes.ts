/*
 * Ties route names to the screens of the store, in one table for signing in and registering and
 * another for the store itself. An entry is a function, so its import() runs when the entry is
 * called and not when the table is read; the promise then picks the named component out of the
 * loaded module. The declaration adds the parameters of three of these screens to the types of the
 * navigation module.
 */
import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

import type { StoreCategory, StoreProduct } from './requests';

/**
 * Merges into the ScreenParams interface that the navigation module already has, instead of
 * replacing it. The keys are computed from route names, so these must be constants the compiler
 * can resolve.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    [R.REGISTER_STORE]: { from_public?: boolean };
    /** What the list shows the products of. */
    [R.STORE_LIST_PRODUCTS]: { type?: { type: 'category'; obj: StoreCategory } };
    /**
     * Three fields are enough, because the detail screen takes the price and the descriptions from
     * its own sample. A list row with more fields still fits.
     */
    [R.STORE_DETAIL_PRODUCT]: { product: Pick<StoreProduct, 'id' | 'name' | 'image'> };
  }
}

export const loginStoreRoutes: RouteTable = {
  [R.LOGIN_STORE]: () => import('./screens/StoreLoginScreen').then((file) => file.StoreLoginScreen),
  [R.REGISTER_STORE]: () =>
    import('./screens/StoreRegisterChoiceScreen').then((file) => file.StoreRegisterChoiceScreen),
  [R.REGISTER_FORM_STORE]: () =>
    import('./screens/StoreRegisterFormScreen').then((file) => file.StoreRegisterFormScreen),
  [R.TERMS_AND_CONDITIONS_STORE]: () =>
    import('./screens/StoreTermsScreen').then((file) => file.StoreTermsScreen),
};

export const storeRoutes: RouteTable = {
  [R.STORE_HOME]: () => import('./screens/StoreHomeScreen').then((file) => file.StoreHomeScreen),
  // Categories and brands name the same module, so opening either one loads the code of both.
  [R.STORE_CATEGORIES]: () =>
    import('./screens/StoreCatalogueScreens').then((file) => file.StoreCategoriesScreen),
  [R.STORE_BRANDS]: () =>
    import('./screens/StoreCatalogueScreens').then((file) => file.StoreBrandsScreen),
  [R.STORE_FEATURED_PRODUCTS]: () =>
    import('./screens/StoreFeaturedScreen').then((file) => file.StoreFeaturedScreen),
  [R.STORE_LOCATION_EDIT]: () =>
    import('./screens/StoreLocationEditScreen').then((file) => file.StoreLocationEditScreen),
  [R.STORE_PROFILE]: () =>
    import('./screens/StoreProfileScreen').then((file) => file.StoreProfileScreen),
  [R.STORE_PROFILE_EDIT]: () =>
    import('./screens/StoreProfileEditScreen').then((file) => file.StoreProfileEditScreen),
  [R.STORE_LIST_PRODUCTS]: () =>
    import('./screens/StoreProductListScreen').then((file) => file.StoreProductListScreen),
  [R.STORE_DETAIL_PRODUCT]: () =>
    import('./screens/StoreProductDetailScreen').then((file) => file.StoreProductDetailScreen),
  [R.STORE_SHOPPING_CART]: () =>
    import('./screens/StoreCartScreen').then((file) => file.StoreCartScreen),
  [R.STORE_CONFIRM_PURCHASE]: () =>
    import('./screens/StoreConfirmPurchaseScreen').then((file) => file.StoreConfirmPurchaseScreen),
};
