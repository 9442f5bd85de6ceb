/** Told while something is uploaded, with the share that has left the device, from 0 to 1. */
export type OnProgress = (share: number) => void;

interface Sent {
  method: string;
  headers: Record<string, string>;
  body?: BodyInit;
  signal?: AbortSignal;
}

/** As `fetch`, which cannot tell how far an upload is. */
export const fetchWithProgress = (
  address: string,
  { method, headers, body, signal }: Sent,
  onProgress: OnProgress,
) =>
  new Promise<Pick<Response, 'status' | 'ok' | 'text'>>((resolve, reject) => {
    const upload = new XMLHttpRequest();
    upload.open(method, address);
    upload.withCredentials = false;
    for (const [name, value] of Object.entries(headers)) upload.setRequestHeader(name, value);
    upload.upload.onprogress = ({ loaded, total }) => total > 0 && onProgress(loaded / total);
    upload.onload = () => {
      const { status, responseText } = upload;
      const ok = status >= 200 && status < 300;
      resolve({ status, ok, text: async () => responseText });
    };
    // An iPhone gives up when nothing has come or gone for a minute, and calls that no error.
    upload.onerror = upload.ontimeout = () => reject(new TypeError('Network request failed'));
    upload.onabort = () => reject(new Error('Aborted'));
    signal?.addEventListener('abort', () => upload.abort());
    if (signal?.aborted) reject(new Error('Aborted'));
    else upload.send(body);
  });

/** Adds up how far several files are: a large one counts for more. Each gets an `OnProgress`. */
export function uploadMeter(files: { size: number }[], onProgress: OnProgress) {
  const bytes = files.reduce((sum, { size }) => sum + size, 0) || 1;
  const sent = files.map(() => 0);
  return files.map(({ size }, place): OnProgress => (share) => {
    sent[place] = share * size;
    onProgress(sent.reduce((sum, part) => sum + part, 0) / bytes);
  });
}
