/*
 * Runs both hooks together, as the screen does, against a real store with prepared answers. One
 * test goes through three scans of the same code: in report mode, in report mode after leaving the
 * page, and in card mode. The steps share the store and the mocks, so their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { emit } from '@/core/announcements';
import { navigateTo } from '@/core/navigation';
import { setFormReportCovid } from '@/core/session/requests';
import { answering, signedIn } from '@/core/testing';

import { useReportMode } from './useReportMode';
import { useVerification } from './useVerification';

jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  navigateTo: jest.fn(),
}));

/**
 * Jest lets a mock factory use an outer variable only if its name starts with "mock". It is read
 * at each call, so the test can change it midway.
 */
let mockIsHere = true;
jest.mock('@/ui/hooks/useStillHere', () => ({ useStillHere: () => () => mockIsHere }));

test('a code leads to the health report only for those who came from the reports', async () => {
  const store = signedIn();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store as never}>{children}</Provider>
  );
  const { result } = renderHook(() => useVerification(useReportMode()), { wrapper });
  // The first answer is for the check of the code, the second for the lookup that only report mode
  // makes.
  const verify = () => {
    answering(
      { body: { message: 'ok', user_info: { first_name: 'Sofía' } } },
      { body: { id: 42 } },
    );
    return act(() => result.current.verify('{"info":{"id":42}}'));
  };

  // The page was opened before, and stays where it is when the reports open it.
  act(() => void store.dispatch(setFormReportCovid(true)));
  // The request for report mode is used up at once, yet the next scan still opens the report,
  // because the hook remembers it.
  expect(store.getState().user.from_covid_report).toBe(false);
  await verify();
  expect(navigateTo).toHaveBeenCalledWith('CovidReportReportsDetail', { user_id: 42 });
  expect(result.current.verified).toBeUndefined();

  mockIsHere = false;
  await verify();
  // Still the one call from the first scan, since the mock is not cleared in between.
  expect(navigateTo).toHaveBeenCalledTimes(1);

  // Opening the page from a menu ends report mode. The member is then kept although mockIsHere is
  // still false, as only the way to the report asks for that.
  act(() => emit('moduleOpened', { route: 'VerifyProfile' }));
  await verify();
  expect(navigateTo).toHaveBeenCalledTimes(1);
  expect(result.current.verified).toMatchObject({ id: 42 });
});
