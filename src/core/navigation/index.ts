import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  type ParamListBase,
  StackActions,
  useRoute,
} from '@react-navigation/native';
import type { ComponentType } from 'react';

import { isForm } from './openForms';
import { RouteNames } from './routeNames';

export type Params = Record<string, unknown>;

/**
 * What each screen is opened with. Every feature adds its own screens beside its routes; the values
 * of a route that nobody has added yet go unchecked.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- the features fill it
export interface ScreenParams {}

/** Every screen takes it. */
export type WayBack = {
  /**
   * Runs when the way back has closed the screen. It is seldom needed: without it the user returns to
   * the screen that opened this one, also in another stack.
   */
  toBack?: () => void;
  /** It was opened from elsewhere while somebody was writing below, whose form stays when this closes. */
  overForm?: boolean;
};

export type ParamsOf<Route extends string> = Route extends keyof ScreenParams
  ? ScreenParams[Route] & WayBack
  : Params;

/** Parameters can be left out where the screen needs none of them. */
export type Given<Route extends string> =
  Partial<ParamsOf<Route>> extends ParamsOf<Route>
    ? [params?: ParamsOf<Route>]
    : [params: ParamsOf<Route>];

/**
 * The screens of a stack by route. A screen's code runs when it first opens; in the browser one that
 * is given by an `import()` is fetched only then.
 */
export type RouteTable = Record<string, ScreenSource>;

interface ScreenSource {
  (): ComponentType | Promise<ComponentType>;
  /** The parameters that name the record which the screen shows. */
  names?: readonly string[];
}

/**
 * The screen of one record, which these parameters name: when it is open and gets another one, all
 * that belonged to the former record goes. Any other screen keeps the parameters that it is not
 * given anew.
 */
export const namedBy = (names: readonly string[], load: ScreenSource): ScreenSource =>
  Object.assign(() => load(), { names });

/** Some of a feature's screens, for another stack that shows them too. */
export const someOf = (routes: RouteTable, ...names: string[]): RouteTable =>
  Object.fromEntries(names.map((name) => [name, routes[name]!]));

const noParams = {};

/** The parameters that the screen was opened with; the route says what they are. */
export const useParams = <Route extends keyof ScreenParams>(_route: Route) =>
  (useRoute().params ?? noParams) as ParamsOf<Route>;

/** The navigator of the whole app. Before it is ready, and after it has gone, calls do nothing. */
export const rootNavigation = createNavigationContainerRef<ParamListBase>();

/** A feature's stack in the dashboard's drawer and the routes that it can show. */
interface DrawerStack {
  name: string;
  routes: RouteTable;
}

let drawerStacks: DrawerStack[] = [];

/** Tells which stacks the dashboard holds, in the drawer's order. */
export function describeDrawer(stacks: DrawerStack[]) {
  drawerStacks = stacks;
}

type Action = Parameters<typeof rootNavigation.dispatch>[0];

function dispatch(action: Action) {
  if (rootNavigation.isReady()) rootNavigation.dispatch(action);
}

interface LevelState {
  key: string;
  type?: string;
  routeNames?: string[];
  index?: number;
  routes: { key: string; name: string; params?: Params & WayBack; state?: LevelState }[];
}

const onTop = ({ index = 0, routes }: LevelState) => routes[index];

/** The navigators on screen, from the outermost to the innermost. */
function levels() {
  const found: LevelState[] = [];
  let level = rootNavigation.getRootState() as LevelState | undefined;
  for (; level; level = onTop(level)?.state) found.push(level);
  return found;
}

/** A way back is being taken: what it leads to must not lead back to the screen that was left. */
let returns = false;

/** The way back to the stack on screen, which stays as it is. The blank screen is no place to return to. */
function toStackOnScreen(): WayBack {
  if (returns) return {};
  const drawer = levels().find(({ type }) => type === 'drawer');
  const stack = drawer && onTop(drawer)?.name;
  if (!stack || stack === RouteNames.WHITE_SCREEN) return {};
  return { toBack: () => navigateTo(stack) };
}

const firstOf = ({ routes }: DrawerStack) => Object.keys(routes)[0]!;

const stacksWith = (route: string) =>
  drawerStacks.filter(({ routes }) => Object.hasOwn(routes, route));

const stackWith = (route: string) => stacksWith(route)[0];

