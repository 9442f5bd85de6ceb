const title = typeof document === 'undefined' ? '' : document.title;

/** A page has no icon of its own to write on, so the number stands before its title. */
export function setBadge(count: number) {
  document.title = count > 0 ? `(${count}) ${title}` : title;
}
