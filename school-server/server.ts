/*
 * Runs an HTTP and WebSocket server on the local machine that answers from a school held in
 * memory. A request is first recorded, then matched against the answers decided beforehand, and
 * after that handled by the route made from a feature's entry. Whatever throws on this way ends in
 * one error handler, which also notes the refusal in the record. The caller steers and inspects it
 * through the returned object, and `reset` swaps the school under the running routes, which
 * therefore read the variable anew at each request.
 */
import { setTimeout as wait } from 'node:timers/promises';

import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import websocket from '@fastify/websocket';
import fastify, { type FastifyReply, type FastifyRequest } from 'fastify';

import type { Account } from './people/people.ts';
import { serveRealtime } from './realtime.ts';
import type { DecidedAnswer, RecordedRequest, RecordedSocket, SchoolServer } from './records.ts';
import { buildSchool, features } from './school.ts';
import { accountOf } from './tools/accounts.ts';
import { checkedBody, isRecord, sessionOf } from './tools/gate.ts';
import { type Ask, checkNames, Denial, type Part, Refusal, Reply } from './tools/table.ts';

interface Options {
  port?: number;
  /** Told of every request that was refused. */
  onRefusal?: (request: RecordedRequest) => void;
}

/**
 * A decided answer as it waits in the queue: `left` counts the requests that it still holds for,
 * and `released` is present only when `holdNext` made it.
 */
interface Decision extends DecidedAnswer {
  method: string;
  path: string | RegExp;
  left: number;
  released?: Promise<void>;
}

declare module 'fastify' {
  interface FastifyRequest {
    recorded: RecordedRequest;
    parts_received: Part[];
    /** The connection is cut once the school has done what is asked. */
    loses_answer: boolean;
  }
}

/**
 * Turns the syntax error into a refusal; otherwise the error handler would report bad input as a
 * fault of the server, with status 500.
 */
function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, 'The body is not JSON');
  }
}

async function partsOf(request: FastifyRequest) {
  const parts: Part[] = [];
  for await (const part of request.parts()) {
    if (part.type === 'field') {
      parts.push({ name: part.fieldname, value: String(part.value) });
    } else {
      // The file has to be read to its end before the loop asks for the next part, since the parts
      // come one after another in a single stream.
      const content = await part.toBuffer();
      const { filename, mimetype: type } = part;
      parts.push({
        name: part.fieldname,
        file: { filename, type, size: content.length, content },
      });
    }
  }
  return parts;
}

/**
 * Leaves out the file's content, so a record shows what was uploaded without holding the bytes.
 */
const recordedPart = ({ name, value, file }: Part) =>
  file ? { name, filename: file.filename, type: file.type, size: file.size } : { name, value };

/**
 * A plain value counts as status 200. A body of null is still sent, as the JSON text null;
 * undefined sends nothing. A body with its own `Content-Type`, in this spelling, goes out as it
 * is.
 */
function send(reply: FastifyReply, answer: unknown) {
  const { status, body, headers } = answer instanceof Reply ? answer : new Reply(200, answer);
  reply.status(status).headers(headers);
  if (body === undefined || status === 204) return reply.send();
  if (headers['Content-Type']) return reply.send(body);
  return reply.type('application/json').send(JSON.stringify(body));
}

function hangUp(reply: FastifyReply) {
  // Tells Fastify that the reply is taken over, so that it does not try to answer on the destroyed
  // socket.
  reply.hijack();
  reply.request.raw.socket.destroy();
}

