/*
 * Runs deliver against a store with the chats slice and a fake school, and checks that a message
 * is neither lost nor sent twice. The fake can keep a message while losing its answer, which
 * forces delivery to look through the conversation before it decides. The tests count the posts
 * and compare the messages left in the store.
 */
import { serving } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { deliver } from './delivery';
import { chats } from './slice';
import type { TempMessage } from './types';

// Reached only for a message with a file, so texts are sent as usual.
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
    // With 500 the message is not kept. With status 0 it is kept and only the answer is lost, so a
    // later look finds it.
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
  // Both are dispatched before either is awaited, so the second waits in the queue behind the one
  // that fails.
  const outcomes = ['1-1', '1-2'].map((temp_id) =>
    dispatch(deliver(temporary(temp_id, temp_id === '1-1' ? file : {}))),
  );
  expect(await Promise.all(outcomes)).toMatchObject([{ status: 'fail' }, { status: 'success' }]);
  expect(sent()).toHaveLength(1);
  expect(shown()).toMatchObject([{ id: 13 }, { temp_id: '1-1', fail_send: true }]);
});

test('a message whose answer was lost is looked for, and has not failed', async () => {
  const { dispatch, sent, shown } = setUp(() => ({ status: 0 }));
  // With after already known, nothing is looked up before the post; the lost answer alone causes
  // the search that finds 13.
  expect(await dispatch(deliver(temporary('1-1', { after: 12 })))).toMatchObject({
    status: 'success',
  });
  expect(shown()).toMatchObject([{ id: 13 }]);
  expect(sent()).toHaveLength(1);
});

test('what may have arrived is looked for as far back as need be, and is not sent before that', async () => {
  const store = withSlice(chats, 'chats');
  const said = (id: number, body: string, author = 2) => ({
    id,
    group_chat: 7,
    body,
    created_by: { id: author },
  });
  // An older message with the same text and author, which must not be taken for the new one.
  const pages = [[said(12, 'hola 1-1', 1)]];
  let isDown = false;
  const asked = serving(({ method, address }) => {
    if (method === 'POST') {
      // The message arrives, its answer is lost, and the school answers nothing for a while.
      isDown = true;
      // The arrived message is now on the second page, next to one with the same text by author 3.
      // Finding 13 takes reading past the first page and comparing authors.
      pages.unshift([said(15, 'bien', 3)], [said(14, 'hola 1-1', 3), said(13, 'hola 1-1', 1)]);
      return { status: 0 };
    }
    const page = Number(address.split('page=')[1]);
    const data = { results: pages[page - 1], pageCurrent: page, hasNextPage: page < pages.length };
    return isDown ? { status: 500, body: {} } : { body: { data } };
  });
  const copy = () => store.slice().data_messages[0] as TempMessage;

  // Nothing of the conversation has been read, so what is like it there must be known first.
  expect(await store.dispatch(deliver(temporary('1-1')))).toMatchObject({ cause: 'unsure' });
  // The look before the post noted 12 as the newest message, so later searches can tell 13 from
  // its older twin.
  expect(copy()).toMatchObject({ after: 12, fail_send: true });
  // While the search itself fails, the message fails again without a second post.
  expect(await store.dispatch(deliver(copy()))).toMatchObject({ status: 'fail' });
  expect(copy()).toMatchObject({ fail_send: true });
  isDown = false;
  expect(await store.dispatch(deliver(copy()))).toMatchObject({ status: 'success' });
  expect(store.slice().data_messages).toMatchObject([{ id: 13 }]);
  expect(asked.filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('a message is sent again in the name of its own headquarter, and only once', async () => {
  const answers = [{ status: 500 }, {}];
  // There are answers for two posts only; a third would find none.
  const { dispatch, sent, shown } = setUp(() => answers.shift()!);
  await dispatch(deliver(temporary('1-1', { after: 12 })));
  dispatch({ type: 'PROFILE_CHANGE_HEADQUARTER', member: { headquarters: { id: 4 } } });
  const copy = shown()[0] as TempMessage;
  // The second call comes while the name is under way and gives undefined at once. Both posts bear
  // headquarter 3, although the profile has changed to 4 in between.
  const outcomes = [dispatch(deliver(copy)), dispatch(deliver(copy))];
  expect(await Promise.all(outcomes)).toMatchObject([{ status: 'success' }, undefined]);
  expect(sent().map(({ headers }) => headers.HEADQUARTER)).toEqual(['3', '3']);
  expect(shown()).toMatchObject([{ id: 13 }]);
});
