import { answering, serving } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';

import { isAmount } from './amount';
import {
  beginPayment,
  getInvoiceDetail,
  getInvoices,
  getPaymentResult,
  type InvoiceFilter,
  queryOf,
  selectInvoice,
} from './requests';
import { payments } from './slice';

const filter: InvoiceFilter = {
  search: '',
  state: null,
  start_date: '2026-03-04',
  end_date: '2026-03-05',
  filter_date: false,
  my_invoices: false,
};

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
  expect((await store.dispatch(getInvoiceDetail(2))).status).toBe('fail');
  expect(store.slice()).toMatchObject({ data: [{ id: 1 }, { id: 1 }], payment: { id: 1 } });
  store.dispatch({ type: 'DELETE_DATA_SESSION' });
  expect(store.slice()).toMatchObject({ data: [], payment: {} });
});

test.each([
  ['a failure', 1, [{ status: 503 }]],
  ['a bill that does not come', 1, [{}, { status: 0 }]],
  ['a result', 0, [{}, { body: { id: 7 } }]],
  ['a refusal', 0, [{ status: 404 }, { body: { id: 7 } }]],
])('after %s, %i payments are awaited', async (_, left, answers) => {
  const store = withSlice(payments);
  const payment = { bill: 7, invoice_id: 'F-7' };
  store.dispatch(beginPayment(payment));
  store.dispatch({ type: 'PROFILE_CHANGE_HEADQUARTER', member: null });
  const asked = answering(...answers);
  expect(await store.dispatch(getPaymentResult(payment))).toBe(left === 0);
  expect(asked[0]!.address).toContain('online_pyment_response/F-7/');
  expect(store.slice().awaited).toHaveLength(left);
});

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
