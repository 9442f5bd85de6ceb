import type { View } from 'react-native';

/** Where the user was on pages that others now cover. */
const places = new WeakMap<HTMLElement, Element>();

const elementOf = (page: View | null) => page as unknown as HTMLElement | null;

function focus(element: HTMLElement) {
  if (!element.matches('a, button, input, textarea, [tabindex]')) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}

/** Brings a keyboard or a screen reader to the page that has opened, or back to its place there. */
export function enterPage(view: View | null) {
  const page = elementOf(view);
  if (!page) return;
  for (const element of [places.get(page), page.querySelector('[role=heading]'), page]) {
    // A page may have put the focus into a field of its own.
    if (page.contains(document.activeElement)) return;
    if (element instanceof HTMLElement) focus(element);
  }
}

/** A page that only lies under another one is entered again where it was left. */
export function leavePage(view: View | null, isCovered: boolean) {
  const page = elementOf(view);
  const place = document.activeElement;
  if (!page) return;
  if (isCovered && place && page.contains(place)) places.set(page, place);
  else places.delete(page);
}
