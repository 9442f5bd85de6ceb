/** A file on the device that is to be uploaded. */
export interface LocalFile {
  uri: string;
  name: string;
  type?: string;
}

/** A part of a form as React Native hands it to the system; only a file has a `name`. */
interface Part {
  fieldName: string;
  name?: string;
  headers: Record<string, string>;
}

/** As browsers write it: only what would end the name or the header is encoded. It names no folder. */
const inHeader = (name: string) => name.replace(/["\r\n]/g, encodeURIComponent).replace(/\//g, '_');

function withOwnName(part: Part): Part {
  if (part.name === undefined) return part;
  const disposition = `form-data; name="${part.fieldName}"; filename="${inHeader(part.name)}"`;
  return { ...part, headers: { ...part.headers, 'content-disposition': disposition } };
}

/** React Native percent-encodes the whole name of a file, and the school would show it so. */
function keepNames(form: FormData) {
  const { getParts } = Object.getPrototypeOf(form) as { getParts: () => Part[] };
  Object.assign(form, { getParts: () => getParts.call(form).map(withOwnName) });
}

/** Adds the file to the form; it is read while the form is sent. Android sends none without a type. */
export async function appendFile(form: FormData, field: string, file: LocalFile) {
  const type = file.type ?? 'application/octet-stream';
  form.append(field, { ...file, type } as unknown as Blob);
  keepNames(form);
}
