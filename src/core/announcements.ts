import { useEffect, useEffectEvent } from 'react';

import type { Id } from './server/http';

/** What is announced to the whole app, by name. */
interface Announcements {
  /** A side menu is there, or the last one has gone. */
  dashboardIsRunning: boolean;
  notificationCountReload: void;
  /** Something was published, changed or deleted on a board, which is named by its route. */
  boardChanged: string;
  /** A menu or a notification opens a module that stands as the user left it, or one record of it. */
  moduleOpened: { route: string; record?: Id };
  /** Something was said about an item, as its `CommentSource` names it. */
  commented: string;
  /** The user wants to sign in again, since the server no longer knows the session. */
  signInWanted: void;
  changeHeadquarterIsRunning: boolean;
}

type Listener<Name extends keyof Announcements> = (value: Announcements[Name]) => void;

const listeners = new Map<keyof Announcements, Set<(value: never) => void>>();

export function emit<Name extends keyof Announcements>(
  name: Name,
  ...[value]: Announcements[Name] extends void ? [] : [Announcements[Name]]
) {
  listeners.get(name)?.forEach((listener) => listener(value as never));
}

/** Listens from now on; gives back the step that ends it. */
export function listen<Name extends keyof Announcements>(name: Name, listener: Listener<Name>) {
  const all = listeners.get(name) ?? new Set();
  listeners.set(name, all.add(listener));
  return () => void all.delete(listener);
}

/** Listens as long as the component is there, always with its newest listener. */
export function useAnnouncement<Name extends keyof Announcements>(
  name: Name,
  listener: Listener<Name>,
) {
  const hear = useEffectEvent(listener);
  useEffect(() => listen(name, (value) => hear(value)), [name]);
}
