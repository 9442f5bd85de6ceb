/*
 * Tests the user search against a fake server that makes up its users from the page number or the
 * search text. `openSearch` renders the picker with `autoload` off, so the first request goes out
 * when "Agregar" is pressed, and hands back the requests, the reported choices and a queue of
 * failures. Fake timers stand in for the typing pause and the slow answers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';
import { dialog } from '@/platform/dialog';

import { UserSearchModal } from './UserSearchModal';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));

const SIZE = 10;
const person = (id: number) => ({ id, first_name: `Ana ${id}`, last_name: 'Paz', email: '' });

/** Pages of ten users; a search for a number finds the user with that number, late. */
function openSearch(props: Partial<ComponentProps<typeof UserSearchModal>>) {
  // Each entry makes one coming request fail with 500. Entries must be truthy, as the value that
  // is shifted out is itself the condition.
  const failures: number[] = [];
  const asked = serving(async ({ address, body }) => {
    const page = Number(address.split('page=')[1]);
    const { search } = JSON.parse(String(body));
    // A shorter text answers later: "4" takes 1000 ms and "42" takes 500, so an older search would
    // arrive after the newer one.
    if (search) await new Promise((done) => setTimeout(done, 1000 / search.length));
    if (failures.shift()) return { status: 500 };
    // Without a search, page 2 holds the ids 11 to 20: (2 - 1) * 10 + 0 + 1 is 11.
    const results = search
      ? [person(Number(search))]
      : Array.from({ length: SIZE }, (_, index) => person((page - 1) * SIZE + index + 1));
    return { body: { data: { results, count: 30, pageCurrent: page, hasNextPage: !search } } };
  });
  const onChange = jest.fn();
  render(
    <Provider store={signedIn() as never}>
      <UserSearchModal autoload={false} onChange={onChange} {...(props as object)}>
        <Text>Agregar</Text>
      </UserSearchModal>
    </Provider>,
  );
  const pages = () => asked.map(({ address }) => Number(address.split('page=')[1]));
  return { asked, failures, onChange, pages };
}

const settle = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

async function press(name: string) {
  fireEvent.press(screen.getByText(name));
  await settle();
}

async function search(text: string) {
  fireEvent.changeText(screen.getByLabelText('Buscar usuarios'), text);
  // Long enough for the pause after typing and for the slowest answer, 1000 ms.
  await settle(2000);
}

const idsIn = (onChange: jest.Mock) =>
  onChange.mock.lastCall[0].map(({ id }: { id: number }) => id);

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(dialog).mockClear();
});
afterEach(() => jest.useRealTimers());

test('one user replaces the other, and stays when he is tapped again', async () => {
  const { onChange } = openSearch({});
  await press('Agregar');
  // `multi` is on by default, which here means one user at a time; the third tap reports Ana 2
  // again instead of removing her.
  for (const name of ['Ana 1 Paz', 'Ana 2 Paz', 'Ana 2 Paz']) await press(name);
  expect(onChange.mock.calls.map(([[{ id }, ...others]]) => [id, others.length])).toEqual([
    [1, 0],
    [2, 0],
    [2, 0],
  ]);
});

test('a list of users ends at ten', async () => {
  const { onChange } = openSearch({ multi: false, limit_users: true });
  await press('Agregar');
  for (let id = 1; id <= SIZE; id++) await press(`Ana ${id} Paz`);
  await search('42');
  // User 42 would be the eleventh, so the alert appears and the unchanged list of ten is reported.
  await press('Ana 42 Paz');
  expect(idsIn(onChange)).toHaveLength(10);
  expect(jest.mocked(dialog).mock.lastCall?.[1]).toBe(
    'El maximo de usuarios que puedes escoger es de 10',
  );
  // User 3 was chosen before the searches, so this tap removes the record: 10 - 1 = 9.
  await search('3');
  await press('Ana 3 Paz');
  expect(idsIn(onChange)).toHaveLength(9);
  expect(screen.getByText('Seleccionados(9)')).toBeTruthy();
  await press('Limpiar');
  expect(idsIn(onChange)).toEqual([]);
});

test('a page that failed is not skipped', async () => {
  const { failures, pages } = openSearch({});
  await press('Agregar');
  failures.push(1);
  await press('Cargar más');
  expect(dialog).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Ana 1 Paz')).toBeTruthy();
  await press('Reintentar');
  await press('Cargar más');
  // Page 2 is asked twice, for the failure and the retry, and the next request goes on to 3.
  expect(pages()).toEqual([1, 2, 2, 3]);
});

test('only the newest search counts, however late the others answer', async () => {
  const { asked } = openSearch({ filter_accept_messages: true, is_chat: true });
  await press('Agregar');
  fireEvent.changeText(screen.getByLabelText('Buscar usuarios'), '4');
  await search('42');
  expect(screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Ana 42 Paz',
  ]);
  expect(dialog).not.toHaveBeenCalled();
  // `fromMessages` and `fromChat` were not given, and undefined fields vanish when the body is
  // turned into JSON. `is_chat` travels as `fromChatExclude`.
  expect(JSON.parse(String(asked.at(-1)?.body))).toEqual({
    search: '42',
    filter_accept_messages: true,
    exclude_me: true,
    fromChatExclude: true,
  });
});
