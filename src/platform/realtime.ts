/** Ends what a call has begun. */
type End = () => void;

const PAUSE = 1000;

/** The sample school has no such database: there each message of a connection is a change. */
function watchSampleSchool(database: string, place: string, onChange: () => void): End {
  let connection: WebSocket;
  let again: ReturnType<typeof setTimeout>;
  const connect = () => {
    connection = new WebSocket(database + place);
    connection.onmessage = onChange;
    connection.onclose = () => {
      again = setTimeout(connect, PAUSE);
    };
  };
  connect();
  return () => {
    clearTimeout(again);
    connection.onclose = null;
    connection.close();
  };
}

/**
 * Tells of each change at a place of the school's realtime database, and once when the connection
 * is there. Gives back the step that ends it.
 */
export function watchRealtime(database: string, place: string, onChange: () => void): End {
  if (database.startsWith('ws')) return watchSampleSchool(database, place, onChange);
  let isOver = false;
  let end: End | undefined;
  // Firebase is large, so its code comes only when something is watched.
  import('./realtimeDatabase')
    .then(({ watchDatabase }) => {
      if (!isOver) end = watchDatabase(database, place, onChange);
    })
    .catch((reason) => console.warn(`The realtime database cannot be reached: ${reason}`));
  return () => {
    isOver = true;
    end?.();
  };
}
