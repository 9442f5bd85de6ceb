/*
 * Draws a fixed row that opens the chatbot's screen, and nothing at all unless the school in the
 * store has the one id that is named below. It borrows the avatar's shape from the messenger rows
 * and fills it with the school's secondary color.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome5 } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { MessengerSingleStyles } from '@/ui/messages/MessengerSingleStyles';

/** The one school that has a chatbot. */
const SCHOOL = 175;

export const CHATBOT = 'Chatbot Nilby';

/** Leads to the school's chatbot, above the chats. */
export function ChatbotRow() {
  const { id, secondary_color } = useSelector(({ school }: CoreState) => school);
  // The id is compared as a number, so 175 and "175" both match, while an undefined id becomes NaN
  // and hides the row.
  if (Number(id) !== SCHOOL) return null;
  return (
    <Tap onPress={() => navigateTo(RouteNames.CHATS_BOT_DETAIL)} style={styles.row}>
      <View style={MessengerSingleStyles.avatar_wrapper}>
        <View
          style={[
            MessengerSingleStyles.avatar,
            GlobalStyles.xy_center,
            { backgroundColor: secondary_color },
          ]}
        >
          <FontAwesome5 name="robot" size={18} color={ThemeColors.white} />
        </View>
      </View>
      <Text style={styles.name}>{CHATBOT}</Text>
    </Tap>
  );
}

/**
 * The shared row style is spread first, so the height and padding after it win.
 */
const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, minHeight: 60, paddingHorizontal: 10 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
});
