import type { School } from './school.ts';

export interface RecordedRequest {
  method: string;
  /** The path without its query. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string | undefined>;
  /** The parsed JSON body, or the parts of the form in the order in which they came. */
  body: unknown;
  /** Why the server refused the request, where it did. */
  refusal?: string;
}

export interface DecidedAnswer {
  /** Without a status the request gets its usual answer, after the delay. */
  status?: number;
  body?: unknown;
  /** Milliseconds to wait before answering. */
  delay?: number;
  /** For how many requests this holds; 1 when absent. */
  times?: number;
  /** Cut the connection instead of answering. */
  drop?: boolean;
  /** Do what is asked, and cut the connection in the middle of the answer. */
  lost?: boolean;
}

export interface RecordedSocket {
  /** The first frame that the client sent: who it says it is. */
  hello?: unknown;
  /** Whose connection it is, once the server has recognised the token. */
  userId?: number;
  open: boolean;
  /** The frames that followed. */
  frames: unknown[];
}

export interface SchoolServer {
  url: string;
  port: number;
  /** The live data: a change shows in the next answer. */
  readonly school: School;
  requests: RecordedRequest[];
  sockets: RecordedSocket[];
  /** Decides what the next matching request gets; the path is compared without its query. */
  answerNext(method: string, path: string | RegExp, answer: DecidedAnswer): void;
  /** The same for an answer that waits until the given step lets it go. */
  holdNext(method: string, path: string | RegExp, answer?: DecidedAnswer): () => void;
  /** Sends a frame to all connections of these users; without them, to everybody's. */
  sendFrame(frame: unknown, userIds?: readonly number[]): void;
  /** Cuts the live connections, as a lost network does. */
  cutSockets(): void;
  /**
   * Back to the seeded school, with nothing recorded and nothing decided. From then on it hangs up on
   * the requests that `isStray` names.
   */
  reset(isStray?: (request: RecordedRequest) => boolean): void;
  close(): Promise<void>;
}
