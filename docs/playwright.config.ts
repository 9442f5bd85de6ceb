import journeys from '../playwright.config.ts';
import { wholeBrowser } from '../scripts/chromium.mjs';

/** Takes the pictures of the README anew: npm run screenshots */
export default {
  ...journeys,
  testDir: '.',
  testMatch: 'screenshots.ts',
  projects: [{ use: { launchOptions: wholeBrowser() } }],
  use: { ...journeys.use, viewport: { width: 360, height: 720 }, deviceScaleFactor: 1.5 },
};
