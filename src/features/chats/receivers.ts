/** What the window offers in which the receivers of a chat are chosen. */
export const receiversWindow = {
  windowTitle: 'Agregar al chat',
  title: 'Destinatarios',
  filter_accept_messages: true,
  is_chat: true,
  show_parents: true,
} as const;
