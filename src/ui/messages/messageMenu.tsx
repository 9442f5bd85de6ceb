/*
 * Builds the entries of a message's menu from the flags and operations that the message itself
 * carries. The flags decide which entries appear, while a missing operation leaves its entry
 * visible but without effect. A temporary message gets a menu of its own with a single entry.
 */
import type { ComponentProps } from 'react';

import { staysFor } from '@/core/navigation/staysFor';
import { ThemeColors } from '@/core/themeColors';

import { FontAwesome, FontAwesome5 } from '../base/icons';
import type { MenuEntry } from '../menu/PopoverMenu';

import { canForward } from './attachments';

/** A message, and what its conversation does with it: without its operation an entry does nothing. */
export interface MenuMessage {
  sender?: boolean;
  message?: string;
  document?: string | null;
  temp?: boolean;
  highlighted?: unknown;
  SilenceChat?: boolean;
  can_delete_message?: boolean;
  can_share_message?: boolean;
  forward_message?: () => void;
  reply_message?: () => void;
  share_message?: () => void;
  highlight_message?: () => void;
  showModalUsersViewed?: () => void;
  copyToClipboard?: () => void;
  render_report?: () => void;
  delete_message?: () => void;
  /** Sends a message again that has not arrived. */
  forward_tempMessage?: () => void;
}

const REPORT_DELAY = 500;

const look = { size: 16, color: ThemeColors.grayDark7 };

const entry = (
  title: string,
  icon: ComponentProps<typeof FontAwesome>['name'],
  operation?: () => void,
): MenuEntry => ({
  title,
  icon: <FontAwesome name={icon} {...look} />,
  // The wrapper calls the operation without arguments and makes a missing one harmless.
  onPress: () => operation?.(),
});

/** What the user can do with a message. */
export function messageMenu(message: MenuMessage): MenuEntry[] {
  const { sender, temp, render_report, showModalUsersViewed } = message;
  // This comes before everything else, so a message that has not arrived offers none of the other
  // operations, such as replying or deleting.
  if (temp) return [entry('Reenviar', 'flag', message.forward_tempMessage)];

  // The report opens only if staysFor resolves to a true value for the delay; otherwise the press
  // ends without effect.
  const report = async () => {
    if (await staysFor(REPORT_DELAY)) render_report?.();
  };
  const readers: MenuEntry = {
    title: 'Leído',
    icon: <FontAwesome5 name="eye" {...look} />,
    onPress: () => showModalUsersViewed?.(),
  };
  // Each condition leaves either an entry or a falsy value, which the filter drops without
  // changing the order. A received text without a document and with no other flag set gives
  // Reenviar, Responder, Destacar, Copiar and Reportar mensaje.
  return [
    canForward(message.document) && entry('Reenviar', 'share', message.forward_message),
    !message.SilenceChat && entry('Responder', 'reply', message.reply_message),
    message.can_share_message && entry('Compartir', 'share', message.share_message),
    entry(message.highlighted ? 'Quitar Destacado' : 'Destacar', 'star', message.highlight_message),
    sender && readers,
    message.message && entry('Copiar', 'copy', message.copyToClipboard),
    !sender && entry('Reportar mensaje', 'exclamation-triangle', report),
    sender && message.can_delete_message && entry('Eliminar', 'trash', message.delete_message),
  ].filter((shown) => !!shown);
}