/** The local school server: answers the app's requests from memory, and strictly. */
export async function startSchoolServer(options: Options = {}): Promise<SchoolServer> {
  let school = buildSchool();
  let decisions: Decision[] = [];
  let isStray: ((request: RecordedRequest) => boolean) | undefined;
  // The caller holds these two arrays themselves, so they are emptied on reset and not replaced.
  const requests: RecordedRequest[] = [];
  const sockets: RecordedSocket[] = [];
  // Holds the connections until they close; `sockets` keeps their records beyond that.
  const connections = new Map<RecordedSocket, { send(text: string): void; terminate(): void }>();

  const sendFrame: SchoolServer['sendFrame'] = (frame, userIds) => {
    for (const [{ userId }, connection] of connections) {
      // Connections without a recognised user get nothing. An empty list reaches nobody, whereas
      // an absent one reaches every recognised user.
      if (userId !== undefined && (userIds?.includes(userId) ?? true)) {
        connection.send(JSON.stringify(frame));
      }
    }
  };

  const cutSockets = () => connections.forEach((connection) => connection.terminate());

  const app = fastify({ forceCloseConnections: true, bodyLimit: 100_000_000 });
  await app.register(cors, {
    methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    allowedHeaders: ['Accept', 'Authorization', 'Content-Type', 'dataType', 'HEADQUARTER'],
    maxAge: 600,
  });
  await app.register(multipart, { limits: { fileSize: 100_000_000, parts: 1000 } });
  await app.register(websocket);

  // Fastify's own parsers have to go first, so that JSON passes through `parsed` and plain text
  // falls to the catch-all below.
  app.removeContentTypeParser(['application/json', 'text/plain']);
  const readText = { parseAs: 'string' } as const;
  app.addContentTypeParser('application/json', readText, (_request, text, done) => {
    try {
      // An empty body is no error here; it arrives as undefined.
      done(null, text ? parsed(String(text)) : undefined);
    } catch (error) {
      done(error as Refusal);
    }
  });
  app.addContentTypeParser('*', readText, (_request, text, done) => done(null, text));

  app.decorateRequest('recorded');
  app.decorateRequest('parts_received');
  app.decorateRequest('loses_answer', false);

  app.addHook('onRequest', async (request, reply) => {
    // The request holds just path and query, so the URL needs some base; its host is not used. A
    // query of a=1&a=2 is recorded as a: "1,2".
    const { pathname, searchParams } = new URL(request.url, 'http://school');
    const headers = request.headers as RecordedRequest['headers'];
    // What stands there several times is joined by commas.
    const query = Object.fromEntries(
      [...searchParams.keys()].map((name) => [name, searchParams.getAll(name).join()]),
    );
    // This same object goes into `requests`, and the body and any refusal are filled in later.
    request.recorded = { method: request.method, path: pathname, query, headers, body: undefined };
    request.parts_received = [];
    // Stands before the push, so a stray request leaves no record.
    if (isStray?.(request.recorded)) return hangUp(reply);
    if (request.method !== 'OPTIONS' && !pathname.startsWith('/media/')) {
      requests.push(request.recorded);
    }
  });

  app.addHook('preValidation', async (request, reply) => {
    if (request.isMultipart()) {
      request.parts_received = await partsOf(request);
      request.recorded.body = request.parts_received.map(recordedPart);
    } else {
      request.recorded.body = request.body;
    }
    const { method, path } = request.recorded;
    // The oldest match wins. A RegExp should have no g or y flag, because `test` would then start
    // from where the last match ended.
    const decision = decisions.find(
      (one) =>
        one.method === method &&
        (typeof one.path === 'string' ? one.path === path : one.path.test(path)),
    );
    if (!decision) return;
    // Counted before the waiting, so that a second request arriving meanwhile does not use up the
    // same turn. With `times` 2, `left` goes to 1 and the decision stays; at 0 it is taken out.
    decision.left -= 1;
    if (!decision.left) decisions = decisions.filter((one) => one !== decision);
    if (decision.delay) await wait(decision.delay);
    await decision.released;
    request.loses_answer = Boolean(decision.lost);
    // `drop` outweighs a status. With neither, the hook simply ends and the route gives its usual
    // answer.
    if (decision.drop) hangUp(reply);
    else if (decision.status) await send(reply, new Reply(decision.status, decision.body));
  });

  app.setNotFoundHandler((request) => {
    throw new Refusal(404, `Nothing answers ${request.method} ${request.recorded.path}`);
  });

  app.setErrorHandler((error, request, reply) => {
    if (!(error instanceof Refusal)) console.error(error);
    const refusal =
      error instanceof Refusal ? error : new Refusal(500, 'The school server has a fault');
    // A `Denial` is answered like other refusals but is neither noted in the record nor reported.
    if (!(refusal instanceof Denial)) {
      request.recorded.refusal = refusal.message;
      options.onRefusal?.(request.recorded);
    }
    return send(reply, new Reply(refusal.status, refusal.body));
  });

  for (const { answers } of features) {
    for (const [line, answer] of Object.entries(answers)) {
      // Splits a key such as "GET /items/?page&size" into the method, the path and the names of
      // its query values. Without names the split yields one empty string, which the filter
      // removes.
      const [, method = '', url = '', names = ''] = /^(\w+) ([^?]+)\??(.*)$/.exec(line) ?? [];
      const queryNames = names.split('&').filter(Boolean);
      app.route({
        method,
        url,
        handler: async (request, reply) => {
          const { query, headers } = request.recorded;
          const session = sessionOf(school, answer, headers);
          checkNames('query value', queryNames, query);
          const ask: Ask<Account | undefined> = {
            school,
            ...session,
            ...checkedBody(answer, headers['content-type'], request.body, request.parts_received),
            params: request.params as Record<string, string>,
            query,
            origin: `${request.protocol}://${request.host}`,
            // The order of the arguments is turned round here: features name the users first.
            send: (userIds, frame) => sendFrame(frame, userIds),
            change: realtime.change,
            features,
          };
          // Comes before the look at `loses_answer`, so that the change is made even when its
          // answer gets lost.
          const answered = await answer.answer(ask);
          if (!request.loses_answer) return send(reply, answered);
          reply.hijack();
          // Without a beginning of the answer the browser would send the request again by itself.
          reply.raw.writeHead(200).flushHeaders();
          // The short wait lets the headers leave before the connection is cut.
          setTimeout(() => request.raw.socket.destroy(), 50);
        },
      });
    }
  }

  // The handlers above already refer to this constant; that works because they run only once the
  // server listens.
  const realtime = serveRealtime(app);

  app.get('/ws/', { websocket: true }, (socket) => {
    const recorded: RecordedSocket = { open: true, frames: [] };
    sockets.push(recorded);
    connections.set(recorded, socket);
    socket.on('message', (data: Buffer) => {
      const frame: unknown = JSON.parse(data.toString());
      // JSON cannot yield undefined, so the first frame counts as the hello whatever it holds,
      // even null.
      if (recorded.hello !== undefined) return void recorded.frames.push(frame);
      recorded.hello = frame;
      const user = isRecord(frame) ? accountOf(school, `JWT ${frame.token}`) : undefined;
      // Besides the token, the frame has to name the matching user id and the id of this school.
      const isGenuine =
        isRecord(frame) && user?.profile.id === frame.user && school.settings.id === frame.school;
      if (isGenuine) recorded.userId = user?.profile.id;
      else socket.close(4001, 'The token is not valid');
    });
    socket.on('close', () => {
      recorded.open = false;
      connections.delete(recorded);
    });
  });

  // Port 0 lets the system pick a free one, so the real number is read from the server afterwards.
  await app.listen({ host: '127.0.0.1', port: options.port ?? 0 });
  const address = app.server.address();
  const port = typeof address === 'object' && address ? address.port : 0;

  return {
    url: `http://127.0.0.1:${port}`,
    port,
    // A getter, since a plain property would go on showing the old school after a reset.
    get school() {
      return school;
    },
    requests,
    sockets,
    answerNext(method, path, answer) {
      decisions.push({ ...answer, method, path, left: answer.times ?? 1 });
    },
    holdNext(method, path, answer = {}) {
      let release = () => {};
      // The promise runs its function at once, so `release` is the real one by the time it is
      // returned. One call frees all requests that this decision holds, and a call ahead of them
      // lets them through without waiting.
      const released = new Promise<void>((resolve) => (release = resolve));
      decisions.push({ ...answer, method, path, left: answer.times ?? 1, released });
      return release;
    },
    sendFrame,
    cutSockets,
    // Nothing here awaits, so no request can slip in between the steps. Called without an
    // argument, it also drops the earlier `isStray`.
    reset(strays) {
      isStray = strays;
      cutSockets();
      // What is still on its way belongs to what was before.
      app.server.closeAllConnections();
      school = buildSchool();
      decisions = [];
      requests.length = 0;
      sockets.length = 0;
    },
    close: () => app.close(),
  };
}
