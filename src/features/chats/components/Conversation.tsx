/*
 * Brings the parts of an open chat together: useConversation holds the loaded messages,
 * useLiveConversation reports what happens meanwhile, and useMessageSending and useMessageActions
 * carry out what the user does. The state kept here is what several of them share: the message
 * being answered, the filter for highlighted ones and the ref by which the list is scrolled. Rows
 * get their callbacks through one settings object. The composer is left out when isBlocked says
 * so.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useSelector } from 'react-redux';

import { ChatPermissions } from '@/core/constants';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { KeyboardPage } from '@/ui/base/KeyboardPage';
import { useMay } from '@/ui/hooks/useMay';
import { MessageBubble } from '@/ui/messages/MessageBubble';
import { useNotePlayer } from '@/ui/messages/useNotePlayer';

import { isBlocked } from '../conversation';
import { chatName } from '../people';
import type { ChatGroup, ChatMessage, ShownMessage } from '../types';
import { useConversation } from '../useConversation';
import { useListedChat } from '../useListedChat';
import { useLiveConversation } from '../useLiveConversation';
import { useMessageActions } from '../useMessageActions';
import { useMessageSending } from '../useMessageSending';

import { Composer } from './Composer';
import { ConversationHeader } from './ConversationHeader';
import { ListButton } from './ListButton';
import { MessageList } from './MessageList';
import type { RowSettings } from './MessageRow';

interface Props {
  /** As it was when it was opened. */
  chat: ChatGroup;
  /** The message at which it opens. */
  anchor?: ChatMessage;
  init_message?: string;
  /** Holds a place until the first page has come. */
  show_fake_message?: boolean;
  /**
   * Besides the header's way back, this runs when useConversation fails, and the message actions
   * receive it too.
   */
  onBack: () => void;
}

/** How long new rows take to get their places, in milliseconds. */
const DRAWING = 100;

/** A conversation with everything that happens in it. */
export function Conversation({ chat, anchor, init_message, show_fake_message, onBack }: Props) {
  const { id } = chat;
  const user = useSelector((state: CoreState) => state.user.profile.id);
  // The title and the message list prefer this listed chat and fall back to the one that was
  // opened. The other parts keep to the opened one.
  const live = useListedChat(id);
  const [onlyHighlighted, setOnlyHighlighted] = useState(false);
  const [reply, setReply] = useState<ChatMessage>();

  const list = useRef<FlatList<ShownMessage>>(null);
  // The rows run from the newest to the oldest, so the end of the conversation lies at offset 0.
  const scrollToEnd = (animated: boolean) => list.current?.scrollToOffset({ offset: 0, animated });
  const toEnd = () => scrollToEnd(false);

  const talk = useConversation(id, { anchor: anchor?.id, onlyHighlighted, onFail: onBack });
  useLiveConversation({
    group: id,
    user,
    // A message that arrives while the chat is open is marked as seen at once, and the list jumps
    // to it.
    onMessage: (message) => {
      talk.markSeen(message);
      toEnd();
    },
    // The server would refuse the answer.
    onDeleted: (message) => setReply((now) => (sameId(now?.id, message) ? undefined : now)),
    onReturn: talk.catchUp,
  });
  /** The user reads on from here, not from the end of what comes. */
  const stopped = useRef<ShownMessage>(undefined);
  // The newest row is noted before the request, because afterwards newer ones stand in front of
  // it.
  const readOn = () => {
    stopped.current = talk.messages[0];
    talk.loadNewer();
  };
  // If 20 newer messages come, the noted row moves from place 0 to 20, and the list goes to 19,
  // the first one not yet read. At 0 nothing newer has come and the note is kept. The row is found
  // by identity, so a replaced object gives -1 and nothing scrolls.
  useEffect(() => {
    const place = stopped.current ? talk.messages.indexOf(stopped.current) : 0;
    if (place <= 0) return;
    // Forgotten before scrolling, so later changes to the messages do not pull the list back here.
    stopped.current = undefined;
    const index = place - 1;
    setTimeout(() => list.current?.scrollToIndex({ index, animated: false }), DRAWING);
  }, [talk.messages]);

  const { send, resend } = useMessageSending(id);

  const { note, player } = useNotePlayer();
  const { operations, windows, waits } = useMessageActions(chat, onBack);

  const can_delete_message = useMay(ChatPermissions.CAN_DELETE_MESSAGE);
  const can_share_message = useMay(ChatPermissions.CAN_SHARE_MESSAGE);
  const video_image = useSelector(({ school }: CoreState) => school.image_video_gallery);
  // Keeps the same object until one of its values changes, so the rows are not given new settings
  // at every render. A value added here must join the dependencies too, or the rows go on with an
  // old one. Answering is handled in this component, hence setReply is laid over the other
  // operations.
  const settings = useMemo<RowSettings>(
    () => ({
      user,
      operations: { ...operations, reply_message: setReply },
      resend,
      playAudio: player.play,
      pauseAudio: player.pause,
      SilenceChat: chat.im_silenced,
      show_state_message: chat.is_single_chat,
      can_delete_message,
      can_share_message,
      video_image,
    }),
    [user, operations, resend, player, chat, can_delete_message, can_share_message, video_image],
  );

  return (
    <KeyboardPage>
      <ConversationHeader
        chat={chat}
        title={chatName(live ?? chat, user)}
        waits={waits}
        onlyHighlighted={onlyHighlighted}
        onHighlighted={setOnlyHighlighted}
        onBack={onBack}
      />
      <MessageList
        ref={list}
        messages={talk.messages}
        chat={live ?? chat}
        settings={settings}
        note={note}
        above={
          <>
            {talk.hasOlder && !talk.loading && (
              <ListButton label="Cargar más" onPress={talk.loadOlder} />
            )}
            <ConnectionErrorView loading={talk.loading} show={talk.failed} action={talk.retry} />
          </>
        }
        below={
          <>
            <ConnectionErrorView loading={talk.loadingNewer} />
            {talk.hasNewer && !talk.loadingNewer && (
              <ListButton label="Hay mas mensajes abajo" onPress={readOn} />
            )}
            {show_fake_message && !talk.ready && <MessageBubble />}
          </>
        }
      />
      {!isBlocked(chat, user) && (
        <Composer
          text={init_message}
          reply={reply}
          onReplyEnd={() => setReply(undefined)}
          onSend={(draft) => {
            // Among the highlighted ones it would not be in sight, nor whether it has arrived.
            setOnlyHighlighted(false);
            // Not awaited: the list scrolls to the end while the message is still on its way.
            void send(draft);
            scrollToEnd(true);
          }}
          onWrite={toEnd}
        />
      )}
      {windows}
    </KeyboardPage>
  );
}
