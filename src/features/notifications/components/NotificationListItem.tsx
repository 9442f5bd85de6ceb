/*
 * Draws one notification as a row that works in two modes. Normally a tap opens it; while several
 * are being chosen, the row acts as a checkbox and a tap ticks it. The row keeps no state: both
 * modes report the id to the parent, which sends back the new `selected` and `viewed`.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { elapsedSince } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { TickIcon } from '@/ui/fields/TickRow';
import { MessengerSingleStyles } from '@/ui/messages/MessengerSingleStyles';

interface Props {
  /**
   * Handed back to both callbacks, so the parent can share one pair of functions among the rows
   * and `memo` can skip those that did not change.
   */
  id: Id;
  /**
   * The defaults for this and `msg` replace only undefined; an empty string is shown as it is.
   */
  name?: string;
  msg?: string;
  date?: string;
  /**
   * Counts as true when left out, so a row stands out only on an explicit false. That changes
   * three things together: the background, the weight of the name and the check mark.
   */
  viewed?: boolean;
  /** The user is choosing several: a tap then ticks the row. */
  selecting: boolean;
  /**
   * Has no visible effect unless `selecting` is true.
   */
  selected: boolean;
  /**
   * Reached by a tap outside choosing only.
   */
  onPress: (id: Id) => void;
  /**
   * A long press calls this in both modes, which lets the parent begin choosing with the row that
   * was held.
   */
  onSelect: (id: Id) => void;
}

/** A notification in the list; one that the user has not seen stands out. */
export const NotificationListItem = memo(function NotificationListItem({
  id,
  name = 'Sin título',
  msg = '---',
  date,
  viewed = true,
  selecting,
  selected,
  onPress,
  onSelect,
}: Props) {
  // The role and the checked state switch together with the tap, so a screen reader announces what
  // the tap will do.
  return (
    <Tap
      role={selecting ? 'checkbox' : 'button'}
      state={selecting ? { checked: selected } : undefined}
      onPress={() => (selecting ? onSelect(id) : onPress(id))}
      onLongPress={() => onSelect(id)}
      style={[styles.row, !viewed && styles.unseen]}
    >
      {selecting && <TickIcon checked={selected} />}
      <View style={MessengerSingleStyles.avatar_wrapper}>
        <CachedImage source={nobodysPicture} style={MessengerSingleStyles.avatar} />
      </View>
      <View style={GlobalStyles.container}>
        <Text numberOfLines={2} style={[styles.title, !viewed && GlobalStyles.fw_bold]}>
          {name}
        </Text>
        <Text numberOfLines={2} style={styles.text}>
          {msg}
        </Text>
      </View>
      <View style={styles.right}>
        {viewed && (
          <FontAwesome
            accessibilityRole="image"
            accessibilityLabel="Vista"
            name="check"
            size={14}
            color={ThemeColors.grayDark7}
          />
        )}
        <Text style={styles.time}>{elapsedSince(date)}</Text>
      </View>
    </Tap>
  );
});

const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark8 };

const styles = StyleSheet.create({
  row: {
    ...GlobalStyles.list_row,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 15,
    backgroundColor: ThemeColors.white,
  },
  unseen: { backgroundColor: ThemeColors.grayLight6 },
  title: { ...text, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 },
  text: { ...text, ...GlobalStyles.fz_11 },
  right: { ...MessengerSingleStyles.section_right, alignItems: 'flex-end', gap: 5 },
  time: { ...text, ...GlobalStyles.fz_10, ...GlobalStyles.text_right },
});
