import { useEffect, useRef, useState } from 'react';

import { isOnline } from '@/platform/connection';
import { PdfPage } from '@/platform/PdfPage';

import { PdfFrame } from './PdfFrame';

/** So long a document that came up without a connection stays the first time. */
const GRACE = 4000;

interface Props {
  /** A full address, or a file of the device. */
  urlPdf: string;
}

/** Shows a PDF document in the device's own PDF view. */
export const PdfNativeViewer = ({ urlPdf }: Props) => <PdfDocument key={urlPdf} urlPdf={urlPdf} />;

function PdfDocument({ urlPdf }: Props) {
  const [loading, setLoading] = useState(true);
  const [err, setErr] = useState(false);
  const grace = useRef(GRACE);
  const loads = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(
    () => () => {
      loads.current = -1;
      clearTimeout(timer.current);
    },
    [],
  );

  const checkConnectivity = async () => {
    setLoading(false);
    const load = ++loads.current;
    if ((await isOnline()) || load !== loads.current) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      grace.current = 0;
      setErr(true);
    }, grace.current);
  };

  const reloadPDF = () => {
    setLoading(true);
    setErr(false);
  };

  return (
    <PdfFrame loading={loading} err={err} onRetry={reloadPDF}>
      {Boolean(urlPdf) && (
        <PdfPage
          address={urlPdf}
          title="Documento PDF"
          onLoad={checkConnectivity}
          onFail={() => setErr(true)}
        />
      )}
    </PdfFrame>
  );
}
