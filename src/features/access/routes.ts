import type { RouteTable } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';

import type { IntroSlideRecord } from './requests';

declare module '@/core/navigation' {
  interface ScreenParams {
    [RouteNames.LOGIN]: { from_public?: boolean };
    [RouteNames.INTROSLIDER]: { intro_sliders: IntroSlideRecord[] };
    /** Whether the user has confirmed the deletion with the password. */
    [RouteNames.DISABLE_USER]: { ok?: boolean };
    [RouteNames.TERMS_AND_CONDITIONS]: {
      /** Shows the privacy policy instead of the terms. */
      pyp?: boolean;
      accept_tyc?: () => void;
      accept_pyp?: () => void;
      /** For reading only. */
      from_profile?: boolean;
    };
  }
}

/** The screens on the way to the dashboard; the first one decides where the user goes. */
export const accessRoutes: RouteTable = {
  [RouteNames.INITIAL]: () => require('./screens/InitialScreen').InitialScreen,
  [RouteNames.LOGIN]: () => require('./screens/LoginScreen').LoginScreen,
  [RouteNames.INTROSLIDER]: () =>
    import('./screens/IntroSliderScreen').then((file) => file.IntroSliderScreen),
  [RouteNames.REGISTER]: () =>
    import('./screens/RegisterScreen').then((file) => file.RegisterScreen),
  [RouteNames.ACCOUNT_CREATED]: () =>
    import('./screens/AccountCreatedScreen').then((file) => file.AccountCreatedScreen),
  [RouteNames.FORGOTPASSWORD]: () =>
    import('./screens/ForgotPasswordScreen').then((file) => file.ForgotPasswordScreen),
  [RouteNames.DISABLE_USER]: () =>
    import('./screens/DisableUserScreen').then((file) => file.DisableUserScreen),
  [RouteNames.DISABLE_USER_CONFIRM]: () =>
    import('./screens/DisableUserConfirmScreen').then((file) => file.DisableUserConfirmScreen),
  [RouteNames.TERMS_AND_CONDITIONS]: () =>
    import('./screens/TermsAndConditionsScreen').then((file) => file.TermsAndConditionsScreen),
  [RouteNames.QR]: () => require('./screens/AccessQrScreen').AccessQrScreen,
};
