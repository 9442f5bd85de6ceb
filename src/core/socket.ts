import { APIRoutes } from './config';
import type { Id } from './http';

type Listener = (message: { data: string }) => void;
type Person = [school: Id | null, user: Id | undefined, token: string];

const PAUSE = 1000;

let connection: WebSocket | undefined;
let reconnect: ReturnType<typeof setTimeout> | undefined;

function open([school, user, token]: Person) {
  const socket = new WebSocket(APIRoutes.WEB_SOCKET);
  connection = socket;
  socket.onopen = () => {
    if (!school || !user || !token) return;
    try {
      socket.send(JSON.stringify({ school, user, token }));
    } catch {
      console.warn('The chat connection could not be authenticated.');
    }
  };
  // A connection that was closed on purpose is no longer the current one.
  socket.onclose = () => {
    if (connection === socket) reconnect = setTimeout(() => open([school, user, token]), PAUSE);
  };
}

/** The app's connection to the school's live chat. It comes back by itself until it is closed. */
export const SocketClient = {
  init(...person: Person) {
    this.close();
    open(person);
  },

  /** Listens to this connection; after a reconnect the caller has to listen again. */
  onMessage(listener: Listener) {
    connection?.addEventListener('message', listener as never);
  },

  close() {
    clearTimeout(reconnect);
    const closing = connection;
    connection = undefined;
    closing?.close();
  },
};
