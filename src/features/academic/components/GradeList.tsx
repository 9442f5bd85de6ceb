/*
 * Lists the graded items of the selected student, one division after another, each with a field in
 * which its grade can be changed. Divisions, decimals and the student come from the store, while
 * edits live with the parent: they arrive as `typed` and leave through `onType`, both under the
 * `gradeKey` of division and item. A field thus shows the typed text first and the stored grade
 * otherwise.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Input } from '@/ui/base/Input';
import { NoContent } from '@/ui/base/NoContent';
import { Card } from '@/ui/cards/Card';

import { gradedItems, gradeKey, shownGrade, studentIn, type TypedGrades } from '../grades';
import type { StateWithZunda } from '../slice';
import type { ZundaDivisionDetail } from '../types';

import { FailedDivision } from './FailedDivision';
import { LabelRow } from './LabelRow';

const none = <NoContent text="No hay calificaciones" />;

interface Props {
  typed: TypedGrades;
  /** Tells by its `gradeKey` what was typed for a grade. */
  onType: (grade: string, text: string) => void;
}

/** The grades of the chosen student in each part of the period. */
export function GradeList({ typed, onType }: Props) {
  const divisions = useSelector(({ zunda }: StateWithZunda) => zunda.evaluations_detail);
  const decimals = useSelector(({ zunda }: StateWithZunda) => zunda.teacher.CantidadDecimal);
  const student = useSelector(
    ({ zunda }: StateWithZunda) => zunda.student_selected.codigo_matricula,
  );
  // Stands after the selectors, since React needs the same hooks in the same order on each render.
  if (divisions.length === 0) return none;

  // A division without `students` is one whose loading failed before any grades were held;
  // `getEvaluationsDetail` still stores it, so that the failure can be shown in its place.
  const gradesIn = (division: ZundaDivisionDetail) => {
    if (!division.students) return <FailedDivision division={division} />;
    // Undefined when the student is not in the division, which then shows its label alone; an
    // empty `CalPar` shows the message instead.
    const items = studentIn(division, student)?.CalPar;
    if (items?.length === 0) return <Card>{none}</Card>;
    // `NombreDet` is the React key and part of the `gradeKey`, so two items of one division must
    // not share it. Stored grades are cut, not rounded: "4.567" with 1 decimal shows as "4.5".
    return gradedItems(items ?? []).map(({ NombreDet, EscalaDet }) => (
      <Card key={NombreDet} styles={styles.item}>
        <Text style={styles.text}>{NombreDet}</Text>
        <Input
          // What is typed stands as it is, or the next digit would come to another place.
          value={typed[gradeKey(division, NombreDet)] ?? shownGrade(EscalaDet, decimals)}
          onChangeText={(text) => onType(gradeKey(division, NombreDet), text)}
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
