import { StyleSheet, type ViewStyle } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { windowSize } from '@/platform/window';

/** What a picture takes, with its bubble, tail and avatar. */
const WIDEST_CONTENT = 290;

/** Kept free beside a bubble, so that one sees whose it is; less where a picture would not fit. */
const FREE = Math.max(0, Math.min(150, windowSize().width - WIDEST_CONTENT));

const row: ViewStyle = { flexDirection: 'row', marginHorizontal: 10, marginBottom: 10 };
const bubble: ViewStyle = { flexShrink: 1, padding: 10, borderRadius: 10 };

/** A triangle; the colour of its filled side is the bubble's. */
const tail: ViewStyle = { width: 0, height: 0, borderColor: ThemeColors.transparent };

/** The shapes of messages and comments. */
export const MessageBubbleStyles = StyleSheet.create({
  sender_wrapper: { ...row, justifyContent: 'flex-end', alignItems: 'flex-end', paddingLeft: FREE },
  receiver_wrapper: { ...row, alignItems: 'flex-end', paddingRight: FREE },
  sender_msg_wrapper: { ...bubble, borderBottomRightRadius: 0 },
  receiver_msg_wrapper: { ...bubble, borderBottomLeftRadius: 0 },
  sender_selector: { ...tail, borderTopWidth: 10, borderLeftWidth: 5 },
  receiver_selector: { ...tail, borderTopWidth: 10, borderRightWidth: 5 },
  avatar: { width: 40, height: 40, borderRadius: 20, backgroundColor: ThemeColors.grayLight2 },

  receiver_comment_msg_wrapper: { ...bubble, borderTopLeftRadius: 0 },
  receiver_comment_selector: { ...tail, borderTopWidth: 10, borderLeftWidth: 10 },
  receiver_comment_selector_wrapper: { alignSelf: 'flex-start' },
  receiver_comment_avatar_wrapper: { alignSelf: 'flex-start' },
});
