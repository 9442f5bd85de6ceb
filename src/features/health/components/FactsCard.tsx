/*
 * Lists what is known about a person as rows of label and value, chosen and ordered by the kind of
 * person. The rows are first built as tuples with an optional flag, and those with a false flag
 * are left out while rendering. A row whose value is missing still shows its label.
 */
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { fullName } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Card } from '@/ui/cards/Card';

import { dayStateOf, dayStates } from '../dayState';
import type { HealthReportPerson } from '../requests';

interface Props {
  person: HealthReportPerson;
  /** Students have a group, and somebody who answers for them. */
  isStudent?: boolean;
  /** One of the children of the person whose report it is. */
  isChild?: boolean;
}

/**
 * Without its third entry a fact is shown; only `false` hides it.
 */
type Fact = [label: string, value: string | undefined, isShown?: boolean];

/** Who somebody is at the school, and what the latest questionnaire says. */
export function FactsCard({ person, isChild = false, isStudent = isChild }: Props) {
  // `isStudent` follows `isChild` unless the caller sets it, so a child gets the rows of a student
  // too.
  const { identification_id, member, group, parents = [], last_poll } = person;
  const director = group?.director;
  const course: Fact = ['Grupo Academico', group?.name, isStudent];
  const place: Fact = ['Sede', member?.[0]?.headquarters?.name];
  // A child has the place before the group, everybody else the other way round. `trim` takes away
  // the line break that would be left when a director has no email.
  const facts: Fact[] = [
    ['Nombre del Estudiante', fullName(person), isChild],
    ['Identificación', identification_id],
    ...(isChild ? [place, course] : [course, place]),
    ['Acudiente', parents.map(fullName).join('\n'), isStudent && !isChild],
    ['Director de Grupo', `${fullName(director)}\n${director?.email ?? ''}`.trim(), isStudent],
    ['Ultima Encuesta', last_poll ? dayjs(last_poll.created_date).format('DD/MM/YYYY') : ''],
    ['Diligenció', fullName(last_poll?.collaborator_guardian_data), isStudent],
    ['Estado', dayStates[dayStateOf(last_poll)].text],
  ];
  // The label is also the key of its row, so it has to be unique among the facts.
  return (
    <Card styles={styles.card}>
      {facts.map(
        ([label, value, isShown = true]) =>
          isShown && (
            <View key={label} style={styles.fact}>
              <Text style={[styles.text, GlobalStyles.fw_bold]}>{`${label}: `}</Text>
              <Text style={[styles.text, styles.value]}>{value}</Text>
            </View>
          ),
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, marginTop: 0 },
  fact: { flexDirection: 'row' },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  value: { flex: 1 },
});
