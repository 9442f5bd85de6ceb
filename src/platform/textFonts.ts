import { useFonts } from 'expo-font';

/** Loads the text fonts; until they are there, the device's own font is drawn. */
export const useTextFonts = () =>
  useFonts({
    'Roboto-Regular': require('@/assets/fonts/Roboto-Regular.ttf'),
    'Roboto-Italic': require('@/assets/fonts/Roboto-Italic.ttf'),
    'Montserrat-Regular': require('@/assets/fonts/Montserrat-Regular.ttf'),
  });
