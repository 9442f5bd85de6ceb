/*
 * Checks the date rules of celebrations, how the server's answers are read, and the paged search
 * for coming birthdays. Dates depend on the current day, so these tests fix the clock first; the
 * request tests replace the server with `serving` and dispatch on a signed-in store.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';

import { dayAndMonth, isOfLate, isToday, monthWord } from './days';
import { birthdays, type Kind } from './kinds';
import { getCelebration, getToday } from './requests';
import { useThisMonth } from './useCelebrants';

/**
 * A time without a zone is read as local time, and noon keeps the calendar day clear of both
 * midnights. Timers are faked as well, so waiting has to be done by advancing them.
 */
const on = (day: string) => jest.useFakeTimers({ now: new Date(`${day}T12:00:00`) });
// Gives the real clock back, so that a fixed day doesn't leak into the next test.
afterEach(() => jest.useRealTimers());

// The rows mark the edges: a day later in the current month already counts as of late, and one of
// the month before still counts on the 7th but not on the 8th. The row of January 2027 crosses the
// year, and 29 February is tried in 2026, which has no such day.
test.each([
  ['2026-03-04', '1980-03-04', true, true],
  ['2026-03-04', '1980-03-30', false, true],
  ['2026-03-07', '1980-02-20', false, true],
  ['2026-03-08', '1980-02-20', false, false],
  ['2027-01-07', '1980-12-01', false, true],
  ['2026-03-01', '1980-02-29', false, true],
  ['2026-03-04', '', false, false],
  ['2026-03-04', undefined, false, false],
])('on %s a celebration on %s: today %s, of late %s', (now, day, today, ofLate) => {
  on(now);
  expect([isToday(day), isOfLate(day)]).toEqual([today, ofLate]);
});

test('a day is written without its year, and one that is missing not at all', () => {
  expect(['1980-03-04', '', null].map(dayAndMonth)).toEqual(['04 marzo', '', '']);
});

// The 31st is a demanding start: adding two months to the date as it stands would give 31
// February, which rolls over into March.
test('December is followed by January, which the server spells in its own way', () => {
  on('2026-12-31');
  expect([0, 1, 2, 3].map(monthWord)).toEqual(['december', 'junary', 'february', 'march']);
});

// The body names one person in each row, so a count of 0 comes from the status alone. A missing
// status is no refusal, and 0 and '0' are separate rows because the comparison is strict.
test.each([
  [0, 0],
  ['0', 0],
  [false, 0],
  ['', 0],
  [undefined, 1],
  ['success', 1],
])('an answer with the status %j names %i who celebrate today', async (status, count) => {
  serving(() => ({ body: { status, data: { results: [{ id: 1 }] } } }));
  const { data } = await signedIn().dispatch(getToday('aniversary_current/'));
  expect(data?.results).toHaveLength(count);
});

// The years stand on the outer record while the person's own are null; the outer 7 must win.
test('the years of an anniversary stand beside the person', async () => {
  const user_aniversary = [{ id: 1, year_count: null }];
  serving(() => ({ body: [{ year_count: 7, user_aniversary }] }));
  const { data } = await signedIn().dispatch(getCelebration('aniversary_like', 1));
  expect(data?.person?.year_count).toBe(7);
});

/**
 * Each inner array is a page and each number a day of March, used as id and birth date alike. The
 * clock stands on 15 March, and a page has a successor as long as its number is below the count of
 * pages.
 */
function openMonth(kind: Kind, pages: number[][]) {
  on('2026-03-15');
  const asked = serving(({ address }) => {
    const page = Number(new URL(address).searchParams.get('page'));
    const results = pages[page - 1]!.map((day) => ({
      id: day,
      profile: { birth_date: `1980-03-${String(day).padStart(2, '0')}` },
    }));
    return { body: { data: { results, pageCurrent: page, hasNextPage: page < pages.length } } };
  });
  const store = signedIn();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store as never}>{children}</Provider>
  );
  return { asked, ...renderHook(() => useThisMonth(kind), { wrapper }) };
}

// Pages 1 and 2 hold nobody after the 15th, and the 15th itself doesn't count as to come. Page 3
// brings 16 and 20, so the search stops after three requests, and page 4 is fetched only by
// loadMore.
test('the birthdays to come are looked for until the first one is found', async () => {
  const { asked, result } = openMonth(birthdays, [[3, 14], [15], [16, 20], [21]]);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(result.current.items.map(({ id }) => id)).toEqual([16, 20]);
  expect(asked).toHaveLength(3);

  await act(async () => {
    result.current.loadMore();
    await jest.advanceTimersByTimeAsync(100);
  });
  expect(result.current.items.map(({ id }) => id)).toEqual([16, 20, 21]);
});
