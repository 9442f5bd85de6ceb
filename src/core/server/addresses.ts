import { APIRoutes } from './config';

const ADDRESS =
  /^([a-z\d.-]+)(?::\d+)?(?:\/[-a-z\d%_.~+/]*)?(?:\?[-;&a-z\d%_.~+=]*)?(?:#[-a-z\d_]*)?$/i;

function isHost(host: string) {
  if (/^\d{1,3}(?:\.\d{1,3}){3}$/.test(host)) return true;
  const labels = host.slice(0, -2);
  return (
    /[a-z]{2}$/i.test(host) && /^[a-z\d].*(?<!-)$/i.test(labels) && !/\.\.|\.-|-\./.test(labels)
  );
}

/** The address of a file: a path on the school's server is completed, a full address stays. */
export function cdn<Path extends string | null | undefined>(path: Path): Path | string {
  if (path == null || /^https?:\/\//i.test(path)) return path;
  const host = ADDRESS.exec(path)?.[1];
  return host && isHost(host) ? path : APIRoutes.CDN + path;
}

/** A picture of the school's server, for an image view. */
export const pictureOf = (path?: string | null) => ({ uri: path ? cdn(path) : '' });

/** A file of the school's server, as a form holds the files that it can replace. */
export const mediaOf = (path?: string | null) => (path ? { uri: cdn(path) } : null);
