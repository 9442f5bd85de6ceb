/*
 * Runs the project's checks and exits with 1 if a step failed. The packages and Chromium are made
 * ready first; then three chains run at the same time, with the steps inside a chain one after
 * another. succeeds times each step and records it in passed or failures, while runJourneys also
 * fills unsteady. These shared results are printed once all the chains have ended.
 */
import {
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import path from 'node:path';
import { stripVTControlCharacters } from 'node:util';

import { ensureChromium } from './install-chromium.mjs';
import { install, journeySettings, program, root, run } from './setup.mjs';

install();
await ensureChromium();

/** The Android project is made in a copy, since it belongs to no checkout. */
async function prebuild() {
  const copy = path.join(root, 'build/native');
  // Starts from an empty folder, so nothing left by an earlier prebuild can pass for a result of
  // this one.
  rmSync(copy, { recursive: true, force: true });
  mkdirSync(copy, { recursive: true });
  for (const part of [
    'app.config.ts',
    'index.ts',
    'modules',
    'package.json',
    'schools',
    'src',
    'tsconfig.json',
  ])
    cpSync(path.join(root, part), path.join(copy, part), { recursive: true });
  // A junction lets Windows link the folder without special rights; other systems ignore the type.
  symlinkSync(path.join(root, 'node_modules'), path.join(copy, 'node_modules'), 'junction');
  const made = await run(program('expo', 'prebuild', copy, '-p', 'android', '--no-install'));
  if (!made.ok) return made;
  const manifest = readFileSync(
    path.join(copy, 'android/app/src/main/AndroidManifest.xml'),
    'utf8',
  );
  // Permissions are looked up in the generated manifest, and the local modules in the autolinking
  // output further down; both kinds of gap land in this one list.
  const missing = ['CAMERA', 'RECORD_AUDIO', 'WRITE_CALENDAR'].filter(
    (permission) => !manifest.includes(`android.permission.${permission}`),
  );
  const linking = program('expo-modules-autolinking', 'resolve', '-p', 'android', '--json');
  const linked = await run(linking, { cwd: copy });
  if (!linked.ok) return linked;
  const isLinked = (name) => linked.output.includes(`"packageName":"${name}"`);
  missing.push(...readdirSync(path.join(root, 'modules')).filter((name) => !isLinked(name)));
  return { ok: missing.length === 0, output: `Missing in the Android project: ${missing}` };
}

/** Each step is a command, or a function that tells how it ended. */
const checks = {
  types: program('tsc', '--noEmit'),
  'types of the tools': program('tsc', '-p', 'tsconfig.node.json'),
  format: program('prettier', '--check', '.', '--log-level', 'warn'),
  'text in its place': [process.execPath, [path.join(root, 'scripts/raw-text.mjs')]],
  'import rules': program('depcruise', 'src', 'school-server', 'index.ts'),
  'unit tests': program('jest', '--ci'),
  'Android project': prebuild,
};
const lint = { lint: program('eslint', '.', '--max-warnings', '0') };
const exported = program('expo', 'export', '--platform', 'all', '--output-dir', 'build/app');
const bundles = { 'bundles for Android, iOS and the web': exported };
/**
 * Kept apart from checks because the journeys start only once the bundles have succeeded;
 * otherwise they count neither as passed nor as failed.
 */
const journeys = { 'journeys in the browser': runJourneys };

/** The journeys that held only when they ran once more, with what they had said before. */
const unsteady = [];

/**
 * Suites nest, so specs are gathered from every depth; a missing report, read as {}, gives an
 * empty list.
 */
const journeysIn = ({ suites = [], specs = [] }) => [...suites.flatMap(journeysIn), ...specs];

/** What fails by chance holds the second time; a real fault fails twice. */
async function runJourneys() {
  const report = path.join(root, 'build/journeys.json');
  // An old report has to go, or a run that dies before writing its own would be judged by earlier
  // results.
  rmSync(report, { force: true });
  const { ok, output } = await run(
    program('playwright', 'test', '--retries=1', '--reporter=list,json'),
    { env: { PLAYWRIGHT_JSON_OUTPUT_FILE: report } },
  );
  const failed = [];
  const told = existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')) : {};
  for (const { file, line, title, tests } of journeysIn(told)) {
    const name = `e2e/${file}:${line} ${title}`;
    const [{ status, results }] = tests;
    if (status === 'unexpected') failed.push(name);
    // A flaky journey failed first and held on the retry, so results[0] has the errors of the
    // failed try.
    if (status === 'flaky')
      unsteady.push([name, ...results[0].errors.map(({ message }) => message)].join('\n'));
  }
  return { ok, output, failed };
}

let passed = 0;
/**
 * One entry per failed step: its name, then the journeys that failed in it, where the step tells
 * them.
 */
const failures = [];

async function succeeds(name, step) {
  const began = Date.now();
  const { ok, output, failed } = await (typeof step === 'function'
    ? step()
    : run(step, { env: journeySettings }));
  const seconds = Math.round((Date.now() - began) / 1000);
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (!ok) console.log(output);
  if (ok) passed += 1;
  else failures.push([name, ...(failed ?? [])]);
  return ok;
}

async function inTurn(steps) {
  let ok = true;
  // Awaiting before "&& ok" lets the later steps run after a failure; the other order would skip
  // them.
  for (const [name, step] of Object.entries(steps)) ok = (await succeeds(name, step)) && ok;
  return ok;
}

// The journeys take the longest by far, and leave room for the checks beside them.
await Promise.all([
  inTurn(lint),
  inTurn(checks),
  inTurn(bundles).then((bundled) => bundled && inTurn(journeys)),
]);

for (const journey of unsteady)
  console.log(`\nUnsteady, held only the second time: ${stripVTControlCharacters(journey)}\n`);
for (const failure of failures) console.log(`✗ ${failure.join('\n  ')}`);
console.log(`${passed} passed, ${failures.length} failed`);
process.exit(failures.length > 0 ? 1 : 0);
