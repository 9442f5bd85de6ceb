import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';

import { isUnderWay } from './delivery';
import * as ChatsActions from './requests';
import { type SocketFrame, useLiveChat } from './useLiveChat';

interface Options {
  group: Id;
  user?: Id;
  /** A message has come into this conversation. */
  onMessage: (id: Id) => void;
  onDeleted: (id: Id) => void;
  /** The connection was lost and is back. */
  onReturn: () => void;
}

/** Keeps an open conversation, and the list of the others, up to date while it is shown. */
export function useLiveConversation({ group, user, onMessage, onDeleted, onReturn }: Options) {
  const actions = useActions(ChatsActions);

  const onFrame = (frame: SocketFrame) => {
    switch (frame.type) {
      case 'WS_INCOMMING_MESSAGE': {
        const { data } = frame;
        const isHere = sameId(data.group_chat, group);
        const isNews = !isHere && !sameId(data.created_by?.id, user);
        actions.addMessageFromWS(data, isNews);
        if (isHere) onMessage(data.id);
        if (isNews) void actions.postInteractionSocial(data.id, true, 'RECEIVED', 'messagechat');
        return;
      }
      case 'WS_RECEIVED_MESSAGE':
        return void actions.setReceivedMessageFromWS(frame.data);
      case 'WS_VIEWED_MESSAGE':
        return void actions.setViewedMessageFromWS(frame.data);
      case 'WS_DELETE_MESSAGE':
        actions.deleteChatMessageFromWS(frame.data);
        return onDeleted(frame.data.id);
      case 'WS_CONFIMATION_MESSAGE':
        // It can be meant for another device of the user; here the answer tells.
        if (!isUnderWay(frame.temp_id)) actions.removeTempMessage(frame.temp_id);
        return;
      default:
    }
  };

  useLiveChat({ onFrame, onReturn });
}
