/** A file on the device that is to be uploaded. */
export interface LocalFile {
  uri: string;
  name: string;
  type?: string;
}

/** Adds the file to the form; it is read while the form is sent. Android sends none without a type. */
export async function appendFile(form: FormData, field: string, file: LocalFile) {
  const type = file.type ?? 'application/octet-stream';
  form.append(field, { ...file, type } as unknown as Blob);
}
