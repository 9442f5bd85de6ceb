/*
 * Measures in a real browser how fast the app loads and scrolls, and prints the figures. It
 * exports the app and a nearly empty project, serves both beside a school server, and keeps two
 * browser contexts: one stays signed out, the other signs in once and keeps its session. Load
 * times are medians, set against the empty page to take out the cost of the packages and the
 * computer. The scrolling figures follow on the same signed-in page.
 */
import { cpSync, mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { chromium } from '@playwright/test';

import { startSchoolServer } from '../school-server/server.ts';

import { wholeBrowser } from './chromium.mjs';
import { albumFrames, chatFrames, newsFrame, timelineFrame } from './scrolling.mjs';
import { serve } from './serve.mjs';
import { journeySettings, program, root, run } from './setup.mjs';

/**
 * The turns that count; the loop makes one more. An odd number gives a median that was really
 * measured: of 15 sorted times, the one at index 7.
 */
const RUNS = 15;

/** A page that draws one line with the packages that the app starts with, and nothing of the app. */
const EMPTY_PAGE = `
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

const store = configureStore({ reducer: { nothing: (state = 0) => state } });
const Stack = createNativeStackNavigator();
const Drawer = createDrawerNavigator();
const Page = () => <Text role="tab">Ready</Text>;
const Home = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Page" component={Page} />
  </Drawer.Navigator>
);

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
`;

async function build(folder, project = root) {
  const expo = program('expo', 'export', '-p', 'web', '--output-dir', folder);
  const { ok, output } = await run(expo, { env: journeySettings, cwd: project });
  if (!ok) throw new Error(output);
}

/**
 * Sets up the project afresh, since `symlinkSync` throws if the link is already there. The link to
 * the root's packages lets both builds use the same versions.
 */
function emptyProject() {
  const project = path.join(root, 'build/empty');
  rmSync(project, { recursive: true, force: true });
  mkdirSync(project, { recursive: true });
  for (const part of ['package.json', 'public', 'tsconfig.json'])
    cpSync(path.join(root, part), path.join(project, part), { recursive: true });
  symlinkSync(path.join(root, 'node_modules'), path.join(project, 'node_modules'), 'junction');
  writeFileSync(path.join(project, 'index.ts'), "import './page';\n");
  writeFileSync(path.join(project, 'page.tsx'), EMPTY_PAGE);
  writeFileSync(path.join(project, 'app.json'), '{"expo":{"name":"empty","slug":"empty"}}');
  return project;
}

/**
 * Sorts the given array in place, so the order of the turns is lost. Of an even number of times it
 * takes the upper middle one.
 */
const median = (times) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

console.log('Building…');
await build(path.join(root, 'build/bench'));
await build(path.join(root, 'build/bench-empty'), emptyProject());

const school = await startSchoolServer();
const app = await serve(path.join(root, 'build/bench'));
const empty = await serve(path.join(root, 'build/bench-empty'));
/**
 * Launched after the school server has started, because its port is part of the argument that
 * leads escuela.test to this computer.
 */
const browser = await chromium.launch({
  ...wholeBrowser(),
  args: [`--host-resolver-rules=MAP escuela.test 127.0.0.1:${school.port}`],
});

const PASSWORD = '[placeholder="Contraseña"]';
const TAB = '[role="tab"]';

/** Notes in the page itself when one of the places that are waited for is first drawn. */
function watch(places) {
  // This function runs inside the page, so it can use its argument but no constant of this script.
  localStorage.setItem('@lumbrelStrg:intro_slider', '"true"');
  const observer = new MutationObserver(() => {
    if (!document.querySelector(places)) return;
    observer.disconnect();
    // The observer hears of the element before it is painted; the next frame's callback brings the
    // time closer to the painting.
    requestAnimationFrame(() => (window.drawnAt = performance.now()));
  });
  observer.observe(document, { childList: true, subtree: true });
}

/** How many KB of scripts a first visit brings until the page is drawn. */
async function scriptsOf(address) {
  // A new context has neither cache nor session, as on a first visit.
  const context = await browser.newContext();
  await context.addInitScript(watch, PASSWORD);
  const page = await context.newPage();
  await timeOf(page, address);
  // Counts the unpacked size of scripts whose loading began before the page was drawn; later ones
  // are left out.
  const size = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < window.drawnAt)
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  await context.close();
  return Math.round(size / 1000);
}

/** Milliseconds from the start of a page's load until it is drawn. */
async function timeOf(page, address) {
  await page.goto(address);
  // Each load brings a new `window`, so no value of an earlier load is left. `performance.now()`
  // counts from the start of the navigation, which makes the value itself the load time.
  const drawn = await page.waitForFunction(() => window.drawnAt);
  return drawn.jsonValue();
}

const visitor = await browser.newContext();
const member = await browser.newContext();
// Added before any page opens, as it only affects later loads. The password field ends the wait on
// the sign-in screen, a tab on the home.
for (const context of [visitor, member]) await context.addInitScript(watch, `${PASSWORD}, ${TAB}`);

const signedIn = await member.newPage();
await signedIn.goto(app.url);
await signedIn.getByPlaceholder('Usuario, Identificación o Email').fill('mama');
await signedIn.locator(PASSWORD).fill('mama123');
// `all()` does not wait, so the second checkbox must be there before the boxes are gathered.
await signedIn.getByRole('checkbox').nth(1).waitFor();
for (const box of await signedIn.getByRole('checkbox').all()) await box.click();
await signedIn.getByRole('button', { name: 'CONECTA' }).click();
await signedIn.locator(TAB).first().waitFor();
// The session is stored a moment after the sign-in.
await signedIn.waitForTimeout(1000);

const measured = { empty: [], signIn: [], home: [] };
const visiting = await visitor.newPage();
// The three loads alternate within a turn, so that a slow spell of the computer falls on all of
// them and not on one figure.
for (let turn = 0; turn <= RUNS; turn += 1) {
  const times = {
    empty: await timeOf(visiting, empty.url),
    signIn: await timeOf(visiting, app.url),
    home: await timeOf(signedIn, app.url),
  };
  // The first turn fills the caches.
  if (turn > 0) for (const [what, time] of Object.entries(times)) measured[what].push(time);
}

const base = median(measured.empty);
/**
 * With an empty page of 200 ms, a median of 500 ms is printed as 2.50 ×.
 */
const line = (name, times) => {
  const time = median(times);
  console.log(`${name}: ${Math.round(time)} ms, ${(time / base).toFixed(2)} × an empty page`);
};
console.log(`empty page: ${Math.round(base)} ms`);
line('page load to the sign-in screen', measured.signIn);
console.log(`scripts before the sign-in screen: ${await scriptsOf(app.url)} KB`);
line('restored session to the drawn home', measured.home);
const frames = (what, time) =>
  console.log(`longest frame while ${what}: ${Math.round(time)} ms (50 is smooth)`);
frames('2,000 news scroll', await newsFrame(signedIn, school));
const album = await albumFrames(signedIn, school);
frames('an album of 1,000 photos opens', album.opening);
frames('its photos scroll', album.scrolling);
const chat = await chatFrames(signedIn, school);
frames('2,000 messages scroll', chat.scrolling);
frames('new messages come to 2,000 others', chat.arriving);
// Comes last because it switches the school's home template and reloads the page, which would
// change the home for measurements after it.
frames('a home of 500 mixed publications scrolls', await timelineFrame(signedIn, school));

await browser.close();
app.close();
empty.close();
await school.close();
