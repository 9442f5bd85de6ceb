import { defineConfig, devices } from '@playwright/test';

import { lightBrowser, wholeBrowser } from './scripts/chromium.mjs';

/** Marks the journeys that need a second window, the microphone, the viewer for PDFs or a download. */
const WHOLE_BROWSER = /@whole-browser/;

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.CI ? 6 : undefined,
  forbidOnly: Boolean(process.env.CI),
  // Two people in two browsers take their time on a busy machine; what is expected has its own limit.
  timeout: 120_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    ...devices['Pixel 7'],
    locale: 'es-CO',
    timezoneId: 'America/Bogota',
  },
  projects: [
    // First, as they take the longest.
    { name: 'whole', grep: WHOLE_BROWSER, use: { launchOptions: wholeBrowser() } },
    { name: 'light', grepInvert: WHOLE_BROWSER, use: { launchOptions: lightBrowser() } },
  ],
});
