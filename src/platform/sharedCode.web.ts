interface Page {
  /** The file with what several screens share; a page in development has none. */
  sharedCode?: string;
  /** How the page gets the code of a screen. */
  __loadBundleAsync?: (file: string) => Promise<void>;
}

/** From now on the code of a screen comes with what it shares with others. */
export function bringSharedCode() {
  const page = globalThis as Page;
  const { sharedCode, __loadBundleAsync: load } = page;
  if (!sharedCode || !load) return;
  page.__loadBundleAsync = async (file) => {
    await Promise.all([load(sharedCode), load(file)]);
  };
}
