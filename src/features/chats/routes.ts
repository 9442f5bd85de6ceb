import { namedBy, type RouteTable, someOf } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { ChatGroup, ChatMessage } from './types';

declare module '@/core/navigation' {
  interface ScreenParams {
    /** The conversation, or only its id. */
    [R.CHATS_DETAIL]: {
      group?: ChatGroup;
      group_id?: Id;
      /** Begins at this message. */
      message?: ChatMessage;
      /** A text to begin with. */
      init_message?: string;
      /** Draws an empty message until the first page has come. */
      show_fake_message?: boolean;
    };
    [R.CHATS_CREATE]: {
      is_single_chat?: boolean;
      is_diffusion?: boolean;
      /** The receivers are those of `message`, and cannot be changed. */
      direct?: boolean;
      message?: { title: string; users: Id[] };
      /** The reservation that the chat is about. */
      reserved_id?: Id;
      /** Stands in the header. */
      username?: string;
    };
    [R.CHATS_EDIT]: { group: ChatGroup; refresh?: () => void };
    [R.CHATS_REMOVE_USERS]: { group: ChatGroup; refresh?: () => void };
    [R.CHATS_SILENCE_USERS]: { group: ChatGroup };
    [R.IMAGE_VIEWR_CHAT]: { document: { uri: string } };
    [R.GALLERY_OLD_PREVIEW_CHAT]: { document: { uri: string }; show_delete?: boolean };
  }
}

export const chatsRoutes: RouteTable = {
  [R.CHATS]: () => import('./screens/ChatsListScreen').then((file) => file.ChatsListScreen),
  [R.CHATS_CREATE]: namedBy(['is_single_chat', 'is_diffusion', 'message', 'reserved_id'], () =>
    import('./screens/ChatCreateScreen').then((file) => file.ChatCreateScreen),
  ),
  [R.CHATS_DETAIL]: namedBy(['group', 'group_id'], () =>
    import('./screens/ChatConversationScreen').then((file) => file.ChatConversationScreen),
  ),
  [R.CHATS_BOT_DETAIL]: () => import('./screens/ChatbotScreen').then((file) => file.ChatbotScreen),
  [R.IMAGE_VIEWR_CHAT]: () =>
    import('./screens/ChatImageViewer').then((file) => file.ChatImageViewer),
  [R.GALLERY_OLD_PREVIEW_CHAT]: () =>
    import('./screens/ChatMediaPreview').then((file) => file.ChatMediaPreview),
  [R.CHATS_EDIT]: namedBy(['group'], () =>
    import('./screens/ChatEditScreen').then((file) => file.ChatEditScreen),
  ),
  [R.CHATS_REMOVE_USERS]: namedBy(['group'], () =>
    import('./screens/ChatRemoveUsersScreen').then((file) => file.ChatRemoveUsersScreen),
  ),
  [R.CHATS_SILENCE_USERS]: namedBy(['group'], () =>
    import('./screens/ChatSilenceUsersScreen').then((file) => file.ChatSilenceUsersScreen),
  ),
};

/** The message threads show pictures and videos too, and must lead back to them. */
export const messageMediaRoutes = someOf(
  chatsRoutes,
  R.IMAGE_VIEWR_CHAT,
  R.GALLERY_OLD_PREVIEW_CHAT,
);
