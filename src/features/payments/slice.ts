import type { PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, type PagedList, withPage } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { Invoice } from './requests';

interface PaymentsState extends PagedList<Invoice> {
  /** The bill that the detail shows; empty before one was chosen. */
  payment: Partial<Invoice>;
}

export interface StateWithPayments {
  payments: PaymentsState;
}

export const payments = buildReducer<PaymentsState>(
  { ...emptyList, payment: {} },
  {
    [ActionTypes.PAYMENTS_GET_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<PageEnvelope<Invoice>>,
    ) => withPage(state, data.data),
    [ActionTypes.PAYMENTS_SELECT]: (state, { invoice }: { invoice: Invoice }) => ({
      ...state,
      payment: invoice,
    }),
  },
);
