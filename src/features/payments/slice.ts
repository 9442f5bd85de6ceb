import type { Id, PageEnvelope } from '@/core/server/http';
import type { FailureAction, SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import {
  changedIf,
  emptyList,
  type PagedList,
  sameId,
  withNewer,
  withPage,
} from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import { type Invoice, isOpen } from './invoice';
import type { BegunPayment } from './requests';

/** A new bill that was sent, as long as the school has not said that it has it. */
export interface SentInvoice {
  title: string;
  /** The newest bill that was known then: the school numbers them upwards. */
  after: number;
}

interface PaymentsState extends PagedList<Invoice> {
  /** The bill that the detail shows; empty before one was chosen. */
  payment: Partial<Invoice>;
  /** The payments that were begun, until their bills are known to be closed. */
  awaited: BegunPayment[];
  sent: SentInvoice[];
}

export interface StateWithPayments {
  payments: PaymentsState;
}

const initial: PaymentsState = { ...emptyList, payment: {}, awaited: [], sent: [] };

const besides = (awaited: BegunPayment[], id: Id) =>
  awaited.filter(({ bill }) => !sameId(bill, id));

export const payments = buildReducer<PaymentsState>(initial, {
  [ActionTypes.PAYMENTS_GET_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<PageEnvelope<Invoice>>,
  ) => withPage(state, data.data),
  [ActionTypes.PAYMENTS_SELECT]: (state, { invoice }: { invoice: Invoice }) => ({
    ...state,
    payment: invoice,
  }),
  [ActionTypes.PAYMENTS_NEW_REQUEST]: (state, { payment }: { payment: BegunPayment }) => ({
    ...state,
    awaited: [...besides(state.awaited, payment.bill), payment],
  }),
  [ActionTypes.PAYMENTS_NEW_REQUEST_SUCCESS]: (
    state,
    { data: { data: bill }, payment }: SuccessAction<Invoice, { payment: BegunPayment }>,
  ) => ({
    ...state,
    data: withNewer(state.data, bill),
    payment: changedIf(state.payment, bill.id, bill),
    awaited: [
      ...besides(state.awaited, bill.id),
      ...(isOpen(bill) ? [{ ...payment, answered: true }] : []),
    ],
  }),
  [ActionTypes.INVOICES_NEW_REQUEST]: (state, { title }: { title: string }) => ({
    ...state,
    sent: [...state.sent, { title, after: Math.max(0, ...state.data.map(({ id }) => Number(id))) }],
  }),
  [ActionTypes.INVOICES_NEW_REQUEST_FAILURE]: (state, { refused }: FailureAction) =>
    // One is sent at a time.
    refused ? { ...state, sent: state.sent.slice(0, -1) } : state,
  [ActionTypes.INVOICES_NEW_REQUEST_SUCCESS]: (state, { title }: { title: string }) => ({
    ...state,
    sent: state.sent.filter((one) => one.title !== title),
  }),
  // The user can come back to the headquarter at which he has paid, or sent a bill.
  [ActionTypes.PROFILE_CHANGE_HEADQUARTER]: ({ awaited, sent }) => ({ ...initial, awaited, sent }),
});
