import { onWindowBack } from './hardwareBack';
import { isAsked, type Question } from './question';
import { takeTurn } from './windowQueue';

const STYLE = `
  .app-dialog { box-sizing: border-box; width: min(340px, calc(100vw - 48px)); padding: 22px 22px 12px; border: 0;
    border-radius: 14px; color: #333; font: 15px/1.45 Roboto-Regular, sans-serif;
    box-shadow: 0 12px 40px #0005; }
  .app-dialog::backdrop { background: #0008; }
  .app-dialog h2 { margin: 0 0 8px; font-size: 17px; }
  .app-dialog p { margin: 0 0 14px; white-space: pre-line; overflow-wrap: anywhere; }
  .app-dialog div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; }
  .app-dialog button { padding: 10px 12px; border: 0; border-radius: 8px; background: none;
    color: #b8481c; font: inherit; font-weight: 700; cursor: pointer; }
  .app-dialog button:hover, .app-dialog button:focus-visible { background: #0000000d; }`;

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '') {
  const created = document.createElement(tag);
  created.textContent = text;
  return created;
}

let styled = false;

/** Those that are open or wait for their turn, by the step that takes them away. */
const dialogs = new Map<() => void, Question>();

/** Leaves no question of a session that ends. */
export const closeDialogs = () => [...dialogs.keys()].forEach((close) => close());

/** The browser's own modal element, which stands above everything that the app draws. */
export function dialog(...question: Question) {
  if (isAsked(question, dialogs.values())) return;
  const [title, message, buttons] = question;
  if (!styled) document.head.append(element('style', STYLE));
  styled = true;

  const box = element('dialog');
  box.className = 'app-dialog';
  box.setAttribute('role', 'alertdialog');
  box.setAttribute('aria-label', title || message);
  if (title) box.append(element('h2', title));
  box.append(element('p', message));

  const close = () => {
    dialogs.delete(close);
    box.close();
    box.remove();
    endBack();
    leave();
  };
  dialogs.set(close, question);

  const row = element('div');
  for (const { text, onPress } of buttons) {
    const button = element('button', text);
    button.onclick = () => {
      close();
      onPress?.();
    };
    row.append(button);
  }
  box.append(row);
  // Escape would close it without an answer.
  box.oncancel = (event) => event.preventDefault();
  box.onkeydown = (event) => {
    if (event.key === 'Escape') event.preventDefault();
  };
  let endBack = () => {};
  const open = () => {
    // Nor may the window below it hear the key or the back button.
    endBack = onWindowBack(() => {});
    document.body.append(box);
    box.showModal();
  };
  const leave = takeTurn({ isAlert: true, open });
}
