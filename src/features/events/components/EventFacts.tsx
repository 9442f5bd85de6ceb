/*
 * Lays out the facts of an event from top to bottom: title, days, hours and place. Days and hours
 * are made into texts first and go in pairs to `Span`, which drops the empty ones and hands the
 * rest to `Line`. The place comes last and leads to a map if its point is known.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { openMap } from '@/core/alerts';
import { dateText, hoursText } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { normalizeSize } from '@/ui/base/normalizeSize';
import { Tap } from '@/ui/base/Tap';

import type { OpenEvent } from '../slice';

interface LineProps {
  /** Without one the line goes on with what the line above began. */
  icon?: ComponentProps<typeof FontAwesome>['name'];
  label: string;
  value: string;
}

/**
 * The box of the icon is drawn even when there is no icon, so that the labels of all lines stay in
 * one column.
 */
const Line = ({ icon, label, value }: LineProps) => (
  <View style={styles.line}>
    <View style={styles.icon}>
      {icon && <FontAwesome name={icon} size={20} color={ThemeColors.green} />}
    </View>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.text}>{value}</Text>
  </View>
);

/**
 * The icon belongs to the pair, not to one line. With both texts only the start shows it; with an
 * end alone, the end takes it over, so the pair is never left without one.
 */
interface SpanProps extends Pick<LineProps, 'icon'> {
  /**
   * An empty text stands for a moment that is not known, and its line is left out.
   */
  start: string;
  end: string;
}

/** When it begins and when it ends, as far as that is known. */
const Span = ({ icon, start, end }: SpanProps) => (
  <>
    {start !== '' && <Line icon={icon} label="Inicio" value={start} />}
    {end !== '' && <Line icon={start ? undefined : icon} label="Fin" value={end} />}
  </>
);

/**
 * The brackets mark "de" and "del" as plain words, which would otherwise be read as format
 * letters.
 */
const DAY = 'dddd DD [de] MMMM [del] YYYY';

interface Props {
  event: OpenEvent;
  /** By how much the user has enlarged the title, in points. */
  extra: number;
}

/** What, when and where. */
export function EventFacts({ event, extra }: Props) {
  // Both coordinates must be there for the place to become a tap that opens the map; if either is
  // missing or an empty text, it stays a plain line. Without a `location` nothing is drawn, even
  // if the point is known.
  const { title, date, end_date, start_time, end_time, location, latitude, longitude } = event;
  // Made once for both forms of the place, with the map and without it, so the two cannot come to
  // differ.
  const place = <Text style={styles.text}>{location}</Text>;
  return (
    <View>
      <Text
        accessibilityRole="header"
        style={[styles.title, { fontSize: normalizeSize(16 + extra) }]}
      >
        {title}
      </Text>
      <Span icon="calendar" start={dateText(date, DAY)} end={dateText(end_date, DAY)} />
      <Span
        icon="clock-o"
        start={hoursText(start_time, undefined)}
        end={hoursText(end_time, undefined)}
      />
      {Boolean(location) &&
        (latitude && longitude ? (
          <Tap
            label={`Ver en el mapa: ${location}`}
            onPress={() => void openMap(Number(latitude), Number(longitude))}
            style={styles.place}
          >
            <FontAwesome
              name="map-marker"
              size={20}
              color={ThemeColors.green}
              style={styles.icon}
            />
            {place}
            <FontAwesome name="map-o" size={20} color={ThemeColors.green} />
          </Tap>
        ) : (
          <View style={styles.place}>
            <FontAwesome
              name="map-marker"
              size={20}
              color={ThemeColors.green}
              style={styles.icon}
            />
            {place}
          </View>
        ))}
    </View>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 };

/**
 * The title has no font size here because it is set at render from `extra`: 16 points and what the
 * user has added, so an `extra` of 4 passes 20 to `normalizeSize`.
 */
const styles = StyleSheet.create({
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    marginBottom: 10,
    color: ThemeColors.grayDark2,
  },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  icon: { width: 30 },
  label: { ...text, ...GlobalStyles.fw_bold, width: normalizeSize(50) },
  text: { ...text, flex: 1, minWidth: 0 },
  place: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
});
