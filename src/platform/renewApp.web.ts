/** Loads the whole page again, as long as there is a connection to get it. */
export async function renewApp() {
  const isThere = await fetch(location.href, { cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );
  if (isThere) location.reload();
}
