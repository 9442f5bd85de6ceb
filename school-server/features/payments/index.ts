/*
 * Lists, sends, changes and collects bills. `billsOf` decides which bills a user can reach in the
 * signed-in requests, and `sent` shapes them for the answer. Payment takes several steps: the app
 * asks for a payment address, the web page there sets `isPaid`, and the app's later request for
 * the outcome moves the bill to `PAID`. Only an open bill can be changed or given a payment
 * address.
 */
import type { BadgeCounter } from '../../people/people.ts';
import type { School } from '../../school.ts';
import { profileOf } from '../../tools/accounts.ts';
import { receiversOf } from '../../tools/audience.ts';
import { isFuture, moment } from '../../tools/days.ts';
import { allows, insist } from '../../tools/publications.ts';
import {
  anyone,
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  json,
  keep,
  nextId,
  page,
  token,
  urlencoded,
} from '../../tools/table.ts';
import { escaped, matches } from '../../tools/text.ts';
import { webPage } from '../../tools/webPage.ts';

import { type Bill, CANCELLED, OPEN, PAID, REFUSED, states } from './seed.ts';

export { seed } from './seed.ts';

export const counters: BadgeCounter[] = [{ model: 'payments', instance: null, dcount: 0 }];

const base = '/es/api/v1/payments/';

/**
 * If there is no profile for the id, both names are empty and the result is a single space.
 */
const nameOf = (school: School, id: number) => {
  const { first_name = '', last_name = '' } = profileOf(school, id) ?? {};
  return `${first_name} ${last_name}`;
};

/**
 * Only the first five characters of the hour are used: '07:30 am' becomes '07:30'. The rest would
 * get in the way of reading the moment.
 */
const isSent = ({ shipping_date, shipping_hour }: Bill) =>
  !isFuture(moment(`${shipping_date} ${shipping_hour.slice(0, 'HH:mm'.length)}`));

/** Those who bill others see all of the headquarter's, everybody else what he has to pay. */
const billsOf = (ask: Ask) =>
  ask.school.bills.filter(
    (bill) =>
      bill.headquarter === ask.headquarter?.id &&
      (allows(ask, 'add_invoice') || (bill.user_receiver === ask.user.profile.id && isSent(bill))),
  );

/**
 * `isPaid` is split off and stays on the server. The state number is replaced by a list holding
 * its full entry from `states`, and a bill without a document has null in both file fields.
 */
const sent = ({ school }: Pick<Ask, 'school'>, bill: Bill) => {
  const { isPaid, document, headquarter: place, state, ...rest } = bill;
  return {
    ...rest,
    state: [{ state_data: found(states, state) }],
    user_receiver_full_name: nameOf(school, bill.user_receiver),
    user_creator_full_name: nameOf(school, bill.sender),
    file_object: document && bill.id,
    file_object_data: document && { document },
  };
};

function listed(ask: Ask) {
  const { search, state, start_date, end_date, my_invoices } = ask.query;
  // Dates are compared as text, which follows the calendar only while they are written year first
  // with a fixed width; both bounds are included. The text 'null' asks for bills in any state, and
  // anything but 'false' in `my_invoices` narrows the list to the user's own.
  const wanted = billsOf(ask).filter(
    (bill) =>
      matches(`${bill.id} ${bill.title} ${nameOf(ask.school, bill.user_receiver)}`, search) &&
      (state === 'null' || String(bill.state) === state) &&
      (!start_date || bill.shipping_date >= start_date) &&
      (!end_date || bill.shipping_date <= end_date) &&
      (my_invoices === 'false' || bill.user_receiver === ask.user.profile.id),
  );
  // Pages are cut after filtering, so their numbering fits the filtered list. Only the bills on
  // the page are then shaped for sending.
  const { results, ...rest } = page(wanted, ask.query);
  return { data: { ...rest, results: results.map((bill) => sent(ask, bill)) } };
}

