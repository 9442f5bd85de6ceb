import { type Audience, receiversForm } from '@/core/audience';
import { RouteNames } from '@/core/navigation/routeNames';
import {
  dataOf,
  idOf,
  itemOf,
  listOf,
  pageOf,
  recordOf,
  recordWith,
  textOf,
  webAddressOf,
} from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { fileName } from '@/core/server/files';
import { type FormParts, type Id, isRefusal, type RequestFailure } from '@/core/server/http';
import { lookUp, request, when } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import type { Step } from '@/core/store/store';
import type { LocalFile } from '@/platform/upload';

const { PAYMENTS } = APIRoutes;
const BILLS = `${PAYMENTS}crud/`;

/** A state that bills can be in, as the school has named it. */
export interface InvoiceState {
  id: Id;
  name: string;
  color?: string;
  /** Its kind, whatever its name; see `isOpen`. */
  fix_id?: number;
}

/** A sum of money that one member of the school asks of another. */
export interface Invoice {
  id: Id;
  title?: string;
  description?: string | null;
  value?: number | string;
  /** The present one comes first. */
  state?: { state_data?: InvoiceState }[];
  expiration_date?: string | null;
  shipping_date?: string;
  shipping_hour?: string;
  sender?: Id;
  user_receiver?: Id;
  user_receiver_full_name?: string;
  user_creator_full_name?: string;
  file_object?: Id | null;
  file_object_data?: { document?: string | null } | null;
}

export const stateOf = ({ state }: Invoice) => state?.[0]?.state_data;

const OPEN = 1;

/** Only an open bill can be paid, refused, changed or cancelled. */
export const isOpen = (invoice: Invoice) => stateOf(invoice)?.fix_id === OPEN;

/** What narrows the list of bills. */
export interface InvoiceFilter {
  search: string;
  state: Id | null;
  start_date: string;
  end_date: string;
  /** The days count. */
  filter_date: boolean;
  /** Only those that the user has to pay. */
  my_invoices: boolean;
}

export const queryOf = (filter: InvoiceFilter) => {
  const { search, state, start_date, end_date, filter_date, my_invoices } = filter;
  return (
    `&search=${encodeURIComponent(search)}&state=${state}` +
    (filter_date ? `&start_date=${start_date}&end_date=${end_date}` : '') +
    `&my_invoices=${my_invoices}`
  );
};

/** A page of the bills, narrowed by a query from `queryOf`. */
export const getInvoices = request(
  'PAYMENTS_GET',
  (page: number, query: string, signal?: AbortSignal) => ({
    get: `${BILLS}?page=${page}${query}`,
    take: pageOf<Invoice>,
    latest: true,
    signal,
  }),
);

export const selectInvoice = (invoice: Invoice) => ({ type: ActionTypes.PAYMENTS_SELECT, invoice });

export const getInvoiceDetail = request('INVOICES_DETAIL', (id: Id) => ({
  get: `${PAYMENTS}detail/${id}/`,
  take: itemOf<Invoice>,
  latest: true,
}));

export const getInvoiceStates = () =>
  lookUp(`${PAYMENTS}states/list/`, {
    take: dataOf(recordWith<{ results: InvoiceState[] }>({ results: listOf })),
    as: 'user',
  });

/** What the author has written, before the dates. */
export interface InvoiceEntries {
  title: string;
  description: string;
  value: string;
  document: LocalFile | null;
  audience: Audience;
}

/** When the bill is sent, and the day on which it expires, if it does. */
interface InvoiceDates {
  expiration_date: string | null;
  shipping_date: string;
  /** "HH:mm" */
  shipping_hour: string;
}

/** The receivers travel as JSON texts, each list within a record of its name. */
function receiverParts(audience: Audience): FormParts {
  const { receivers, groups, globals, groups_free_asociation } = receiversForm(audience);
  return [
    ['receivers', JSON.stringify({ receivers })],
    ['groups', groups],
    ['globals', globals],
    ['groups_free_asociation', groups_free_asociation],
  ];
}

