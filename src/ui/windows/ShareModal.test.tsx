/*
 * Drives the share window from the outside: texts are pressed, and what was sent to a fake server
 * or to the mocked dialog is compared. `openForm` signs a user in with at most one permission,
 * since that decides which receivers the form offers, and goes on to the in-app form. Fake timers
 * run throughout, so a press or a typed text takes effect for the assertions once `settle` has
 * advanced them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { serving, signedIn } from '@/core/testing';
import { dialog } from '@/platform/dialog';

import { ShareModal } from './ShareModal';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));

const page = (...results: object[]) => ({
  status: 'success',
  data: { results, count: results.length, pageCurrent: 1, hasNextPage: false },
});

const kinds = ['Estudiantes', 'Acudientes'];
const clubs = [
  { pk: 51, name: 'Ajedrez', groups: ['students', 'monitores'] },
  { pk: 52, name: 'Coro', groups: ['students', 'monitores'] },
];

/**
 * The first pattern that matches gives the answer, so the order of the rows counts when an address
 * holds several of these words. The row for free_asociation needs `search=` in the address: an
 * empty search matches both clubs, while "Aje" leaves Ajedrez alone.
 */
const school: [path: RegExp, answer: (address: string) => object][] = [
  [/roles/, () => ({ data: [{ id: 61, name: 'Directivos' }] })],
  [/routes_transport/, () => ({ data: [{ pk: 41, name: 'Ruta 4' }] })],
  [
    /free_asociation/,
    (address) => ({
      data: clubs.filter(({ name }) => name.includes(address.split('search=')[1]!)),
      has_next: false,
    }),
  ],
  [/groups/, () => page({ id: 31, name: '4A', types_of_users: kinds })],
  [/grade/, () => page({ id: 21, name: 'Cuarto' })],
  [/studentlevel/, () => page({ id: 11, name: 'Primaria' })],
  [/share/, () => ({ status: 'success' })],
];

/**
 * Even with a time of 0 this lets pending promises and due timers run inside `act`, so the answers
 * of the fake server are drawn before the next step.
 */
const settle = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

async function press(name: string) {
  fireEvent.press(screen.getByText(name));
  await settle();
}

/**
 * `shareStatus` applies to addresses containing "share"; the lists still answer 200, so a refused
 * share can be tested on a filled form. Without `permission` the user has a role that permits
 * nothing.
 */
async function openForm(permission?: string, shareStatus = 200) {
  const asked = serving(({ address }) => ({
    status: /share/.test(address) ? shareStatus : 200,
    body: school.find(([path]) => path.test(address))?.[1](address),
  }));
  const store = signedIn();
  const permissions = permission ? [{ codename: permission }] : [];
  store.dispatch({
    type: 'PROFILE_CHANGE_HEADQUARTER',
    member: { headquarters: { id: 3 }, roles: [{ name: 'x', permissions }] },
  });
  const closeModal = jest.fn();
  const draw = (visible: boolean) => (
    <Provider store={store as never}>
      <ShareModal
        visible={visible}
        closeModal={closeModal}
        url_to_share="/noticias/7/"
        share_url="/es/api/v1/news/7/share/"
        module_name="Noticias"
        message_share="La noticia fue compartida"
      />
    </Provider>
  );
  const { rerender } = render(draw(true));
  await press('Compartir en APP');
  // Hiding the window unmounts its content, so after showing it again the choice between the two
  // ways has to be made anew before the form appears.
  const reopen = async () => {
    rerender(draw(false));
    rerender(draw(true));
    await press('Compartir en APP');
  };
  return { asked, closeModal, reopen };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(dialog).mockClear();
});
afterEach(() => jest.useRealTimers());

