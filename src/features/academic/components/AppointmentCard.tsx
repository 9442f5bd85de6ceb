/*
 * Shows one appointment as a card to press, with its state, subject, applicant and time. A missing
 * or empty name gives way to a fixed text.
 */
import { Card, CardText } from '@/ui/cards/Card';

import { platformDate } from '../platformDate';
import type { ZundaAppointment } from '../types';

import { StateMark } from './StateMark';

/**
 * Keyed by the platform's `Estado`. A code that is not here finds nothing, and spreading that
 * gives `StateMark` no label or color.
 */
const states: Record<string, { label: string; color: string }> = {
  P: { label: 'PENDIENTE', color: 'orange' },
  F: { label: 'FINALIZADA', color: 'green' },
  C: { label: 'CANCELADA', color: 'red' },
};

interface Props {
  appointment: ZundaAppointment;
  onPress: () => void;
}

/** An appointment in a list, with its state. */
export function AppointmentCard({ appointment, onPress }: Props) {
  const { NombreAS, NombreSolicitante, Fecha, HoraInicio = '', Estado = '' } = appointment;
  return (
    <Card handleClick={onPress}>
      <StateMark {...states[Estado]} />
      <CardText label="Materia" value={NombreAS || 'Nombre de la Materia'} />
      <CardText label="Solicitante" value={NombreSolicitante || 'Nombre del Solicitante'} />
      <CardText noBorder noBottom label="Fecha" value={`${platformDate(Fecha)} ${HoraInicio}`} />
    </Card>
  );
}
