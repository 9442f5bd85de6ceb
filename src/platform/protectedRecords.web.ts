const DATABASE = 'protected-records';
const RECORDS = 'records';
const KEYS = 'keys';
/** Among the keys: what tells one session from the next. */
const SESSION = 'session';

const done = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const ended = (transaction: IDBTransaction) =>
  new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });

/** The session that the records were of when this tab read them. */
let session: unknown;
let otherTabs: BroadcastChannel;
let opened: Promise<IDBDatabase> | undefined;

/** What this tab shows belongs to a session that has ended: it goes on with the present one. */
const startAnew = () => location.reload();

async function open() {
  otherTabs = new BroadcastChannel(DATABASE);
  otherTabs.onmessage = startAnew;
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(RECORDS);
    request.result.createObjectStore(KEYS);
  };
  const database = await done(request);
  session = await done(database.transaction(KEYS).objectStore(KEYS).get(SESSION));
  return database;
}

const database = () => (opened ??= open());

async function table(name: string, mode: IDBTransactionMode) {
  return (await database()).transaction(name, mode).objectStore(name);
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

/**
 * All tabs share the records: one that missed the end of its session must not touch the next. With a
 * `next` session the other tabs start anew.
 */
async function change(work: (records: IDBObjectStore) => void, next?: string) {
  const transaction = (await database()).transaction([RECORDS, KEYS], 'readwrite');
  const keys = transaction.objectStore(KEYS);
  if ((await done(keys.get(SESSION))) !== session) return startAnew();
  work(transaction.objectStore(RECORDS));
  if (next) {
    keys.put(next, SESSION);
    session = next;
  }
  await ended(transaction);
  if (next) otherTabs.postMessage(next);
}

async function seal(text: string): Promise<Sealed> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const key = await encryptionKey();
  const content = await crypto.subtle.encrypt(
    { name: 'AES-GCM', iv },
    key,
    new TextEncoder().encode(text),
  );
  return { iv, content };
}

async function unseal({ iv, content }: Sealed) {
  const key = await encryptionKey();
  return new TextDecoder().decode(
    await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, content),
  );
}

let clearings = 0;

async function write(
  text: string,
  put: (records: IDBObjectStore, sealed: Sealed) => void,
  next?: string,
) {
  const begun = clearings;
  const sealed = await seal(text);
  await change((records) => {
    // Whoever has signed out meanwhile leaves nothing behind.
    if (clearings === begun) put(records, sealed);
  }, next);
}

const putAt = (name: string) => (records: IDBObjectStore, sealed: Sealed) =>
  void records.put(sealed, name);

export const protectedRecords = {
  async read(name: string) {
    const sealed: Sealed | undefined = await done((await table(RECORDS, 'readonly')).get(name));
    return sealed ? unseal(sealed) : null;
  },
  async readAll(beginning: string) {
    const names = IDBKeyRange.bound(beginning, `${beginning}\uffff`);
    const found: Sealed[] = await done((await table(RECORDS, 'readonly')).getAll(names));
    return Promise.all(found.map(unseal));
  },
  write: (name: string, text: string) => write(text, putAt(name)),
  begin: (name: string, text: string) => write(text, putAt(name), crypto.randomUUID()),
  update: (name: string, text: string) =>
    write(text, (records, sealed) => {
      const found = records.count(name);
      found.onsuccess = () => found.result && putAt(name)(records, sealed);
    }),
  remove: (name: string) => change((records) => records.delete(name)),
  clear: (spared: string) =>
    change((records) => {
      clearings += 1;
      const found = records.get(spared);
      records.clear();
      found.onsuccess = () => found.result && records.put(found.result, spared);
    }, crypto.randomUUID()),
};
