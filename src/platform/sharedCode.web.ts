interface Page {
  /** The file with what several screens share; a page in development has none. */
  sharedCode?: string;
  /** How the page gets the code of a screen. */
  __loadBundleAsync?: (file: string) => Promise<void>;
}

/** The browser may fetch a file already; its code does not run yet. */
function announce(file: string) {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'preload', as: 'script', href: file });
  document.head.append(link);
}

/**
 * From now on the code of a screen comes with what it shares with others. That has to be there first:
 * a module that once ran without it fails for ever.
 */
export function bringSharedCode() {
  const page = globalThis as Page;
  const { sharedCode, __loadBundleAsync: load } = page;
  if (!sharedCode || !load) return;
  let isThere = false;
  const answered = new Set<string>();
  page.__loadBundleAsync = async (file) => {
    if (!isThere) announce(file);
    // Whoever asks again got no code: many sites answer with their first page in place of a file. The
    // loader takes that for the file, and fetches it anew only by another name.
    const again = answered.has(file) ? `?${Date.now()}` : '';
    await load(sharedCode + again);
    isThere = true;
    await load(file + again);
    answered.add(file);
  };
}
