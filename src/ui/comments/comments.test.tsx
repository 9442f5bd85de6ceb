/*
 * Runs `useComments` together with `CommentsContent` against a scripted server, and checks both
 * the requests sent and what is on the screen. `open` serves its answers in the order of the
 * requests, while tests that use `serving` choose the answer by address. Time is faked, so timers
 * and pending answers move on only when a test calls `settle` or wraps a step in `act`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { success } from '@/core/server/request';
import { answering, serving, signedIn } from '@/core/testing';
import { dialog } from '@/platform/dialog';

import { CommentsContent } from './CommentsContent';
import { contentComments } from './contentComments';
import { useComments } from './useComments';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));

/**
 * Made once for all tests: `useComments` compares sources by identity and would start an empty
 * thread for a new one.
 */
const source = contentComments({ base: '/news/', id: 5, screen: 'News', commentsAlone: true });

interface DetailProps {
  answer?: number;
  hidden?: boolean;
  refreshEvery?: number;
}

/**
 * `hidden` takes the comments off the screen while the hook stays mounted, which differs from
 * closing the page.
 */
function Detail({ hidden, ...options }: DetailProps) {
  const { thread } = useComments(source, { name_plural: 'Noticias', ...options });
  return hidden ? null : <CommentsContent {...thread} name_internal="News" />;
}

const person = (id: number) => ({ id, first_name: 'Persona', last_name: String(id) });
const comment = (id: number, author: number, replies: object[] = []) => ({
  id,
  body: `Comentario ${id}`,
  created_by: person(author),
  created_date: '2026-03-09T14:20:00',
  child_comments: { results: replies, has_next: false },
});
const page = (results: object[], hasNextPage = false) => ({
  body: { data: { results, hasNextPage } },
});

/**
 * Even with 0 it lets promises that are already resolved run on, so that their state changes are
 * drawn.
 */
const settle = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

async function press(name: string, index = 0) {
  fireEvent.press(screen.getAllByRole('button', { name })[index]!);
  await settle();
}

/**
 * The user is person 1, so comments with author 1 are his own. The function returned reads the
 * list of requests anew at each call, and thus includes later ones.
 */
