/*
 * Draws an event as a row: a coloured date block, the title with place and time, and an arrow at
 * the end. The whole row is a single press target that hands the event's id to the parent; it has
 * no buttons for comments, sharing or marks. It keeps no state and formats nothing, so the day,
 * its name and the time must arrive ready to show.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { lettersOn } from '../base/lettersOn';
import { Tap } from '../base/Tap';

interface Props {
  id: Id;
  day: string;
  /**
   * Held to one line in a block 70 wide with 5 of padding on each side, so a name wider than 60 is
   * cut short.
   */
  day_week: string;
  title: string;
  location: string;
  time: string;
  /** The event's colour. */
  bg_number?: string;
  /** Space under the card. */
  mb?: number;
  /**
   * Counts as seen when left out, so that just an explicit false brings the unseen style.
   */
  viewed?: boolean;
  /** The event will be published later. */
  programmed?: boolean;
  /**
   * Called with the id alone.
   */
  selectEvent: (id: Id) => void;
}

/** An event as a row of a list. */
export const CardEventList = ({
  id,
  day,
  day_week,
  title,
  location,
  time,
  bg_number = ThemeColors.green4,
  mb = 20,
  viewed = true,
  programmed = false,
  selectEvent,
}: Props) => (
  <Tap
    onPress={() => selectEvent(id)}
    style={[styles.card, { marginBottom: mb }, !viewed && GlobalStyles.active_card]}
  >
    <View style={[styles.date, { backgroundColor: bg_number }]}>
      <Text style={[styles.day, { color: lettersOn(bg_number) }]}>{day}</Text>
      <Text numberOfLines={1} style={[styles.dayName, { color: lettersOn(bg_number) }]}>
        {day_week}
      </Text>
    </View>
    <View style={styles.details}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.line}>
        <FontAwesome name="map-marker" size={22} color={ThemeColors.green} style={styles.icon} />
        <Text style={styles.text}>{location}</Text>
      </View>
      <View style={styles.line}>
        <FontAwesome name="clock-o" size={22} color={ThemeColors.green} style={styles.icon} />
        <Text style={[styles.text, { color: ThemeColors.grayDark7 }]}>{time}</Text>
      </View>
    </View>
    <View style={styles.end}>
      <FontAwesome name="arrow-circle-right" size={40} color={ThemeColors.grayLight7} />
      {programmed && (
        <View accessible accessibilityLabel="Publicación programada" style={styles.programmed}>
          <FontAwesome name="clock-o" size={25} color={ThemeColors.black30} />
        </View>
      )}
    </View>
  </Tap>
);

/**
 * The date and the end have fixed widths and the details take the rest: of 360 inside the row, 360
 * - 70 - 80 = 210 remain, or 190 within their padding. The clock of a scheduled event is placed
 * absolutely in the end column, so the arrow stays centred with or without it.
 */
const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, flexDirection: 'row' },
  date: { ...GlobalStyles.brl_10, width: 70, padding: 5 },
  day: { ...GlobalStyles.ff_roboto, fontSize: 48, lineHeight: 52 },
  dayName: { ...GlobalStyles.ff_roboto, fontSize: 13 },
  details: { flex: 1, gap: 10, padding: 10 },
  title: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_18, color: ThemeColors.grayDark2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { ...GlobalStyles.text_center, width: 25 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
  end: { ...GlobalStyles.xy_center, width: 80 },
  programmed: { position: 'absolute', top: 8, right: 10 },
});
