/** A phone has all of the app's code at once, and gets new releases from its store. */
export const newRelease = {
  isOut: async () => false,
  mayOpenUnasked: () => false,
  open: () => {},
};
