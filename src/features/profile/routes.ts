/*
 * Maps route names to functions that import their screen on demand, and adds the parameter types
 * of three routes to the navigation module. Each loader picks a named export out of the imported
 * module, so renaming a screen component means changing its entry here too.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

/**
 * This merges with the ScreenParams of the navigation module instead of replacing it. A key that
 * is declared elsewhere as well must have the same type there.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    /** `set_notification`: the user has come for what is new there. */
    [R.PROFILE]: { set_notification?: boolean; count_badge?: number };
    /** `ok`: the user has confirmed the present password and may choose another. */
    [R.PROFILE_EDIT]: { ok?: boolean };
    /** One of the user's children. */
    [R.PROFILE_DETAIL]: { user_id: Id };
  }
}

/**
 * An import runs only when its function is called, so the code of a screen is not loaded along
 * with this table.
 */
export const profileRoutes: RouteTable = {
  [R.PROFILE]: () => import('./screens/ProfileScreen').then((file) => file.ProfileScreen),
  [R.PROFILE_EDIT]: () =>
    import('./screens/ProfileEditScreen').then((file) => file.ProfileEditScreen),
  [R.PROFILE_DETAIL]: namedBy(['user_id'], () =>
    import('./screens/PublicProfileScreen').then((file) => file.PublicProfileScreen),
  ),
  [R.PROFILE_VACCINE]: () =>
    import('./screens/VaccinationScreen').then((file) => file.VaccinationScreen),
  [R.PROFILE_VACCINE_CREATE]: () =>
    import('./screens/VaccinationCreateScreen').then((file) => file.VaccinationCreateScreen),
  [R.PROFILE_CARNET]: () => import('./screens/CarnetScreen').then((file) => file.CarnetScreen),
  [R.PROFILE_VALIDATE]: () =>
    import('./screens/ProfileValidateScreen').then((file) => file.ProfileValidateScreen),
  [R.PROFILE_QR]: () => import('./screens/ProfileQrScreen').then((file) => file.ProfileQrScreen),
};
