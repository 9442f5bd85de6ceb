import { APIRoutes } from './config';
import type { Id } from './http';

type Listener = (message: { data: string }) => void;
type Person = [school: Id | null, user: Id | undefined, token: string];

const PAUSE = 1000;

let connection: WebSocket | undefined;
let reconnect: ReturnType<typeof setTimeout> | undefined;
let listeners: Listener[] = [];

const listenWith = (listener: Listener) =>
  connection?.addEventListener('message', listener as never);

function open([school, user, token]: Person) {
  const socket = new WebSocket(APIRoutes.WEB_SOCKET);
  connection = socket;
  listeners.forEach(listenWith);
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

  /** Listens until the connection is closed or begun anew; it may drop and come back meanwhile. */
  onMessage(listener: Listener) {
    listeners.push(listener);
    listenWith(listener);
  },

  close() {
    clearTimeout(reconnect);
    const closing = connection;
    connection = undefined;
    listeners = [];
    closing?.close();
  },
};
