import { install, program, run } from './setup.mjs';

install();

const SCHOOL_PORT = process.env.SCHOOL_SERVER_PORT ?? '4010';
const WEB_PORT = process.env.WEB_PORT ?? '8081';
const server = `http://127.0.0.1:${SCHOOL_PORT}`;

const school = run(program('tsx', 'school-server/index.ts'), {
  env: { SCHOOL_SERVER_PORT: SCHOOL_PORT },
  show: true,
});

console.log(`\nLa aplicación: http://127.0.0.1:${WEB_PORT}\n`);

const app = run(program('expo', 'start', '--web', '--port', WEB_PORT), {
  env: {
    EXPO_PUBLIC_SCHOOL_SERVER: server,
    EXPO_PUBLIC_SCHOOL_FILES: server,
    EXPO_PUBLIC_SCHOOL_SOCKET: `ws://127.0.0.1:${SCHOOL_PORT}/ws/`,
    EXPO_PUBLIC_IDENTITY_PLATFORM: `${server}/identity`,
    EXPO_PUBLIC_PUSH_ID: 'navegador',
  },
  show: true,
});

// Whichever ends first takes the other one along.
await Promise.race([school, app]);
process.exit();
