/*
 * Shows one conversation from the route's params, which hold the whole chat or only its id. The
 * outer component keys the inner one by chat and message, so another target starts with fresh
 * state. The inner one fetches the chat if only an id came, and shows the connection view until it
 * is there.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { succeeded } from '@/core/alerts';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { push } from '@/platform/push';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { useLoad } from '@/ui/hooks/useLoad';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { MessageBubble } from '@/ui/messages/MessageBubble';
import { DetailPage } from '@/ui/publications/DetailPage';

import { Conversation } from '../components/Conversation';
import * as ChatsActions from '../requests';

const { CHATS_DETAIL } = RouteNames;

type Opened = ParamsOf<typeof CHATS_DETAIL>;

/** One conversation; another one, or another message of it, that is opened over it takes its place. */
export function ChatConversationScreen() {
  const opened = useParams(CHATS_DETAIL);
  const { group, group_id, message } = opened;
  return <Opening key={`${group?.id ?? group_id} ${message?.id}`} {...opened} />;
}

function Opening({ group, group_id, message, ...opened }: Opened) {
  const { getChatsGroup } = useActions(ChatsActions);
  // Reads `group` on the first render only; a later one gets in because the key above mounts this
  // component anew.
  const [chat, setChat] = useState(group);
  const leave = useWayBack();

  const fetchChat = useCallback(async () => {
    // True without a request: either the chat is already here, or there is no id to ask for and
    // the effect below goes back.
    if (group || group_id === undefined) return true;
    const answer = await getChatsGroup(group_id);
    if (!succeeded(answer, 'Mensajes')) return false;
    setChat(answer.data);
    return true;
  }, [group, group_id, getChatsGroup]);
  const { loading } = useLoad(fetchChat);

  // An effect event sees the current props without being a dependency, so the effect can run on
  // mount alone and not each time `leave` changes.
  const open = useEffectEvent(() => {
    push.clearShown();
    if (!group && group_id === undefined) leave();
  });
  useEffect(() => open(), []);

  if (chat) return <Conversation chat={chat} anchor={message} onBack={leave} {...opened} />;
  return (
    <DetailPage title="" onBack={leave}>
      <ConnectionErrorView loading={loading} />
      {loading && opened.show_fake_message && <MessageBubble />}
    </DetailPage>
  );
}
