/*
 * Last page of a booking: repeats the chosen hour, asks for a reason and sends the appointment.
 * The hour, teacher and codes come from the route's parameters, the applicant from the store. The
 * sending goes through a helper that is also told how to look the appointment up in the user's
 * list. Success opens a notice, and closing that leads back over the pages of the booking.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Input } from '@/ui/base/Input';
import { RoundedButton } from '@/ui/base/RoundedButton';
import { Spinner } from '@/ui/base/Spinner';
import { Standstill } from '@/ui/base/Standstill';
import { Card, CardText } from '@/ui/cards/Card';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import { PlatformPage } from '../components/PlatformPage';
import { refusalOf } from '../consume';
import { platformDate } from '../platformDate';
import * as ZundaActions from '../requests';
import type { StateWithZunda } from '../slice';
import type { ZundaAppointment } from '../types';

const { ZUNDA_CREATE_APPOINTMENT_RESERVE } = RouteNames;

/**
 * Shared by the visible label and the field's accessibility label, so that both read the same.
 */
const REASON = 'Motivo de la cita*';

/** The pages that lead from the list to the appointment: the child, the teacher, the hour, and this one. */
const STEPS = 4;

/** The chosen hour once more, and the reason for which the user asks for it. */
export function CreateAppointmentReserve() {
  // The rest, booking, keeps the codes for the request and the subject's name, by which isThis
  // recognizes the appointment.
  const { dataHourSelected, nombreProfesor, ...booking } = useParams(
    ZUNDA_CREATE_APPOINTMENT_RESERVE,
  );
  const { getCitationsTeacher, submitCitations } = useActions(ZundaActions);
  const user = useSelector(({ zunda }: StateWithZunda) => zunda.teacher.CodigoUsuario);
  const [reason, setReason] = useState('');
  const [isBooked, setBooked] = useState(false);
  // isBooked is never set back to false, so it is the loss of focus that hides the notice when
  // another screen comes to the front.
  const isFocused = useIsFocused();
  const backToList = useBackToBoard(STEPS);
  // The one text for the day: it is shown, sent as fechaHoraCita and compared in isThis. A format
  // given here would have to be given there too, or no appointment would match.
  const fecha = platformDate(dataHourSelected.fecha);

  const sendOnce = useSendOnce();
  // Recognizes the booking in the list without a code of its own, by state, subject, day and
  // starting hour together. With '08:00' chosen, an appointment for the same subject and day at
  // '09:00' is not this one. The reason is not compared.
  const isThis = ({ Estado, NombreAS, Fecha, HoraInicio }: ZundaAppointment) =>
    Estado === 'P' &&
    NombreAS === booking.nombreAsignatura &&
    platformDate(Fecha) === fecha &&
    HoraInicio === dataHourSelected.horaInicio;

  const sending = useSending(async (signal) => {
    if (!reason) return showAlert('Citas', 'Motivo de la cita es requerido');
    // The user's code is turned into text first and then read in base 10, so 42 and '42' both send
    // the number 42.
    const appointment = {
      codigoHorario: dataHourSelected.CodigoHorario,
      codigoProfesor: booking.codigoProfesor,
      codigoInscripcionEstudiante: booking.CodigoInscripcion,
      codigoTerceroSolicitante: parseInt(String(user), 10),
      codigoAsignatura: booking.codigoAsignatura,
      fechaHoraCita: fecha,
      descripcionTema: reason,
    };
    // The parts are functions, so nothing is requested until the helper calls them. find looks
    // through the list that ask brings for the appointment that send was to make, and both
    // requests share the signal of this sending.
    const answer = await sendOnce({
      send: () => submitCitations(appointment, signal),
      ask: () => getCitationsTeacher(signal),
      find: (appointments) => appointments.some(isThis),
    });
    // A failure leaves the page and the reason as they are for another try. Success only opens the
    // notice; the way back waits for its button.
    if (succeeded(answer, 'Citas', refusalOf(answer))) setBooked(true);
  });

  return (
    <PlatformPage title="Resumen" sending={sending}>
      <Card>
        <Text accessibilityRole="header" style={styles.heading}>
          Cita
        </Text>
        <CardText label="Fecha" value={fecha} />
        <CardText label="Hora" value={dataHourSelected.horaInicio} />
        <CardText label="Profesor" value={nombreProfesor} />
        <Text style={styles.label}>{REASON}</Text>
        <Standstill value={sending.busy}>
          <Input
            accessibilityLabel={REASON}
            placeholder="Escribe el motivo de la cita"
            placeholderTextColor={ThemeColors.grayDark7}
            autoCorrect={false}
            value={reason}
            onChangeText={setReason}
            style={styles.reason}
          />
        </Standstill>
        {sending.busy ? (
          <Spinner />
        ) : (
          <RoundedButton bold label="Reservar Cita" handleClick={sending.start} />
        )}
      </Card>
      <NoticeWindow
        visible={isBooked && isFocused}
        icon="check-circle"
        title="Reserva de cita"
        text="¡Cita confirmada con éxito!"
        buttons={[{ text: GLOBAL_STRS.CLOSE, onPress: backToList }]}
      />
    </PlatformPage>
  );
}

const styles = StyleSheet.create({
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    marginBottom: 15,
    color: ThemeColors.accent,
  },
  label: { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark7 },
  reason: {
    ...GlobalStyles.ff_roboto,
    height: 80,
    marginVertical: 15,
    paddingHorizontal: 10,
    borderRadius: 10,
    fontSize: 16,
    color: ThemeColors.grayDark2,
    backgroundColor: ThemeColors.grayLight4,
  },
});