export const postInvoice = (
  { title, description, value, document, audience }: InvoiceEntries,
  { expiration_date, shipping_date, shipping_hour }: InvoiceDates,
  sender: Id | undefined,
  signal?: AbortSignal,
) =>
  lookUp(BILLS, {
    form: [
      ['title', title],
      ['description', description],
      ['value', value],
      ...when(expiration_date, ['expiration_date', `${expiration_date}T23:59:59`]),
      ['shipping_date', shipping_date],
      // The server reads the hour alone, and wants this behind it at any time of the day.
      ['shipping_hour', `${shipping_hour} am`],
      ['sender', sender],
      ...when(document, ['file', document && { ...document, name: fileName(document.name) }]),
      ...receiverParts(audience),
    ],
    changes: RouteNames.PAYMENT_METHODS,
    signal,
  });

const UPDATES = {
  resend: '',
  cancel: '?update_state=True',
  refuse: '?update_state=True&to_refuse=True',
};

export type InvoiceUpdate = keyof typeof UPDATES;

/** Sends an open bill again, with another value perhaps, or closes it. */
export const putInvoice = (invoice: Invoice, value: string, update: InvoiceUpdate) =>
  lookUp(`${BILLS}${invoice.id}/${UPDATES[update]}`, {
    form: [
      ['title', invoice.title ?? ''],
      ['description', invoice.description ?? ''],
      ['value', value],
      ...when(invoice.expiration_date, ['expiration_date', invoice.expiration_date]),
      ['shipping_date', invoice.shipping_date ?? ''],
      ['shipping_hour', invoice.shipping_hour ?? ''],
      ['sender', invoice.sender],
      ['user_receiver', invoice.user_receiver],
      ...when(invoice.file_object, ['file_object', invoice.file_object]),
    ],
    replaces: true,
  });

interface PaymentOrder {
  /** The page on which the user pays. */
  data: string;
  invoiceId: Id;
}

export const payOnline = (id: Id) =>
  lookUp(`${PAYMENTS}online_pyment/${id}/`, {
    json: {},
    repeatable: true,
    take: recordWith<PaymentOrder>({ data: webAddressOf, invoiceId: idOf }),
  });

/** Why the server lets nobody pay, where it says so; some refusals come as answers that went well. */
export function refusalOf({ response }: RequestFailure) {
  const { message } = recordOf<{ message?: unknown }>(response?.data) ?? {};
  return textOf(recordOf<{ errorMessage?: unknown }>(message)?.errorMessage) || undefined;
}

/** A payment that the user has begun; until its result is known, its bill is not to be paid again. */
export interface BegunPayment {
  bill: Id;
  /** What the server calls the bill when it is asked for the result. */
  invoice_id: Id;
}

export const beginPayment = (payment: BegunPayment) => ({
  type: ActionTypes.PAYMENTS_NEW_REQUEST,
  payment,
});

/** The bill as its payment has left it. */
const getBillAfter = request('PAYMENTS_NEW', (payment: BegunPayment) => ({
  get: `${PAYMENTS}detail/${payment.bill}/`,
  take: itemOf<Invoice>,
  context: { payment },
  changes: RouteNames.PAYMENT_METHODS,
}));

/**
 * Has the server ask the gateway how a payment ended, which its bill then tells. False as long as
 * that is not known.
 */
export const getPaymentResult =
  (payment: BegunPayment): Step<Promise<boolean>> =>
  async (dispatch) => {
    // An earlier answer can have come while the user was still paying.
    dispatch(beginPayment(payment));
    const path = `${PAYMENTS}online_pyment_response/${payment.invoice_id}/`;
    const answer = await dispatch(lookUp(path));
    if (answer.status === 'fail' && !isRefusal(answer.error)) return false;
    return (await dispatch(getBillAfter(payment))).status === 'success';
  };
