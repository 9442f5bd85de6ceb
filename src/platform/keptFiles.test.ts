/*
 * Runs the phone's kept files against a file system that is one map from path to content. Both
 * tests share that map and the mocked `Paths`; the second begins with an empty map because the
 * first has dropped all it kept.
 */
import { keptFiles } from './keptFiles';

/** The device's files by their paths; a folder is there when something lies in it. */
const mockFiles = new Map<string, string>();

jest.mock('expo-file-system', () => {
  class Entry {
    uri: string;
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get name() {
      return this.uri.split('/').pop()!;
    }
    /**
     * The slash at the end keeps the folder `101-1` from taking in the files of `101-10`.
     */
    inside = () => [...mockFiles.keys()].filter((path) => path.startsWith(`${this.uri}/`));
  }
  class File extends Entry {
    get exists() {
      return mockFiles.has(this.uri);
    }
    copy = async (target: File) => void mockFiles.set(target.uri, mockFiles.get(this.uri)!);
  }
  class Directory extends Entry {
    get exists() {
      return this.inside().length > 0;
    }
    /**
     * Nothing to do, as a folder begins to exist with the first file copied into it.
     */
    create = () => {};
    list = () => this.inside().map((path) => new File(path));
    delete = () => this.inside().forEach((path) => mockFiles.delete(path));
  }
  return { File, Directory, Paths: { document: 'file:///app-1/documents' } };
});

const { Paths } = jest.requireMock('expo-file-system');
const NOTE = 'file:///app-1/cache/nota.aac';

test('a file outlives the cache and an update of the app, until it is dropped', async () => {
  mockFiles.set(NOTE, 'voice');
  await keptFiles.keep('101-1', NOTE);
  expect(await keptFiles.find('101-1', NOTE)).toBe(NOTE);

  // Only the copy is left, and it moves from `app-1` to `app-2` while the caller still asks with
  // the old address. It is found because the folder's path is worked out anew at each call.
  mockFiles.delete(NOTE);
  const [kept] = [...mockFiles];
  mockFiles.clear();
  mockFiles.set(kept![0].replace('app-1', 'app-2'), kept![1]);
  Paths.document = 'file:///app-2/documents';
  const found = await keptFiles.find('101-1', NOTE);
  expect(mockFiles.get(found)).toBe('voice');
  expect(found).toMatch(/app-2.*\/nota\.aac$/);
  // Nothing was kept under this name, so the address comes back as it was given.
  expect(await keptFiles.find('101-2', NOTE)).toBe(NOTE);

  await keptFiles.drop('101-1');
  expect(mockFiles.size).toBe(0);
  await keptFiles.drop('101-1');
});

test('nothing is left when the session ends', async () => {
  mockFiles.set(NOTE, 'voice');
  for (const name of ['101-1', 'yearbook 7']) await keptFiles.keep(name, NOTE);
  await keptFiles.clear();
  expect([...mockFiles.keys()]).toEqual([NOTE]);
});
