/*
 * Takes the form and the publish step through real navigation and a real store, with the server,
 * the dialogs and the gallery replaced. `openForm` prepares a school and a rector, opens the form
 * and returns a function that lists the requests sent so far, apart from the GETs. The tests then
 * press and write as an author would, and compare alerts and sent parts. Time is faked, so after
 * each step `settle` must let timers and promises run.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { rootNavigation } from '@/core/navigation';
import { serving } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';
import { dialog } from '@/platform/dialog';
import { pickPicture } from '@/platform/gallery';

import { postEventsCreate, putEventsCreate } from './requests';
import { EventCreateScreen } from './screens/EventCreateScreen';
import { EventPublishScreen } from './screens/EventPublishScreen';
import { events } from './slice';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));
// Appends the bare uri in place of a file, so that the expected parts can name the picture as
// text.
jest.mock('@/platform/upload', () => ({
  appendFile: (form: FormData, field: string, { uri }: { uri: string }) => form.append(field, uri),
}));
jest.mock('@/platform/gallery', () => ({ pickPicture: jest.fn() }));

const Stack = createNativeStackNavigator();
const Board = () => null;

/**
 * The async variant also lets pending promises go on between the timers, and `act` applies the
 * state changes that follow.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function press(name: string) {
  fireEvent.press(screen.getByText(name));
  await settle();
}

async function write(label: string, text: string) {
  fireEvent.changeText(screen.getByLabelText(label), text);
  await settle();
}

/**
 * Title and message of the latest dialog; further arguments are cut off. It is undefined while no
 * dialog has been shown.
 */
const lastAlert = () => jest.mocked(dialog).mock.lastCall?.slice(0, 2);

/**
 * The promise stands for an answer that never arrives.
 */
type Answer = { status?: number; body?: unknown } | Promise<never>;

const teams = { tenant_teams: 't', client_id_app_teams: 'c', client_secret_teams: 's' };

