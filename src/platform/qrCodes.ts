import type { BarcodeDetector } from 'qr/decode.js';

import { wait } from './wait';

const PAUSE = 150;

/** Not every browser can read codes by itself. */
async function openReader() {
  const own = (window as { BarcodeDetector?: typeof BarcodeDetector }).BarcodeDetector;
  const formats = await own?.getSupportedFormats();
  const Reader = formats?.includes('qr_code')
    ? own!
    : (await import('qr/decode.js')).BarcodeDetector;
  return new Reader({ formats: ['qr_code'] });
}

/**
 * Reads the QR codes that a camera sees until the signal ends it, each as often as it is seen. In
 * the browser an event on the window can stand for a code, too.
 */
export async function readCodes(
  view: HTMLVideoElement,
  onCode: (code: string) => void,
  signal: AbortSignal,
) {
  window.addEventListener('qr-read', (event) => onCode((event as CustomEvent).detail), { signal });
  const reader = await openReader();
  while (!signal.aborted) {
    const isReady = view.readyState >= view.HAVE_CURRENT_DATA;
    const [code] = isReady ? await reader.detect(view) : [];
    if (code?.rawValue && !signal.aborted) onCode(code.rawValue);
    await wait(PAUSE);
  }
}
