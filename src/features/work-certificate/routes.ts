import type { RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';

declare module '@/core/navigation' {
  interface ScreenParams {
    /** The address of the document; a server can fail to give one. */
    [R.CERTIFICATES_GENERATE_PDF]: { data_pdf?: string };
  }
}

export const workCertificateRoutes: RouteTable = {
  [R.CERTIFICATES]: () =>
    import('./screens/WorkCertificateFormScreen').then((file) => file.WorkCertificateFormScreen),
  [R.CERTIFICATES_GENERATE_PDF]: () =>
    import('./screens/WorkCertificatePdfScreen').then((file) => file.WorkCertificatePdfScreen),
};
