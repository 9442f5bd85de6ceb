/*
 * Turns the meeting data of an event into buttons that open its links, with the Zoom password
 * below them. Without a single link nothing is drawn, not even the password.
 */
import { StyleSheet, Text, View } from 'react-native';

import { openLink } from '@/core/alerts';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

import type { OpenEvent } from '../slice';

/** The ways into the meetings of an event. */
export function MeetingLinks({ event }: { event: OpenEvent }) {
  const { zoom_info, teams_info, google_calendar_info } = event;
  // The keys are both the button texts and the React keys, so they must differ from each other.
  // Their order here is the order on the screen.
  const links = {
    'Comenzar reunión zoom': zoom_info?.start_url,
    'Entrar a zoom': zoom_info?.join_url,
    'Entrar a teams': teams_info?.joinUrl,
    'Entrar a meet': google_calendar_info?.uri,
  };
  // The type guard tells TypeScript that the addresses left are strings; missing and empty ones
  // drop out here.
  const given = Object.entries(links).filter((link): link is [string, string] => Boolean(link[1]));
  if (given.length === 0) return null;
  return (
    <View style={styles.links}>
      {given.map(([label, address]) => (
        <Tap key={label} onPress={() => void openLink(address)} style={styles.link}>
          <Text style={styles.label}>{label}</Text>
        </Tap>
      ))}
      {Boolean(zoom_info?.password) && (
        <Text style={styles.password}>{`Contraeña Zoom: ${zoom_info!.password}`}</Text>
      )}
    </View>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13 };

const styles = StyleSheet.create({
  links: { alignItems: 'flex-start', gap: 10 },
  link: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 22,
    backgroundColor: ThemeColors.accent,
  },
  label: { ...text, color: ThemeColors.white },
  password: { ...text, color: ThemeColors.grayDark2 },
});