test('an item is shared with everybody who was ticked, also before a search', async () => {
  const { asked, closeModal, reopen } = await openForm('can_be_rector');
  await press('Directivos');
  await press('Ruta 4');
  await press('Colaborador');

  await press('Primaria');
  await press('Cuarto');
  await press('4A');
  // 4A is opened here but none of its kinds is ticked, so confirming must end in a message. The
  // unchanged count of requests proves that nothing was sent.
  const before = asked.length;
  await press('Confirmar');
  expect(jest.mocked(dialog).mock.lastCall?.[1]).toMatch(/^Elige quiénes de 4A lo reciben/);
  expect(asked).toHaveLength(before);
  await press('Acudientes');
  await press('4A');
  await press('4A');
  await press('Primaria');
  await press('Primaria');

  await press('Coro');
  await press('monitores');
  // The texts come 200 ms apart, and the last one has rested 300 ms after the extra 100. A single
  // request for "Aje" therefore shows that the search waits longer than 200 ms after a change, and
  // at most 300.
  for (const text of ['A', 'Aj', 'Aje']) {
    fireEvent.changeText(screen.getByPlaceholderText('Buscar'), text);
    await settle(200);
  }
  await settle(100);
  expect(screen.queryByText('Coro')).toBeNull();
  await press('Ajedrez');
  await press('Confirmar');

  const paths = asked.map(({ address }) => address);
  expect(paths.filter((path) => /search=./.test(path))).toEqual([
    expect.stringMatching(/\?page=1&search=Aje$/),
  ]);
  // Counted over the whole run, including the repeated taps on Primaria, so one further request
  // for grades would fail here.
  expect(paths.filter((path) => /grade/.test(path))).toHaveLength(2);

  // Four fields of the body are JSON strings within the JSON and need a second parse. Coro keeps
  // `monitores: true` although the search had removed it from view, and Ajedrez, opened without a
  // tick, is sent with its three flags false.
  const form = JSON.parse(String(asked.at(-1)?.body));
  expect({
    ...form,
    groups: JSON.parse(form.groups),
    globals: JSON.parse(form.globals),
    routes_transport: JSON.parse(form.routes_transport),
    groups_free_asociation: JSON.parse(form.groups_free_asociation),
  }).toEqual({
    groups: {
      groups: [
        {
          id: 31,
          name: '4A',
          types_of_users: kinds,
          selected_type_user: { selected: true, Acudientes: true },
        },
      ],
    },
    globals: [{ id: 61, name: 'Directivos', check: true }],
    routes_transport: {
      routes: [{ id: 41, students: false, parents: false, collaborator: true }],
    },
    groups_free_asociation: {
      groups_free_asociation: [
        { id: 51, students: false, parents: false, teachers: false },
        { id: 52, students: false, parents: false, teachers: false, monitores: true },
      ],
    },
    receivers: [],
    receivers_valid: true,
  });

  // Success is told in a dialog, and the window stays until its first button is pressed. Calling
  // `onPress` by hand stands for that tap.
  const [title, message, buttons] = jest.mocked(dialog).mock.lastCall!;
  expect([title, message]).toEqual(['Noticias', 'La noticia fue compartida']);
  expect(closeModal).not.toHaveBeenCalled();
  buttons[0]?.onPress?.();
  expect(closeModal).toHaveBeenCalledTimes(1);

  await reopen();
  expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
});

test('a refused share says so, and the form keeps what was ticked', async () => {
  const { closeModal } = await openForm('can_be_rector', 500);
  await press('Directivos');
  await press('Confirmar');
  expect(jest.mocked(dialog).mock.lastCall?.[0]).toBe('Noticias');
  expect(closeModal).not.toHaveBeenCalled();
  // The one tick left is Directivos, so the user can confirm again without choosing anew.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
});

test('a user who leads nobody chooses single users only, and must choose one', async () => {
  const { asked } = await openForm();
  expect(screen.getByText('Agregar destinatario')).toBeTruthy();
  expect(screen.queryByRole('checkbox')).toBeNull();
  // Taken after the form has loaded, so that a later difference could come from the confirmation
  // alone.
  const before = asked.length;
  await press('Confirmar');
  expect(jest.mocked(dialog).mock.lastCall?.slice(0, 2)).toEqual([
    'Alerta',
    'Se debe agregar un destinatario',
  ]);
  expect(asked).toHaveLength(before);
});

test('the search for other groups stays in place after one that found nothing', async () => {
  await openForm('can_be_teacher');
  const field = screen.getByPlaceholderText('Buscar');
  // No club contains "Zumba", so the list becomes empty. The field is looked up again after
  // clearing it, because an empty result must not take the search field away with the list.
  fireEvent.changeText(field, 'Zumba');
  await settle(300);
  fireEvent.changeText(field, '');
  expect(screen.queryByPlaceholderText('Buscar')).toBeTruthy();
});
