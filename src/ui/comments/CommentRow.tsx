/*
 * Draws one comment with its picture, author, text, date and the actions open to the user. The row
 * decides nothing about rights: a link appears if its callback is given, so callers withhold
 * onReply or onDelete to forbid the action. If the comment answers somebody, that name follows the
 * author's after a small arrow.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, nobodysPicture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';

import { CommentLink } from './CommentLink';
import type { CommentView } from './contentComments';

interface Props {
  comment: CommentView;
  /** Stands one step under the comment that it answers. */
  isReply?: boolean;
  /**
   * Gets the whole comment, not just its id, so that the caller can read the author and the names
   * from it.
   */
  onReply?: (comment: CommentView) => void;
  onDelete?: (comment: CommentView) => void;
  /** A menu at the end of the row. */
  menu?: ReactNode;
}

/**
 * Without an avatar an icon fills the same 40 by 40 box, so the texts stay in line from row to
 * row. The arrow functions on the links return what the callbacks return; with braces and no
 * return, CommentLink couldn't wait for an asynchronous callback. The date uses a twelve-hour
 * clock, so 14:07 is shown as 2:07 with its half of the day.
 */
export const CommentRow = ({ comment, isReply, onReply, onDelete, menu }: Props) => (
  <View style={[styles.row, isReply && styles.reply]}>
    {comment.avatar ? (
      <CachedImage source={comment.avatar} instead={nobodysPicture} style={styles.avatar} />
    ) : (
      <View style={[styles.avatar, GlobalStyles.xy_center]}>
        <FontAwesome name="comment" size={24} color={ThemeColors.outline} />
      </View>
    )}
    <View style={GlobalStyles.container}>
      <Text style={[styles.text, GlobalStyles.fw_bold]}>
        {comment.name}
        {comment.replyed_name && (
          <>
            {'  '}
            <FontAwesome name="caret-right" size={12} color={ThemeColors.grayDark7} />
            {`  ${comment.replyed_name}`}
          </>
        )}
      </Text>
      <Text style={styles.text}>{comment.comment}</Text>
      {comment.created_date && (
        <Text style={styles.date}>
          {dayjs(comment.created_date).format('MMMM DD YYYY, h:mm A')}
        </Text>
      )}
      {(onReply || onDelete) && (
        <View style={styles.links}>
          {onReply && <CommentLink text="Responder" onPress={() => onReply(comment)} />}
          {onDelete && (
            <CommentLink
              text="Eliminar"
              color={ThemeColors.red_2}
              onPress={() => onDelete(comment)}
            />
          )}
        </View>
      )}
    </View>
    {menu}
  </View>
);

/**
 * The 30 of `reply` is a fixed indent, not one per level, so an answer to a reply stands as far in
 * as the reply itself if both are given isReply.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingTop: 8 },
  reply: { marginLeft: 30 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 },
  date: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_11,
    marginTop: 2,
    color: ThemeColors.grayDark7,
  },
  links: { flexDirection: 'row', gap: 20 },
});
