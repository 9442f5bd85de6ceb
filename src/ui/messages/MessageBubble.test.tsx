/*
 * Renders MessageBubble and checks it as a user meets it: menu entries, delivery marks,
 * attachments, voice notes, quotes and links. The modules that open links, navigate, download and
 * play sound are mocked, and the tests look at what those mocks and the parent's callbacks were
 * given. `show` renders a message with a date, and `openMenu` finds that date to press it long, so
 * it must run after `show`.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';

import { openLink } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { APIRoutes } from '@/core/server/config';
import { download_document } from '@/core/server/download';
import { openSound, type Sound } from '@/platform/sound';

import { MessageBubble } from './MessageBubble';

jest.mock('@/core/alerts', () => ({ openLink: jest.fn() }));
jest.mock('@/core/server/download', () => ({ download_document: jest.fn() }));
// The real module is spread in first, so its other exports keep working and `navigateTo` alone is
// replaced.
jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  navigateTo: jest.fn(),
}));
jest.mock('@/platform/sound', () => ({ openSound: jest.fn() }));

type Props = Parameters<typeof MessageBubble>[0];

/**
 * `date` stands before the spread, so a test may override it, but `openMenu` looks for exactly
 * this text.
 */
const show = (props: Props) => render(<MessageBubble date="10:30 am" {...props} />);

/**
 * fireEvent climbs from the text to the nearest ancestor that handles the event, here the Tap
 * around the words.
 */
const openMenu = () => fireEvent(screen.getByText('10:30 am'), 'longPress');

// Clears recorded calls, which the counts below rely on, but keeps implementations such as the one
// given to `openSound`.
beforeEach(() => jest.clearAllMocks());

// Each row holds a name, the props and the expected titles in order. In the first,
// `can_delete_message` brings no "Eliminar", because the message is not the user's own.
test.each<[string, Props, string[]]>([
  [
    'of another',
    { message: 'Hola', can_delete_message: true },
    ['Reenviar', 'Responder', 'Destacar', 'Copiar', 'Reportar mensaje'],
  ],
  [
    'own, with every right',
    { sender: true, message: 'x', can_delete_message: true, can_share_message: true },
    ['Reenviar', 'Responder', 'Compartir', 'Destacar', 'Leído', 'Copiar', 'Eliminar'],
  ],
  [
    'a document, for a silenced user',
    { sender: true, document: 'a.pdf', SilenceChat: true, highlighted: '10:00' },
    ['Quitar Destacado', 'Leído'],
  ],
  ['not sent yet', { sender: true, message: 'x', temp: true }, ['Reenviar']],
])('the menu of a message: %s', (_, props, expected) => {
  show(props);
  openMenu();
  // An entry may hold several texts; the last one that is not empty is taken as its title.
  const titles = screen
    .getAllByRole('menuitem')
    .map((entry) => within(entry).getAllByText(/./).at(-1)?.props.children);
  expect(titles).toEqual(expected);
});

test('lifting the finger presses nothing in the menu that came up under it', () => {
  const preventDefault = jest.fn();
  show({});
  openMenu();
  // The event carries its own `preventDefault`, so the test can see that the bubble called it once
  // the menu was open.
  fireEvent(screen.getByText('10:30 am'), 'pressOut', { preventDefault });
  expect(preventDefault).toHaveBeenCalledTimes(1);
});

