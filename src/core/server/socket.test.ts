/*
 * Drives the shared `SocketClient` against a fake WebSocket and fake timers. Each connection the
 * client opens lands in `FakeSocket.all`, so its index tells the first one from a later one, and
 * the tests call `onopen` and `close` by hand to play the server's part.
 */
import { SocketClient } from './socket';

class FakeSocket {
  static all: FakeSocket[] = [];
  onopen?: () => void;
  onclose?: () => void;
  sent: string[] = [];
  heard: unknown[] = [];
  addEventListener(_: string, listener: unknown) {
    this.heard.push(listener);
  }
  constructor() {
    FakeSocket.all.push(this);
  }
  send(text: string) {
    this.sent.push(text);
  }
  close() {
    this.onclose?.();
  }
}

const { all } = FakeSocket;

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, since `all` and `FakeSocket.all` must stay the same array.
  all.length = 0;
  globalThis.WebSocket = FakeSocket as never;
});

afterEach(() => {
  SocketClient.close();
  jest.useRealTimers();
});

test('says who listens, and comes back a second after it was dropped', () => {
  SocketClient.init(7, 1203, 'token');
  all[0]!.onopen?.();
  expect(all[0]!.sent).toEqual(['{"school":7,"user":1203,"token":"token"}']);
  SocketClient.greetAgain();
  expect(all[0]!.sent).toHaveLength(2);
  all[0]!.close();
  // The drop has cleared the greeting, so this sends nothing and does not throw.
  SocketClient.greetAgain();
  jest.advanceTimersByTime(1000);
  all[1]!.onopen?.();
  expect(all[1]!.sent).toEqual(['{"school":7,"user":1203,"token":"token"}']);
});

test('tells when it is back, but not of its beginning', () => {
  const onReturn = jest.fn();
  SocketClient.init(7, 1203, 'token');
  SocketClient.onReturn(onReturn);
  all[0]!.onopen?.();
  expect(onReturn).not.toHaveBeenCalled();
  all[0]!.close();
  jest.advanceTimersByTime(1000);
  all[1]!.onopen?.();
  expect(onReturn).toHaveBeenCalledTimes(1);
});

test('listeners hear a connection that came back, but not the next user', () => {
  const listener = jest.fn();
  SocketClient.init(7, 1203, 'token');
  SocketClient.onMessage(listener);
  all[0]!.close();
  jest.advanceTimersByTime(1000);
  // `init` closes first, which empties the listeners, so the third socket gets none.
  SocketClient.init(7, 1204, 'token');
  expect(all.map(({ heard }) => heard)).toEqual([[listener], [listener], []]);
});

test('a user who has left is not connected again', () => {
  SocketClient.init(7, 1203, 'token');
  all[0]!.close();
  SocketClient.close();
  jest.advanceTimersByTime(5000);
  expect(all).toHaveLength(1);
});

test('a second user takes the place of the first', () => {
  SocketClient.init(7, 1203, 'token');
  SocketClient.init(7, 1204, '');
  all[1]!.onopen?.();
  // The first socket was no longer the current one when it closed, so no reconnect was planned:
  // five pauses later there are still two.
  jest.advanceTimersByTime(5000);
  expect(all).toHaveLength(2);
  expect(all[1]!.sent).toEqual([]);
});
