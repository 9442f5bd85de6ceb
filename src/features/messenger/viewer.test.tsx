/*
 * Draws the image viewer inside a real navigator, with the document and its origin flag as route
 * params, and counts the download buttons. The table shows that the button needs both a picture
 * from the daily reports and a member whose role holds the download permission.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { signedIn } from '@/core/testing';

import { ImageViewerScreen } from './screens/ImageViewerScreen';

const { Navigator, Screen } = createNativeStackNavigator();

const document = { uri: 'https://colegio.example/foto.jpg' };

// The page's animations need not run.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a report, for who may', { document, is_from_daily_reports: true }, true, 1],
  ['a report, for who may not', { document, is_from_daily_reports: true }, false, 0],
  ['another feature', { document }, true, 0],
])('the picture of %s', (_, params, may, buttons) => {
  const store = signedIn();
  const permissions = may ? [{ codename: 'can_download_image_daily_reports' }] : [];
  // The role is `parent` in each case; between the first two rows only its permissions differ.
  store.dispatch({
    type: 'PROFILE_CHANGE_HEADQUARTER',
    member: { headquarters: { id: 3 }, roles: [{ name: 'parent', permissions }] },
  });
  render(
    <Provider store={store as never}>
      <NavigationContainer>
        <Navigator>
          <Screen name="ImageViewer" component={ImageViewerScreen} initialParams={params} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The back button proves that the page was drawn, so a count of 0 means a hidden button.
  expect(screen.getByLabelText('Volver')).toBeTruthy();
  expect(screen.queryAllByText('Descargar Archivo')).toHaveLength(buttons);
});
