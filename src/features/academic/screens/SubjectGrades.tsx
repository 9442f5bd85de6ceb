/*
 * Shows the grades of the selected child in one subject, for a period that can be changed. The
 * child's periods are asked for first and decide which one is shown until the user picks another.
 * The grades go through the store: the load here only reports whether it worked, and Grades is
 * given nothing. It is therefore held back until both requests are over.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Spinner } from '@/ui/base/Spinner';
import { Card, CardText } from '@/ui/cards/Card';
import { useAnswer, useLoad } from '@/ui/hooks/useLoad';

import { Container } from '../components/Container';
import { Grades } from '../components/Grades';
import { PeriodPicker } from '../components/PeriodPicker';
import { Toolbar } from '../components/Toolbar';
import * as ZundaActions from '../requests';
import type { StateWithZunda } from '../slice';

/** A child's grades in one subject, which begin with the newest period. */
export function SubjectGrades() {
  const child = useSelector(({ zunda }: StateWithZunda) => zunda.children_selected);
  const { codigo_matricula, codigo_asignatura } = child;
  // Stays undefined until the user picks a period, which tells a real choice from the default.
  const [chosen, setChosen] = useState<number>();

  const { getCalificationsMatter, getPeriods } = useActions(ZundaActions);
  const askPeriods = useCallback(
    () => getPeriods(codigo_matricula),
    [codigo_matricula, getPeriods],
  );
  const { data: periods = [], loading: isDeciding } = useAnswer(askPeriods);
  // The user's choice wins over the newest period. Periods 1, 2 and 3 give 3. The 1 in the call
  // covers an empty list, for which Math.max alone would return -Infinity.
  const periodo = chosen ?? Math.max(1, ...periods);

  // Until the periods arrive, periodo is 1, so this begins as a load of period 1. It becomes a new
  // function when the newest period turns out to be another, or when the user picks one.
  const load = useCallback(
    async () => (await getCalificationsMatter({ codigo_asignatura, periodo })).status === 'success',
    [codigo_asignatura, getCalificationsMatter, periodo],
  );
  const { loading, failed, reload } = useLoad(load);
  const isComing = loading || isDeciding;

  return (
    <Container>
      <Toolbar label="Asignatura" />
      <Card>
        <CardText label="Nombre" value={child.nombre || 'Nombre del Estudiante'} />
        <CardText label="Grupo" value={child.codigo_inscripcion || 'Nombre del grupo'} />
        <Text style={styles.label}>Periodo</Text>
        {isDeciding ? <Spinner /> : <PeriodPicker period={periodo} onChoose={setChosen} />}
      </Card>
      {/* Until then the store can hold those of another subject or period. */}
      {isComing && <Spinner style={GlobalStyles.mt_20} />}
      {!isComing && !failed && <Grades />}
      <ConnectionErrorView show={!isComing && failed} action={reload} />
    </Container>
  );
}

const styles = StyleSheet.create({
  label: { ...GlobalStyles.ff_roboto, marginBottom: 8, color: ThemeColors.grayDark7 },
});
