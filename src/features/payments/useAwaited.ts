import { useSelector, useStore } from 'react-redux';

import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { useStable } from '@/ui/hooks/useStable';

import { type Invoice, isOpen } from './invoice';
import * as InvoicesActions from './requests';
import type { StateWithPayments } from './slice';

const begunFor = ({ payments }: StateWithPayments, invoice: Invoice) =>
  isOpen(invoice) ? payments.awaited.find(({ bill }) => sameId(bill, invoice.id)) : undefined;

/** The payment that was begun for a bill which is still open. */
export const useBegunPayment = (invoice: Invoice) =>
  useSelector((state: StateWithPayments) => begunFor(state, invoice));

/** Whether the user has paid, or tried to, and nobody knows yet how that ended. */
export function useIsAwaited(invoice: Invoice) {
  const payment = useBegunPayment(invoice);
  return payment !== undefined && !payment.answered;
}

/** Asks again for the results that are missing among these bills. */
export function useMissingResults() {
  const { getPaymentResult } = useActions(InvoicesActions);
  const { getState } = useStore<StateWithPayments>();
  return useStable((bills: Invoice[]) => {
    const begun = bills.flatMap((bill) => begunFor(getState(), bill) ?? []);
    for (const payment of begun) if (!payment.answered) void getPaymentResult(payment);
  });
}
