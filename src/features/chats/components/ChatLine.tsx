/*
 * Draws one row that can be picked, for a chat or a message, and turns the line's hint for a
 * missing picture into something to show.
 */
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PickRow } from '@/ui/cards/PickRow';

import type { Line } from '../lines';

interface Props extends Omit<Line, 'key'> {
  onPress: () => void;
}

/**
 * Made once and shared by the rows. `instead` is either one of these two names or an object with
 * initials, which are passed on as they are.
 */
const stands = {
  nobody: <CachedImage source={nobodysPicture} style={StyleSheet.absoluteFill} />,
  group: <FontAwesome name="users" size={18} color={ThemeColors.white} />,
};

/** A chat or a message that the user can pick. */
export const ChatLine = ({ instead, ...row }: Props) => (
  <View style={GlobalStyles.hr_xs}>
    <PickRow {...row} instead={typeof instead === 'string' ? stands[instead] : instead.initials} />
  </View>
);
