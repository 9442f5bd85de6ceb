/*
 * Tests how the two PDF viewers behave over time: when they give up, how a retry goes and what
 * stops the error from coming. The web view, the connection check and the opening of links are
 * mocked, and the tests call the native views' event props by hand. Fake timers make the waits
 * exact, so each step must settle before the clock is moved.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { testStore } from '@/core/testing';
import { isOnline } from '@/platform/connection';
import { openOutside } from '@/platform/links';

import { PdfNativeViewer } from './PdfNativeViewer';
import { PdfViewer } from './PdfViewer';

jest.mock('@/platform/connection', () => ({ isOnline: jest.fn() }));
jest.mock('@/platform/links', () => ({ openOutside: jest.fn(async () => true) }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const URL = 'https://escuela.example/media/horario.pdf';
const show = (viewer: React.ReactElement) =>
  render(<Provider store={testStore() as never}>{viewer}</Provider>);
const page = () => screen.UNSAFE_queryByType('WebView' as never);
const pdf = () => screen.UNSAFE_queryByType('Pdf' as never);
/**
 * The async act also lets the awaited isOnline answer arrive, so the timer that depends on it is
 * set before the test moves the clock.
 */
const loadPdf = () => act(async () => pdf()?.props.onLoadComplete());
const load = () =>
  act(async () => {
    // The same order as a real load: the start ends the viewer's patience, the end shows the page.
    page()?.props.onLoadStart();
    page()?.props.onLoad({ nativeEvent: { url: URL } });
  });
const wait = (time: number) => act(async () => void jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a document that came up without a connection is taken away and can be loaded again', async () => {
  jest.mocked(isOnline).mockResolvedValue(false);
  show(<PdfNativeViewer urlPdf={URL} />);
  expect(screen.getByText('Cargando PDF')).toBeTruthy();
  await loadPdf();
  // A repeated load clears the first timer and sets a new one, so the 4000 ms count from here.
  await loadPdf();
  expect(screen.queryByText('Cargando PDF')).toBeNull();
  await wait(3900);
  expect(pdf()).toBeTruthy();
  // 3900 + 100 reaches the 4000 ms of grace exactly.
  await wait(100);
  expect(pdf()).toBeNull();

  fireEvent.press(screen.getByText('CARGAR PDF'));
  await loadPdf();
  // The first failure has set the grace to 0, so after a retry without a connection one
  // millisecond is enough.
  await wait(1);
  expect(screen.getByText('Error al cargar PDF')).toBeTruthy();

  // With a connection the check returns before it sets a timer, so even 10 seconds bring no error.
  jest.mocked(isOnline).mockResolvedValue(true);
  fireEvent.press(screen.getByText('CARGAR PDF'));
  await loadPdf();
  await wait(10_000);
  expect(pdf()).toBeTruthy();
});

test('the online viewer gives up when nothing loads, and sends links outside', async () => {
  // The address has a query of its own, to show that its ?, = and & are encoded and do not mix
  // with the viewer's parameters.
  show(<PdfViewer urlPdf={`${URL}?a=1&b=2`} />);
  // Nothing has begun to load within the 5000 ms, so the error stands and its button can be
  // pressed.
  await wait(5000);
  fireEvent.press(screen.getByText('CARGAR PDF'));
  expect(page()?.props.source.uri).toMatch(/\?embedded=true&url=https%3A.*%3Fa%3D1%26b%3D2$/);
  const follow = (url: string) => page()?.props.onShouldStartLoadWithRequest({ url });
  // An address asked for while the page is still loading counts as a redirect and is let through;
  // after the load the same question sends it outside.
  act(() => page()?.props.onLoadStart());
  expect(follow('https://visor.example/redirected')).toBe(true);
  await load();
  await wait(10_000);
  expect(follow('https://otro.example/')).toBe(false);
  expect(openOutside).toHaveBeenCalledWith('https://otro.example/');
  expect(screen.queryByText('Error al cargar PDF')).toBeNull();
});
