import { useEffect, useRef } from 'react';

import { emit } from '@/core/announcements';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PaymentFrame } from '@/ui/base/PaymentFrame';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useBusy } from '@/ui/hooks/useBusy';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useStable } from '@/ui/hooks/useStable';

import * as InvoicesActions from '../requests';

const { PAYMENT_METHODS, PAYMENT_METHODS_PAY } = RouteNames;

/**
 * The page on which a bill is paid. Whenever it closes, also under a notification, the server has to
 * ask how that ended: until then nobody pays the bill again without being asked.
 */
export function InvoicePayScreen() {
  const { url_pay_online, payment } = useParams(PAYMENT_METHODS_PAY);
  const { name_plural } = useModuleNames(PAYMENT_METHODS);
  const { getPaymentResult } = useActions(InvoicesActions);
  const backToBoard = useBackToBoard();
  const hasAsked = useRef(false);
  const bringResult = useStable(async () => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    // The bills ask once more when they load.
    const { status } = await getPaymentResult(payment);
    if (status === 'fail') emit('boardChanged', PAYMENT_METHODS);
  });
  useEffect(() => () => void bringResult(), [bringResult]);
  const [busy, goBack] = useBusy(async () => {
    await bringResult();
    backToBoard();
  });
  useHardwareBack(goBack);

  return (
    <InnerPage title={name_plural} onPressLeft={goBack} loading={busy}>
      <KeyboardScroll contentStyle={GlobalStyles.pxy_20}>
        <PaymentFrame address={url_pay_online} />
      </KeyboardScroll>
    </InnerPage>
  );
}
