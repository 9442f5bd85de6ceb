/**
 * Empties the origin's Cache Storage, or does nothing where the browser lacks it.
 */
export async function clearAppCache() {
  const names = (await globalThis.caches?.keys()) ?? [];
  await Promise.all(names.map((name) => caches.delete(name)));
}
