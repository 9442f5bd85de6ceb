import { StyleSheet, Text, View } from 'react-native';

import { fullName } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { LikeButton } from '../cards/MarkButtons';

interface Props {
  /** Likes the item, or takes the like back; without it the names stand alone. */
  likeContent?: () => void;
  liked?: boolean;
  likes_users: string;
  /** How many there are beyond the named ones. */
  count_likes: number;
  goToMoreLikes: () => void;
}

interface Liker {
  first_name?: string;
  last_name?: string;
}

const NAMED = 3;

/** Who liked an item, in the form that the line shows. */
export const likersLine = (likers: (Liker | null | undefined)[] = []) => ({
  likes_users: likers.slice(0, NAMED).map(fullName).join(', '),
  count_likes: likers.length - NAMED,
});

/** The heart under an item, and who else liked it. */
export function LikesContent({
  likeContent,
  liked = false,
  likes_users,
  count_likes,
  goToMoreLikes,
}: Props) {
  const names = (
    <Text style={styles.text}>
      {likes_users && `Le gustó a ${likes_users}`}
      {count_likes > 0 && <Text style={styles.more}>{` y ${count_likes} más`}</Text>}
    </Text>
  );
  return (
    <View style={styles.line}>
      {likeContent && (
        <View style={styles.heart}>
          <LikeButton liked={liked} onPress={likeContent} />
        </View>
      )}
      {count_likes > 0 ? (
        <Tap onPress={goToMoreLikes} style={styles.names}>
          {names}
        </Tap>
      ) : (
        <View style={styles.names}>{names}</View>
      )}
    </View>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44 },
  heart: { marginLeft: -12 },
  names: { flex: 1, justifyContent: 'center', minHeight: 44 },
  text: { ...text, color: ThemeColors.grayDark2 },
  more: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
