import { addEventListener, configure, fetch } from '@react-native-community/netinfo';

// The package would ask an outside host once a minute, for a result that nobody here reads.
configure({ reachabilityShouldRun: () => false });

export const isOnline = async () => (await fetch()).isConnected !== false;

/** Takes a step as soon as there is a connection: at once, in most cases. */
export async function onceOnline(step: () => void) {
  if (await isOnline()) return step();
  const end = addEventListener(({ isConnected }) => {
    if (isConnected === false) return;
    end();
    step();
  });
}
