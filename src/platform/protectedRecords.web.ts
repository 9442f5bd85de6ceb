const DATABASE = 'protected-records';
const RECORDS = 'records';
const KEYS = 'keys';

const done = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let opened: Promise<IDBDatabase> | undefined;

function open() {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(RECORDS);
    request.result.createObjectStore(KEYS);
  };
  return done(request);
}

async function table(name: string, mode: IDBTransactionMode) {
  opened ??= open();
  return (await opened).transaction(name, mode).objectStore(name);
}

/** The browser keeps this key for the app and never shows it, not even to the app. */
async function encryptionKey(): Promise<CryptoKey> {
  const stored = await done((await table(KEYS, 'readonly')).get('key'));
  if (stored) return stored;
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await done((await table(KEYS, 'readwrite')).put(key, 'key'));
  return key;
}

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  content: ArrayBuffer;
}

export const protectedRecords = {
  async read(name: string) {
    const sealed: Sealed | undefined = await done((await table(RECORDS, 'readonly')).get(name));
    if (!sealed) return null;
    const { iv, content } = sealed;
    const key = await encryptionKey();
    return new TextDecoder().decode(
      await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, content),
    );
  },
  async write(name: string, text: string) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const key = await encryptionKey();
    const content = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      key,
      new TextEncoder().encode(text),
    );
    const sealed: Sealed = { iv, content };
    await done((await table(RECORDS, 'readwrite')).put(sealed, name));
  },
  async clear() {
    await done((await table(RECORDS, 'readwrite')).clear());
  },
};
