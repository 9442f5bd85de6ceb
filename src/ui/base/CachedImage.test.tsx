/*
 * Reports a failed load by hand and then swaps the address, to show that a failure counts only for
 * the address it happened to.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { Image } from 'expo-image';

import { CachedImage, nobodysPicture } from './CachedImage';

test('a photo that cannot be loaded gives way to the grey figure, the next one is tried', async () => {
  const photo = (uri: string) => <CachedImage source={{ uri }} instead={nobodysPicture} />;
  const screen = await render(photo('https://escuela.test/a.png'));
  const shown = () => screen.UNSAFE_getByType(Image);
  await fireEvent(shown(), 'error');
  expect(shown().props.source).toBe(nobodysPicture);
  // The component stays mounted, so its memory of the failed address is still there.
  await screen.rerender(photo('https://escuela.test/b.png'));
  expect(shown().props.source).toEqual({ uri: 'https://escuela.test/b.png' });
});
