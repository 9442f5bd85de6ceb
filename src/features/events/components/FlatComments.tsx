/*
 * Loads the comments of one event, lists them and lets the user add another. Loading and sending
 * both write to `comments`: a load replaces the list, and a sent comment is put in front of it.
 * The rows are not sorted here, so the order of the older ones is the one in which the server
 * gives them.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert, succeeded } from '@/core/alerts';
import { dateText } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Author } from '@/core/publications/types';
import { pictureOf } from '@/core/server/addresses';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { isUnsure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { Spinner } from '@/ui/base/Spinner';
import { useBusy } from '@/ui/hooks/useBusy';
import { useLoad } from '@/ui/hooks/useLoad';
import { useStable } from '@/ui/hooks/useStable';
import { AttachmentBubble } from '@/ui/messages/AttachmentBubble';
import { ThreadField } from '@/ui/messages/ThreadField';

interface EventComment {
  id: Id;
  body?: string;
  created_date?: string;
  created_by?: Author | null;
}

const { EVENTS } = RouteNames;

/** The comments of an event one below the other, the newest first, without answers to each other. */
export function FlatComments({ id, name_plural }: { id: Id; name_plural: string }) {
  const { getComments, postComments } = useActions();
  const [comments, setComments] = useState<EventComment[]>([]);
  const [comment, setComment] = useState('');
  // `load` depends on this path, so another event id makes another `load`.
  const path = `${APIRoutes.EVENTS}${id}/comment/`;

  // It must stay the same function between renders because `load` depends on it; a new one each
  // time would make a new `load` each time too.
  const report = useStable(() => showAlert(name_plural, 'No se ha podido cargar los comentarios'));
  const load = useCallback(async () => {
    const answer = await getComments(EVENTS, path);
    if (answer.status === 'success') setComments(answer.data as EventComment[]);
    // Only `fail` is reported and returned as `false`; any other status ends without a message.
    if (answer.status === 'fail') report();
    return answer.status !== 'fail';
  }, [getComments, path, report]);
  const { loading, reload } = useLoad(load);

  const [sending, send] = useBusy(async () => {
    // A comment of nothing but blanks is not sent. Other text goes out as typed, with the blanks
    // around it.
    if (!comment.trim()) return;
    const answer = await postComments(EVENTS, path, { body: comment });
    // The comment may have been saved even though the answer does not tell, so the list is loaded
    // again to show it if it was. Nothing waits for that load.
    if (isUnsure(answer)) void reload();
    if (!succeeded(answer, name_plural)) return;
    // The row is made from the server's answer, not from the typed text, because it needs the `id`
    // that serves as its key.
    setComments((now) => [answer.data as EventComment, ...now]);
    setComment((now) => (now === comment ? '' : now));
  });

  return (
    <View>
      <View style={styles.field}>
        <ThreadField value={comment} onChangeText={setComment} onSend={send} sending={sending} />
      </View>
      {loading && <Spinner />}
      {comments.map(({ id: key, body, created_by, created_date }) => (
        <AttachmentBubble
          key={key}
          message={body}
          created_by={fullName(created_by)}
          avatar={created_by?.profile?.avatar ? pictureOf(created_by.profile.avatar) : undefined}
          date={dateText(created_date, 'MMMM D YYYY, h:mm A')}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginBottom: 15 } });