async function open(permission: string, ...answers: Parameters<typeof answering>) {
  const store = signedIn();
  const asked = answering(...answers);
  store.dispatch({ type: 'PROFILE_REQUEST_SUCCESS', data: success(person(1)) });
  store.dispatch({
    type: 'PROFILE_CHANGE_HEADQUARTER',
    member: { headquarters: { id: 3 }, roles: [{ permissions: [{ codename: permission }] }] },
  });
  render(
    <Provider store={store as never}>
      <Detail />
    </Provider>,
  );
  await settle();
  // A request becomes one string such as `GET /5/comment/?page=1&paginated=true`; without a body
  // the third part is dropped.
  return () =>
    asked.map(({ method, address, body }) =>
      [method, address.replace(/^.*\/news/, ''), body].filter(Boolean).join(' '),
    );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * While a reply is being written there are two fields, and the last one belongs to the reply.
 */
const field = () => screen.getAllByPlaceholderText('Agregar un Comentario').at(-1)!;

test('comments are read, answered and written', async () => {
  // Comes on both pages, like a comment that moved down while the user was reading. `getByText`
  // fails on two matches, so finding it later also proves that it was merged by its id.
  const ofDeletedUser = { ...comment(3, 3), created_by: null };
  const first = page([comment(1, 1), comment(2, 2), ofDeletedUser], true);
  const asked = await open(
    'nothing',
    first,
    page([ofDeletedUser, comment(4, 4)]),
    { status: 500 },
    { body: comment(5, 1) },
    first,
  );
  expect(screen.queryByText('Comentario 3')).toBeNull();
  expect(screen.queryByText('Eliminar')).toBeNull();
  // Only reveals the third comment, which is already loaded; the next press is the one that asks
  // for page 2.
  await press('Ver todos los comentarios');
  expect(screen.getByText('Comentario 3')).toBeTruthy();
  await press('Cargar más comentarios');
  expect(screen.getByText('Comentario 3')).toBeTruthy();
  expect(screen.getByText('Comentario 4')).toBeTruthy();
  expect(screen.queryByText('Cargar más comentarios')).toBeNull();

  await press('Responder', 1);
  fireEvent.changeText(field(), 'De acuerdo');
  await press('Publicar', 1);
  // The status 500 brings an alert under the module's name, and the text must stay for another
  // try.
  expect(dialog).toHaveBeenCalledWith('Noticias', expect.anything(), expect.anything());
  expect(field().props.value).toBe('De acuerdo');
  await press('Publicar', 1);
  expect(screen.queryByText('Responder a:')).toBeNull();

  await press('Responder', 1);
  await press('Cerrar');
  fireEvent.changeText(field(), 'Para todos');
  await press('Publicar');
  expect(asked()).toEqual([
    'GET /5/comment/?page=1&paginated=true',
    'GET /5/comment/?page=2&paginated=true',
    'POST /5/comment/ {"body":"De acuerdo","parent_comment_id":2}',
    'POST /5/comment/ {"body":"De acuerdo","parent_comment_id":2}',
    'GET /5/comment/?page=1&paginated=true',
    'POST /5/comment/ {"body":"Para todos"}',
  ]);
});

test('the comment that an item is opened for can be answered at once, and is offered once', async () => {
  serving(({ address }) => {
    // The last part but one: `comment` for the list at `/news/5/comment/?page=1`, but `1` for the
    // single comment at `/news/comment/1/`.
    const id = address.split('/').at(-2);
    return id === 'comment' ? page([]) : { body: comment(Number(id), 2) };
  });
  const store = signedIn();
  const detail = (props: object) => (
    <Provider store={store as never}>
      <Detail {...props} />
    </Provider>
  );
  const shown = async () => {
    await settle();
    // The wait before the field is offered starts only after the answers are in, hence a second
    // step of its full 100 ms.
    await settle(100);
    return screen.queryByText(/^Comentario/)?.props.children;
  };
  const { rerender } = render(detail({ answer: 1 }));
  expect(await shown()).toBe('Comentario 1');
  rerender(detail({ answer: 1, hidden: true }));
  rerender(detail({ answer: 1 }));
  // `due` was cleared when the comment was first offered, so bringing the comments back does not
  // offer it again.
  expect(await shown()).toBeUndefined();
  rerender(detail({ answer: 2 }));
  expect(await shown()).toBe('Comentario 2');
});

test('what was begun stays with its item, and with the comment that it answers', async () => {
  // Holds back the answer to a POST until the test calls it, so that pages can close and open
  // meanwhile.
  let publish = () => {};
  const asked = serving(async ({ method, address }) => {
    const id = address.split('/').at(-2);
    if (method === 'POST') await new Promise<void>((resolve) => (publish = resolve));
    // A POST goes to an address ending in `comment/`, where `Number` gives `NaN`, so the new
    // comment gets the id 9.
    return id === 'comment' && method === 'GET' ? page([]) : { body: comment(Number(id) || 9, 2) };
  });
  const store = signedIn();
  const open = async (answer?: number) => {
    const { unmount } = render(
      <Provider store={store as never}>
        <Detail answer={answer} />
      </Provider>,
    );
    await settle();
    await settle(100);
    return unmount;
  };
  let close = await open();
  fireEvent.changeText(field(), 'Para todos');
  close();
  close = await open(1);
  fireEvent.changeText(field(), 'Para el primero');
  close();
  close = await open(2);
  expect(field().props.value).toBe('');
  close();

  close = await open(1);
  expect(field().props.value).toBe('Para el primero');
  close();

  // It is published although its page has closed, and what was written since stays.
  close = await open();
  expect(field().props.value).toBe('Para todos');
  await press('Publicar');
  fireEvent.changeText(field(), 'Para todos otra vez');
  close();
  // The answer to the first text arrives after its page has closed, and must not clear the newer
  // text.
  await act(async () => publish());
  close = await open();
  expect(field().props.value).toBe('Para todos otra vez');
  await press('Publicar');
  close();
  // Nor is it sent a second time from there.
  await open();
  // The same text is still being published from the closed page. `publishComment` finds it in
  // `tries.running` and returns that promise, so only two bodies are sent in all.
  await press('Publicar');
  await act(async () => publish());
  expect(field().props.value).toBe('');
  const said = asked.flatMap(({ method, body }) => (method === 'POST' ? [body] : []));
  expect(said).toEqual(['{"body":"Para todos"}', '{"body":"Para todos otra vez"}']);
});

test('users delete their own comments, also under those of others', async () => {
  const first = page([comment(1, 2, [comment(2, 1), comment(3, 2)])]);
  const asked = await open('delete_me_comments', first, { status: 204 });
  // Only reply 2 is by person 1; the comment above it and the reply beside it are by person 2.
  expect(screen.getAllByText('Eliminar')).toHaveLength(1);
  await press('Eliminar');
  await settle(500);
  // Still just the first page: nothing is deleted before the question is answered.
  expect(asked()).toHaveLength(1);
  const buttons = jest.mocked(dialog).mock.lastCall![2];
  act(() => buttons.find(({ text }) => text === 'OK')!.onPress!());
  await settle();
  expect(asked().slice(1)).toEqual([
    'DELETE /5/comment/2/ {}',
    'GET /5/comment/?page=1&paginated=true',
  ]);
});

test('comments that are refreshed wait for what the user asked for, and stop with their page', async () => {
  let answer = () => {};
  const asked = serving(({ address }) =>
    address.includes('page=2')
      ? new Promise((resolve) => {
          answer = () => resolve(page([comment(3, 2)]));
        })
      : page([comment(1, 2)], true),
  );
  const { unmount } = render(
    <Provider store={signedIn() as never}>
      <Detail refreshEvery={10_000} />
    </Provider>,
  );
  await settle();
  await press('Ver todos los comentarios');
  // The refresh due at 10 seconds is skipped because page 2 is still unanswered. The one at 20
  // seconds goes out, and its first page replaces the whole list, which removes comment 3.
  await settle(15_000);
  expect(asked).toHaveLength(2);
  answer();
  await settle();
  expect(screen.getByText('Comentario 3')).toBeTruthy();
  await settle(10_000);
  expect(asked).toHaveLength(3);
  expect(screen.queryByText('Comentario 3')).toBeNull();
  unmount();
  await settle(30_000);
  expect(asked).toHaveLength(3);
});

test('a comment whose answer was lost is not written twice unasked', async () => {
  const there = comment(5, 1);
  const asked = await open('nothing', page([]), { status: 0 }, page([there]), page([there]));
  // Same text and author as `there`, since `find` compares both to tell whether the comment has
  // arrived.
  fireEvent.changeText(field(), 'Comentario 5');
  await press('Publicar');
  expect(field().props.value).toBe('Comentario 5');
  expect(screen.getByText('Comentario 5')).toBeTruthy();
  // Presses the first button, which declines to send again: the text stays and there is still one
  // POST.
  jest.mocked(dialog).mockImplementationOnce((_title, _message, [cancel]) => cancel!.onPress!());
  await press('Publicar');
  expect(jest.mocked(dialog).mock.lastCall?.[1]).toContain('Parece que el colegio ya lo tiene');
  expect(field().props.value).toBe('Comentario 5');
  expect(asked().filter((request) => request.startsWith('POST'))).toHaveLength(1);
});
