import { StyleSheet, View } from 'react-native';

import { GlobalStyles } from '../base/GlobalStyles';
import { CommentsContent } from '../comments/CommentsContent';
import { LikesContent } from '../comments/LikesContent';

import type { Thread } from './usePublicationThread';

interface Props {
  /** The state, from `usePublicationThread`. */
  thread: Pick<Thread, 'likes' | 'comments'>;
  liked?: boolean;
  onLike: () => void;
  /** The item accepts no comments, or the headquarter hides them. */
  withoutComments?: boolean;
  /** The key of the module; comments of news can be reported. */
  name_internal?: string;
}

/** Who likes an item, and what users say about it. */
export const PublicationThread = ({
  thread: { likes, comments },
  liked,
  onLike,
  withoutComments = false,
  name_internal,
}: Props) => (
  <View>
    <View style={styles.likes}>
      <LikesContent {...likes} liked={liked} likeContent={onLike} />
    </View>
    {!withoutComments && <CommentsContent {...comments} name_internal={name_internal} />}
  </View>
);

const styles = StyleSheet.create({
  likes: {
    ...GlobalStyles.border_top,
    ...GlobalStyles.border_bottom,
    marginBottom: 10,
    paddingVertical: 5,
  },
});
