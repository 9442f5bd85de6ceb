/*
 * Runs the navigation functions against a real navigator tree and checks which screens end up
 * open. The tree mirrors an app in small: a root stack, a drawer as its dashboard, and one native
 * stack per drawer entry. The same table of stacks feeds the drawer and describeDrawer, so the
 * navigator and the code under test agree on what lies where. Tests drive it step by step through
 * go, then read the result with shown or from the current route. The forms on which somebody
 * writes are kept outside the tree, by route key.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { keepForm } from './openForms';

import {
  describeDrawer,
  namedBy,
  navigateInModule,
  navigateTo,
  navigateToBack,
  navigateToBackInit,
  navigateToDashoard,
  navigateToFirst,
  rootNavigation,
  useParams,
} from '.';

/**
 * Serves as the page of different routes and prints whatever new_id its params hold, so a test can
 * tell by the text which params arrived. The route name given to useParams does not limit it to
 * NewsDetail.
 */
function Page() {
  return <Text>{useParams('NewsDetail').new_id}</Text>;
}

/**
 * Makes a new navigator at each call, so it has to run outside rendering: a component type created
 * anew during a render would remount the stack and lose its state.
 */
function stackOf(...names: string[]) {
  const { Navigator, Screen } = createNativeStackNavigator();
  return function Stack() {
    return (
      <Navigator>
        {names.map((name) => (
          <Screen key={name} name={name} component={Page} />
        ))}
      </Navigator>
    );
  };
}

/**
 * The order and the overlap matter: NewsDetail is in both Home and News, and Home comes first, so
 * it is the one expected when the stack at hand lacks the route. Groups differs in name from its
 * only screen, Permissions.
 */
const stacks = [
  { name: 'Home', routes: ['Home', 'NewsDetail'] },
  { name: 'News', routes: ['News', 'NewsCreate', 'NewsDetail'] },
  { name: 'Gallery', routes: ['Gallery', 'Viewer'] },
  { name: 'Groups', routes: ['Permissions'] },
];
/**
 * Viewer is told apart by its id: 1 and 2 are different records, while the tests expect 1 and '1'
 * to be the same one.
 */
const viewer = namedBy(['id'], () => Page);
const Drawer = createDrawerNavigator();
const Root = createNativeStackNavigator();
const drawerScreens = stacks.map(({ name, routes }) => ({ name, component: stackOf(...routes) }));

/**
 * With backBehavior "none" the drawer does not go back to an earlier stack by itself, so a return
 * across stacks has to come from the functions under test.
 */
const Dashboard = () => (
  <Drawer.Navigator backBehavior="none">
    {drawerScreens.map((stack) => (
      <Drawer.Screen key={stack.name} {...stack} />
    ))}
  </Drawer.Navigator>
);

/**
 * A navigator that has not been rendered yet has no state, and a partial state can lack its index.
 */
interface Level {
  index?: number;
  routes: { name: string; state?: Level; params?: object }[];
}

/** The screens of the stack on screen, from the bottom to the top. */
function shown() {
  let level = rootNavigation.getRootState() as Level;
  // Follows the focused route down until one has no state of its own. With the Viewer open, it
  // passes the root and the drawer and stops at Gallery's stack, which gives ['Gallery', 'Viewer']
  // and not just the last screen.
  for (let next: Level | undefined = level; next; next = next.routes[next.index ?? 0]?.state)
    level = next;
  return level.routes.map(({ name }) => name);
}

/**
 * Each step has an act of its own, so that what one step changes is rendered before the next one
 * starts from it. Results of the steps are dropped.
 */
const go = (...steps: (() => void)[]) => steps.forEach((step) => act(() => step()));

// The container is new for each test, but rootNavigation and the list of forms are shared by the
// module. Forms left over from an earlier test do no harm, as new routes get new keys.
beforeEach(async () => {
  const tableOf = (routes: string[]) =>
    Object.fromEntries(routes.map((name) => [name, name === 'Viewer' ? viewer : () => Page]));
  describeDrawer(stacks.map(({ name, routes }) => ({ name, routes: tableOf(routes) })));
  await render(
    <NavigationContainer ref={rootNavigation}>
      <Root.Navigator>
        <Root.Screen name="Initial" component={Page} />
        <Root.Screen name="Login" component={Page} />
        <Root.Screen name="Dashboard" component={Dashboard} />
      </Root.Navigator>
    </NavigationContainer>,
  );
});