/** The modules that show this page; the home shows some of theirs. */
export const modulesWith = (route: string) => stacksWith(route).map(({ name }) => name);

const stateOf = (level: LevelState | undefined, route: string) =>
  level?.routes.find(({ name }) => name === route)?.state;

/** Opens a screen of a drawer stack, with the stack's first screen below it. */
function openInDrawer(stack: DrawerStack, route: string, params?: Params) {
  const initial = route === firstOf(stack);
  const given = initial ? params : { ...toStackOnScreen(), ...params };
  const drawer = stateOf(levels()[0], RouteNames.DASHBOARD);
  const open = stateOf(drawer, stack.name);
  const form = open ? formBefore(open, route) : -1;
  const isTwice = open && open.routes.filter(({ name }) => name === route).length > 1;
  if (open && (form >= 0 || isTwice)) {
    // It comes up as it was left.
    dispatch(CommonActions.navigate(RouteNames.DASHBOARD, undefined, { pop: true }));
    dispatch({ ...CommonActions.navigate(stack.name), target: drawer!.key });
    openInStack(open, route, { ...given }, form, { overForm: true });
    return;
  }
  const inStack = { screen: route, params: given, initial, pop: true };
  const inDrawer = { screen: stack.name, params: inStack };
  dispatch(CommonActions.navigate(RouteNames.DASHBOARD, inDrawer, { pop: true }));
}

/** The way back among a screen's parameters. */
export function wayBackIn(params?: object): WayBack {
  const { toBack, overForm } = (params ?? {}) as WayBack;
  return { ...(toBack && { toBack }), ...(overForm && { overForm }) };
}

/** The place of the topmost form in a stack. */
const formIn = ({ routes }: LevelState) => routes.findLastIndex(({ key }) => isForm(key));

/** The same for somebody who wants this route; who goes home from the form in view leaves it. */
function formBefore(stack: LevelState, route: string) {
  const leaves = route === RouteNames.HOME && levels().at(-1)?.key === stack.key;
  return formIn(leaves ? { ...stack, routes: stack.routes.slice(0, -1) } : stack);
}

/** What a screen's parameters name: lists hand over the whole record, notifications only its id. */
const recordIn = (params: Params = {}, names: readonly string[]) =>
  JSON.stringify(
    names.flatMap((name) => {
      const value = params[name] ?? [];
      const { id = value } = value as { id?: unknown };
      return typeof id === 'object' ? id : String(id);
    }),
  );

/**
 * Opens a screen of a stack. One that it shows already is returned to, the page of the very record
 * before any other, and the screens above it are closed; but a form is closed, or given another record,
 * by nobody but its author. What would do that opens over it, and whoever wants the stack's first
 * screen, or goes back, gets as far as to the form.
 */
function openInStack(
  stack: LevelState,
  route: string,
  params: Params,
  form: number,
  ofNewPage?: WayBack,
) {
  const { key: target, routes } = stack;
  const names = stackWith(route)?.routes[route]?.names;
  const newest = routes.findLastIndex(({ name }) => name === route);
  const own = names
    ? routes.findLastIndex(
        (page) => page.name === route && recordIn(page.params, names) === recordIn(params, names),
      )
    : -1;
  const place = own >= Math.max(form, 0) ? own : newest;
  const isAnother = () =>
    names ? place !== own : routes.slice(form + 1).some((above) => above.params?.overForm);
  if (place < 0 || place > form || (place === form && !isAnother())) {
    // `navigate` knows only the last page of a name.
    if (place < newest) closeAbove(stack, place);
    const merge = !names?.some((name) => name in params);
    // The way back belongs to the place of a page, whichever record this shows.
    const wayBack = place < 0 ? ofNewPage : !merge && wayBackIn(routes[place]?.params);
    // A way back leads to the page as it was left, which is not opened again.
    const isLeft = returns && place >= 0 && Object.keys(params).length === 0;
    const given = isLeft ? undefined : { ...wayBack, ...params };
    dispatch({ ...CommonActions.navigate(route, given, { pop: true, merge }), target });
  } else if (place === 0 || returns) {
    closeAbove(stack, form);
  } else {
    dispatch({ ...StackActions.push(route, { ...params, ...ofNewPage }), target });
  }
}

