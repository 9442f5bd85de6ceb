import type { FastifyInstance } from 'fastify';

/**
 * Stands in for the school's realtime database. A device watches a place by a connection under its
 * path; each message on that means that the place has changed, and the first one that it is there.
 */
export function serveRealtime(app: FastifyInstance) {
  const watchers = new Map<{ send(text: string): void }, string>();
  const signal = JSON.stringify({ changed: true });

  app.get('/realtime/*', { websocket: true }, (socket, request) => {
    watchers.set(socket, `/${(request.params as Record<string, string>)['*']}`);
    socket.on('close', () => watchers.delete(socket));
    socket.send(signal);
  });

  return {
    change(place: string) {
      for (const [socket, watched] of watchers) if (watched === place) socket.send(signal);
    },
  };
}
