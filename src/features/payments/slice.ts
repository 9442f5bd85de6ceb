import type { Id, PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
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

import type { BegunPayment, Invoice } from './requests';

interface PaymentsState extends PagedList<Invoice> {
  /** The bill that the detail shows; empty before one was chosen. */
  payment: Partial<Invoice>;
  /** The payments whose result the app does not know yet. */
  awaited: BegunPayment[];
}

export interface StateWithPayments {
  payments: PaymentsState;
}

const initial: PaymentsState = { ...emptyList, payment: {}, awaited: [] };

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
    { data: { data: bill } }: SuccessAction<Invoice>,
  ) => ({
    ...state,
    data: withNewer(state.data, bill),
    payment: changedIf(state.payment, bill.id, bill),
    awaited: besides(state.awaited, bill.id),
  }),
  // The user can come back to the headquarter at which he has paid.
  [ActionTypes.PROFILE_CHANGE_HEADQUARTER]: ({ awaited }) => ({ ...initial, awaited }),
});
