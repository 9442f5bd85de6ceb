/*
 * Draws the read-only facts of an appointment: a heading, then a bordered box with subject, day
 * and hours, place and place detail. The caller's children land between the hours and the place,
 * so controls that concern the hours stand beside them. An appointment extends Slot, which is why
 * it is passed whole to the line that prints day and hours. Nothing here keeps state or sends
 * requests; the output depends on the props alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import type { Appointment } from './requests';
import { dayOf, hoursOf, type Slot } from './slots';

/**
 * Takes a plain string, not nested elements. The header role lets a screen reader announce it as a
 * heading.
 */
export const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

/** A day and its hours. */
export const SlotLine = ({ slot, between }: { slot: Slot; between?: string }) => (
  <View style={styles.line}>
    <Text style={styles.text}>{dayOf(slot)}</Text>
    <Text style={styles.text}>{hoursOf(slot, between)}</Text>
  </View>
);

interface Props {
  /**
   * Subject, place and detail are optional in it; a missing one leaves its caption with an empty
   * text below.
   */
  appointment: Appointment;
  /** Stands between the two hours. */
  between?: string;
  /** What can be done about the hours. */
  children?: ReactNode;
}

/** What an appointment is about, when it is and where. */
export function AppointmentFacts({ appointment, between, children }: Props) {
  // The coordinates only decide whether the marker is drawn; they are never printed. Both must be
  // truthy, so null or an empty string in either hides it. The Boolean around them matters: a bare
  // 0 or '' would become a child of a View, and React Native accepts text only inside Text.
  const { subject, place, place_detail, latitude, longitude } = appointment;
  return (
    <View>
      <Heading>Detalles de la Cita</Heading>
      <View style={styles.facts}>
        <View>
          <FieldCaption>Asunto:</FieldCaption>
          <Text style={styles.text}>{subject}</Text>
        </View>
        <View>
          <FieldCaption>Fecha y Hora:</FieldCaption>
          <SlotLine slot={appointment} between={between} />
        </View>
        {children}
        <View>
          <FieldCaption>Lugar:</FieldCaption>
          <View style={styles.line}>
            <Text style={[styles.text, GlobalStyles.container]}>{place}</Text>
            {Boolean(latitude && longitude) && (
              <FontAwesome name="map-marker" size={20} color={ThemeColors.accent} />
            )}
          </View>
        </View>
        <View>
          <FieldCaption>Detalles de la cita:</FieldCaption>
          <Text style={styles.text}>{place_detail}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    marginVertical: 10,
    color: ThemeColors.grayDark2,
  },
  facts: {
    gap: 15,
    padding: 15,
    borderWidth: 1,
    borderColor: ThemeColors.grayLight1,
    borderRadius: 10,
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 5 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
