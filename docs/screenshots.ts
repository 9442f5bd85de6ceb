/*
 * Takes one picture per entry of `screens`: each becomes a test that signs in, walks to its screen
 * and writes docs/<name>.jpg, so a new entry is a new picture.
 */
import type { Page } from '@playwright/test';

import { button, expect, signIn, test } from '../e2e/app.ts';

const screens: Record<string, (page: Page) => Promise<void>> = {
  // Taken where signIn leaves the page.
  inicio: async () => {},
  chat: async (page) => {
    await button(page, /^Chats/).click();
    await button(page, /^Familias de séptimo A/).click();
    await expect(page.getByPlaceholder('Escribe un mensaje')).toBeVisible();
  },
  eventos: async (page) => {
    await button(page, /^Eventos/).click();
  },
};

for (const [name, open] of Object.entries(screens))
  test(name, async ({ page }) => {
    await signIn(page);
    await open(page);
    // Its pictures and fonts come after the page.
    await page.waitForTimeout(3000);
    await page.screenshot({ path: `docs/${name}.jpg`, type: 'jpeg', quality: 70 });
  });
