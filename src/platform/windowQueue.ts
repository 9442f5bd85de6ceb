/** A window, a menu or an alert that wants to be shown. */
export interface Turn {
  open: () => void;
  /** The window from within which it is opened, and over which it lies. */
  parent?: Turn;
  /** Lies over any window, but over no other alert. */
  isAlert?: boolean;
}

/** How long a window takes to vanish on an iPhone, at most. */
export const ANIMATION = 500;

/** What is open, the topmost last, and what waits until that has closed. */
const opened: Turn[] = [];
const waiting: Turn[] = [];
/** How many are still on their way out: a phone opens nothing meanwhile. */
let leaving = 0;

function remove(turn: Turn, from: Turn[]) {
  const position = from.indexOf(turn);
  if (position >= 0) from.splice(position, 1);
  return position >= 0;
}

function openNext() {
  const top = opened.at(-1);
  const next =
    waiting.find(({ isAlert }) => isAlert && !top?.isAlert) ??
    waiting.find(({ isAlert, parent }) => !isAlert && parent === top);
  if (leaving || !next) return;
  remove(next, waiting);
  opened.push(next);
  next.open();
}

/** Opens one thing at a time. The answer is to be called when it closes, with the time that takes. */
export function takeTurn(turn: Turn) {
  waiting.push(turn);
  openNext();
  return (closing = 0) => {
    remove(turn, waiting);
    if (!remove(turn, opened)) return;
    if (!closing) return openNext();
    leaving += 1;
    setTimeout(() => {
      leaving -= 1;
      openNext();
    }, closing);
  };
}
