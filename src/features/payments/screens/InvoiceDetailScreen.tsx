/*
 * Shows a single bill, whether the parameters carry it whole or name just its id. The outer
 * component settles which bill is meant, and the inner one takes it from useInvoice, showing the
 * loading view until it is there.
 */
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';

import { InvoiceCard } from '../components/InvoiceCard';
import { useInvoice } from '../useInvoice';

const { PAYMENT_METHODS, PAYMENT_METHODS_DETAIL } = RouteNames;

/** One bill; another one that is opened over it takes its place. */
export function InvoiceDetailScreen() {
  const opened = useParams(PAYMENT_METHODS_DETAIL);
  const id = opened.invoice?.id ?? opened.invoice_id;
  // A new id mounts a fresh InvoiceDetail, so the bill kept in useInvoice's state cannot show
  // under another id. String makes 7 and '7' the same key, so the same bill keeps its state.
  return <InvoiceDetail key={String(id)} opened={opened} />;
}

function InvoiceDetail({ opened }: { opened: ParamsOf<typeof PAYMENT_METHODS_DETAIL> }) {
  const { name_plural } = useModuleNames(PAYMENT_METHODS);
  const invoice = useInvoice(opened, name_plural);
  return (
    <InnerPage title={name_plural} onPressLeft={useWayBack()}>
      <KeyboardScroll contentStyle={GlobalStyles.pxy_20}>
        <ConnectionErrorView loading={!invoice} />
        {invoice && <InvoiceCard invoice={invoice} name_plural={name_plural} />}
      </KeyboardScroll>
    </InnerPage>
  );
}
