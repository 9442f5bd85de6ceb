/*
 * Checks how a screen made by createStack recovers when its component throws while drawing. One
 * component fails on demand through a shared flag, and the tests press the retry and back controls
 * of the error page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { navigateTo, navigateToDashoard, rootNavigation } from '@/core/navigation';
import { signedIn } from '@/core/testing';

import { createStack } from './stack';

/**
 * Read at every draw, so a test can break or mend the component without mounting the app again.
 */
let fault = false;

function Faulty() {
  if (fault) throw new Error('A fault in a feature');
  return <Text>Contenido</Text>;
}

const Other = () => <Text>Otra página</Text>;

const load = (component: () => React.JSX.Element) => () => Promise.resolve(component);
const App = createStack({
  Initial: load(Other),
  Register: load(Faulty),
  Dashboard: load(Faulty),
});

beforeEach(async () => {
  fault = true;
  // React reports caught render errors through console.error; the mock keeps these expected ones
  // out of the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await render(
    <Provider store={signedIn() as never}>
      <NavigationContainer ref={rootNavigation}>
        <App />
      </NavigationContainer>
    </Provider>,
  );
});

/**
 * The async act also lets the loader's promise and the redraw after it settle before the test
 * looks at the screen.
 */
const open = (step: () => void) => act(async () => step());

test('a screen that fails to draw can be tried again, and left', async () => {
  await open(() => navigateTo('Register'));
  await fireEvent.press(screen.getByText('Reintentar'));
  expect(screen.getByText('No se ha podido mostrar esta página')).toBeTruthy();

  fault = false;
  await fireEvent.press(screen.getByText('Reintentar'));
  expect(screen.getByText('Contenido')).toBeTruthy();

  fault = true;
  await open(() => navigateTo('Register', { other: 1 }));
  await fireEvent.press(screen.getByLabelText('Volver'));
  expect(screen.getByText('Otra página')).toBeTruthy();
});

test('a screen that fails with nothing behind it leads to a new start', async () => {
  await open(navigateToDashoard);
  await fireEvent.press(screen.getByLabelText('Volver'));
  expect(screen.getByText('Otra página')).toBeTruthy();
});
