/**
 * Derives a file's extension, MIME type and upload name from its path alone; the file is not
 * opened. One helper cuts out the extension and the others build on it, so they agree on what
 * counts as one. The keys of the table are lower case and without a dot, because the look-up asks
 * for them in that form.
 */
const TYPES: Record<string, string> = {
  '3g2': 'video/3gpp2',
  '3gp': 'video/3gpp',
  aac: 'audio/aac',
  avi: 'video/x-msvideo',
  bmp: 'image/bmp',
  caf: 'audio/x-caf',
  csv: 'text/csv',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  flv: 'video/x-flv',
  gif: 'image/gif',
  heic: 'image/heic',
  heif: 'image/heif',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  m4a: 'audio/mp4',
  m4v: 'video/x-m4v',
  mkv: 'video/x-matroska',
  mov: 'video/quicktime',
  mp3: 'audio/mpeg',
  mp4: 'video/mp4',
  mpeg: 'video/mpeg',
  mpg: 'video/mpeg',
  ogg: 'audio/ogg',
  ogv: 'video/ogg',
  pdf: 'application/pdf',
  png: 'image/png',
  ppt: 'application/vnd.ms-powerpoint',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  svg: 'image/svg+xml',
  txt: 'text/plain',
  wav: 'audio/wav',
  webm: 'video/webm',
  webp: 'image/webp',
  wmv: 'video/x-ms-wmv',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  zip: 'application/zip',
};

/** The extension of the last segment, dot included; a name that is only an extension has none. */
function extension(path: string) {
  // The folders go first, so that a dot in one of them does not count: "a.b/plain" leaves "plain",
  // which has no extension.
  const name = path.slice(path.lastIndexOf('/') + 1);
  const dot = name.lastIndexOf('.');
  // A missing dot gives -1 and the dot of ".hidden" gives 0; both mean no extension.
  return dot > 0 ? name.slice(dot) : '';
}

export const getExtUpper = (path: string) => extension(path).toUpperCase();

export const mimeType = (path: string): string | undefined =>
  TYPES[extension(path).slice(1).toLowerCase()];

export const isVideo = (path: string) => mimeType(path)?.startsWith('video/') ?? false;

/** A fresh name under which a file is uploaded. */
export function fileName(path: string) {
  // Thirteen digits of milliseconds; being text, it is joined to the random 0 to 99, not added.
  const now = String(Date.now());
  const ending = extension(path);
  return ending ? now + Math.floor(Math.random() * 100) + ending : now;
}

/** A file of the device as a form takes it. */
export const uploadOf = (uri: string, type = mimeType(uri)) => ({ uri, name: fileName(uri), type });
