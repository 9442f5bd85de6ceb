import { wait } from '@/platform/wait';

import { rootNavigation } from './index';

interface Route {
  key: string;
}

const shownScreen = () =>
  rootNavigation.isReady() ? (rootNavigation.getCurrentRoute() as Route | undefined)?.key : null;

/**
 * For what follows a moment later: `if (await staysFor(500)) ...` goes on only when the user is
 * still on the same screen. A window needs no such wait, it opens when the other one has gone.
 */
export async function staysFor(milliseconds: number) {
  const screen = shownScreen();
  await wait(milliseconds);
  return screen === shownScreen();
}
