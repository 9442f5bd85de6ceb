import { samplePopups, sampleUsers } from './school.ts';
import { startSchoolServer } from './server.ts';

async function start() {
  const { url, school } = await startSchoolServer({
    port: Number(process.env.SCHOOL_SERVER_PORT ?? 4010),
    onRefusal: ({ method, path, refusal }) => console.warn(`${method} ${path}: ${refusal}`),
  });
  // Pop-ups open by themselves, so journeys start without them.
  school.popups.push(...samplePopups());

  console.log(`School server: ${url}`);
  console.table(sampleUsers);
}

void start();
