/*
 * Runs the hook against a real store with scripted answers, to show that sending a reply does not
 * move the date from which the next load asks. The own reply is dated later than what the load
 * brought, so asking from its date would pass over a message written in between.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { coreReducers, type Dispatch } from '@/core/store/store';
import { answering } from '@/core/testing';

import { postMessagesResponseNew } from './requests';
import { message_open } from './slice';
import { useReplies } from './useReplies';

const reply = (id: number) => ({ id, created_date: `2026-03-04T10:0${id}:00`, user_send: null });

test('the own reply hides none that somebody else wrote just before', async () => {
  const store = configureStore({ reducer: { ...coreReducers, message_open } as never });
  const dispatch = store.dispatch as Dispatch;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  // In order: the first load, the seen mark, the sent reply 4, the news. The load brought 1 and 2,
  // so the news is asked from 10:02, not 10:04.
  const asked = answering({ body: [reply(1), reply(2)] }, {}, { body: reply(4) }, { body: [] });
  const { result } = renderHook(() => useReplies(7), { wrapper });
  await act(async () => {});
  const own = { main: 7, title: '', body: 'Sí', document: null };
  await act(async () => void (await dispatch(postMessagesResponseNew(own))));
  await act(async () => result.current.loadNews());
  const addresses = asked.map(({ address }) => address);
  expect(addresses).toContainEqual(expect.stringMatching(/since=2026-03-04T10%3A02%3A00$/));
});
