import { PixelRatio, Platform } from 'react-native';

import { windowSize } from '@/platform/window';

const DESIGN_WIDTH = 320;
const scale = windowSize().width / DESIGN_WIDTH;

/** Scales a text size, drawn for a 320-wide window, to the window that the app started in. */
export function normalizeSize(size: number) {
  const ratio = PixelRatio.get();
  const snapped = Math.round(Math.round(size * scale * ratio) / ratio);
  return Platform.OS === 'ios' ? snapped : snapped - 2;
}
