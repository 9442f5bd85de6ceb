import { useEffect, useRef } from 'react';

/** What is announced to the whole app, by name. */
interface AppEvents {
  /** A side menu is there, or the last one has gone. */
  dashboardIsRunning: boolean;
  notificationCountReload: void;
  changeHeadquarterIsRunning: boolean;
}

type Listener<Name extends keyof AppEvents> = (value: AppEvents[Name]) => void;

const listeners: { [Name in keyof AppEvents]?: Set<Listener<Name>> } = {};

export function emit<Name extends keyof AppEvents>(
  name: Name,
  ...[value]: AppEvents[Name] extends void ? [] : [AppEvents[Name]]
) {
  listeners[name]?.forEach((listener) => listener(value as AppEvents[Name]));
}

/** Listens from now on; gives back the step that ends it. */
export function listen<Name extends keyof AppEvents>(name: Name, listener: Listener<Name>) {
  const all = ((listeners[name] as Set<Listener<Name>> | undefined) ??= new Set() as never);
  (all as Set<Listener<Name>>).add(listener);
  return () => void (all as Set<Listener<Name>>).delete(listener);
}

/** Listens as long as the component is there, always with its newest listener. */
export function useAppEvent<Name extends keyof AppEvents>(name: Name, listener: Listener<Name>) {
  const newest = useRef(listener);
  useEffect(() => {
    newest.current = listener;
  });
  useEffect(() => listen(name, (value) => newest.current(value)), [name]);
}
