/** Files that must outlive the app's run. A device keeps the files of the app by itself. */
export const keptFiles = {
  keep: async (_name: string, _address: string) => {},
  /** Where the file can be read now. */
  find: async (_name: string, address: string) => address,
  drop: async (_name: string) => {},
};