/** Opens the form; `answer` is what the school says to each request that changes something. */
async function openForm(event?: object, answer: (method: string) => Answer = () => ({})) {
  const asked = serving(async ({ method, address }) => {
    // Each GET gets an empty list, except that the roles hold the one group, "padres", which a
    // test can choose.
    if (method === 'GET')
      return { body: { data: address.includes('roles') ? [{ id: 61, name: 'padres' }] : [] } };
    // What `answer` gives is spread last: `{ status: 500 }` changes the status and keeps the body
    // with id 7.
    return { body: { id: 7 }, ...(await answer(method)) };
  });
  const store = withSlice(events, 'events');
  // These let the Meet and Teams rows appear. The profile gets no `can_meet`, which is why
  // pressing Meet ends in the alert about support.
  const permissions = ['can_be_rector', 'can_create_google_meet', 'can_add_events_teams'];
  store.dispatch({
    type: 'PROFILE_CHANGE_HEADQUARTER',
    member: {
      headquarters: { id: 3 },
      roles: [{ name: 'rector', permissions: permissions.map((codename) => ({ codename })) }],
    },
  });
  const menu = [{ id: 1, route: 'Events', title: 'Eventos', singular_title: 'Evento' }];
  store.dispatch({ type: 'PROFILE_MENU_REQUEST_SUCCESS', data: { data: menu } });
  // With the three Teams settings and both tokens in place, switching Teams on asks for a fresh
  // token.
  store.dispatch({
    type: 'SCHOOLS_REQUEST_SUCCESS',
    data: { data: { ...teams, token_teams: 'a', refresh_token_teams: 'b' } },
  });
  render(
    <Provider store={store as never}>
      <NavigationContainer ref={rootNavigation}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="Events" component={Board} />
          <Stack.Screen name="EventsCreate" component={EventCreateScreen} />
          <Stack.Screen name="EventsCreatePublish" component={EventPublishScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => rootNavigation.navigate('EventsCreate', { event }));
  await settle();
  // A function and not a list, so that each call also sees the requests made since the last one.
  return () => asked.filter(({ method }) => method !== 'GET');
}

beforeEach(() => {
  // Months count from zero, so this is 4 March 2026 at 23:10:20. A new event starts at the full
  // minute, 23:10, and its end an hour later falls on 5 March, at 00:10.
  jest.useFakeTimers({ now: new Date(2026, 2, 4, 23, 10, 20) });
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a new event goes out once, with everything that its author chose', async () => {
  // The creation is a POST and gets its answer; the PUT that notes the author's attendance hangs
  // for good.
  const saved = await openForm(undefined, (method) =>
    method === 'PUT' ? new Promise(() => {}) : {},
  );
  const missing = async (message: string) => {
    await press('Siguiente');
    expect(lastAlert()).toEqual(['Eventos', message]);
  };

  // The messages come in the order of the requirements, one per press. The dates raise none, since
  // a new event starts today and ends an hour later.
  await missing('Título del  evento es requerido');
  await write('Título del  evento', 'Feria');
  await missing('Lugar del evento es requerido');
  await write('Lugar', 'Patio');
  await missing('Imagen de portada del evento es requerido');
  jest.mocked(pickPicture).mockResolvedValue({ uri: 'file:///feria.jpg', size: 9 });
  await press('Imagen de portada');
  await write('Etiquetas', 'ciencia,feria');
  await write('Texto', 'Ven');

  await press('Reunión meet');
  const askSupport = 'Debes solicitar esta funcionalidad a traves de soporte tecnico';
  expect(lastAlert()).toEqual(['Eventos', askSupport]);
  await press('Reunión teams');
  // Switching Teams on has sent the token request before anything is saved, so it is the first of
  // the changes.
  expect(new URL(saved()[0]!.address).pathname).toBe('/es/api/v2/events/refresh_token_teams/');

  await press('Escoge a quien deseas invitar al evento');
  await press('padres');
  await press('Siguiente');
  await press('Hecho');
  // The school has the event, and is slow to note that its author attends.
  expect(screen.queryByText('Hecho')).toBeNull();

  // The token request is skipped here. Nothing may follow the attendance, which shows that the
  // event was created once.
  const [, creation, attendance, ...others] = saved();
  expect(others).toEqual([]);
  expect([creation!.method, new URL(creation!.address).pathname]).toEqual([
    'POST',
    '/es/api/v2/events/',
  ]);
  expect(Object.fromEntries(creation!.parts as [string, string][])).toEqual({
    title: 'Feria',
    description: '',
    date: '2026-03-04',
    end_date: '2026-03-05',
    start_time: '23:10',
    end_time: '00:10',
    location: 'Patio',
    latitude: '',
    longitude: '',
    color: '#70c1b3',
    tags: '["ciencia","feria"]',
    body: 'Ven',
    published: 'true',
    post_on_facebook: 'true',
    post_on_twitter: 'false',
    sent_notification: 'false',
    publication_date: '',
    receivers: '[]',
    globals: '[{"id":61,"name":"padres","check":true}]',
    groups: '{"groups":[]}',
    routes: '{"routes":[]}',
    groups_free_asociation: '{"groups_free_asociation":[]}',
    zoom_meeting: 'false',
    password_zoom: 'false',
    meet_google: 'false',
    meet_teams: 'true',
    cover_image: 'file:///feria.jpg',
  });
  expect(new URL(attendance!.address).pathname).toBe('/es/api/v2/events/7/guest/');

  // Who does not wait for that goes to the list: the form would plan the event a second time.
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  // The attendance is still unanswered, and going back must lead past the form to the list.
  fireEvent.press(screen.getByLabelText('Volver'));
  await settle();
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Events');
});

const event = {
  id: 7,
  title: 'Feria',
  date: '2026-03-05',
  end_date: '2026-03-06',
  start_time: '08:00:00',
  end_time: '09:30:00',
  location: 'Coliseo',
  latitude: '4.65',
  longitude: '-74.08',
  color: '#C2185B',
  cover_image: '/media/feria.jpg',
  tags: ['ciencia', 'feria'],
  body: 'Ven',
  sent_notification: true,
};

test('an edited event keeps what nobody changes, also when a save fails', async () => {
  const saved = await openForm(event, () => ({ status: 500 }));
  await press('Siguiente');
  await press('Hecho');
  expect(lastAlert()).toEqual(['Eventos', 'Ha ocurrido un error, vuelve a intentarlo']);
  // Gathers the parts by field name, so their order does not matter here.
  const partsOf = (index: number) =>
    Object.fromEntries(saved()[index]!.parts as [string, string][]);
  // The id and the picture are left out of the comparison; the rest must come back as it was, with
  // the times cut to hours and minutes and the tags as JSON.
  const { id, cover_image, ...kept } = event;
  expect(partsOf(0)).toMatchObject({
    ...kept,
    start_time: '08:00',
    end_time: '09:30',
    tags: '["ciencia","feria"]',
    sent_notification: 'true',
  });

  await act(async () => rootNavigation.goBack());
  await write('Lugar', 'Patio');
  await press('Siguiente');
  await press('Hecho');
  // The coordinates belonged to "Coliseo", so writing another place must empty them.
  expect(partsOf(1)).toMatchObject({ location: 'Patio', latitude: '', longitude: '' });
  expect(saved().map(({ method }) => method)).toEqual(['PUT', 'PUT']);
});

test('another event takes the place of the one that is being written', async () => {
  await openForm();
  await write('Título del  evento', 'Sin terminar');
  // The form is already in front, so it gets new params while its old entries are still there.
  await act(async () => rootNavigation.navigate('EventsCreate', { event }));
  expect(screen.getByLabelText('Título del  evento').props.value).toBe('Feria');
});

test('an event is looked for only when the school can have it', async () => {
  // One store serves all the steps, so each row starts from the `begun` that the row before it
  // left.
  const { dispatch, slice } = withSlice(events, 'events');
  const record = { title: 'Feria', tags: [], receivers: [] } as never;
  // Each row holds the status of the answer, the step and the `begun` expected after it. A refused
  // creation leaves the value alone, a status of 0 sets it to 1, and of the two changes the one
  // with `true` as its last argument brings it back to 0.
  const steps = [
    [400, () => dispatch(postEventsCreate(record)), 0],
    [0, () => dispatch(postEventsCreate(record)), 1],
    [400, () => dispatch(postEventsCreate(record)), 1],
    [200, () => dispatch(putEventsCreate(6, record)), 1],
    [200, () => dispatch(putEventsCreate(7, record, undefined, true)), 0],
  ] as const;
  for (const [status, step, begun] of steps) {
    serving(() => ({ status, body: { id: 7 } }));
    await step();
    expect(slice().begun).toBe(begun);
  }
});
