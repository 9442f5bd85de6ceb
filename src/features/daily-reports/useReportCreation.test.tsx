/*
 * Checks what happens when a report is sent again after its first answer was lost. One helper
 * mounts the creation hook in a small store, lets a first try fail, and then records in order each
 * request and each question of the next two tries. The table compares that record with the steps
 * expected for each situation.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { success } from '@/core/server/request';
import { GLOBAL_STRS } from '@/core/strings';
import { serving } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';
import { dialog } from '@/platform/dialog';
import { useSending } from '@/ui/publishing/useSending';

import { daily_reports } from './slice';
import { useReportCreation } from './useReportCreation';

const { RESEMBLES, UNCHECKED } = GLOBAL_STRS;
/**
 * Dated at the moment of the run, since the hook compares the day of a found report with today.
 */
const report = { id: 5, student: 57, created_date: new Date().toISOString() };
const photo = { uri: 'file:///sol.png', name: 'sol.png' };
const form = {
  questions: [],
  questions2: [],
  student_id: 57,
  others_activities: 'Pintó',
  additional_comments: '',
  documents: [photo],
};

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));
// Writes the uri as plain text into the form, so that a request which carries the photo can be
// told by comparing its parts with `photo.uri`.
jest.mock('@/platform/upload', () => ({
  appendFile: (sent: FormData, field: string, { uri }: { uri: string }) => sent.append(field, uri),
}));

/** The teacher with the id 9 sends the report three times: the first answer is lost. */
async function sendAgain(known: object[], choice: string, maySee: boolean) {
  const store = withSlice(daily_reports, 'daily_reports');
  const permissions = maySee ? [{ codename: 'can_see_reports' }] : [];
  store.dispatch({ type: 'PROFILE_UPDATE_REQUEST_SUCCESS', data: success({ id: 9 }) });
  store.dispatch({
    type: 'PROFILE_CHANGE_HEADQUARTER',
    member: { headquarters: { id: 3 }, roles: [{ name: 'profesor', permissions }] },
  } as never);
  // The hook reads its slice under `daily_reports`, so the state is put together in that shape at
  // each call.
  const getState = () => ({ ...store.getState(), daily_reports: store.slice() });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={{ ...store, getState } as never}>{children}</Provider>
  );
  const { result } = renderHook(
    () => {
      const create = useReportCreation();
      return useSending((signal) => create(form, signal));
    },
    { wrapper },
  );
  const send = () => act(() => result.current.start());

  serving(() => ({ status: 0 }));
  await send();
  // Begins after the first try, whose own request is therefore not among the steps.
  const steps: unknown[] = [];
  jest.mocked(dialog).mockImplementation((_title, message, buttons) => {
    steps.push(message);
    buttons.find(({ text }) => text === choice)?.onPress?.();
  });
  // A search answers with the known reports, and a creation with an id.
  serving(({ method, parts }) => {
    steps.push([method, parts.some(([, value]) => value === photo.uri)]);
    return { body: method === 'GET' ? { results: known } : { id: 5 } };
  });
  await send();
  await send();
  return steps;
}

const own = [{ ...report, teacher: 9 }];
const search = ['GET', false];
const created = ['POST', true];

// After Cancel the doubt remains, so the third try searches and asks again. After OK the creation
// succeeds, and the third try posts at once. Teacher 8 is not the sender 9, so that report raises
// no question.
test.each([
  ['seems to be there', own, 'Cancel', true, [search, RESEMBLES, search, RESEMBLES]],
  // The next one is another report.
  ['seems to be there', own, 'OK', true, [search, RESEMBLES, created, created]],
  [
    'is only that of a colleague',
    [{ ...report, teacher: 8 }],
    'Cancel',
    true,
    [search, created, created],
  ],
  ['its author may not see', own, 'OK', false, [UNCHECKED, created, created]],
])('a lost report that %s (%#)', async (_, known, choice, maySee, steps) => {
  expect(await sendAgain(known, choice, maySee)).toEqual(steps);
});
