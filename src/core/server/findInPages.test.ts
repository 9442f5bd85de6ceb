/*
 * Runs the page search over prepared pages and checks its outcome together with the number of
 * pages it asked for.
 */
import { findInPages } from './findInPages';
import { failure, type Outcome, success } from './request';

const page = (item: string, hasNextPage: boolean) =>
  success({ count: 1, results: [item], pageCurrent: 1, hasNextPage });
const refused = failure('no');

// The last row offers nine pages that each promise another, yet only five may be asked for.
test.each([
  ['is there', [page('a', true), page('b', true)], success('b'), 2],
  ['is nowhere', [page('a', true), page('c', false)], success(undefined), 2],
  ['could only stand before', [page('z', true)], success(undefined), 1],
  ['cannot be looked for', [page('a', true), refused], refused, 2],
  ['is sought in a list without an end', Array(9).fill(page('a', true)), { status: 'fail' }, 5],
])('what %s', async (_, pages, end, asked) => {
  // Pages count from 1 and the array from 0.
  const ask = jest.fn(async (number: number) => pages[number - 1] as Outcome<never>);
  const found = await findInPages<string>(
    ask,
    (item) => item === 'b',
    ([item]) => item !== 'z',
  );
  expect(found).toMatchObject(end);
  expect(ask).toHaveBeenCalledTimes(asked);
});
