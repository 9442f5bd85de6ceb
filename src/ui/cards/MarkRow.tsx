import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ShareAction, type Shareable } from '../windows/ShareAction';

import { BookmarkButton, CommentButton, LikeButton } from './MarkButtons';

interface Props {
  /** Without it there is no button to comment. */
  onComment?: () => void;
  liked?: boolean;
  /** Without it the item cannot be liked. */
  onLike?: () => void;
  /** Without it the user cannot share. */
  share?: Shareable | false;
  highlighted?: boolean;
  onHighlight: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Everything that a user can do with a publication, from the end of the line. */
export const MarkRow = ({
  onComment,
  liked,
  onLike,
  share,
  highlighted,
  onHighlight,
  style,
}: Props) => (
  <View style={[styles.row, style]}>
    {onComment && <CommentButton onPress={onComment} />}
    {onLike && <LikeButton liked={liked} onPress={onLike} />}
    {share && <ShareAction {...share} />}
    <BookmarkButton highlighted={highlighted} onPress={onHighlight} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'flex-end' } });
