/*
 * Runs `useReminder` against a simulated server that stores a reminder but answers the POST with
 * 502. The second try has to find that reminder and change it.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';

import { useReminder } from './useReminder';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));

test('a reminder that the school has made without saying so is changed by the next try', async () => {
  const reminders: object[] = [];
  const asked = serving(({ method, address }) => {
    if (method === 'POST') {
      reminders.push({ id: 4, hour: '07:00:00' });
      return { status: 502, body: {} };
    }
    // Handing out a copy keeps the list from the first load empty when the POST adds to
    // `reminders`.
    return { body: { data: address.includes('reminder_days') ? [{ pk: 1 }] : [...reminders] } };
  });
  const store = signedIn() as never;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(() => useReminder('Salud'), { wrapper });
  await waitFor(() => expect(result.current.loading).toBe(false));
  // A day must be chosen, or saving would stop at an alert before any request.
  act(() => result.current.change({ days: result.current.days, time: '08:00' }));
  await act(() => result.current.sending.start());
  // The failed POST makes this try ask for the list again; it finds id 4 and sends a PUT.
  await act(() => result.current.sending.start());
  expect(asked.filter(({ method }) => method !== 'GET').map(({ method }) => method)).toEqual([
    'POST',
    'PUT',
  ]);
});
