import { useCallback, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { showAlert, succeeded } from '@/core/alerts';
import { dayjs } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Author } from '@/core/publications/types';
import { pictureOf } from '@/core/server/addresses';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Spinner } from '@/ui/base/Spinner';
import { Tap } from '@/ui/base/Tap';
import { useBusy } from '@/ui/hooks/useBusy';
import { useLoad } from '@/ui/hooks/useLoad';
import { useStable } from '@/ui/hooks/useStable';
import { AttachmentBubble } from '@/ui/messages/AttachmentBubble';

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
  const path = `${APIRoutes.EVENTS}${id}/comment/`;

  const report = useStable(() => showAlert(name_plural, 'No se ha podido cargar los comentarios'));
  const load = useCallback(async () => {
    const answer = await getComments(EVENTS, path);
    if (answer.status === 'success') setComments(answer.data as EventComment[]);
    if (answer.status === 'fail') report();
    return answer.status !== 'fail';
  }, [getComments, path, report]);
  const { loading } = useLoad(load);

  const [sending, send] = useBusy(async () => {
    if (!comment.trim()) return;
    const answer = await postComments(EVENTS, path, { body: comment });
    if (!succeeded(answer, name_plural)) return;
    setComments((now) => [answer.data as EventComment, ...now]);
    setComment((now) => (now === comment ? '' : now));
  });

  return (
    <View>
      <View style={styles.box}>
        <FontAwesome name="comment-o" size={20} color={ThemeColors.green} />
        <TextInput
          multiline
          autoCorrect={false}
          autoCapitalize="none"
          accessibilityLabel="Añade un comentario"
          placeholder="Añade un comentario"
          placeholderTextColor={ThemeColors.grayDark7}
          value={comment}
          onChangeText={setComment}
          style={styles.input}
        />
        {sending ? (
          <Spinner style={styles.send} />
        ) : (
          <Tap onPress={send} style={styles.send}>
            <Text style={styles.sendText}>Enviar</Text>
          </Tap>
        )}
      </View>
      {loading && <Spinner />}
      {comments.map(({ id: key, body, created_by, created_date }) => (
        <AttachmentBubble
          key={key}
          message={body}
          created_by={fullName(created_by)}
          avatar={created_by?.profile?.avatar ? pictureOf(created_by.profile.avatar) : undefined}
          date={dayjs(created_date).format('MMMM D YYYY, h:mm A')}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...GlobalStyles.border_round,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 15,
    paddingLeft: 12,
  },
  input: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingVertical: 12,
    color: ThemeColors.grayDark2,
  },
  send: { ...GlobalStyles.xy_center, minWidth: 70, minHeight: 44 },
  sendText: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
  },
});
