/*
 * Shows the selected student's grades as editable fields, grouped by division. Divisions, student
 * and number of decimals come from the store. Each keystroke builds a new set of divisions and
 * puts it back there, so the fields hold no state of their own and whoever submits the grades
 * reads the edited values from the store.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { Card } from '@/ui/cards/Card';

import { gradedItems, shownGrade, studentIn, withGrade } from '../grades';
import * as ZundaActions from '../requests';
import type { StateWithZunda } from '../slice';
import type { ZundaDivisionDetail } from '../types';

import { LabelRow } from './LabelRow';

const none = <NoContent text="No hay calificaciones" />;

/** The grades of the chosen student in each part of the period. */
export function GradeList() {
  const { setEvaluationsDetail } = useActions(ZundaActions);
  const divisions = useSelector(({ zunda }: StateWithZunda) => zunda.evaluations_detail);
  const decimals = useSelector(({ zunda }: StateWithZunda) => zunda.teacher.CantidadDecimal);
  const student = useSelector(
    ({ zunda }: StateWithZunda) => zunda.student_selected.codigo_matricula,
  );
  if (divisions.length === 0) return none;

  // An empty grade list gets the note inside a card. A student who is not found in the division
  // has no list at all, so the note is skipped and an empty list is mapped instead.
  const gradesIn = (division: ZundaDivisionDetail) => {
    const items = studentIn(division, student)?.CalPar;
    if (items?.length === 0) return <Card>{none}</Card>;
    // NombreDet serves as the React key and also tells withGrade which grade was typed, so it has
    // to be unique within a division.
    return gradedItems(items ?? []).map(({ NombreDet, EscalaDet }) => (
      <Card key={NombreDet} styles={styles.item}>
        <Text style={styles.text}>{NombreDet}</Text>
        <TextInput
          value={shownGrade(EscalaDet, decimals)}
          onChangeText={(typed) =>
            setEvaluationsDetail(withGrade(divisions, division, student, NombreDet, typed))
          }
          accessibilityLabel={`${division.name}, ${NombreDet}: nota`}
          inputMode="decimal"
          style={[styles.text, styles.grade]}
        />
      </Card>
    ));
  };
  return divisions.map((division) => (
    <View key={division.id}>
      <LabelRow label={division.name ?? ''} />
      {gradesIn(division)}
    </View>
  ));
}

/**
 * The input takes text first and grade second, so flex 0 and the width of 70 win over flex 1, and
 * the name fills the rest of the row.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
  grade: {
    ...GlobalStyles.text_center,
    flex: 0,
    width: 70,
    height: 44,
    paddingVertical: 0,
    borderBottomWidth: 1,
    borderColor: ThemeColors.outline,
  },
});