test('a route opens in the stack at hand, else in the first one that has it', () => {
  go(navigateToDashoard, () => navigateTo('NewsDetail', { new_id: 7 }));
  expect(shown()).toEqual(['Home', 'NewsDetail']);
  expect(screen.getByText('7')).toBeTruthy();

  go(
    () => navigateTo('News'),
    () => navigateTo('NewsDetail', { new_id: 8 }),
  );
  expect(shown()).toEqual(['News', 'NewsDetail']);

  go(
    () => navigateTo('Groups'),
    () => navigateTo('NewsDetail', { new_id: 9 }),
  );
  // Groups has no NewsDetail, so Home is searched first. Its stack still holds the page of record
  // 7, and the new opening must not add a second one.
  expect(shown()).toEqual(['Home', 'NewsDetail']);
});

test('a stack comes back as it was left, or at its first screen when that is asked', () => {
  go(
    navigateToDashoard,
    () => navigateTo('NewsCreate'),
    () => navigateTo('Home'),
  );
  expect(shown()).toEqual(['Home']);
  go(() => navigateTo('News'));
  // NewsCreate was opened from Home without visiting News, yet the first screen of its stack must
  // lie below it.
  expect(shown()).toEqual(['News', 'NewsCreate']);

  // What was closed does not come back with the stack.
  go(
    navigateToBack,
    () => navigateTo('Home'),
    () => navigateTo('News'),
  );
  expect(shown()).toEqual(['News']);

  go(
    () => navigateTo('NewsDetail', { new_id: 1 }),
    () => navigateTo('Home'),
    () => navigateToFirst('News'),
  );
  expect(shown()).toEqual(['News']);
});

test('the way back leads to the opener in another stack, as it was left', () => {
  go(
    navigateToDashoard,
    () => navigateTo('News'),
    () => navigateTo('NewsDetail', { new_id: 5 }),
    () => navigateTo('Viewer', { id: 1 }),
    // Another record takes the place of the first, with its way back.
    () => navigateTo('Viewer', { id: 2 }),
  );
  expect(shown()).toEqual(['Gallery', 'Viewer']);

  go(navigateToBack);
  expect(shown()).toEqual(['News', 'NewsDetail']);
  expect(screen.getByText('5')).toBeTruthy();
  go(navigateToBack);
  expect(shown()).toEqual(['News']);
});

test('an opener can choose what follows the way back', () => {
  const toBack = jest.fn(() => navigateTo('News'));
  go(navigateToDashoard, () => navigateTo('Viewer', { toBack }), navigateToBack);
  expect(toBack).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['News']);
});

test('a way back leads on, not round in circles', () => {
  const toBack = () => navigateTo('Viewer', { new_id: 6 });
  go(navigateToDashoard, () => navigateTo('News', { toBack }), navigateToBack);
  expect(shown()).toEqual(['Gallery', 'Viewer']);
  go(navigateToBack);
  expect(shown()).toEqual(['Gallery']);
  // Who opens the first screen later has come from elsewhere.
  go(() => navigateTo('News'), navigateToBack);
  // Had the toBack given to News earlier still been in force, this step would have opened the
  // Viewer again.
  expect(shown()).toEqual(['News']);
});

test('a route that is open already is returned to, with its params completed', () => {
  go(
    navigateToDashoard,
    () => navigateTo('News', { new_id: 3 }),
    () => navigateTo('NewsDetail', { new_id: 4 }),
    () => navigateTo('News', { from: 'detail' }),
  );
  expect(shown()).toEqual(['News']);
  // The second opening names no new_id, so the 3 of the first must survive beside the added from.
  expect(screen.getByText('3')).toBeTruthy();
});

test('a screen that gets another record keeps nothing of the former one', () => {
  const params = () => rootNavigation.getCurrentRoute()?.params;
  go(
    navigateToDashoard,
    () => navigateTo('Gallery'),
    () => navigateTo('Viewer', { id: 1, comment: 5 }),
    () => navigateTo('Viewer', { from: 'menu' }),
  );
  // Params without an id name no other record, so they are merged into those of the open page.
  expect(params()).toEqual({ id: 1, comment: 5, from: 'menu' });
  go(() => navigateTo('Viewer', { id: 2 }));
  expect(params()).toEqual({ id: 2 });
});

test('the sign-in leads to a stack of the dashboard, and unknown routes nowhere', () => {
  go(
    () => navigateTo('Login'),
    () => navigateTo('Groups'),
  );
  expect(shown()).toEqual(['Permissions']);
  go(() => navigateTo('ComplaintsChoice'));
  expect(shown()).toEqual(['Permissions']);
});

