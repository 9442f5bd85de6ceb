/*
 * Shows the appointment given in the route's parameters and, to a teacher, offers to close it
 * while its state is 'P'. The screen owns the observation and the sending; the closing part only
 * draws them and reports what is typed. A press on the button starts the sending, which stops at
 * an empty observation, otherwise sends the request and leaves the screen once that has succeeded.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { showAlert, succeeded } from '@/core/alerts';
import { ZundaPermissions } from '@/core/constants';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Input } from '@/ui/base/Input';
import { RoundedButton } from '@/ui/base/RoundedButton';
import { Spinner } from '@/ui/base/Spinner';
import { Standstill } from '@/ui/base/Standstill';
import { Card, CardText } from '@/ui/cards/Card';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useMay } from '@/ui/hooks/useMay';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { type Sending, useSending } from '@/ui/publishing/useSending';

import { Container } from '../components/Container';
import { Toolbar } from '../components/Toolbar';
import { refusalOf } from '../consume';
import { platformDate } from '../platformDate';
import * as ZundaActions from '../requests';

/** In English, unlike the app's other dates. */
const longDate = (date?: string) => platformDate(date, 'dddd, MMMM D, YYYY h:mm A', 'en');

/** One appointment, which a teacher closes with an observation. */
export function AppointmentDetail() {
  const { cita } = useParams(RouteNames.ZUNDA_CITATIONS_DETAIL);
  const isTeacher = useMay(ZundaPermissions.CAN_BE_TEACHER);
  const { finishCitation } = useActions(ZundaActions);
  const [observation, setObservation] = useState('');
  const leave = useWayBack();

  const sending = useSending(async (signal) => {
    // The return ends the attempt before any request goes out. Only an empty string is held back
    // here, since the text is not trimmed: a single space counts as an observation.
    if (!observation) return showAlert('Citas', 'Observación es requerido');
    const answer = await finishCitation(cita.CodigoCita, observation, signal);
    // After a refusal the screen stays open and the observation remains in the state, so the user
    // can press again without retyping it.
    if (!succeeded(answer, 'Citas', refusalOf(answer))) return;
    leave();
  });

  // This has to stay below the other hooks, as React needs the same hooks in the same order at
  // each render. Nothing above reads a field of cita outside the sending's callback, so a missing
  // appointment gets this far.
  if (!useIsGiven(cita)) return null;
  // Both conditions count: a teacher whose appointment has another state than 'P' sees just the
  // four rows, as does a user who is no teacher. The toolbar then gets no sending either.
  const closes = isTeacher && cita.Estado === 'P';
  return (
    <Container>
      <Card styles={styles.card}>
        <Toolbar intoCard border label="Citas" sending={closes ? sending : undefined} />
        <CardText label="Materia" value={cita.NombreAS} />
        <CardText label="Solicitante" value={cita.NombreSolicitante} />
        <CardText label="Fecha" value={longDate(cita.Fecha)} />
        <CardText noBorder noBottom label="Tema" value={cita.Tema} />
        {closes && (
          <Closing observation={observation} onChange={setObservation} sending={sending} />
        )}
      </Card>
    </Container>
  );
}

interface ClosingProps {
  observation: string;
  onChange: (observation: string) => void;
  sending: Sending;
}

/**
 * While the request runs, the spinner takes the place of the button, so no second press can come
 * from here. The field stays mounted inside Standstill, and its text lives in the parent.
 */
const Closing = ({ observation, onChange, sending }: ClosingProps) => (
  <>
    <Text accessibilityRole="header" style={styles.heading}>
      Observaciones
    </Text>
    <Standstill value={sending.busy}>
      <Input
        multiline
        numberOfLines={4}
        accessibilityLabel="Observaciones"
        placeholder="Observaciones de la cita..."
        placeholderTextColor={ThemeColors.grayDark7}
        value={observation}
        onChangeText={onChange}
        style={styles.observation}
      />
    </Standstill>
    {sending.busy ? (
      <Spinner />
    ) : (
      <RoundedButton bold label="Finalizar Cita" handleClick={sending.start} />
    )}
  </>
);

const styles = StyleSheet.create({
  card: { marginVertical: 20 },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    marginTop: 20,
    color: ThemeColors.grayDark2,
  },
  observation: {
    ...GlobalStyles.ff_roboto,
    height: 100,
    marginVertical: 15,
    padding: 10,
    borderRadius: 10,
    fontSize: 16,
    textAlignVertical: 'top',
    color: ThemeColors.grayDark2,
    backgroundColor: ThemeColors.grayLight4,
  },
});
