import { file } from './table.ts';

/** The colours and sizes of the app's own texts. */
export const textLooks =
  'body{font:16px/1.4 Arial,sans-serif;color:#4a4a4a}a{color:#b8481c}img{max-width:100%}';

/** A page with a form, which the app opens in a frame: of a survey or a payment gateway. */
export const webPage = (title: string, content: string) =>
  file(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="es"><meta name="viewport" content="width=device-width, initial-scale=1.0">
<link rel="icon" href="data:,"><title>${title}</title>
<style>${textLooks}body{margin:20px}h1{font-size:20px}label{display:block;margin:16px 0;font-size:14px}
input,button{box-sizing:border-box;width:100%;min-height:45px;margin-top:6px;padding:10px 12px;font:inherit}
input{border:1px solid #8a8a8a;border-radius:8px}
button{border:0;border-radius:45px;background:#23527c;color:#fff;font-weight:bold}</style>${content}</html>`,
  );
