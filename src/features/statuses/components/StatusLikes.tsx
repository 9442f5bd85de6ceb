/*
 * Puts a like button beside a line that tells who likes the status. `likesLine` makes both the
 * words and the decision whether there are more names than fit them; in that case the line can be
 * pressed and opens the full list.
 */
import { StyleSheet, Text, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { LikeButton } from '@/ui/cards/MarkButtons';

import type { ProfileStatus } from '../requests';
import { likesLine } from '../statusText';

interface Props {
  status: ProfileStatus;
  /**
   * Comes from the parent, as does the handler; nothing here remembers a press.
   */
  liked?: boolean;
  onLike: () => void;
}

/** The heart under a status, and who likes it. */
export function StatusLikes({ status, liked, onLike }: Props) {
  const { text, hasMore } = likesLine(status);
  // Made once and placed in either wrapper, so that the text looks the same whether or not it can
  // be pressed.
  const line = <Text style={styles.text}>{text}</Text>;
  // `state: true` goes along with the id, which here is that of a status.
  const openAll = () =>
    navigateTo(RouteNames.DIRECTORY_OTHERS_LIKE, { id: status.id, state: true });
  return (
    <View style={styles.likes}>
      <LikeButton liked={liked} onPress={onLike} />
      {hasMore ? (
        <Tap onPress={openAll} style={styles.line}>
          {line}
        </Tap>
      ) : (
        <View style={styles.line}>{line}</View>
      )}
    </View>
  );
}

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
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