function closeAbove({ key: target, routes }: LevelState, place: number) {
  const above = routes.length - 1 - place;
  if (above > 0) dispatch({ ...StackActions.pop(above), target });
}

/**
 * Opens a route: where it is looked for, the screens at hand come first. A route that the stack
 * already shows is returned to, and the screens above it are closed. An unknown route changes
 * nothing.
 */
export function navigateTo<Route extends string>(route: Route, ...[opened]: Given<Route>) {
  const params: Params = { ...opened };
  if (!rootNavigation.isReady()) return;
  const navigator = levels().findLast(({ routeNames }) => routeNames?.includes(route));
  const hasParams = Object.keys(params).length > 0;
  if (navigator?.type === 'drawer' && !hasParams) {
    // The stack comes up as it was left. Its old params must go, or they would open a screen again.
    dispatch(CommonActions.navigate(route));
  } else if (navigator && navigator.type !== 'drawer') {
    openInStack(navigator, route, params, formBefore(navigator, route));
  } else {
    const stack = drawerStacks.find(({ name }) => name === route) ?? stackWith(route);
    if (stack) openInDrawer(stack, stack.name === route ? firstOf(stack) : route, params);
  }
}

/** Opens a route in the stack of its own module, where others show it too. */
export function navigateInModule<Route extends string>(
  module: string,
  route: Route,
  ...[opened]: Given<Route>
) {
  const stack = drawerStacks.find(({ name }) => name === module);
  if (stack) openInDrawer(stack, route, { ...opened });
}

/** Opens a drawer stack at its first screen, wherever it was left; any other route as usual. */
export function navigateToFirst(route: string) {
  const stack = drawerStacks.find(({ name }) => name === route);
  if (stack) openInDrawer(stack, firstOf(stack));
  else navigateTo(route);
}

const canGoBack = () => rootNavigation.isReady() && rootNavigation.canGoBack();

/** Closes the screen on top and returns to the one that opened it; false when there is none. */
export function navigateToBack() {
  if (!rootNavigation.isReady()) return false;
  const { toBack } = wayBackIn(rootNavigation.getCurrentRoute()?.params);
  const closes = canGoBack();
  if (closes) rootNavigation.goBack();
  // The first screen of a stack stays, and leads there only once.
  else if (toBack) dispatch(CommonActions.setParams({ toBack: undefined }));
  followBack(toBack);
  return closes || Boolean(toBack);
}

/** Leads from a page that has closed to where it was opened from. */
export function followBack(toBack: WayBack['toBack']) {
  returns = true;
  toBack?.();
  returns = false;
}

/** Leaves a screen; from a module's first one, below which nothing lies, for the home. */
export function navigateToBackOrHome() {
  if (!navigateToBack()) navigateTo(RouteNames.HOME);
}

/** Returns the stack on screen to its first screen, or as far as to a form. */
export function navigateToBackInit() {
  const stack = canGoBack() && levels().at(-1);
  if (!stack) return;
  const form = formIn(stack);
  if (form > 0) closeAbove(stack, form);
  else dispatch(StackActions.popToTop());
}

export const navigateToLogin = () => navigateTo(RouteNames.LOGIN);
export const navigateToRegister = () => navigateTo(RouteNames.REGISTER);
export const navigateToNewsAll = () => navigateTo(RouteNames.WORKOFFERS);

function startAnew(name: string, params?: Params) {
  if (rootNavigation.isReady()) rootNavigation.resetRoot({ index: 0, routes: [{ name, params }] });
}

/** A new dashboard, with nothing behind it. */
export const navigateToDashoard = () => startAnew(RouteNames.DASHBOARD);

/** The first screen, which loads the school's settings and decides where the user goes. */
export const navigateToStart = () => startAnew(RouteNames.INITIAL);

export const goHome = () => navigateTo(RouteNames.HOME);

/** The sign-in screen, with nothing behind it. */
export const goToWelcome = (params?: Params) => startAnew(RouteNames.LOGIN, params);

export const openDrawer = () => dispatch(DrawerActions.openDrawer());

/** Below a page that covers the dashboard, such as one of the web, the menu stays as it is. */
export function closeDrawer() {
  const hasDrawer = rootNavigation.isReady() && levels().some(({ type }) => type === 'drawer');
  if (hasDrawer) dispatch(DrawerActions.closeDrawer());
}
