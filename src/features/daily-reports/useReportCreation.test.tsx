import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { success } from '@/core/server/request';
import { serving } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { daily_reports } from './slice';
import { useReportCreation } from './useReportCreation';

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

jest.mock('@/platform/upload', () => ({
  appendFile: (sent: FormData, field: string, { uri }: { uri: string }) => sent.append(field, uri),
}));

/** The teacher with the id 9 sends the report more than once: the first answer is lost. */
async function sendAgain(known: object[], times = 1) {
  const store = withSlice(daily_reports, 'daily_reports');
  const permissions = [{ codename: 'can_see_reports' }];
  store.dispatch({ type: 'PROFILE_UPDATE_REQUEST_SUCCESS', data: success({ id: 9 }) });
  store.dispatch({
    type: 'PROFILE_CHANGE_HEADQUARTER',
    member: { headquarters: { id: 3 }, roles: [{ name: 'profesor', permissions }] },
  } as never);
  const getState = () => ({ ...store.getState(), daily_reports: store.slice() });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={{ ...store, getState } as never}>{children}</Provider>
  );
  const { result } = renderHook(useReportCreation, { wrapper });
  const send = () => act(() => result.current(form, new AbortController().signal).then(() => {}));

  serving(() => ({ status: 0 }));
  await send();
  const asked = serving(({ method }) => ({
    body: method === 'GET' ? { results: known } : { id: 5 },
  }));
  for (let time = 0; time < times; time += 1) await send();
  return asked.map(({ method, parts }) => [method, parts.some(([, value]) => value === photo.uri)]);
}

test('a report that the school has without having said so is changed, and gets no file twice', async () => {
  expect(await sendAgain([{ ...report, teacher: 9 }], 2)).toEqual([
    ['GET', false],
    ['PUT', false],
    // The next one is another report.
    ['POST', true],
  ]);
});

test('a report that did not arrive is created, also beside that of a colleague', async () => {
  expect(await sendAgain([{ ...report, teacher: 8 }])).toEqual([
    ['GET', false],
    ['POST', true],
  ]);
});
