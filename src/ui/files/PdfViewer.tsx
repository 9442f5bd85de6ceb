import { useEffect, useState } from 'react';

import { openLink } from '@/core/alerts';
import { ServiceSettings } from '@/core/server/config';
import { WebPage } from '@/platform/WebPage';

import { PdfFrame } from './PdfFrame';

/** By then the page must have begun to load. */
const PATIENCE = 5000;

interface Props {
  /** The address of a document that lies open on the web. */
  urlPdf: string;
}

/** Shows a document through the online document viewer. Links in it open outside the app. */
export const PdfViewer = ({ urlPdf }: Props) => <OnlineDocument key={urlPdf} urlPdf={urlPdf} />;

function OnlineDocument({ urlPdf }: Props) {
  const [state, setState] = useState<'waiting' | 'loading' | 'shown' | 'failed'>('waiting');

  useEffect(() => {
    if (state !== 'waiting') return;
    const timer = setTimeout(() => setState('failed'), PATIENCE);
    return () => clearTimeout(timer);
  }, [state]);

  return (
    <PdfFrame
      loading={state === 'waiting' || state === 'loading'}
      err={state === 'failed'}
      onRetry={() => setState('waiting')}
    >
      {Boolean(urlPdf) && (
        <WebPage
          fills
          address={`${ServiceSettings.documentViewer}?embedded=true&url=${encodeURIComponent(urlPdf)}`}
          title="Documento PDF"
          onLoading={(loading) => setState(loading ? 'loading' : 'shown')}
          onFail={() => setState('failed')}
          onLink={openLink}
        />
      )}
    </PdfFrame>
  );
}
