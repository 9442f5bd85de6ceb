import { install, program, run } from './setup.mjs';

install();
const { ensureChromium } = await import('./chromium.mjs');
await ensureChromium();
const { ok } = await run(program('tsx', 'scripts/measure.mjs'), { show: true });
process.exit(ok ? 0 : 1);
