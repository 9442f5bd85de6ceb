type Listener = () => unknown;

const screens: Listener[] = [];
const windows: Listener[] = [];

function listenIn(listeners: Listener[], listener: Listener) {
  listeners.push(listener);
  return () => void listeners.splice(listeners.lastIndexOf(listener), 1);
}

/** What is open over the screens hears it alone, whoever has begun to listen since. */
const press = () => (windows.length ? windows.at(-1)!() : screens.findLast((hears) => hears()));

if (typeof window !== 'undefined') {
  window.addEventListener('hardware-back', press);
  // Escape closes a window as the button does, and not the side menu that lies below.
  const closeWindow = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !windows.length) return;
    event.stopPropagation();
    press();
  };
  window.addEventListener('keyup', closeWindow, true);
}

export const onHardwareBack = (listener: () => boolean) => listenIn(screens, listener);

export const onWindowBack = (listener: Listener) => listenIn(windows, listener);

/** A page cannot close itself; it says that the app would be gone. */
export const exitApp = () => void window.dispatchEvent(new Event('app-exited'));
