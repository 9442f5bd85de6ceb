/*
 * Takes a news item through the form and the publish step in a real navigator, and compares the
 * parts of the request that goes out. Dialog, pickers and file upload are mocked, and the server
 * is a function that answers by method and address. `openForm` sets this up and returns the
 * requests; `press` and `write` act on the screen and then let timers and promises run.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { rootNavigation } from '@/core/navigation';
import { GLOBAL_STRS } from '@/core/strings';
import { serving, signedIn } from '@/core/testing';
import { dialog } from '@/platform/dialog';
import { pickDocument } from '@/platform/documentPicker';
import { pickMedia, pickPicture } from '@/platform/gallery';

import { NewsCreateScreen } from './screens/NewsCreateScreen';
import { NewsPublishScreen } from './screens/NewsPublishScreen';

jest.mock('@/platform/dialog', () => ({ dialog: jest.fn() }));
jest.mock('@/platform/documentPicker', () => ({ pickDocument: jest.fn() }));
jest.mock('@/platform/upload', () => ({
  appendFile: (form: FormData, field: string, { uri, type }: { uri: string; type: string }) =>
    form.append(field, `${uri} ${type}`),
}));
jest.mock('@/platform/gallery', () => ({ pickMedia: jest.fn(), pickPicture: jest.fn() }));

const Stack = createNativeStackNavigator();
const Board = () => null;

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
 * Title and message only; the third argument holds the buttons, whose functions could not be
 * compared.
 */
const lastAlert = () => jest.mocked(dialog).mock.lastCall?.slice(0, 2);
const noNotice = ['Noticias', 'Ha ocurrido un error, vuelve a intentarlo'];