test('a way back does not open again what lay below', () => {
  go(navigateToDashoard, () => navigateTo('Gallery'));
  const before = rootNavigation.getCurrentRoute();
  go(() => navigateTo('Viewer', { id: 1, toBack: () => navigateTo('Gallery') }), navigateToBack);
  expect(rootNavigation.getCurrentRoute()).toMatchObject({ key: before?.key, name: 'Gallery' });
  // The check is for the same object, not equal content: navigating to Gallery once more could
  // leave equal params and still have replaced them.
  expect(rootNavigation.getCurrentRoute()?.params).toBe(before?.params);
});

/** Somebody begins to write on the page that is shown. */
const write = () => keepForm(rootNavigation.getCurrentRoute()!.key);

test('a form stays below whatever others open, and its author finds it again', () => {
  go(
    navigateToDashoard,
    () => navigateTo('Gallery'),
    () => navigateTo('Viewer', { id: 1 }),
    write,
    // Another record opens over it, the same one is returned to, and the list waits for its author.
    () => navigateTo('Viewer', { id: 2 }),
  );
  // Without the form, record 2 would have replaced record 1 and left a single Viewer.
  expect(shown()).toEqual(['Gallery', 'Viewer', 'Viewer']);
  go(navigateToBack, () => navigateTo('Viewer', { id: '1' }));
  expect(shown()).toEqual(['Gallery', 'Viewer']);
  go(() => navigateTo('Gallery'), navigateToBackInit);
  // The id is now the string '1': the form's page was returned to and took the later params,
  // without a second page being opened.
  expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: 'Viewer', params: { id: '1' } });

  // The same from elsewhere, where the way back of what lies above leads on.
  go(
    () => navigateTo('Home'),
    () => navigateToFirst('Gallery'),
  );
  expect(shown()).toEqual(['Gallery', 'Viewer']);
  go(
    () => navigateTo('Home'),
    () => navigateTo('Viewer', { id: 2 }),
  );
  expect(shown()).toEqual(['Gallery', 'Viewer', 'Viewer']);
  go(navigateToBack);
  // The Viewer of record 2 was opened from Home, so the way back goes there and not to the form
  // directly beneath it.
  expect(shown()).toEqual(['Home']);
  go(() => navigateTo('Gallery'));
  expect(shown()).toEqual(['Gallery', 'Viewer']);
});

test('the page of the very record is returned to before another one of its kind', () => {
  go(
    navigateToDashoard,
    () => navigateTo('Gallery'),
    () => navigateTo('Viewer', { id: 1 }),
  );
  const own = rootNavigation.getCurrentRoute()!;
  // Called outside go because the function that ends the form is needed later, and go would drop
  // it.
  const end = write();
  go(
    () => navigateTo('Viewer', { id: 2 }),
    () => navigateTo('Viewer', { id: 1 }),
  );
  expect(shown()).toEqual(['Gallery', 'Viewer']);
  expect(rootNavigation.getCurrentRoute()?.key).toBe(own.key);

  // From elsewhere too, also once nobody writes there any more.
  go(
    () => navigateTo('Viewer', { id: 2 }),
    end,
    () => navigateTo('Home'),
    () => navigateTo('Viewer', { id: '1' }),
  );
  expect(shown()).toEqual(['Gallery', 'Viewer']);
  expect(rootNavigation.getCurrentRoute()?.key).toBe(own.key);

  // Not if that would close another form.
  go(
    write,
    () => navigateTo('Viewer', { id: 2 }),
    write,
    () => navigateTo('Viewer', { id: 1 }),
  );
  // Returning to the first page of record 1 would close the form on record 2, so record 1 opens a
  // second time on top.
  expect(shown()).toEqual(['Gallery', 'Viewer', 'Viewer', 'Viewer']);
});

test('a way back that leads below a form ends at the form', () => {
  go(
    navigateToDashoard,
    () => navigateTo('News'),
    () => navigateTo('NewsDetail', { new_id: 1 }),
    () => navigateTo('NewsCreate'),
    write,
    () => navigateTo('Home'),
    () => navigateInModule('News', 'NewsDetail', { new_id: 2, toBack: () => navigateTo('News') }),
  );
  // navigateInModule names the stack because Home has a NewsDetail too. The page of record 1 lies
  // under the form and cannot be reused without closing it.
  expect(shown()).toEqual(['News', 'NewsDetail', 'NewsCreate', 'NewsDetail']);
  go(navigateToBack);
  // The toBack aims at News, the bottom screen; going all the way would close NewsCreate, where
  // somebody still writes.
  expect(shown()).toEqual(['News', 'NewsDetail', 'NewsCreate']);
});
