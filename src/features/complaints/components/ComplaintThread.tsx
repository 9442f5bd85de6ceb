/*
 * Shows the comments on a complaint, with a field for a new one unless the complaint is closed. A
 * new comment goes through `sendOnce`; success clears the field and calls `reload`, and the thread
 * draws whatever comments its props then hold. When the outcome is uncertain, the comments are
 * fetched again without waiting.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { succeeded } from '@/core/alerts';
import { ComplaintPermissions } from '@/core/constants';
import { dateText } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { isUnsure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameText } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { TickRow } from '@/ui/fields/TickRow';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import { AttachmentBubble } from '@/ui/messages/AttachmentBubble';
import { ThreadField } from '@/ui/messages/ThreadField';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import * as ComplaintsActions from '../requests';
import type { ComplaintComment } from '../requests';

interface Props {
  id: Id;
  name_plural: string;
  /** Nothing more can be said about the complaint. */
  closed: boolean;
  comments: ComplaintComment[];
  /**
   * Awaited after a comment has gone out, as part of the same send.
   */
  reload: () => Promise<void>;
}

/** What whoever filed a complaint and the school say to each other about it. */
export const ComplaintThread = (thread: Props) => (
  <View style={styles.thread}>
    {thread.closed ? (
      <Text accessibilityRole="header" style={styles.heading}>
        Comentarios
      </Text>
    ) : (
      <NewComment {...thread} />
    )}
    {thread.comments.map(({ id, body, file, is_owner, created_date, require_response }) => (
      <AttachmentBubble
        key={id}
        sender={is_owner}
        message={body}
        file={file}
        created_by={is_owner ? 'Usuario' : 'Administrador'}
        date={dateText(created_date, 'MMMM D YYYY, h:mm A')}
        require_response={Boolean(require_response)}
        bg={is_owner ? ThemeColors.white : ThemeColors.green3}
      />
    ))}
  </View>
);

function NewComment({ id, name_plural, reload }: Omit<Props, 'closed' | 'comments'>) {
  const { getComplaintsComments, postComments } = useActions(ComplaintsActions);
  // The tick that asks for an answer is for those who administer complaints; for others `required`
  // stays false and 0 is sent.
  const isAdmin = useMay(ComplaintPermissions.CAN_ADMIN_COMPLAINT);
  const [body, setBody] = useState('');
  const [required, setRequired] = useState(false);

  const sendOnce = useSendOnce();
  const [sending, send] = useBusy(async () => {
    // Spaces alone are not sent, though a real text goes out untrimmed.
    if (!body.trim()) return;
    const path = `${APIRoutes.COMPLAINTS}${id}/comments/`;
    const comment = { body, require_response: required ? 1 : 0 } as const;
    // `find` tells whether the comment is already on the server: one of the user's own with the
    // same text. Another person's equal text does not count.
    const answer = await sendOnce({
      send: () => postComments(RouteNames.COMPLAINTS, path, comment),
      ask: () => getComplaintsComments(id),
      find: ({ results }) => results.some((one) => one.is_owner && sameText(one.body, body)),
    });
    // Where only the answer was lost, the thread shows that it is there; should that fail too, what was
    // written must stay.
    if (isUnsure(answer)) void getComplaintsComments(id);
    // A failure ends here, with the text still in the field.
    if (!succeeded(answer, name_plural)) return;
    // Clears the field if it still holds what was sent. Sending 'Hola' and typing 'Hola, gracias'
    // meanwhile keeps the longer text, since `body` is the value from when the send began.
    setBody((now) => (now === body ? '' : now));
    await reload();
  });

  return (
    <>
      {isAdmin && (
        <TickRow
          label="Requerida respuesta"
          checked={required}
          onPress={() => setRequired(!required)}
        />
      )}
      <ThreadField
        autoCorrect
        value={body}
        onChangeText={setBody}
        onSend={() => void send()}
        sending={sending}
      />
    </>
  );
}

const styles = StyleSheet.create({
  thread: { gap: 12 },
  heading: {
    ...GlobalStyles.border_top,
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    paddingTop: 15,
    color: ThemeColors.grayDark2,
  },
});
