/*
 * Lists the invoices of the child that the user picks in the dropdown, and opens one with its
 * number and that child as route parameters. Only the code of the child is kept in state; the
 * child itself is looked up among those in the store, and the request follows from the code.
 * Refreshing, by hand or because the board of payments has changed, does something only when a
 * child is chosen.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { Spinner } from '@/ui/base/Spinner';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { nothingAsked, useAnswer } from '@/ui/hooks/useLoad';

import { Dropdown } from '../components/Dropdown';
import { InvoiceCard } from '../components/InvoiceCard';
import { PlatformPage } from '../components/PlatformPage';
import * as ZundaActions from '../requests';
import type { StateWithZunda } from '../slice';

/**
 * Fills the dropdown with one line when the store holds no children.
 */
const nobody = [{ id: 0, label: 'Seleccionar Estudiante' }];

/** What has to be paid for one of the user's children. */
export function InvoiceList() {
  const { getInvoices } = useActions(ZundaActions);
  const children = useSelector(({ zunda }: StateWithZunda) => zunda.childrens);
  const [code, setCode] = useState<Id>();
  // Looked up on each render, so a code that is no longer among the children gives no child, and
  // the spinner, the error and the cards all disappear with it.
  const child = children.find(({ CodigoMatricula }) => CodigoMatricula === code);
  // The hook has to be called on each render, so without a code it gets an answer that asks
  // nothing instead of being skipped. A new code makes a new function.
  const ask = useCallback(() => (!code ? nothingAsked() : getInvoices(code)), [code, getInvoices]);
  const { data: invoices = [], loading, failed, reload } = useAnswer(ask);
  // PaymentWebView announces this board when it closes, so the list is asked for again after a
  // visit to the bank's page.
  useBoardChanged(RouteNames.ZUNDA_PARENT_PAYMENTS, () => child && reload());

  // The empty text also shows before a child is chosen. With a child it waits until loading has
  // ended without failure: loading gives the spinner, a failure the error, and an answer with 0
  // invoices this text.
  return (
    <PlatformPage title="Facturas" onRefresh={async () => child && reload()}>
      <Text style={styles.caption}>Debes escoger un hijo:</Text>
      <Dropdown
        placeholder="Seleccione un estudiante"
        items={
          children.length > 0
            ? children.map(({ CodigoMatricula, Nombre = '' }) => ({
                id: CodigoMatricula,
                label: Nombre,
              }))
            : nobody
        }
        value={code}
        onChange={setCode}
      />
      {child && loading && (
        <View style={styles.wait}>
          <Spinner />
        </View>
      )}
      <ConnectionErrorView show={Boolean(child) && !loading && failed} action={reload} />
      {child &&
        invoices.map((invoice) => (
          <InvoiceCard
            key={invoice.Codigo}
            invoice={invoice}
            onPress={() =>
              navigateTo(RouteNames.ZUNDA_PARENT_DETAIL_PAYMENT, {
                invoice_id: invoice.Codigo,
                children_selected: [child],
              })
            }
          />
        ))}
      {!(child && (loading || failed)) && invoices.length === 0 && (
        <NoContent text="No hay resultados" />
      )}
    </PlatformPage>
  );
}

const styles = StyleSheet.create({
  caption: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    marginVertical: 10,
    color: ThemeColors.grayDark2,
  },
  wait: { alignItems: 'center', marginTop: 20 },
});
