import { useSelector, useStore } from 'react-redux';

import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { useStable } from '@/ui/hooks/useStable';

import * as InvoicesActions from './requests';
import { type Invoice, isOpen } from './requests';
import type { StateWithPayments } from './slice';

const awaitedOf = ({ payments }: StateWithPayments, invoice: Invoice) =>
  isOpen(invoice) ? payments.awaited.find(({ bill }) => sameId(bill, invoice.id)) : undefined;

/** Whether the user has paid, or tried to, and nobody knows yet how that ended. */
export const useIsAwaited = (invoice: Invoice) =>
  useSelector((state: StateWithPayments) => awaitedOf(state, invoice) !== undefined);

/** Asks again for the results that are missing among these bills; true when none is left. */
export function useMissingResults() {
  const { getPaymentResult } = useActions(InvoicesActions);
  const { getState } = useStore<StateWithPayments>();
  return useStable(async (bills: Invoice[]) => {
    const missing = bills.flatMap((bill) => awaitedOf(getState(), bill) ?? []);
    return (await Promise.all(missing.map(getPaymentResult))).every(Boolean);
  });
}
