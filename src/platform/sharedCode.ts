/** A phone has all of the app's code at once. */
export const bringSharedCode = () => {};
