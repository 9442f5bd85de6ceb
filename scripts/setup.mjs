import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));

// The tools of the project work without their makers' servers.
process.env.EXPO_OFFLINE = '1';
process.env.EXPO_NO_TELEMETRY = '1';
process.env.DO_NOT_TRACK = '1';

/** Where the journeys' browser finds the school server that each of them starts. */
export const journeySettings = {
  EXPO_PUBLIC_SCHOOL_SERVER: 'http://escuela.test',
  EXPO_PUBLIC_SCHOOL_FILES: 'http://escuela.test',
  EXPO_PUBLIC_SCHOOL_SOCKET: 'ws://escuela.test/ws/',
  EXPO_PUBLIC_IDENTITY_PLATFORM: 'http://escuela.test/identity',
  EXPO_PUBLIC_ACADEMIC_PLATFORM: 'http://escuela.test/academic',
  EXPO_PUBLIC_PUSH_ID: 'suscripcion-1',
};

const read = (file) => readFileSync(path.join(root, file), 'utf8');

/** Whether node_modules holds what package-lock.json says. */
function isInstalled() {
  const installed = path.join(root, 'node_modules/.package-lock.json');
  if (!existsSync(installed)) return false;
  const wanted = JSON.parse(read('package-lock.json')).packages;
  const present = JSON.parse(readFileSync(installed, 'utf8')).packages;
  return Object.entries(wanted).every(
    ([name, { version, optional, peer }]) =>
      !name || optional || peer || present[name]?.version === version,
  );
}

/** Installs the packages where they are missing or old. */
export function install() {
  if (isInstalled()) return;
  console.log('Installing the packages…');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}

/** A program of the project's packages, ready to be started. */
export const program = (name, ...args) => [path.join(root, 'node_modules/.bin', name), args];

/** Runs a command and gives back how it ended and what it printed. */
export function run([command, args], { env, cwd = root, show = false, signal } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd,
      signal,
      env: { ...process.env, ...env },
      stdio: show ? 'inherit' : 'pipe',
      shell: process.platform === 'win32',
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('error', (reason) => resolve({ ok: false, output: String(reason) }));
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}
