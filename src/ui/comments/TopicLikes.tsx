/*
 * Draws a like button and beside it a line with the names of those who like something. When the
 * count exceeds `NAMED`, the line ends with the number of the others and can be pressed to open
 * the screen with all of them; otherwise the same line lies in a plain view.
 */
import { StyleSheet, Text, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import type { Topic } from '@/core/timeline';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { LikeButton } from '../cards/MarkButtons';

/** The likes as the timeline's server gives them: it names only some of the members. */
export interface TopicLikers {
  count_likes?: number;
  likes?: { user_like?: { first_name?: string; last_name?: string } | null }[];
}

interface Props {
  topic: Topic;
  id: Id;
  likers: TopicLikers;
  /** How the line begins. */
  lead: string;
  liked?: boolean;
  onLike: () => void;
}

/**
 * How many names `others` takes as already printed. `likes` itself is not cut to this length, so
 * the sum relies on the server naming that many.
 */
const NAMED = 3;

/** The heart under something on the timeline, and who likes it. */
export function TopicLikes({ topic, id, likers, lead, liked, onLike }: Props) {
  const { count_likes = 0, likes = [] } = likers;
  // A count of 5 gives 2, and the line ends in "y 2 personas más."; a count of 3 or less gives
  // zero or a negative number, which drops that ending and the press.
  const others = count_likes - NAMED;
  // Is `false` without likes: the row then holds only the button and an empty space.
  const line = count_likes > 0 && (
    <Text style={styles.text}>
      {lead}
      {likes.map(({ user_like }) => `${fullName(user_like)}, `).join('')}
      {others > 0 && (
        <>
          y<Text style={styles.others}>{` ${others} personas más.`}</Text>
        </>
      )}
    </Text>
  );
  const openAll = () => navigateTo(RouteNames.DIRECTORY_OTHERS_LIKE, { id, [topic]: true });
  return (
    <View style={styles.likes}>
      <LikeButton liked={liked} onPress={onLike} />
      {others > 0 ? (
        <Tap onPress={openAll} style={styles.line}>
          {line}
        </Tap>
      ) : (
        <View style={styles.line}>{line}</View>
      )}
    </View>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

const styles = StyleSheet.create({
  likes: {
    ...GlobalStyles.border_top,
    ...GlobalStyles.border_bottom,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 15,
    marginBottom: 10,
    paddingVertical: 5,
  },
  line: { flex: 1, justifyContent: 'center', minHeight: 44 },
  text: { ...text, color: ThemeColors.grayDark2 },
  others: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
