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

import { type Invoice, isOpen, sameTitle } from './invoice';
import type { BegunPayment, SentInvoice } from './requests';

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

type Sending = { sent: SentInvoice };

const withoutTry = (tries: SentInvoice[], { key }: SentInvoice) =>
  tries.filter((one) => one.key !== key);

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
  [ActionTypes.INVOICES_NEW_REQUEST]: (state, { sent }: Sending) => ({
    ...state,
    sent: [...withoutTry(state.sent, sent), sent],
  }),
  [ActionTypes.INVOICES_NEW_REQUEST_FAILURE]: (
    state,
    { sent, refused, status }: FailureAction<Sending>,
  ) => ({
    ...state,
    sent: [
      ...withoutTry(state.sent, sent),
      ...(refused ? [] : [{ ...sent, failed: status.cause !== 'unsure' }]),
    ],
  }),
  [ActionTypes.INVOICES_NEW_REQUEST_SUCCESS]: (state, { sent }: Sending) => ({
    ...state,
    sent: state.sent.flatMap((one) => {
      if (!sameTitle(one.title, sent.title)) return one;
      return one.receivers === sent.receivers ? [] : { ...one, passed: true };
    }),
  }),
  // A sign-in can follow one that was broken off, with no sign-out between them.
  [ActionTypes.LOGIN_REQUEST_SUCCESS]: () => initial,
  // The user can come back to the headquarter at which he has paid, or sent a bill.
  [ActionTypes.PROFILE_CHANGE_HEADQUARTER]: ({ awaited, sent }) => ({ ...initial, awaited, sent }),
});

/** What keeps a bill from being paid or sent twice. The payments' results are asked for anew. */
export const unsettledBills = ({ payments: { awaited, sent } }: StateWithPayments) => [
  ...awaited.map(({ answered, ...payment }) => ({
    type: ActionTypes.PAYMENTS_NEW_REQUEST,
    payment,
  })),
  ...sent.map((one) => ({ type: ActionTypes.INVOICES_NEW_REQUEST, sent: one })),
];
