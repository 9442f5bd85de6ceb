/// <reference lib="dom.iterable" />
import { Asset } from 'expo-asset';
import { useFonts } from 'expo-font';

const rare = {
  'Roboto-Italic': require('@/assets/fonts/Roboto-Italic.ttf'),
  'Montserrat-Regular': require('@/assets/fonts/Montserrat-Regular.ttf'),
};

/** The browser fetches these when a text is first drawn with them. */
for (const [name, file] of Object.entries(rare))
  document.fonts.add(new FontFace(name, `url(${Asset.fromModule(file).uri})`, { display: 'swap' }));

export const useTextFonts = () =>
  useFonts({ 'Roboto-Regular': require('@/assets/fonts/Roboto-Regular.ttf') });
