/*
 * Takes the payment address from the parameters of the `ZUNDA_PAY` route and shows that page in a
 * frame under the title "Resumen".
 */
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { PaymentFrame } from '@/ui/base/PaymentFrame';

import { PlatformPage } from '../components/PlatformPage';

/** The bank's page for an invoice. */
export function ZundaPaymentWebView() {
  const { url_pay_online } = useParams(RouteNames.ZUNDA_PAY);
  return (
    <PlatformPage title="Resumen">
      <PaymentFrame address={url_pay_online} />
    </PlatformPage>
  );
}
