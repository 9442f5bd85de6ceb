/** The app's first scripts, whose names change with each release. */
const scriptsOf = (page: Document) =>
  [...page.querySelectorAll('body > script[src^="/_expo/"]')]
    .map((script) => script.getAttribute('src'))
    .join();

/** For how long a site may take to show its page, in milliseconds. */
const PATIENCE = 5000;

async function publishedScripts() {
  const signal = AbortSignal.timeout(PATIENCE);
  const answer = await fetch(location.href, { cache: 'no-store', signal });
  return answer.ok
    ? scriptsOf(new DOMParser().parseFromString(await answer.text(), 'text/html'))
    : '';
}

/** The record, as long as the tab is open, of the release that was last left unasked. */
const LEFT = 'release-left';

/** The record of when that was, and how long after it nothing is opened unasked, in milliseconds. */
const LEFT_AT = 'release-left-at';
const REST = 60_000;

/** Ticks, and pictures from the device. */
const CHOICES =
  '[role=radio][aria-checked=true], [role=checkbox][aria-checked=true], img[src^="blob:"]';

const holdsEntries = () =>
  document.querySelector(CHOICES) !== null ||
  [...document.querySelectorAll<HTMLInputElement>('input, textarea')].some(({ value }) => value);

/** A site keeps no files of its former releases, so that a page which is still open lacks them. */
export const newRelease = {
  /** A site that is away, or shows another page for a while, has none. */
  async isOut() {
    const published = await publishedScripts().catch(() => '');
    return Boolean(published) && published !== scriptsOf(document);
  },

  /**
   * Only once for each release, as a browser can bring the old page again, only once a minute, as a
   * site can name its scripts anew each time, and not while the user would lose what he has typed or
   * chosen.
   */
  mayOpenUnasked() {
    const own = scriptsOf(document);
    const isTooSoon = Date.now() - Number(sessionStorage.getItem(LEFT_AT)) < REST;
    if (holdsEntries() || isTooSoon || sessionStorage.getItem(LEFT) === own) return false;
    sessionStorage.setItem(LEFT, own);
    sessionStorage.setItem(LEFT_AT, String(Date.now()));
    return true;
  },

  open: () => location.reload(),
};