/** One bill for each of those who are to pay it. */
function send(ask: Ask) {
  const { school, form: written, user, headquarter: place } = ask;
  // Checked before anything is stored, so that a refused request leaves neither a file nor a bill
  // behind.
  insist(allows(ask, 'add_invoice'));
  const upload = written.file('file');
  // Kept once; the bills of all receivers point to the same document.
  const document = upload ? keep(school, upload) : null;
  const receivers = receiversOf(ask, {
    users: JSON.parse(written.text('receivers')).receivers,
    globals: written.text('globals'),
    groups: written.text('groups'),
    free: written.text('groups_free_asociation'),
  });
  // The id is asked for again in each round, after the previous bill has joined the list. Asking
  // once before the loop would give all the bills the same id.
  for (const user_receiver of receivers) {
    school.bills.unshift({
      id: nextId(school.bills),
      title: written.text('title'),
      description: written.text('description'),
      value: written.text('value'),
      state: OPEN,
      expiration_date: written.text('expiration_date') || null,
      shipping_date: written.text('shipping_date'),
      shipping_hour: written.text('shipping_hour'),
      sender: user.profile.id,
      user_receiver,
      document,
      headquarter: place?.id ?? 0,
      isPaid: false,
    });
  }
  return created({ status: 'success' });
}

function change(ask: Ask) {
  const { query, form: written, params, user } = ask;
  const bill = found(billsOf(ask), params.id);
  insist(bill.state === OPEN);
  // Refusing is for the person who has to pay. Cancelling and changing the value need the right to
  // bill others.
  insist(query.to_refuse ? bill.user_receiver === user.profile.id : allows(ask, 'add_invoice'));
  // Without `update_state` only the value changes, and the other form fields are not used. With it
  // the value stays and the bill becomes refused or cancelled, neither of which can be changed
  // again, because of the check for `OPEN` above.
  if (!query.update_state) bill.value = written.text('value');
  else bill.state = query.to_refuse ? REFUSED : CANCELLED;
  return { status: 'success' };
}

const updateForm = form(
  'title',
  'description',
  'value',
  'expiration_date?',
  'shipping_date',
  'shipping_hour',
  'sender',
  'user_receiver',
  'file_object?',
);

export const answers: Answers = {
  [`GET ${base}crud/?page&search&state&start_date?&end_date?&my_invoices`]: headquarter(listed),
  [`GET ${base}detail/:id/`]: headquarter((ask) => sent(ask, found(billsOf(ask), ask.params.id))),
  [`GET ${base}states/list/`]: token(() => ({ data: { results: states } })),
  [`POST ${base}crud/`]: headquarter(
    form(
      'title',
      'description',
      'value',
      'expiration_date?',
      'shipping_date',
      'shipping_hour',
      'sender',
      'file@?',
      'receivers',
      'groups',
      'globals',
      'groups_free_asociation',
    ),
    send,
  ),
  [`PUT ${base}crud/:id/?update_state?&to_refuse?`]: headquarter(updateForm, change),
  [`POST ${base}online_pyment/:id/`]: headquarter(json(), (ask) => {
    const { id, state } = found(billsOf(ask), ask.params.id);
    // A bill that is no longer open gets a message in an ordinary answer, not a refusal.
    if (state !== OPEN) return { message: { errorMessage: 'Este recibo ya no se puede pagar' } };
    return { data: `${ask.origin}/payments/${id}/`, orderId: `ORD-${id}`, invoiceId: id };
  }),
  [`GET ${base}online_pyment_response/:id/`]: headquarter((ask) => {
    const bill = found(billsOf(ask), ask.params.id);
    // The payment page sets only the flag, so the state catches up here. Until this request comes,
    // a paid bill is still listed as open.
    if (bill.isPaid) bill.state = PAID;
    return { status: 'success' };
  }),
  'GET /payments/:id/': anyone(({ school, params }) => {
    const { title, value } = found(school.bills, params.id);
    // Title and value come from what the biller typed, so both are escaped before they go into the
    // HTML.
    return webPage(
      'Pagos',
      `<h1>${escaped(title)}</h1><form method="post"><button>Pagar $${escaped(value)}</button></form>`,
    );
  }),
  'POST /payments/:id/': anyone(urlencoded(), ({ school, params }) => {
    // `state` is left alone here; the request for the outcome reads this flag and changes it.
    found(school.bills, params.id).isPaid = true;
    return webPage('Pagos', '<h1>¡Gracias!</h1><p>Recibimos tu pago.</p>');
  }),
};
