import type { ComponentProps } from 'react';

import { ThemeColors } from '@/core/themeColors';

import { FontAwesome, FontAwesome5 } from '../icons';
import type { MenuEntry } from '../PopoverMenu';

import { canForward } from './attachments';

/** What the conversation does with a message. Without its operation an entry does nothing. */
export interface MessageOperations {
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

export interface MessageState {
  sender?: boolean;
  message?: string;
  document?: string | null;
  temp?: boolean;
  highlighted?: unknown;
  SilenceChat?: boolean;
  can_delete_message?: boolean;
  can_share_message?: boolean;
}

const REPORT_DELAY = 500;

const look = { size: 16, color: ThemeColors.grayDark7 };

const entry = (
  title: string,
  icon: ComponentProps<typeof FontAwesome>['name'],
  operation: (() => void) | undefined,
  shown: unknown,
): MenuEntry[] =>
  shown
    ? [{ title, icon: <FontAwesome name={icon} {...look} />, onPress: () => operation?.() }]
    : [];

/** What the user can do with a message. */
export function messageMenu(state: MessageState, operations: MessageOperations): MenuEntry[] {
  const { sender, message, highlighted } = state;
  const { forward_message, forward_tempMessage, render_report, showModalUsersViewed } = operations;
  if (state.temp) return entry('Reenviar', 'flag', forward_tempMessage, true);

  const report = () => {
    setTimeout(() => render_report?.(), REPORT_DELAY);
  };
  const readers: MenuEntry = {
    title: 'Leído',
    icon: <FontAwesome5 name="eye" {...look} />,
    onPress: () => showModalUsersViewed?.(),
  };
  return [
    ...entry('Reenviar', 'share', forward_message, canForward(state.document)),
    ...entry('Responder', 'reply', operations.reply_message, !state.SilenceChat),
    ...entry('Compartir', 'share', operations.share_message, state.can_share_message),
    ...entry(
      highlighted ? 'Quitar Destacado' : 'Destacar',
      'star',
      operations.highlight_message,
      true,
    ),
    ...(sender ? [readers] : []),
    ...entry('Copiar', 'copy', operations.copyToClipboard, message),
    ...entry('Reportar mensaje', 'exclamation-triangle', report, !sender),
    ...entry('Eliminar', 'trash', operations.delete_message, sender && state.can_delete_message),
  ];
}
