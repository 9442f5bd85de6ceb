import { showAlert } from '@/core/alerts';
import { emit } from '@/core/announcements';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { isRefusal, type RequestFailure } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { dialog } from '@/platform/dialog';
import { otherTabs } from '@/platform/otherTabs';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMounted } from '@/ui/hooks/useMounted';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { isComplete } from '@/ui/publishing/isComplete';

import * as InvoicesActions from './requests';
import { type Invoice, type InvoiceUpdate, refusalOf } from './requests';
import { useMissingResults } from './useAwaited';

const { PAYMENT_METHODS, PAYMENT_METHODS_PAY } = RouteNames;

const REFUSAL =
  'Enviaremos un correo electronico al creador del recibo para informarle que has rechazado la solicitud de pago.';

/** What can be done with an open bill, one thing at a time. `value` is what its author has written. */
export function useInvoiceSteps(invoice: Invoice, value: string, name_plural: string) {
  const { putInvoice, payOnline, beginPayment } = useActions(InvoicesActions);
  const askMissingResults = useMissingResults();
  const isStillHere = useStillHere();
  const backToBoard = useBackToBoard();
  const [busy, run] = useBusy((work: () => Promise<void>) => work());
  const mounted = useMounted();

  const leave = () => {
    // A notification can have put another bill in this one's place.
    if (mounted.current) backToBoard();
    emit('boardChanged', PAYMENT_METHODS);
  };
  const tellFailure = (error: RequestFailure, message?: string) => {
    showAlert(name_plural, message);
    // The other side can have closed the bill since it was loaded.
    if (isRefusal(error)) emit('boardChanged', PAYMENT_METHODS);
  };
  const update = (kind: InvoiceUpdate) => () => {
    if (!isComplete(name_plural, [[value, 'El valor del recibo es requerido']])) return;
    const send = () =>
      run(async () => {
        const answer = await putInvoice(invoice, value, kind);
        if (answer.status === 'fail') tellFailure(answer.error);
        if (answer.status === 'success')
          showAlert(name_plural, 'Recibo modificado exitosamente', leave);
      });
    if (kind !== 'refuse') return void send();
    dialog('¿Rechazar?', REFUSAL, [{ text: 'No' }, { text: 'Si', onPress: send }]);
  };
  const pay = () =>
    run(async () => {
      const answer = await payOnline(invoice.id);
      if (!isStillHere()) return;
      if (answer.status === 'fail') return tellFailure(answer.error, refusalOf(answer.error));
      if (answer.status === 'late') return;
      const { data: url_pay_online, invoiceId: invoice_id } = answer.data;
      const payment = { bill: invoice.id, invoice_id };
      // Nor may it be paid again in another tab.
      otherTabs.tell(beginPayment(payment));
      navigateTo(PAYMENT_METHODS_PAY, { url_pay_online, payment });
    });
  const askResult = () =>
    run(async () => {
      if (!(await askMissingResults([invoice]))) showAlert(name_plural);
    });

  return {
    busy,
    pay,
    askResult,
    resend: update('resend'),
    cancel: update('cancel'),
    refuse: update('refuse'),
  };
}
