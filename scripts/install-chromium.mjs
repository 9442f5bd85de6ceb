import { existsSync } from 'node:fs';

import { findChromium } from './chromium.mjs';
import { program, run } from './setup.mjs';

async function aptGet(...args) {
  const isRoot = process.getuid?.() === 0;
  const command = isRoot ? ['apt-get', args] : ['sudo', ['-n', 'apt-get', ...args]];
  return (await run(command, { show: true })).ok;
}

const aptInstall = (...packages) =>
  aptGet('install', '-y', '-qq', '--no-install-recommends', ...packages);

/** Sees to it that there is a browser for the journeys. */
export async function ensureChromium() {
  const { chromium } = await import('@playwright/test');
  if (findChromium() || existsSync(chromium.executablePath())) return;
  console.log('Installing Chromium…');
  const hasApt = existsSync('/usr/bin/apt-get');
  if (
    hasApt &&
    (await aptGet('update', '-qq')) &&
    (await aptInstall('chromium', 'fonts-liberation'))
  ) {
    // Only newer systems have it, and the journeys run without it too.
    await aptInstall('chromium-headless-shell');
    return;
  }
  const { ok } = await run(program('playwright', 'install', 'chromium'), { show: true });
  if (!ok) throw new Error('Chromium could not be installed. Name one in the setting CHROMIUM.');
}
