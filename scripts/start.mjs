/*
 * Runs the school server and the Expo web app side by side on this machine. The packages are
 * installed first, then a port is found for each program, and the web app is told the school
 * server's addresses. Both programs share one abort signal, and the script waits until both have
 * ended.
 */
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

import { install, program, run } from './setup.mjs';

install();

/** The wanted port, or the next one that nobody uses. */
async function freePort(wanted) {
  // Binding the port is the test: if 4010 is taken, listen emits an error, once rejects, and 4011
  // is tried next.
  const probe = createServer().listen(wanted, '127.0.0.1');
  const isFree = await once(probe, 'listening').then(
    () => true,
    () => false,
  );
  probe.close();
  return isFree ? wanted : freePort(wanted + 1);
}

const schoolPort = await freePort(Number(process.env.SCHOOL_SERVER_PORT ?? 4010));
const webPort = await freePort(Number(process.env.WEB_PORT ?? 8081));
const server = `http://127.0.0.1:${schoolPort}`;
const app = `http://127.0.0.1:${webPort}`;

// Whichever of the two ends first takes the other one along.
const ending = new AbortController();
/**
 * An abort kills the other child; run resolves on that error too, so Promise.all does not reject.
 */
const start = (command, env) =>
  run(command, { env, show: true, signal: ending.signal }).finally(() => ending.abort());

const running = [
  start(program('tsx', 'school-server/index.ts'), { SCHOOL_SERVER_PORT: String(schoolPort) }),
  start(program('expo', 'start', '--web', '--port', String(webPort)), {
    EXPO_PUBLIC_SCHOOL_SERVER: server,
    EXPO_PUBLIC_SCHOOL_FILES: server,
    EXPO_PUBLIC_SCHOOL_SOCKET: `ws://127.0.0.1:${schoolPort}/ws/`,
    EXPO_PUBLIC_IDENTITY_PLATFORM: `${server}/identity`,
    EXPO_PUBLIC_ACADEMIC_PLATFORM: `${server}/academic`,
    EXPO_PUBLIC_PUSH_ID: 'navegador',
  }),
];

const answers = () =>
  fetch(app).then(
    () => true,
    () => false,
  );
// Polls every half second until the web app answers, and gives up once either program has ended.
while (!ending.signal.aborted && !(await answers())) await wait(500);
if (!ending.signal.aborted) console.log(`\nOpen ${app} and sign in as one of the users above.\n`);

await Promise.all(running);
