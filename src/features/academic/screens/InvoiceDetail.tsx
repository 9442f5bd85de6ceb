/*
 * Shows one invoice and leads to the bank's page for it. The invoice is loaded by the id in the
 * route and loaded again when the board of payments is announced as changed, which PaymentWebView
 * does as it closes. Paying asks the user's gateway for an address, marks the payment as begun in
 * the store and then opens the address. A later press finds that mark and asks for confirmation
 * first.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { askFirst, showAlert } from '@/core/alerts';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { otherTabs } from '@/platform/otherTabs';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { RoundedButton } from '@/ui/base/RoundedButton';
import { Spinner } from '@/ui/base/Spinner';
import { Card, CardText } from '@/ui/cards/Card';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useBusy } from '@/ui/hooks/useBusy';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useStillHere } from '@/ui/hooks/useStillHere';

import { PlatformPage } from '../components/PlatformPage';
import { refusalOf } from '../consume';
import { platformDate } from '../platformDate';
import * as ZundaActions from '../requests';
import type { StateWithZunda } from '../slice';

const MAY_BE_PAID =
  'Ya abriste la página de pago de esta factura. Si la pagaste, el banco puede tardar en confirmarlo. ¿Quieres pagar de nuevo?';

const { ZUNDA_PARENT_DETAIL_PAYMENT, ZUNDA_PARENT_PAYMENTS, ZUNDA_PAY } = RouteNames;

/** An invoice with the way to its payment. */
export function InvoiceDetail() {
  // The key makes another invoice id mount a fresh Invoice, so the loaded data and the busy state
  // of one invoice are not carried over to the next.
  const { invoice_id } = useParams(ZUNDA_PARENT_DETAIL_PAYMENT);
  return useIsGiven(invoice_id) && <Invoice key={String(invoice_id)} />;
}

function Invoice() {
  const { invoice_id, children_selected } = useParams(ZUNDA_PARENT_DETAIL_PAYMENT);
  const { getInvoice, beginPayment } = useActions(ZundaActions);
  // A table of actions that is looked up by the name of the user's gateway, so another gateway
  // needs an entry in paymentPages and no change here.
  const gateways = useActions(ZundaActions.paymentPages);
  const { paymentGateway, CodigoUsuario } = useSelector(
    ({ zunda }: StateWithZunda) => zunda.teacher,
  );
  // Read from the store and not from local state, so the mark outlives this screen and the
  // question still comes when the invoice is opened again.
  const hasBegun = useSelector(({ zunda }: StateWithZunda) =>
    zunda.begun_payments.some((one) => sameId(one, invoice_id)),
  );
  const isStillHere = useStillHere();
  // Keeps its identity until the id or the action changes, so a mere render does not hand
  // useAnswer a new question.
  const ask = useCallback(() => getInvoice(invoice_id), [getInvoice, invoice_id]);
  const { data: invoice, loading, failed, reload } = useAnswer(ask);
  useBoardChanged(ZUNDA_PARENT_PAYMENTS, reload);

  const [busy, openPaymentPage] = useBusy(async () => {
    // No payment starts while the invoice is being loaded, as after a return from the bank's page:
    // the press is simply dropped.
    if (loading) return;
    // A user without a gateway, or with one that has no entry in the table, gets the alert, and no
    // request is made.
    const getPaymentPage = gateways[paymentGateway ?? ''];
    if (!getPaymentPage) {
      const text = 'Actualmente no tiene una plataforma de pago disponible.';
      return showAlert('Atención.', text);
    }
    const answer = await getPaymentPage(invoice_id, CodigoUsuario);
    // The answer may come after the user has left. Then no payment is marked as begun, and he is
    // not pulled to the bank's page.
    if (!isStillHere()) return;
    const refusal = refusalOf(answer);
    if (answer.status === 'success') {
      // Marked only when there is an address to open, so a refused attempt does not bring up the
      // question about paying twice. The same action is told to the other tabs.
      otherTabs.tell(beginPayment(invoice_id));
      navigateTo(ZUNDA_PAY, { url_pay_online: answer.data });
    } else if (refusal) showAlert('Atención.', refusal);
  });
  // The platform does not tell how a payment ended, so only the user can know.
  const pay = () => {
    // While loading, the question is skipped because openPaymentPage returns at once anyway;
    // asking would have the user confirm something that does not happen.
    if (hasBegun && !loading) askFirst('Atención.', MAY_BE_PAID, openPaymentPage);
    else void openPaymentPage();
  };

  // The card also stands there with empty values during the first load. A failed load without an
  // invoice leaves just the error, while an invoice that is already there stays beside it.
  return (
    <PlatformPage title="Resumen" onRefresh={reload}>
      {(loading || busy) && <Spinner />}
      <ConnectionErrorView show={failed} action={reload} />
      {(invoice || !failed) && (
        <Card>
          <CardText label="Factura de pago No. " value={invoice?.Codigo} />
          <CardText label="Estudiante" value={children_selected?.[0]?.Nombre} />
          <CardText
            label="Fecha de pago sin recargo"
            value={platformDate(invoice?.FechaSinRecargo)}
          />
          <CardText
            label="Fecha de pago con recargo"
            value={platformDate(invoice?.FechaConRecargo)}
          />
          <View style={styles.items}>
            <Text style={styles.label}>Concepto</Text>
            {invoice?.CuentasxCobrar?.map(({ Nombre, Valor }, index) => (
              <View key={index} style={styles.item}>
                <Text style={[styles.text, GlobalStyles.container]}>{Nombre}</Text>
                <Text style={[styles.text, styles.amount]}>{Valor}</Text>
              </View>
            ))}
          </View>
          <CardText valueGreen label="Valor" value={invoice?.Valor} />
          <RoundedButton bold label="IR A PAGAR" handleClick={pay} />
        </Card>
      )}
    </PlatformPage>
  );
}

const styles = StyleSheet.create({
  items: { ...GlobalStyles.border_bottom, gap: 8, marginBottom: 15, paddingBottom: 8 },
  label: { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark7 },
  item: { flexDirection: 'row', gap: 15 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fw_bold,
    fontSize: 16,
    color: ThemeColors.grayDark7,
  },
  amount: { color: ThemeColors.accent },
});
