import journeys from '../playwright.config.ts';

/** Takes the pictures of the README anew: npm run screenshots */
export default {
  ...journeys,
  testDir: '.',
  testMatch: 'screenshots.ts',
  use: { ...journeys.use, viewport: { width: 360, height: 720 }, deviceScaleFactor: 1.5 },
};
