/*
 * Checks which statuses count as belonging to the last day, for the user's own and for those of
 * the others. The clock is frozen and the server's answers are prepared beforehand, so each age is
 * exact to the minute.
 */
import { dayjs } from '@/core/dates';
import { answering, signedIn } from '@/core/testing';
import { page } from '@/core/testing/feature';

import { getCurrentStatus, getStatuses } from './requests';

const NOW = new Date(2026, 2, 4, 12);
// `nextTick` stays real so that code waiting for it can go on while the clock stands still.
beforeEach(() => void jest.useFakeTimers({ now: NOW, doNotFake: ['nextTick'] }));
afterEach(() => jest.useRealTimers());

const minutesAgo = (minutes: number) => dayjs(NOW).subtract(minutes, 'minute');

test.each([
  ['of the last day is shown', 24 * 60 - 1, 1],
  ['of yesterday gives way to a new one', 24 * 60, 0],
])('the own status %s', async (_, minutes, length) => {
  // The second entry is a minute old in both cases. That the answer is empty at 1440 minutes shows
  // that only the first entry is considered.
  const state_date = minutesAgo(minutes).toISOString();
  answering({
    body: [
      { id: 1, state_date },
      { id: 2, state_date: minutesAgo(1).toISOString() },
    ],
  });
  expect((await signedIn().dispatch(getCurrentStatus())).data).toHaveLength(length);
});

test('a status that was never changed counts from the day on which it was written', async () => {
  // The ids are the ages in hours. With no date of change, `state_date` decides: 1 hour stays, 25
  // hours are dropped.
  const results = [1, 25].map((hours) => ({
    id: hours,
    state_date: minutesAgo(hours * 60).toISOString(),
    update_state_date: null,
  }));
  answering({ body: { data: { ...page(1).body.data, results } } });
  const answer = await signedIn().dispatch(getStatuses(1, new AbortController().signal));
  expect(answer.data?.results.map(({ id }) => id)).toEqual([1]);
});

test('the first page holds the others’ statuses of the last day by the local clock, later ones all', async () => {
  const answer = () => {
    const { data } = page(1).body;
    // The digits are local time, but the offset claims another zone. Were it applied on a machine
    // set to UTC, 24.5 hours would become 33.5 and the first entry would be dropped as well.
    const results = [24.5 * 60, 25 * 60].map((minutes, id) => ({
      id,
      update_state_date: `${minutesAgo(minutes).format('YYYY-MM-DDTHH:mm:ss')}+09:00`,
    }));
    return { body: { data: { ...data, results } } };
  };
  answering(answer(), answer());
  const { dispatch } = signedIn();
  const { signal } = new AbortController();
  const ids = async (number: number) =>
    (await dispatch(getStatuses(number, signal))).data?.results.map(({ id }) => id);
  expect(await ids(1)).toEqual([0]);
  expect(await ids(2)).toEqual([0, 1]);
});
