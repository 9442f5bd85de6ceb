import { navigateToBack, rootNavigation } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { exitApp } from '@/platform/hardwareBack';

interface Level {
  type?: string;
  index?: number;
  history?: { type: string; status?: string }[];
  routes: { name: string; state?: Level }[];
}

/** Whether a screen can close, or the open side menu can, within a part of the app. */
function canGoBackIn(level?: Level): boolean {
  if (!level) return false;
  const { type, index = 0, history, routes } = level;
  const menuIsOpen = history?.some((entry) => entry.type === 'drawer' && entry.status === 'open');
  return (
    (type === 'stack' && index > 0) || Boolean(menuIsOpen) || canGoBackIn(routes[index]?.state)
  );
}

/**
 * The hardware back button closes the screen on top, or the app when nothing lies below. The first
 * screen, which only decides where to go, does not count, except for the access QR: that one was
 * opened from its buttons.
 */
export function handleBackButton() {
  const root = rootNavigation.getRootState() as Level | undefined;
  if (!root) return false;
  const { index = 0, routes } = root;
  const top = routes[index];
  const nothingBelow = routes.slice(0, index).every(({ name }) => name === RouteNames.INITIAL);
  const leaves = nothingBelow && (index === 0 || top?.name !== RouteNames.QR);
  if (leaves && !canGoBackIn(top?.state)) exitApp();
  else navigateToBack();
  return true;
}