test('a choice closes the menu; a report waits until it has gone', async () => {
  // With fake timers, the wait between closing the menu and reporting passes without real delay.
  jest.useFakeTimers();
  const render_report = jest.fn();
  show({ render_report });
  openMenu();
  fireEvent.press(screen.getByText('Reportar mensaje'));
  expect(screen.queryByRole('menuitem')).toBeNull();
  expect(render_report).not.toHaveBeenCalled();
  // The async form also lets promises settle between timers, so work chained to the wait has run
  // before the next check.
  await jest.advanceTimersByTimeAsync(500);
  expect(render_report).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

// The first row sets `fail_send` and `temp` together to show that failure wins. Its label belongs
// to the retry button beside the bubble, the others to the mark inside it.
test.each<[Props, string]>([
  [{ fail_send: true, temp: true }, 'Reenviar mensaje'],
  [{ temp: true, show_state_message: true }, 'Enviando'],
  [{ show_state_message: true }, 'Enviado'],
  [{ show_state_message: true, readed: 1 }, 'Recibido'],
  [{ show_state_message: true, readed: 2 }, 'Leído'],
])('the mark of an own message with %j', (props, mark) => {
  show({ sender: true, ...props });
  expect(screen.getByLabelText(mark)).toBeTruthy();
  expect(screen.queryByText(/Algo salió mal/) !== null).toBe(Boolean(props.fail_send));
});

test('attachments open, go to the parent or are downloaded', () => {
  const open_pdf = jest.fn();
  // Documents of sent messages are expected under the CDN address.
  const file = (path: string) => APIRoutes.CDN + path;

  show({ document: '/a/foto.jpeg' });
  fireEvent.press(screen.getByLabelText('Ver imagen'));
  expect(navigateTo).toHaveBeenLastCalledWith('ImageViewerChat', {
    document: { uri: file('/a/foto.jpeg') },
  });

  // With `temp` the address is used as it stands, without the CDN prefix. The capital letters of
  // ".MOV" do not stop it from being taken for a video.
  show({ document: 'file:///baile.MOV', temp: true });
  fireEvent.press(screen.getByLabelText('Ver video'));
  expect(navigateTo).toHaveBeenLastCalledWith('GalleryOldPreviewChat', {
    document: { uri: 'file:///baile.MOV' },
    show_delete: false,
  });

  show({ document: '/a/horario.pdf', open_pdf });
  fireEvent.press(screen.getByText('Abrir PDF '));
  expect(open_pdf).toHaveBeenCalledWith(file('/a/horario.pdf'));
  // Must come before the next case, which does download.
  expect(download_document).not.toHaveBeenCalled();

  // A name without an extension is neither image, video nor PDF, so it is offered as a download.
  show({ document: '/a/raro' });
  fireEvent.press(screen.getByText('Descargar archivo '));
  expect(jest.mocked(download_document).mock.lastCall?.[0]).toEqual({ uri: file('/a/raro') });
});

test('a voice note shows its length, then how far the parent has played it', async () => {
  const close = jest.fn();
  // 75.9 seconds are 1 minute and 15.9 seconds, shown as "01:15": the fraction is cut off, as
  // rounding would give "01:16".
  jest.mocked(openSound).mockResolvedValue({ length: 75.9, close } as Partial<Sound> as Sound);
  const [playAudio, pauseAudio] = [jest.fn(), jest.fn()];
  const note = { id_message: 7, document: '/a/nota.aac', playAudio, pauseAudio };
  const address = `${APIRoutes.CDN}/a/nota.aac`;

  show(note);
  fireEvent.press(await screen.findByText('01:15'));
  expect(playAudio).toHaveBeenCalledWith(7, address);
  expect(close).toHaveBeenCalled();

  // `rerender` keeps the mounted bubble and changes its props, as a parent does during playback.
  // While playing, a press pauses.
  screen.rerender(<MessageBubble {...note} play_audio current_time="01:03" />);
  fireEvent.press(screen.getByText('01:03'));
  expect(pauseAudio).toHaveBeenCalledWith(7);

  // With `paused_audio` also set, a press plays again. This is the second call, the first being
  // the press on "01:15".
  screen.rerender(<MessageBubble {...note} play_audio paused_audio current_time="01:03" />);
  fireEvent.press(screen.getByText('01:03'));
  expect(playAudio).toHaveBeenCalledTimes(2);
  // Lets pending promises settle inside `act`, so that no state update lands after the test has
  // ended.
  await act(async () => {});
});

test('long answers are quoted by their beginning, and links can be opened', () => {
  // The limit is inclusive: 40 letters stay whole, while 41 become 40 and "...".
  const quote = (body: string) => ({ id: 1, name: 'Ana', body });
  show({ replyed_message: quote('a'.repeat(40)) });
  expect(screen.getByText('a'.repeat(40))).toBeTruthy();
  show({ replyed_message: quote('a'.repeat(41)), message: 'Ver (www.colegio.edu/a), o a@b.co.' });
  expect(screen.getByText(`${'a'.repeat(40)}...`)).toBeTruthy();

  for (const link of screen.getAllByRole('link')) fireEvent.press(link);
  expect(jest.mocked(openLink).mock.calls).toEqual([
    ['https://www.colegio.edu/a'],
    ['mailto:a@b.co'],
  ]);
});
