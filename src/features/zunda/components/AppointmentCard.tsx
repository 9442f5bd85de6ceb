/*
 * Draws one appointment as a pressable card with its state, subject, applicant and time. The state
 * code picks a label and a colour from a table, and missing values fall back to placeholder texts
 * or blanks, so an incomplete record still gives a full card.
 */
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Card, CardText } from '@/ui/cards/Card';

import type { ZundaAppointment } from '../types';

/**
 * A code that is not listed here finds no entry: the card then shows no label and a grey square.
 */
const states: Record<string, { label: string; color: string }> = {
  P: { label: 'PENDIENTE', color: 'orange' },
  F: { label: 'FINALIZADA', color: 'green' },
  C: { label: 'CANCELADA', color: 'red' },
};

/**
 * The null matters: dayjs reads undefined as the current moment, so a missing date would otherwise
 * appear as today. Null is invalid and gives an empty text.
 */
const dayOf = (date?: string) =>
  dayjs(date ?? null).isValid() ? dayjs(date).format('YYYY-MM-DD') : '';

interface Props {
  appointment: ZundaAppointment;
  onPress: () => void;
}

/** An appointment in a list, with its state. */
export function AppointmentCard({ appointment, onPress }: Props) {
  const { NombreAS, NombreSolicitante, Fecha, HoraInicio = '', Estado = '' } = appointment;
  const state = states[Estado];
  return (
    <Card handleClick={onPress}>
      <View style={styles.state}>
        <Text style={styles.label}>{state?.label}</Text>
        <FontAwesome name="square" size={20} color={state?.color ?? ThemeColors.grayLight7} />
      </View>
      <CardText label="Materia" value={NombreAS || 'Nombre de la Materia'} />
      <CardText label="Solicitante" value={NombreSolicitante || 'Nombre del Solicitante'} />
      <CardText noBorder noBottom label="Fecha" value={`${dayOf(Fecha)} ${HoraInicio}`} />
    </Card>
  );
}

const styles = StyleSheet.create({
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    marginBottom: 15,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderColor: ThemeColors.grayLight7,
  },
  label: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
});
