/**
 * Joins two sources for one listener: the window's "app-state" event, whose detail is passed on as
 * the state, and the page's visibility. The returned function removes both.
 */
export function onAppState(listener: (state: string) => void) {
  const onEvent = (event: Event) => listener((event as CustomEvent<string>).detail);
  const onVisibility = () => listener(document.hidden ? 'background' : 'active');
  window.addEventListener('app-state', onEvent);
  document.addEventListener('visibilitychange', onVisibility);
  return () => {
    window.removeEventListener('app-state', onEvent);
    document.removeEventListener('visibilitychange', onVisibility);
  };
}
