// The journeys load this file in a way that knows no `import.meta`, so it must not need setup.mjs.
import { existsSync } from 'node:fs';
import path from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
];

function find(names) {
  const onPath = (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap((folder) => names.map((name) => path.join(folder, name)));
  return [process.env.CHROMIUM, ...onPath].find((file) => file && existsSync(file));
}

/** The Chromium of this computer: the setting CHROMIUM, one on the PATH, or one in its usual place. */
export const findChromium = () => find(NAMES) ?? PLACES.find((file) => existsSync(file));

/** How to start a whole browser. */
export const wholeBrowser = () => ({ executablePath: findChromium(), channel: 'chromium' });

/** How to start the headless shell, which does most of the work for less, or else a whole browser. */
export const lightBrowser = () => ({
  executablePath: find(['chromium-headless-shell']) ?? findChromium(),
});
