import { serving } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { deliver } from './delivery';
import { chats } from './slice';
import type { TempMessage } from './types';

jest.mock('@/platform/keptFiles', () => ({
  keptFiles: { find: () => Promise.reject(new Error('damaged')) },
}));

const temporary = (temp_id: string, more?: Partial<TempMessage>): TempMessage => ({
  temp_id,
  group_chat: 7,
  headquarter: 3,
  body: `hola ${temp_id}`,
  created_at: '2026-03-04T11:00:00Z',
  created_by: { id: 1 },
  ...more,
});

/** A school whose newest message is an older one, or also the one that is sent. */
function setUp(answerTo: (said: unknown) => { status?: number }) {
  const store = withSlice(chats, 'chats');
  const arrived = [{ id: 12, group_chat: 7, body: 'antes', created_by: { id: 2 } }];
  const asked = serving(({ method, parts }) => {
    if (method === 'GET')
      return { body: { data: { results: arrived, pageCurrent: 1, hasNextPage: false } } };
    const body = String(Object.fromEntries(parts).body);
    const message = { id: 13, group_chat: 7, body, created_by: { id: 1 } };
    const answer = answerTo(body);
    if (answer.status !== 500) arrived.unshift(message);
    return { body: message, ...answer };
  });
  const sent = () => asked.filter(({ method }) => method === 'POST');
  const shown = () => store.slice().data_messages;
  return { ...store, sent, shown };
}

test('a message whose file cannot be read has failed, and the next one is sent', async () => {
  const { dispatch, sent, shown } = setUp(() => ({}));
  const file = { document: 'blob:1', document_original: { uri: 'blob:1', name: '1.png' } };
  const outcomes = ['1-1', '1-2'].map((temp_id) =>
    dispatch(deliver(temporary(temp_id, temp_id === '1-1' ? file : {}))),
  );
  expect(await Promise.all(outcomes)).toMatchObject([{ status: 'fail' }, { status: 'success' }]);
  expect(sent()).toHaveLength(1);
  expect(shown()).toMatchObject([{ id: 13 }, { temp_id: '1-1', fail_send: true }]);
});

test('a message whose answer was lost is looked for, and has not failed', async () => {
  const { dispatch, sent, shown } = setUp(() => ({ status: 0 }));
  expect(await dispatch(deliver(temporary('1-1', { after: 12 })))).toMatchObject({
    status: 'success',
  });
  expect(shown()).toMatchObject([{ id: 13 }]);
  expect(sent()).toHaveLength(1);
});

test('a message is sent again in the name of its own headquarter, and only once', async () => {
  const answers = [{ status: 500 }, {}];
  const { dispatch, sent, shown } = setUp(() => answers.shift()!);
  await dispatch(deliver(temporary('1-1', { after: 12 })));
  dispatch({ type: 'PROFILE_CHANGE_HEADQUARTER', member: { headquarters: { id: 4 } } });
  const copy = shown()[0] as TempMessage;
  const outcomes = [dispatch(deliver(copy)), dispatch(deliver(copy))];
  expect(await Promise.all(outcomes)).toMatchObject([{ status: 'success' }, undefined]);
  expect(sent().map(({ headers }) => headers.HEADQUARTER)).toEqual(['3', '3']);
  expect(shown()).toMatchObject([{ id: 13 }]);
});
