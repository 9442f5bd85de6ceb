/*
 * Lists the bills page by page under a filter, and leads to the detail of one or to the form for a
 * new one. The filter lives here and is turned into a query by queryOf; usePages calls ask with
 * that query and works on the payments slice of the store. Each page that arrives also sets off
 * the questions about payments whose result is still missing.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppConstants } from '@/core/constants';
import { today } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { PillButton } from '@/ui/base/PillButton';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';
import { useStable } from '@/ui/hooks/useStable';

import { InvoiceFilterCard } from '../components/InvoiceFilterCard';
import { InvoiceRow } from '../components/InvoiceRow';
import type { Invoice } from '../invoice';
import * as InvoicesActions from '../requests';
import { type InvoiceFilter, queryOf } from '../requests';
import type { StateWithPayments } from '../slice';
import { useMissingResults } from '../useAwaited';

const { PAYMENT_METHODS, PAYMENT_METHODS_CREATE, PAYMENT_METHODS_DETAIL } = RouteNames;

/**
 * A function, so that the days are those on which the screen is mounted and not those on which the
 * module was first loaded.
 */
const everything = (): InvoiceFilter => ({
  search: '',
  state: null,
  start_date: today(),
  end_date: today(),
  filter_date: false,
  my_invoices: false,
});

/** The bills that the user has to pay, and those that he has sent. */
export function InvoiceListScreen() {
  const { name_plural } = useModuleNames(PAYMENT_METHODS);
  const { getInvoices, getInvoiceStates, selectInvoice } = useActions(InvoicesActions);
  const held = useSelector(({ payments }: StateWithPayments) => payments);
  const mayBill = useMay(AppConstants.PERMISSIONS_GLOBAL.add_invoice);
  const states = useAnswer(getInvoiceStates).data?.results ?? [];
  const popup = useSchoolPopup(PAYMENT_METHODS);
  const viewMenu = useMenuViewed({ route: PAYMENT_METHODS, receiver: 'invoice' });
  // The void keeps the effect from returning the call's result, which React would take for a
  // cleanup.
  useEffect(() => void viewMenu(), [viewMenu]);

  const askMissingResults = useMissingResults();
  const [filter, setFilter] = useState(everything);
  const loaded = useLoaded();
  const ask: AskPage<Invoice> = async (query, page, signal) => {
    // An empty query falls back to the filter as it stands, so a load without a query of its own
    // still respects it.
    const answer = await getInvoices(page, query || queryOf(filter), signal);
    if (!loaded(answer, name_plural)) return undefined;
    // Not waited for: the page shows at once, and results of payments begun for its open bills
    // come in later through the store.
    askMissingResults(answer.data.results);
    return answer.data;
  };
  const pages = usePages(ask, { autoload: true, held });
  useFreshBoard(PAYMENT_METHODS, pages);

  const narrow = (change: Partial<InvoiceFilter>) => {
    // Worked out once for both uses, because filter keeps its old value until the next render and
    // would give the query from before the change.
    const next = { ...filter, ...change };
    setFilter(next);
    // The key counts, not its value: { search: 'ana' } and a cleared { search: '' } both wait for
    // SEARCH_PAUSE, while { my_invoices: true } asks at once.
    pages.change(queryOf(next), 'search' in change ? SEARCH_PAUSE : 0);
  };
  const open = useStable((invoice: Invoice) => {
    // Selected before the page opens, so that useInvoice finds this bill in the store on its first
    // render. As no invoice_id is passed, the detail does not ask the server for it on opening.
    selectInvoice(invoice);
    navigateTo(PAYMENT_METHODS_DETAIL, { invoice });
  });

  return (
    <ModuleFrame title={name_plural} tab={{ route: PAYMENT_METHODS }}>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <InvoiceRow invoice={item} open={open} />}
        banner={
          <InvoiceFilterCard filter={filter} states={states} mayBill={mayBill} onChange={narrow} />
        }
        more="Cargar Más"
      />
      {mayBill && (
        <View style={styles.foot}>
          <PillButton label="+ CREAR PAGO" onPress={() => navigateTo(PAYMENT_METHODS_CREATE)} />
        </View>
      )}
      {popup}
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({ foot: { paddingVertical: 10, paddingHorizontal: 5 } });
