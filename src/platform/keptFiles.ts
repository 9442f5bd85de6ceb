import { Directory, File, Paths } from 'expo-file-system';

/** The system may empty the cache, but not this. Its path changes with an update of the app. */
const home = () => new Directory(Paths.document, 'kept-files');

/** Each file has a folder, in which it keeps its own name. */
const folderOf = (name: string) => new Directory(home(), name);

const remove = (folder: Directory) => {
  if (folder.exists) folder.delete();
};

/** Copies of files that must outlive the app's run: pickers and the microphone write to the cache. */
export const keptFiles = {
  async keep(name: string, address: string) {
    const folder = folderOf(name);
    folder.create({ intermediates: true, idempotent: true });
    const file = new File(address);
    await file.copy(new File(folder, file.name), { overwrite: true });
  },
  /** Where the file can be read now. */
  async find(name: string, address: string) {
    const folder = folderOf(name);
    if (new File(address).exists || !folder.exists) return address;
    return folder.list()[0]?.uri ?? address;
  },
  drop: async (name: string) => remove(folderOf(name)),
  /** With the session go all of them. */
  clear: async () => remove(home()),
};
