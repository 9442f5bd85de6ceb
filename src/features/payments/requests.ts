import { nanoid } from '@reduxjs/toolkit';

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
import { lookUp, type Outcome, request, when } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { persistor } from '@/core/store/persistence';
import type { Dispatch, Step } from '@/core/store/store';
import { otherTabs } from '@/platform/otherTabs';
import type { LocalFile } from '@/platform/upload';

import type { Invoice, InvoiceState } from './invoice';

const { PAYMENTS } = APIRoutes;
const BILLS = `${PAYMENTS}crud/`;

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

/** The newest bill that was known when a new one was sent: the school numbers them upwards. */
export interface NewestBill {
  after: number;
  /** The headquarter at which it surely was the newest one: the school had just said so. */
  sureAt?: Id | null;
}

/** A new bill that was sent, as long as the school has not said that it has it. */
export interface SentInvoice extends NewestBill {
  key: string;
  title: string;
  /** As `receiversOf` writes them. */
  receivers: string;
  /** Others have got a bill of its title since: it now matters only to its own receivers. */
  passed?: boolean;
  /** It has ended in an error, so that the school is not at it any more. */
  failed?: boolean;
}

export const receiversOf = ({ audience }: InvoiceEntries) =>
  JSON.stringify(receiverParts(audience));

const sendInvoice = request(
  'INVOICES_NEW',
  (
    sent: SentInvoice,
    { title, description, value, document, audience }: InvoiceEntries,
    { expiration_date, shipping_date, shipping_hour }: InvoiceDates,
    sender: Id | undefined,
    signal?: AbortSignal,
  ) => ({
    post: BILLS,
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
    timed: true,
    context: { sent },
    changes: RouteNames.PAYMENT_METHODS,
    signal,
  }),
);

/** The other tabs hear of the try and of its end: none of them may repeat it unasked. */
export const postInvoice =
  (
    entries: InvoiceEntries,
    dates: InvoiceDates,
    sender: Id | undefined,
    signal?: AbortSignal,
    newest: NewestBill = { after: 0 },
  ): Step<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const inAllTabs = ((made: Step<unknown> | { type: string }) => {
      if (typeof made === 'function') return dispatch(made);
      otherTabs.tell(made);
      return dispatch(made);
    }) as Dispatch;
    const sent = {
      ...newest,
      key: nanoid(),
      title: entries.title,
      receivers: receiversOf(entries),
    };
    // The device knows of it before it leaves: the app can be closed in the next moment.
    inAllTabs({ type: ActionTypes.INVOICES_NEW_REQUEST, sent });
    await persistor.finish();
    return sendInvoice(sent, entries, dates, sender, signal)(inAllTabs, getState);
  };

/** A page of all the bills, newest first, which the list hears nothing of. */
export const getNewestInvoices = (page: number, signal?: AbortSignal) =>
  lookUp(`${BILLS}?page=${page}&search=&state=null&my_invoices=false`, {
    take: pageOf<Invoice>,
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
    changes: RouteNames.PAYMENT_METHODS,
    contended: true,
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

/** A payment that the user has begun; as long as its bill is open, he can have paid all the same. */
export interface BegunPayment {
  bill: Id;
  /** What the server calls the bill when it is asked for the result. */
  invoice_id: Id;
  /** The server has said since that the bill is still open; a slow bank can prove it wrong. */
  answered?: boolean;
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
 * Has the server ask the gateway how a payment ended, which its bill then tells. It fails as long as
 * that is not known.
 */
export const getPaymentResult =
  (payment: BegunPayment): Step<Promise<Outcome<Invoice>>> =>
  async (dispatch) => {
    // An earlier answer can have come while the user was still paying.
    dispatch(beginPayment(payment));
    const path = `${PAYMENTS}online_pyment_response/${payment.invoice_id}/`;
    const answer = await dispatch(lookUp(path));
    if (answer.status === 'fail' && !isRefusal(answer.error)) return answer;
    return dispatch(getBillAfter(payment));
  };
