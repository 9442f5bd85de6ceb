import { useEffect, useEffectEvent, useState } from 'react';

import type { PdfPageProps } from './PdfPage';

async function fetchPdf(address: string, signal: AbortSignal) {
  const answer = await fetch(address, { signal });
  if (!answer.ok) throw new Error(`The document answered ${answer.status}`);
  // Whatever the server says that it is, the browser must not run it as a page of the app.
  return URL.createObjectURL(new Blob([await answer.blob()], { type: 'application/pdf' }));
}

/** Shows the document in the browser's own viewer. */
export function PdfPage({ address, title, onLoad, onFail }: PdfPageProps) {
  const [local, setLocal] = useState<string>();
  const fail = useEffectEvent(onFail);

  useEffect(() => {
    const abort = new AbortController();
    const fetching = fetchPdf(address, abort.signal);
    fetching.then(setLocal, () => abort.signal.aborted || fail());
    return () => {
      abort.abort();
      fetching.then(URL.revokeObjectURL, () => {});
    };
  }, [address]);

  return local ? (
    <iframe
      title={title}
      src={local}
      onLoad={onLoad}
      style={{ width: '100%', height: '100%', border: 0 }}
    />
  ) : null;
}
