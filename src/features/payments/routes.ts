import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { Invoice } from './invoice';
import type { BegunPayment, InvoiceEntries } from './requests';

declare module '@/core/navigation' {
  interface ScreenParams {
    [R.PAYMENT_METHODS_CREATE_DATES]: {
      form: InvoiceEntries;
      /** The school has the bill: its pages need not stay open any more. */
      onSent: () => void;
    };
    /** The bill that was chosen in the list, or the id that a notification names. */
    [R.PAYMENT_METHODS_DETAIL]: { invoice?: Invoice; invoice_id?: Id };
    [R.PAYMENT_METHODS_PAY]: { url_pay_online: string; payment: BegunPayment };
  }
}

export const paymentsRoutes: RouteTable = {
  [R.PAYMENT_METHODS]: () =>
    import('./screens/InvoiceListScreen').then((file) => file.InvoiceListScreen),
  [R.PAYMENT_METHODS_CREATE]: () =>
    import('./screens/InvoiceCreateScreen').then((file) => file.InvoiceCreateScreen),
  [R.PAYMENT_METHODS_CREATE_DATES]: () =>
    import('./screens/InvoiceScheduleScreen').then((file) => file.InvoiceScheduleScreen),
  [R.PAYMENT_METHODS_DETAIL]: namedBy(['invoice', 'invoice_id'], () =>
    import('./screens/InvoiceDetailScreen').then((file) => file.InvoiceDetailScreen),
  ),
  [R.PAYMENT_METHODS_PAY]: () =>
    import('./screens/InvoicePayScreen').then((file) => file.InvoicePayScreen),
};
