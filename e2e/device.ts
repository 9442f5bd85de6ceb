import { expect, type Locator, type Page } from '@playwright/test';

interface KeptStore {
  user?: {
    token?: string;
    member?: { headquarters?: { name?: string } } | null;
    qr_token?: object | null;
  };
  yearbooks?: { album_media_new: unknown[] };
  menu_availables?: unknown[];
  /** A message that has not arrived has no id. */
  chats?: { data_messages: { id?: number; body: string }[] };
}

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

/** Keeps the finger on something until what a long press opens is there. */
export async function longPress(target: Locator, opened: Locator) {
  const { mouse } = target.page();
  await target.hover();
  await mouse.down();
  await expect(opened).toBeVisible();
  await mouse.up();
}
