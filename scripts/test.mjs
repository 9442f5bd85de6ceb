import { cpSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import path from 'node:path';

import { install, program, root, run } from './setup.mjs';

install();
const { ensureChromium } = await import('./chromium.mjs');
await ensureChromium();

// The journeys give these names the address of their own school server.
const addresses = {
  EXPO_PUBLIC_SCHOOL_SERVER: 'http://escuela.test',
  EXPO_PUBLIC_SCHOOL_FILES: 'http://escuela.test',
  EXPO_PUBLIC_SCHOOL_SOCKET: 'ws://escuela.test/ws/',
  EXPO_PUBLIC_IDENTITY_PLATFORM: 'http://escuela.test/identity',
  EXPO_PUBLIC_PUSH_ID: 'suscripcion-1',
};

/** The Android project is made in a copy, since it belongs to no checkout. */
async function prebuild() {
  const copy = path.join(root, 'build/native');
  rmSync(copy, { recursive: true, force: true });
  mkdirSync(copy, { recursive: true });
  for (const part of [
    'app.config.ts',
    'index.ts',
    'package.json',
    'schools',
    'src',
    'tsconfig.json',
  ])
    cpSync(path.join(root, part), path.join(copy, part), { recursive: true });
  symlinkSync(path.join(root, 'node_modules'), path.join(copy, 'node_modules'), 'junction');
  const [expo, args] = program('expo', 'prebuild', copy, '-p', 'android', '--no-install');
  const made = await run([expo, args]);
  if (!made.ok) return made;
  const manifest = readFileSync(
    path.join(copy, 'android/app/src/main/AndroidManifest.xml'),
    'utf8',
  );
  const missing = ['CAMERA', 'RECORD_AUDIO', 'READ_MEDIA_IMAGES'].filter(
    (permission) => !manifest.includes(`android.permission.${permission}`),
  );
  return { ok: missing.length === 0, output: `Missing permissions: ${missing}` };
}

const steps = (table) =>
  Object.entries(table).map(([name, work]) => [
    name,
    Array.isArray(work) ? () => run(work, { env: addresses }) : work,
  ]);

const checks = steps({
  types: program('tsc', '--noEmit'),
  'types of the tools': program('tsc', '-p', 'tsconfig.node.json'),
  lint: program('eslint', '.', '--max-warnings', '0'),
  format: program('prettier', '--check', '.', '--log-level', 'warn'),
  'import rules': program('depcruise', 'src', 'index.ts'),
  'unit tests': program('jest', '--ci'),
  'Android project': prebuild,
});
const bundles = steps({
  'bundles for Android, iOS and the web': program(
    'expo',
    'export',
    '--platform',
    'all',
    '--output-dir',
    'build/app',
  ),
});
const journeys = steps({ 'journeys in the browser': program('playwright', 'test') });

let passed = 0;
let failed = 0;

async function report([name, work]) {
  const began = Date.now();
  const { ok, output } = await work();
  const seconds = Math.round((Date.now() - began) / 1000);
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (!ok) console.log(output);
  if (ok) passed += 1;
  else failed += 1;
  return ok;
}

const inTurn = async (list) => {
  let ok = true;
  for (const step of list) ok = (await report(step)) && ok;
  return ok;
};

const [, bundled] = await Promise.all([inTurn(checks), inTurn(bundles)]);
if (bundled) await inTurn(journeys);

console.log(`${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
