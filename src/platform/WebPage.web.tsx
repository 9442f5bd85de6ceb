import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { reportHeight } from './pageHeight';
import type { WebPageProps } from './WebPage';

const HEIGHT = `<script>${reportHeight('((height) => parent.postMessage(height, "*"))')}</script>`;

const isWebAddress = (address: string) => /^https?:/i.test(address);

/** Nothing for what is no address: a school can have mistyped it. */
function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

async function read(address: string, authorization: string | undefined, signal: AbortSignal) {
  const headers = authorization ? { Authorization: authorization } : undefined;
  const answer = await fetch(address, { headers, signal });
  if (!answer.ok) throw new Error(`The page answered ${answer.status}`);
  const base = `<base href="${address.replace(/"/g, '%22')}">`;
  return (await answer.text()).replace(/^\s*(<!doctype[^>]*>)?/i, (start) => start + base);
}

const WORD_LENGTH = crypto.randomUUID().length;

/** Runs before the page's own scripts, which can neither read the word nor make a trusted click. */
const LINKS = `
  const app = parent;
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (!link || link.getAttribute('href').startsWith('#')) return;
    event.preventDefault();
    if (event.isTrusted) app.postMessage(word + link.href, '*');
  });`;

/**
 * A page of text stands in an address of its own, which has no origin: it reaches neither the app
 * nor its storage, while the videos that it embeds keep theirs. A browser takes only short addresses
 * of this kind, so the text travels as the frame's name, after the word that signs its links.
 */
const writer = (links: string) => `<script>{
  const word = name.slice(0, ${WORD_LENGTH});
  const text = name.slice(${WORD_LENGTH});
  name = '';${links}
  document.write(text);
}</script>`;

const DOCTYPE = /^\s*<!doctype[^>]*>/i;

const writerOf = (text: string, links: string) =>
  `data:text/html;charset=utf-8,${encodeURIComponent((DOCTYPE.exec(text)?.[0] ?? '') + writer(links))}`;

const RIGHTS =
  'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-presentation';

/** A frame cannot send headers: such pages are fetched first, and so are those that links open. */
export function WebPage({
  title,
  fills = false,
  onLoading,
  onFail,
  onLink,
  followsLink,
  ...content
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [word] = useState(() => crypto.randomUUID());
  const [height, setHeight] = useState<number>();
  const [followed, setFollowed] = useState<string>();
  const [fetched, setFetched] = useState<{ from: string; text: string }>();

  const { address, authorization, html } = { address: '', authorization: '', html: '', ...content };
  const toFetch = followed ?? (authorization && address);
  const isOutside = !toFetch && isWebAddress(address);
  const origin = isOutside ? originOf(address) : undefined;
  const isBroken = isOutside && !origin;

  const tellLoading = useEffectEvent(() => onLoading?.(true));
  const tellFailure = useEffectEvent(() => onFail?.());

  useEffect(() => {
    tellLoading();
    if (isBroken) tellFailure();
    if (!toFetch) return;
    const abort = new AbortController();
    read(toFetch, followed ? undefined : authorization, abort.signal).then(
      (text) => setFetched({ from: toFetch, text }),
      () => abort.signal.aborted || tellFailure(),
    );
    return () => abort.abort();
  }, [address, authorization, html, followed, toFetch, isBroken]);

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
    if (/^\d+$/.test(data)) return setHeight(Number(data));
    if (!data.startsWith(word)) return;
    const link = data.slice(WORD_LENGTH);
    if (followsLink?.(link)) setFollowed(link);
    else if (/^(https?|mailto|tel|sms|whatsapp|geo):/i.test(link)) onLink?.(link);
  });
  useEffect(() => {
    const listen = (message: MessageEvent) => hear(message);
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, []);

  const text = toFetch ? fetched?.from === toFetch && fetched.text : html;
  if (!text && !origin) return null;

  const written = text && text + (fills ? '' : HEIGHT);
  const keepsOrigin = origin !== location.origin;
  return (
    <iframe
      // A new text needs a new frame, as its address stays the same.
      key={written || address}
      ref={frame}
      name={written ? word + written : undefined}
      title={title}
      src={written ? writerOf(written, onLink ? LINKS : '') : address}
      sandbox={keepsOrigin ? `${RIGHTS} allow-same-origin` : RIGHTS}
      allowFullScreen
      onLoad={() => onLoading?.(false)}
      // The height of another site's page cannot be known here.
      style={{ width: '100%', height: fills ? '100%' : (height ?? (text ? 1 : '75vh')), border: 0 }}
    />
  );
}
