import { readFileSync } from 'node:fs';
import path from 'node:path';

import { expect, type Locator, type Page } from '@playwright/test';
import ts from 'typescript';

interface KeptStore {
  user?: {
    token?: string;
    member?: { headquarters?: { name?: string } } | null;
    qr_token?: object | null;
  };
  yearbooks?: { album_media_new: unknown[] };
  menu_availables?: unknown[];
  chats?: { data_messages: { body: string }[] };
}

/** The app's own module for what it keeps sealed, as a page can load it. */
const { outputText: records } = ts.transpileModule(
  readFileSync(path.resolve('src/platform/protectedRecords.web.ts'), 'utf8'),
  { compilerOptions: { module: ts.ModuleKind.ESNext, target: ts.ScriptTarget.ESNext } },
);

/** The record of the store's copy. */
const { school } = JSON.parse(readFileSync(path.resolve('schools/dorvalequillon.json'), 'utf8'));
const STORE = `${school.key}root4`;

/**
 * The device's copy of the store, from which the app goes on after a reload. It follows each change a
 * moment later, and nothing on the page shows when.
 */
export const keptStore = (page: Page) =>
  page.evaluate(async (): Promise<KeptStore> => {
    const done = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const database = await done(indexedDB.open('protected-records'));
    const tables = database.transaction(['records', 'keys']);
    const records = tables.objectStore('records');
    const names = await done(records.getAllKeys());
    const name = names.find((one) => String(one).endsWith('root4'));
    const sealed = name && (await done(records.get(name)));
    const key = await done(tables.objectStore('keys').get('key'));
    database.close();
    if (!sealed) return {};
    const { iv, content } = sealed;
    const copy = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, content);
    return JSON.parse(new TextDecoder().decode(copy));
  });

/** Signs a sample user in as the app would have done before it was closed. */
export const keepSession = (page: Page, username: string) =>
  page.evaluate(
    async ([module, name, user]) => {
      const { protectedRecords } = await import(`data:text/javascript,${module}`);
      const ask = async (path: string, init: RequestInit) =>
        (await fetch(`http://escuela.test/es/api/v1/${path}`, init)).json();
      const { token } = await ask('api-token-auth/', {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ username: user, password: `${user}123` }),
      });
      const headers = { Authorization: `JWT ${token}` };
      const profile = await ask('accounts/profile/', { headers });
      const session = { token, logged: true, profile, member: profile.member[0] };
      await protectedRecords.write(name, JSON.stringify({ user: session }));
    },
    [encodeURIComponent(records), STORE, username] as const,
  );

/** Waits until nothing in view is loading: rows move up when the spinner above them goes. */
export const settled = (page: Page) =>
  expect(page.getByLabel('Cargando').filter({ visible: true })).toHaveCount(0);

/** Keeps the finger on something until what a long press opens is there. */
export async function longPress(target: Locator, opened: Locator) {
  const { mouse } = target.page();
  await settled(target.page());
  await target.hover();
  await mouse.down();
  await expect(opened).toBeVisible();
  await mouse.up();
}