/** Opens the form; the school answers `status` to what is saved, and 0 keeps the author waiting. */
async function openForm(newobject?: object, status?: number) {
  const asked = serving(({ method, address }) => {
    // The name returned here ends up in labels and alerts: `Noticia` becomes `Título de la
    // noticia`. The roles give the audience its one choice, `padres`.
    if (address.includes('names-module'))
      return { body: { data: { key: 'News', name_plural: 'Noticias', name_singular: 'Noticia' } } };
    if (method !== 'GET') return status === 0 ? new Promise(() => {}) : { status, body: { id: 7 } };
    return { body: { data: address.includes('roles') ? [{ id: 61, name: 'padres' }] : [] } };
  });
  const store = signedIn();
  // The PDF permission is what makes the form draw the field that the first test presses.
  const permissions = ['can_be_rector', 'can_add_pdf_in_news'].map((codename) => ({ codename }));
  store.dispatch({
    type: 'PROFILE_CHANGE_HEADQUARTER',
    member: { headquarters: { id: 3 }, roles: [{ name: 'rector', permissions }] },
  });
  render(
    <Provider store={store as never}>
      <NavigationContainer ref={rootNavigation}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="News" component={Board} />
          <Stack.Screen name="NewsCreate" component={NewsCreateScreen} />
          <Stack.Screen name="NewsCreatePublish" component={NewsPublishScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Opens the form on top of the board. Without `newobject` it starts as a new item.
  await act(async () => rootNavigation.navigate('NewsCreate', { newobject }));
  await settle();
  // The forms load with GET, so what remains are the saves. It filters again at each call and
  // therefore counts those made since.
  const saved = () => asked.filter(({ method }) => method !== 'GET');
  return { asked, saved };
}

/**
 * Starts 20 seconds into a minute. Each `settle` moves the clock by one second, so during the
 * short last test 12:00 is still the current minute and has already begun.
 */
const NOON = new Date(2026, 2, 4, 12, 0, 20);

beforeEach(() => {
  jest.useFakeTimers({ now: NOON });
  // Clears the recorded calls, so that `lastAlert` cannot find an alert of an earlier test.
  // Answers given to the mocks stay, which is why each test sets the pickers that it uses.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('a new item goes out with everything that its author chose, once he has filled it in', async () => {
  const { saved } = await openForm();
  // Each call shows two things: the field filled just before is accepted, and this requirement is
  // the next one unmet.
  const missing = async (message: string) => {
    await press('Siguiente');
    expect(lastAlert()).toEqual(['Noticias', message]);
  };

  await missing('Título del  noticia es requerido');
  await write('Título de la noticia', 'Feria');
  await missing('Descripción es requerida');
  await write('Descripción de la noticia', 'Ciencia para todos');
  await missing('La imagen de portada, video o link para la portada es requerido.');
  // A video meets the requirement of a cover, picture or link, but brings another one with it: a
  // video needs a cover picture too.
  jest.mocked(pickMedia).mockResolvedValue([{ uri: 'file:///feria.mp4', size: 9 }]);
  await press('Video de portada');
  await missing('La imagen de portada es obligatorio si subes un video');
  jest.mocked(pickPicture).mockResolvedValue({ uri: 'file:///portada.jpg', size: 9 });
  await press('Imagen de portada');
  await missing('La imagen miniatura es requerida');
  jest.mocked(pickPicture).mockResolvedValue({ uri: 'file:///miniatura.png', size: 9 });
  await press('Imagen miniatura');
  await missing('Las etiquetas son requeridas');
  await write('Etiquetas', 'ciencia, feria');
  await missing('El cuerpo de la noticia es requerido');
  await write('Noticia', '<p>Ven</p>');

  jest.mocked(pickDocument).mockResolvedValue({ uri: 'file:///plan.pdf', name: 'Plan.pdf' });
  await press('Archivo PDF');
  await press('Anclar noticia de primera');
  await press('¿Deseas filtrar el contenido?');
  await press('padres');
  await press('¿Deseas filtrar el contenido?');
  await press('Siguiente');
  await press('Hecho');

  expect(saved()).toHaveLength(1);
  const { method, address, parts } = saved()[0]!;
  expect([method, new URL(address).pathname]).toEqual(['POST', '/es/api/v1/news/']);
  // The tags are split at the commas and not trimmed, so `ciencia, feria` keeps the space before
  // `feria`. Published at once, the item has an empty date and `published` true.
  expect(parts).toEqual([
    ['title', 'Feria'],
    ['tags', '["ciencia"," feria"]'],
    ['description', 'Ciencia para todos'],
    ['quote', ''],
    ['category_id', 'null'],
    ['publication_date', ''],
    ['body', '<p>Ven</p>'],
    ['published', 'true'],
    ['post_on_facebook', 'false'],
    ['post_on_twitter', 'false'],
    ['sent_notification', 'false'],
    ['private', 'false'],
    ['globals', '[{"id":61,"name":"padres","check":true}]'],
    ['groups', '{"groups":[]}'],
    ['routes', '{"routes":[]}'],
    ['groups_free_asociation', '{"groups_free_asociation":[]}'],
    ['featured', 'true'],
    ['news_instance', 'null'],
    ['document2', 'file:///plan.pdf application/pdf'],
    ['cover_image', 'file:///portada.jpg image/jpeg'],
    ['file', 'file:///feria.mp4 video/mp4'],
    ['video_embebed', ''],
    ['thumbnail', 'file:///miniatura.png image/png'],
  ]);
  expect(lastAlert()).toEqual(['Noticias', 'Se ha creado correctamente']);
  // Presses the first button of the success alert, after which the publish page must be gone.
  await act(async () => jest.mocked(dialog).mock.lastCall?.[2][0]?.onPress?.());
  expect(screen.queryByText('Hecho')).toBeNull();
});

/**
 * The date is made from local time, 8:30 on the day after `NOON`, so the expected `2026-03-05
 * 08:30` holds in whatever time zone the test runs.
 */
const item = {
  id: 7,
  title: 'Feria',
  description: 'Ciencia',
  quote: 'Eureka',
  body: '<p>Ven</p>',
  tags: ['ciencia', ' feria'],
  category_id: 2,
  cover_image: '/media/portada.jpg',
  thumbnail: '/media/miniatura.jpg',
  file: null,
  video_embebed: null,
  publication_date: new Date(2026, 2, 5, 8, 30).toISOString(),
  post_on_facebook: true,
  sent_notification: true,
  private: true,
  featured: true,
};

test('an edited item that nobody changes stays as it is, also when a save fails', async () => {
  const { saved } = await openForm(item, 500);
  await press('Siguiente');
  expect(screen.getByText('2026-03-05')).toBeTruthy();
  await press('Hecho');
  expect(lastAlert()).toEqual(noNotice);
  // Saves again from the same page, since a failed save must leave the form usable and complete.
  await press('Hecho');

  expect(saved()).toHaveLength(2);
  const { method, address, parts } = saved()[1]!;
  expect([method, new URL(address).pathname]).toEqual(['PUT', '/es/api/v1/news/7/']);
  // Nothing was picked, so no file parts go out. `published` is false because the date lies ahead.
  // `post_on_facebook` goes out false although the item has it true, since `entriesOf` does not
  // take it over.
  expect(parts).toEqual([
    ['title', 'Feria'],
    ['tags', '["ciencia"," feria"]'],
    ['description', 'Ciencia'],
    ['quote', 'Eureka'],
    ['category_id', '2'],
    ['publication_date', '2026-03-05 08:30'],
    ['body', '<p>Ven</p>'],
    ['published', 'false'],
    ['post_on_facebook', 'false'],
    ['post_on_twitter', 'false'],
    ['sent_notification', 'true'],
    ['private', 'true'],
    ['globals', '[]'],
    ['groups', '{"groups":[]}'],
    ['routes', '{"routes":[]}'],
    ['groups_free_asociation', '{"groups_free_asociation":[]}'],
    ['featured', 'true'],
  ]);
});

test('a form goes on only with the picture that is being made ready', async () => {
  const { saved } = await openForm(item);
  let deliver = (_: Awaited<ReturnType<typeof pickPicture>>) => {};
  // The promise hands out its `resolve` at once, so calling `deliver` later ends the pick.
  jest.mocked(pickPicture).mockReturnValue(new Promise((resolve) => (deliver = resolve)));
  fireEvent.press(screen.getByLabelText('Imagen de portada: cambiar Imagen'));
  await settle();
  // While the picture is pending there is no button to go on with, so the old cover cannot be sent
  // by mistake.
  expect(screen.queryByText('Siguiente')).toBeNull();
  deliver({ uri: 'file:///nueva.jpg', size: 9 });
  await settle();
  await press('Siguiente');
  await press('Hecho');
  expect(saved()[0]!.parts).toContainEqual(['cover_image', 'file:///nueva.jpg image/jpeg']);
});

test('a publication that hangs can be broken off after 30 seconds, and the form keeps its text', async () => {
  const { asked } = await openForm(item, 0);
  await write('Título de la noticia', 'Feria de ciencias');
  await press('Siguiente');
  await press('Hecho');
  const goBack = async () => {
    fireEvent.press(screen.getByLabelText('Volver'));
    await settle();
  };
  // Too early: the save has been running for only a few seconds, and the page stays.
  await goBack();
  expect(screen.getByText('Publicar')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  await goBack();
  expect(screen.queryByText('Publicar')).toBeNull();
  expect(screen.getByDisplayValue('Feria de ciencias')).toBeTruthy();
  // The last request is the hanging save; leaving the page must abort it, not just hide it.
  expect(asked.at(-1)!.signal!.aborted).toBe(true);
  expect(lastAlert()).toEqual(['', GLOBAL_STRS.UNSURE]);
});

test('an item cannot be scheduled for a minute that has begun', async () => {
  // Takes the date away, so that the item does not begin with the one of the next day, which would
  // be accepted.
  const { saved } = await openForm({ ...item, publication_date: null });
  await press('Siguiente');
  await press('Guardar y publicar');
  await press('Hecho');
  expect(lastAlert()).toEqual([
    'Noticias',
    'La fecha de publicación tiene que se mayor a la fecha y hora actual',
  ]);
  // The alert alone would not prove that the save was held back.
  expect(saved()).toEqual([]);
});
