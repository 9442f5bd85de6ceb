import { file } from './table.ts';

/** A page of a payment gateway, on which the app's users pay. */
export const paymentPage = (content: string) =>
  file(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="es"><meta name="viewport" content="width=device-width, initial-scale=1.0">
<link rel="icon" href="data:,"><title>Pagos</title>
<style>body{margin:20px;font:16px Arial,sans-serif}button{width:100%;padding:12px;font:inherit}</style>${content}</html>`,
  );
