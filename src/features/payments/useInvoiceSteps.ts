import { askFirst, showAlert, succeeded, tellFailure } from '@/core/alerts';
import { emit } from '@/core/announcements';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { dialog } from '@/platform/dialog';
import { otherTabs } from '@/platform/otherTabs';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMounted } from '@/ui/hooks/useMounted';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { isComplete } from '@/ui/publishing/isComplete';

import { type Invoice, isOpen } from './invoice';
import * as InvoicesActions from './requests';
import { type InvoiceUpdate, refusalOf } from './requests';
import { useBegunPayment } from './useAwaited';

const { PAYMENT_METHODS, PAYMENT_METHODS_PAY } = RouteNames;

const REFUSAL =
  'Enviaremos un correo electronico al creador del recibo para informarle que has rechazado la solicitud de pago.';

/** What is known of an earlier payment while its bill is still open. */
const UNKNOWN = 'No sabemos cómo terminó tu último pago.';
const NOT_HERE =
  'El colegio no ha recibido el pago que empezaste. Algunos bancos tardan en confirmarlo.';

/** What can be done with an open bill, one thing at a time. `value` is what its author has written. */
export function useInvoiceSteps(invoice: Invoice, value: string, name_plural: string) {
  const { putInvoice, payOnline, beginPayment, getPaymentResult } = useActions(InvoicesActions);
  const begun = useBegunPayment(invoice);
  const isStillHere = useStillHere();
  const backToBoard = useBackToBoard();
  const [busy, run] = useBusy((work: () => unknown) => work());
  const mounted = useMounted();

  const leave = () => {
    // A notification can have put another bill in this one's place.
    if (mounted.current) backToBoard();
  };
  const send = (kind: InvoiceUpdate) =>
    run(async () => {
      const answer = await putInvoice(invoice, value, kind);
      if (succeeded(answer, name_plural))
        showAlert(name_plural, 'Recibo modificado exitosamente', leave);
    });
  const withValue = (step: () => unknown) => () => {
    if (isComplete(name_plural, [[value, 'El valor del recibo es requerido']])) void step();
  };

  /**
   * Takes a step that would be wrong if the bill is paid already. After an earlier payment its result
   * is asked for first, and `warn` tells the user what is known of it: he decides.
   */
  const unlessPaid = (step: () => unknown, warn: (known: string) => void) =>
    run(async () => {
      if (!begun) return step();
      const result = await getPaymentResult(begun);
      if (!isStillHere() || result.status === 'late') return;
      if (result.status === 'success') {
        if (isOpen(result.data)) warn(NOT_HERE);
      } else if (result.cause === 'expired') tellFailure(result, name_plural);
      else warn(UNKNOWN);
    });

  const openPaymentPage = async () => {
    const answer = await payOnline(invoice.id);
    if (!isStillHere() || answer.status === 'late') return;
    if (answer.status === 'fail') {
      tellFailure(answer, name_plural, refusalOf(answer.error));
      // The other side can have closed the bill since it was loaded; a page to pay on changes nothing.
      if (answer.error.response) emit('boardChanged', PAYMENT_METHODS);
      return;
    }
    const { data: url_pay_online, invoiceId: invoice_id } = answer.data;
    const payment = { bill: invoice.id, invoice_id };
    // Nor may it be paid again in another tab.
    otherTabs.tell(beginPayment(payment));
    navigateTo(PAYMENT_METHODS_PAY, { url_pay_online, payment });
  };
  const payAgain = (known: string) =>
    askFirst(name_plural, `${known} ¿Quieres pagar de nuevo?`, () => run(openPaymentPage));

  const askRefusal = (known = '') =>
    dialog('¿Rechazar?', `${known} ${REFUSAL}`.trim(), [
      { text: 'No' },
      { text: 'Si', onPress: () => send('refuse') },
    ]);

  return {
    busy,
    pay: () => unlessPaid(openPaymentPage, payAgain),
    resend: withValue(() => send('resend')),
    cancel: withValue(() => send('cancel')),
    refuse: withValue(() => unlessPaid(askRefusal, askRefusal)),
  };
}
