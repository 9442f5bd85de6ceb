import type { Page } from '@playwright/test';

import { button, expect, openLastModule, signIn } from './app.ts';
import { settled } from './device.ts';

export const MESSAGES = '/es/api/v1/chats/messages/';

/** Opens a conversation of the list, with what was said there. */
export async function enterChat(page: Page, name: string) {
  const row = page.getByRole('button', { name }).first();
  await expect(row).toBeVisible();
  await settled(page);
  await row.click();
  // The day stands over its messages once they have come.
  await expect(page.getByRole('heading', { name: /^(HOY|[\d-]+)$/ }).first()).toBeVisible();
}

export async function openChat(page: Page, username: string, name: string) {
  await signIn(page, username);
  await openLastModule(page, /^Chats/);
  await enterChat(page, name);
}

export const field = (page: Page) => page.getByPlaceholder('Escribe un mensaje');

export async function write(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, 'Enviar').click();
  await expect(field(page)).toHaveValue('');
  await expect(field(page)).toBeFocused();
}

/** The list below the conversation shows its last message too. */
export const words = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true });

/** How far an own message has come, by its mark. */
export const mark = (page: Page, name: string) => page.getByLabel(name, { exact: true });
