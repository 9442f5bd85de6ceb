/*
 * Draws one or two captioned icons that tell how a guest stands towards an event. The guest's
 * flags are turned into a key of `marks`, and that key settles the icon, its color and the words
 * for screen readers.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';

import type { EventGuest } from '../requests';

const marks = {
  yes: { label: 'Sí', name: 'check', color: ThemeColors.green_2 },
  no: { label: 'No', name: 'close', color: ThemeColors.red },
  open: { label: 'Sin respuesta', name: 'question', color: ThemeColors.grayDark7 },
} as const;

interface MarkProps {
  text: string;
  mark: keyof typeof marks;
}

function Mark({ text, mark }: MarkProps) {
  // The label is split off because it is read aloud; name and color go to the icon as its props.
  const { label, ...icon } = marks[mark];
  return (
    <View style={styles.mark}>
      <Text style={styles.text}>{text}</Text>
      <FontAwesome {...icon} size={15} accessibilityRole="image" accessibilityLabel={label} />
    </View>
  );
}

interface Props {
  guest: EventGuest;
  /** Also tells who was seen at the door. */
  withAttendance: boolean;
}

/** What a guest has answered, and whether he came. */
export function GuestMarks({ guest, withAttendance }: Props) {
  // A false `status` can also mean silence, so this counts only once `status_answered` is set:
  // without it the guest is shown as `open`, whatever `status` holds.
  const answer = guest.status ? 'yes' : 'no';
  return (
    <View style={styles.line}>
      <Mark text="Confirmación" mark={guest.status_answered ? answer : 'open'} />
      {withAttendance && <Mark text="Asistencia" mark={guest.assisted ? 'yes' : 'no'} />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_11, color: ThemeColors.grayDark7 },
});
