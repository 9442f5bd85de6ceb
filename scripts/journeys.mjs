/*
 * Exports the web app to build/app, then runs the Playwright tests with this command's own
 * arguments and turns their success into the exit code.
 */
import { ensureChromium } from './install-chromium.mjs';
import { install, journeySettings, program, run } from './setup.mjs';

install();
await ensureChromium();

const bundle = program('expo', 'export', '--platform', 'web', '--output-dir', 'build/app');
const { ok, output } = await run(bundle, { env: journeySettings });
if (!ok) throw new Error(output);

const journeys = await run(program('playwright', 'test', ...process.argv.slice(2)), { show: true });
process.exit(journeys.ok ? 0 : 1);
