const listeners: (() => boolean)[] = [];

if (typeof window !== 'undefined')
  window.addEventListener('hardware-back', () => listeners.findLast((listener) => listener()));

export function onHardwareBack(listener: () => boolean) {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
}

/** A page cannot close itself; it says that the app would be gone. */
export const exitApp = () => void window.dispatchEvent(new Event('app-exited'));
