/*
 * Starts the school server on port 4010, or on the one in `SCHOOL_SERVER_PORT`, adds the sample
 * pop-ups to its school and prints the address and the accounts to sign in with.
 */
import { samplePopups } from './features/popups/seed.ts';
import { sampleUsers } from './people/people.ts';
import { startSchoolServer } from './server.ts';

async function start() {
  const { url, school } = await startSchoolServer({
    port: Number(process.env.SCHOOL_SERVER_PORT ?? 4010),
    onRefusal: ({ method, path, refusal }) => console.warn(`${method} ${path}: ${refusal}`),
  });
  school.popups.push(...samplePopups());

  console.log(`School server: ${url}\n`);
  for (const { username, password, who } of [
    { username: 'Usuario', password: 'Contraseña', who: 'Quién es' },
    ...sampleUsers,
  ]) {
    console.log(`  ${username.padEnd(12)}${password.padEnd(15)}${who}`);
  }
}

void start();
