/*
 * Shows one thread with its replies and, where answering is allowed, a field to answer in.
 * `MessageChatScreen` checks the route, `Conversation` loads the replies and listens for new ones,
 * and `Answer` holds the text and picture being written. Replies are not passed back from
 * `Answer`: they reach the store and are shown from there. `loadAll` serves the refresh button and
 * the error view, `loadNews` the signals and answers that got lost.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { isUnsure, type Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { sameText } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import type { MediaFile } from '@/platform/gallery';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { FontAwesome } from '@/ui/base/icons';
import { KeyboardPage } from '@/ui/base/KeyboardPage';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useBusy } from '@/ui/hooks/useBusy';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { Composer } from '../components/Composer';
import { Replies } from '../components/Replies';
import * as MessengerActions from '../requests';
import { type MessengerReply, onlyReceiver, type OpenThread } from '../types';
import { useRealtime } from '../useRealtime';
import { useReplies } from '../useReplies';

const { MESSAGES, MESSAGES_CHAT } = RouteNames;

/** One message thread. A notification can open another one over it, which then begins afresh. */
export function MessageChatScreen() {
  const thread = useParams(MESSAGES_CHAT).message as OpenThread | undefined;
  const id = thread?.id;
  // Going back changes the navigation state, which may not happen while rendering, so it waits for
  // an effect. Until then a route without a thread draws nothing.
  useEffect(() => {
    if (id == null) navigateToBack();
  }, [id]);
  // The key makes React build a new `Conversation` for another id, so that text, picture and
  // thread of the former one are not carried over.
  return id == null ? null : <Conversation key={id} opened={thread!} id={id} />;
}

function Conversation({ opened, id }: { opened: OpenThread; id: Id }) {
  // A notification of the same thread knows less of it.
  const [thread] = useState(opened);
  const { name_plural, name_singular } = useModuleNames(MESSAGES);
  const me = useSelector(({ user }: CoreState) => user.profile.id);
  const { replies, loading, failed, loadAll, loadNews } = useReplies(id);
  // Behind another screen nothing would be seen of what comes.
  useRealtime(useIsFocused() ? id : undefined, loadNews);

  // Closed for a thread without a single receiver, even to its sender, and for one with blocked
  // answers to anybody but its sender. With `block_response` set by user 1, user 1 can still write
  // and user 5 cannot.
  const isClosed =
    !onlyReceiver(thread) || (thread.block_response && !sameId(thread.user_send?.id, me));

  return (
    <KeyboardPage>
      <NavbarInternal
        title={thread.title}
        onPressLeft={navigateToBack}
        item_right={<FontAwesome name="refresh" size={18} color={ThemeColors.grayDark7} />}
        rightLabel="Actualizar"
        onPressRight={loadAll}
        loading={loading}
      />
      <ConnectionErrorView
        loading={loading && replies.length === 0}
        show={failed}
        action={loadAll}
      />
      <Replies replies={replies} />
      {!isClosed && (
        <Answer thread={id} plural={name_plural} name={name_singular} onLost={loadNews} />
      )}
    </KeyboardPage>
  );
}

interface AnswerProps {
  thread: Id;
  /** What the school calls messages, and one of them. */
  plural: string;
  name: string;
  /** No answer came: the thread tells whether the message is there. */
  onLost: () => void;
}

function Answer({ thread, plural, name, onLost }: AnswerProps) {
  const { getMessagesResponse, postMessagesResponseNew } = useActions(MessengerActions);
  const me = useSelector(({ user }: CoreState) => user.profile.id);
  // Sending goes through this helper because a lost answer leaves open whether the reply arrived.
  const sendOnce = useSendOnce();
  const [body, setBody] = useState('');
  const [document, setDocument] = useState<MediaFile | null>(null);

  const [sending, send] = useBusy(async () => {
    // Spaces alone do not count as text, but a picture without text is enough.
    if (!body.trim() && !document)
      return showAlert(plural, `El ${name.toLowerCase()} es requerido`);
    // Emptied before the wait, so that the user can go on writing. The `body` of this closure
    // still holds the text that is being sent.
    setBody('');
    const answer = await sendOnce({
      send: () => postMessagesResponseNew({ main: thread, title: '', body, document }),
      ask: async () => (await getMessagesResponse(thread)) as Outcome<MessengerReply[]>,
      // The id of the new reply would only come with the answer, so it is recognised by its sender
      // and its text instead.
      find: (known) =>
        known.some((one) => sameId(one.user_send?.id, me) && sameText(one.body, body)),
    });
    // Runs before the result is judged, since in doubt the thread itself should be brought up to
    // date.
    if (isUnsure(answer)) onLost();
    // The picture is cleared only if it is still the one that was sent; one picked during the wait
    // stays. After a failure the text returns in front of what was typed since: "hola" sent and
    // "gracias" typed give "hola", a new line, "gracias".
    if (answer.status === 'success') return setDocument((now) => (now === document ? null : now));
    // Before what the user has written meanwhile.
    setBody((now) => (now ? `${body}\n${now}` : body));
    succeeded(answer, plural, `No se ha podido enviar tu ${name.toLowerCase()}`);
  });

  return (
    <Composer
      name={name}
      text={body}
      onChangeText={setBody}
      picture={document}
      onPick={setDocument}
      sending={sending}
      onSend={send}
    />
  );
}
