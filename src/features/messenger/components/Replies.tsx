/*
 * Draws the replies of a thread as bubbles under one heading per day. `byDay` groups the list,
 * `Replies` walks the groups, and the id of the signed-in user decides which bubbles are drawn as
 * own. The order of the list is kept as it comes, nothing is sorted here, and both a change of
 * content and a change of layout scroll to the end.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { dateText } from '@/core/dates';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { useDay } from '@/ui/hooks/useNewDay';

import type { MessengerReply } from '../types';

import { ReplyBubble } from './ReplyBubble';

/** The replies by their days, in the order in which these come first. */
function byDay(replies: MessengerReply[]) {
  // A Map keeps its keys in the order of their first insertion, and that order becomes the order
  // of the headings. Replies of 2026-03-04, 2026-03-05 and again 2026-03-04 give two groups, the
  // first of them with two replies.
  const days = new Map<string, MessengerReply[]>();
  for (const reply of replies) {
    const day = dateText(reply.created_date, 'YYYY-MM-DD');
    days.set(day, [...(days.get(day) ?? []), reply]);
  }
  return [...days];
}

/** The talk of a thread; it moves to its end when something is added. */
export function Replies({ replies }: { replies: MessengerReply[] }) {
  const me = useSelector(({ user }: CoreState) => user.profile.id);
  // Compared with the keys of `byDay`, so it has to have their form, YYYY-MM-DD, for the heading
  // HOY to appear.
  const today = useDay();
  const area = useRef<ScrollView>(null);
  const toEnd = () => area.current?.scrollToEnd({ animated: true });
  return (
    <ScrollView
      ref={area}
      onContentSizeChange={toEnd}
      // The keyboard and a long text take room from it.
      onLayout={toEnd}
      keyboardShouldPersistTaps="handled"
      style={styles.area}
      contentContainerStyle={styles.content}
    >
      {byDay(replies).map(([day, ofDay]) => (
        <View key={day}>
          <Text accessibilityRole="header" style={styles.day}>
            {day === today ? 'HOY' : day}
          </Text>
          {ofDay.map((reply) => (
            <ReplyBubble key={reply.id} reply={reply} own={sameId(reply.user_send?.id, me)} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: ThemeColors.grayLight3 },
  content: { paddingVertical: 10 },
  day: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_11,
    ...GlobalStyles.fw_medium,
    ...GlobalStyles.text_center,
    marginVertical: 10,
    color: ThemeColors.grayDark3,
  },
});
