import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { openMap } from '@/core/alerts';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { normalizeSize } from '@/ui/base/normalizeSize';
import { Tap } from '@/ui/base/Tap';

import { momentsOf } from '../moments';
import type { OpenEvent } from '../slice';

interface LineProps {
  /** Without one the line goes on with what the line above began. */
  icon?: ComponentProps<typeof FontAwesome>['name'];
  label: string;
  value: string;
}

const Line = ({ icon, label, value }: LineProps) => (
  <View style={styles.line}>
    <View style={styles.icon}>
      {icon && <FontAwesome name={icon} size={20} color={ThemeColors.green} />}
    </View>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.text}>{value}</Text>
  </View>
);

const DAY = 'dddd DD [de] MMMM [del] YYYY';
const TIME = 'hh:mm a';

interface Props {
  event: OpenEvent;
  /** By how much the user has enlarged the title, in points. */
  extra: number;
}

/** What, when and where. */
export function EventFacts({ event, extra }: Props) {
  const { title, date, location, latitude, longitude } = event;
  const { start, end } = momentsOf(event);
  const text = (moment: typeof start, format: string) => (date ? moment.format(format) : '');
  const place = <Text style={styles.text}>{location}</Text>;
  return (
    <View>
      <Text
        accessibilityRole="header"
        style={[styles.title, { fontSize: normalizeSize(16 + extra) }]}
      >
        {title}
      </Text>
      <Line icon="calendar" label="Inicio" value={text(start, DAY)} />
      <Line label="Fin" value={text(end, DAY)} />
      <Line icon="clock-o" label="Inicio" value={text(start, TIME)} />
      <Line label="Fin" value={text(end, TIME)} />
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
