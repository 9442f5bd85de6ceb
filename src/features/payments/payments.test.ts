/*
 * Checks how bills are queried, sent and paid, and which texts pass as amounts. Most tests run the
 * real requests against the payments slice with prepared server answers, then compare what the
 * slice has kept. The answers are listed in the order in which the requests are expected.
 */
import { nobody } from '@/core/audience';
import { persistor } from '@/core/store/persistence';
import { answering, serving } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';
import { wait } from '@/platform/wait';

import { isAmount } from './amount';
import {
  beginPayment,
  getInvoiceDetail,
  getInvoices,
  getPaymentResult,
  postInvoice,
  type InvoiceFilter,
  queryOf,
  receiversOf,
  selectInvoice,
} from './requests';
import { payments } from './slice';

/**
 * The days are filled in although `filter_date` is off, so the first cases also show that they are
 * then left out.
 */
const filter: InvoiceFilter = {
  search: '',
  state: null,
  start_date: '2026-03-04',
  end_date: '2026-03-05',
  filter_date: false,
  my_invoices: false,
};

// An "&" in the search has to be encoded, or the server would take what follows for another
// parameter. No state is written as the word "null".
test.each([
  [{}, '&search=&state=null&my_invoices=false'],
  [{ search: 'Ana & cía', state: 4 }, '&search=Ana%20%26%20c%C3%ADa&state=4&my_invoices=false'],
  [
    { filter_date: true, my_invoices: true },
    '&search=&state=null&start_date=2026-03-04&end_date=2026-03-05&my_invoices=true',
  ],
])('the bills are asked for with %j', (change, query) => {
  expect(queryOf({ ...filter, ...change })).toBe(query);
});

test('the bills of one user are not there for the next one', async () => {
  const store = withSlice(payments);
  serving(({ address }) =>
    address.includes('detail') ? { body: {} } : page(Number(/page=(\d)/.exec(address)![1]), 1),
  );
  store.dispatch(selectInvoice({ id: 1 }));
  await store.dispatch(getInvoices(1, ''));
  await store.dispatch(getInvoices(2, ''));
  // An empty record is no bill, so the request fails and the bill selected before stays.
  expect((await store.dispatch(getInvoiceDetail(2))).status).toBe('fail');
  expect(store.slice()).toMatchObject({ data: [{ id: 1 }, { id: 1 }], payment: { id: 1 } });
  // The end of the session has to clear both the list and the selected bill.
  store.dispatch({ type: 'DELETE_DATA_SESSION' });
  expect(store.slice()).toMatchObject({ data: [], payment: {} });
});

const entries = { title: 'Rifa', description: '', value: '1', document: null, audience: nobody };
const dates = { expiration_date: null, shipping_date: '2026-03-04', shipping_hour: '08:00' };

test('a bill that the school has refused is not looked for, unlike one of which nobody knows', async () => {
  const { dispatch, slice } = withSlice(payments);
  const send = () => dispatch(postInvoice(entries, dates, 9));
  // Traced through the five sends: the first 400 leaves nothing, status 0 keeps one try, the 500 a
  // second. The next 400 drops only its own try, and the success settles both that were left, as
  // title and receivers are alike.
  answering({ status: 400 }, { status: 0 }, { status: 500 }, { status: 400 }, {});
  const kept: number[] = [];
  for (let time = 0; time < 5; time += 1) {
    await send();
    kept.push(slice().sent.length);
  }
  expect(kept).toEqual([0, 1, 2, 2, 0]);
});

test('a try is on the device before it leaves, and a bill to others does not settle it', async () => {
  const { dispatch, slice } = withSlice(payments);
  const asked = answering({ status: 504 }, {});
  const moments: number[][] = [];
  // Saving is held up for a moment to look in between: one try is in the slice and no request has
  // gone out.
  jest.spyOn(persistor, 'finish').mockImplementationOnce(async () => {
    await wait(0);
    moments.push([slice().sent.length, asked.length]);
  });
  await dispatch(postInvoice(entries, dates, 9));
  expect(moments).toEqual([[1, 0]]);
  await dispatch(
    postInvoice({ ...entries, audience: { ...nobody, users: [{ id: 4 }] } }, dates, 9),
  );
  // The second bill has the same title but another receiver, so the first try stays and is only
  // marked as passed.
  expect(slice().sent).toMatchObject([{ receivers: receiversOf(entries), passed: true }]);
});

/**
 * The two ids differ on purpose, to show which of them goes into which address.
 */
const payment = { bill: 7, invoice_id: 'F-7' };
const answered = { ...payment, answered: true };
/**
 * Without a state `isOpen` is false, so this bill counts as settled.
 */
const paid = { body: { id: 7 } };
const open = { body: { id: 7, state: [{ state_data: { id: 1, fix_id: 1 } }] } };

// A 503 ends the matter before the bill is fetched, whereas a 404 is a refusal and the bill is
// still asked for. Only a bill that is no longer open removes the payment.
test.each([
  ['a failure', 'fail', [payment], [{ status: 503 }]],
  ['a page of HTML', 'fail', [payment], [{ body: '<html>' }, open]],
  ['a bill that does not come', 'fail', [payment], [{}, { status: 0 }]],
  ['a bill that is still open', 'success', [answered], [{}, open]],
  ['a refusal', 'success', [answered], [{ status: 404 }, open]],
  ['a result', 'success', [], [{}, paid]],
])(
  'after %s, the result is a %s and these payments are kept: %j',
  async (_, status, left, answers) => {
    const store = withSlice(payments);
    store.dispatch(beginPayment(payment));
    store.dispatch({ type: 'PROFILE_CHANGE_HEADQUARTER', member: null });
    const asked = answering(...answers);
    expect(await store.dispatch(getPaymentResult(payment))).toMatchObject({ status });
    expect(asked[0]!.address).toContain('online_pyment_response/F-7/');
    expect(store.slice().awaited).toEqual(left);
  },
);

// Spaces around the number are allowed. "0x10" fails although JavaScript's `Number` would read it
// as 16, and "." fails for want of a digit.
test.each([
  ['1.5', true],
  [' 20000 ', true],
  ['2e3', true],
  ['1,5', false],
  ['$100', false],
  ['0x10', false],
  ['.', false],
])('"%s" is an amount: %s', (text, expected) => {
  expect(isAmount(text)).toBe(expected);
});
