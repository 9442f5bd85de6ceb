import { useEffect } from 'react';

import { emit } from '@/core/announcements';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { PaymentFrame } from '@/ui/base/PaymentFrame';

import { PlatformPage } from '../components/PlatformPage';

/** The bank's page for an invoice; when it closes, the invoices are asked for again. */
export function PaymentWebView() {
  const { url_pay_online } = useParams(RouteNames.ZUNDA_PAY);
  useEffect(() => () => emit('boardChanged', RouteNames.ZUNDA_PARENT_PAYMENTS), []);
  return (
    <PlatformPage title="Resumen">
      <PaymentFrame address={url_pay_online} />
    </PlatformPage>
  );
}
