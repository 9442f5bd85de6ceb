/*
 * Draws one comment and below it the replies that the caller has loaded for it. The window keeps
 * no state: `comment` alone decides whether it is open, so the caller closes it by clearing that
 * prop in `onClose`. A reply marked `comment_four` gets no `onReply`, and the link for more shows
 * only while `has_more` is set.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';

import { PageModal } from '../windows/PageModal';

import { CommentLink } from './CommentLink';
import { CommentRow } from './CommentRow';
import type { CommentView } from './contentComments';

interface Props {
  /** The comment whose replies are shown; without one the window is closed. */
  comment?: CommentView;
  onReply: (comment: CommentView) => void;
  /**
   * Takes no page number, as the caller counts the pages. New replies show once it passes a
   * `comment` with longer `childrens`.
   */
  getMoreChildComments: () => Promise<void>;
  onClose: () => void;
}

/** One comment with all the replies to it. */
export const RepliesModal = ({ comment, onReply, getMoreChildComments, onClose }: Props) => (
  <PageModal label="Respuestas" visible={Boolean(comment)} onClose={onClose}>
    <View style={styles.top}>
      <CommentLink text={GLOBAL_STRS.CLOSE} onPress={onClose} />
    </View>
    <ScrollView contentContainerStyle={styles.replies}>
      {comment && <CommentRow comment={comment} onReply={onReply} />}
      {comment?.childrens?.map((reply) => (
        <CommentRow
          key={reply.id}
          isReply
          comment={reply}
          onReply={reply.comment_four ? undefined : onReply}
        />
      ))}
      {comment?.has_more && <CommentLink text="Mostrar Más" onPress={getMoreChildComments} />}
    </ScrollView>
  </PageModal>
);

const styles = StyleSheet.create({
  top: { alignItems: 'flex-end', paddingHorizontal: 15, paddingVertical: 5 },
  replies: { paddingHorizontal: 15, paddingBottom: 20 },
});
