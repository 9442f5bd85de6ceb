import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, Platform, StyleSheet, type TextInput, View } from 'react-native';

import { RouteNames } from '@/core/navigation/routeNames';
import { staysFor } from '@/core/navigation/staysFor';
import type { Id } from '@/core/server/http';

import { useStable } from '../hooks/useStable';

import { CommentField } from './CommentField';
import { CommentLink } from './CommentLink';
import { CommentThread } from './CommentThread';
import type { CommentView } from './contentComments';
import { RepliesModal } from './RepliesModal';
import { ReplySheet } from './ReplySheet';
import { useBegunComment } from './useBegunComment';
import { useReports } from './useReports';

export interface CommentsHandle {
  focusCommentInput: () => void;
  /** Opens the reply sheet for a comment. */
  setParent: (comment: CommentView) => void;
}

interface Props {
  ref?: Ref<CommentsHandle>;
  /** The item, as its `CommentSource` names it. */
  about: string;
  comments: CommentView[];
  /** Only the first two comments are given, of more than two. */
  showTwo: boolean;
  hasMoreTwo: boolean;
  hasNextComments: boolean;
  getMoreComments: () => Promise<void>;
  get_comments: () => void;
  /** The comment whose replies are shown in a window of their own. */
  content_modal?: CommentView;
  setComment: (comment: CommentView) => void;
  closeModal: () => void;
  getMoreChildComments: () => Promise<void>;
  /** Tells whether the comment was published: the text stays until it is. */
  publishComment: (text: string, parent?: Id, author?: Id) => Promise<boolean>;
  deleteComment: (comment: CommentView) => void;
  /** Called as the text grows, for screens that keep the field in view. */
  scrollToEnd?: () => void;
  /** The module's key; comments of news can be reported. */
  name_internal?: string;
  name_plural: string;
}

const MAX_LENGTH = 200;
// Lets the user see the window close.
const CLOSING = 1000;

/** A browser has no keyboard to hide: there it would only take the focus from the field. */
const hideKeyboard = () => Platform.OS !== 'web' && Keyboard.dismiss();

/** The comments under an item, and the field for a new one. */
export function CommentsContent({
  ref,
  about,
  comments,
  showTwo,
  hasMoreTwo,
  hasNextComments,
  getMoreComments,
  get_comments,
  content_modal,
  setComment,
  closeModal,
  getMoreChildComments,
  publishComment,
  deleteComment,
  scrollToEnd,
  name_internal = '',
  name_plural,
}: Props) {
  const input = useRef<TextInput>(null);
  const comment = useBegunComment(about);
  const [parent, setParent] = useState<CommentView>();
  const answer = useBegunComment(`${about} ${parent?.id}`);
  const reports = useReports({ name_internal, name_plural, get_comments });

  const reply = useStable(async (answered: CommentView) => {
    if (!content_modal) return setParent(answered);
    closeModal();
    if (await staysFor(CLOSING)) setParent(answered);
  });
  useImperativeHandle(
    ref,
    () => ({ focusCommentInput: () => input.current?.focus(), setParent: reply }),
    [reply],
  );

  const publish = async () => {
    hideKeyboard();
    if (await publishComment(comment.text)) comment.end();
  };
  const publishAnswer = async () => {
    hideKeyboard();
    if (!(await publishComment(answer.text, parent?.id, parent?.user_id))) return;
    setParent((now) => (now === parent ? undefined : now));
    answer.end();
  };

  return (
    <View style={styles.content}>
      {comments.map((one) => (
        <CommentThread
          key={one.id}
          comment={one}
          onReply={reply}
          onDelete={deleteComment}
          onMore={setComment}
          reports={name_internal === RouteNames.NEWS ? reports : undefined}
        />
      ))}
      {(hasNextComments || (hasMoreTwo && showTwo)) && (
        <CommentLink
          text={showTwo ? 'Ver todos los comentarios' : 'Cargar más comentarios'}
          onPress={getMoreComments}
        />
      )}
      <CommentField
        ref={input}
        maxLength={MAX_LENGTH}
        value={comment.text}
        onChangeText={(text) => {
          comment.write(text);
          scrollToEnd?.();
        }}
        onPublish={publish}
      />
      <RepliesModal
        comment={content_modal}
        onReply={reply}
        getMoreChildComments={getMoreChildComments}
        onClose={closeModal}
      />
      <ReplySheet
        parent={parent}
        value={answer.text}
        onChangeText={answer.write}
        onPublish={publishAnswer}
        onClose={() => setParent(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 5 } });
