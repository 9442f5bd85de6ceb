import { APIRoutes } from './config';
import type { Id } from './http';

type Listener = (message: { data: string }) => void;
type Person = [school: Id | null, user: Id | undefined, token: string];

const PAUSE = 1000;

/** A connection to the school's live chat. It comes back by itself until it is closed. */
export function createSocketClient() {
  let connection: WebSocket | undefined;
  let reconnect: ReturnType<typeof setTimeout> | undefined;
  let listeners: Listener[] = [];
  let onReturn: (() => void) | undefined;
  let greet: (() => void) | undefined;

  const listenWith = (listener: Listener) =>
    connection?.addEventListener('message', listener as never);

  function open([school, user, token]: Person, returns = false) {
    const socket = new WebSocket(APIRoutes.WEB_SOCKET);
    connection = socket;
    listeners.forEach(listenWith);
    greet = undefined;
    socket.onopen = () => {
      if (!school || !user || !token) return;
      try {
        greet = () => socket.send(JSON.stringify({ school, user, token }));
        greet();
        if (returns) onReturn?.();
      } catch {
        console.warn('The chat connection could not be authenticated.');
      }
    };
    // A connection that was closed on purpose is no longer the current one.
    socket.onclose = () => {
      if (connection !== socket) return;
      greet = undefined;
      reconnect = setTimeout(() => open([school, user, token], true), PAUSE);
    };
  }

  return {
    init(...person: Person) {
      this.close();
      open(person);
    },

    /** Listens until the connection is closed or begun anew; it may drop and come back meanwhile. */
    onMessage(listener: Listener) {
      listeners.push(listener);
      listenWith(listener);
    },

    /** Told when the connection is back: what came meanwhile was missed. */
    onReturn(listener: () => void) {
      onReturn = listener;
    },

    /** Says again who listens: the school then also sends what happens in chats that are new. */
    greetAgain() {
      greet?.();
    },

    close() {
      clearTimeout(reconnect);
      greet = undefined;
      const closing = connection;
      connection = undefined;
      listeners = [];
      onReturn = undefined;
      closing?.close();
    },
  };
}

/** The app's own connection, from the sign-in to the logout. */
export const SocketClient = createSocketClient();
