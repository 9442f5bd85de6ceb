/*
 * Makes sure of a browser, runs the measurements and exits with 1 if they fail.
 */
import { ensureChromium } from './install-chromium.mjs';
import { install, program, run } from './setup.mjs';

install();
await ensureChromium();
const { ok } = await run(program('tsx', 'scripts/measure.mjs'), { show: true });
process.exit(ok ? 0 : 1);
