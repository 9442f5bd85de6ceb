/** A file on the device that is to be uploaded. */
export interface LocalFile {
  uri: string;
  name: string;
  type?: string;
}

/** Adds the file to the form; it is read while the form is sent. */
export async function appendFile(form: FormData, field: string, file: LocalFile) {
  form.append(field, file as unknown as Blob);
}
