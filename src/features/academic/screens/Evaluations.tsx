/*
 * Lets a teacher pick a period, then one of its divisions, and lists the students of that division
 * with their grades. The period hook reports on the loading of the period, while the divisions and
 * their details come from the store and are matched by id. From these two sources the screen works
 * out whether to show the waiting row, an error, the list or the empty text. Pressing a student
 * puts him in the store and opens his own page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { Spinner } from '@/ui/base/Spinner';
import { Card } from '@/ui/cards/Card';

import { Container } from '../components/Container';
import { Dropdown } from '../components/Dropdown';
import { FailedDivision } from '../components/FailedDivision';
import { LabelRow } from '../components/LabelRow';
import { PeriodPicker } from '../components/PeriodPicker';
import { SearchField } from '../components/SearchField';
import { SubjectHeaderCard } from '../components/SubjectHeaderCard';
import { Toolbar } from '../components/Toolbar';
import * as ZundaActions from '../requests';
import { shortName } from '../shortName';
import type { StateWithZunda } from '../slice';
import type { ZundaDivisionStudent } from '../types';
import { usePeriod } from '../usePeriod';
import { useStudentSearch } from '../useStudentSearch';

/**
 * Applies both to the rows and to the name that goes into the store with the selected student.
 */
const LONGEST_NAME = 25;
/**
 * Keeps one line in the dropdown that tells the user to pick a period first, for as long as there
 * are no divisions.
 */
const NO_DIVISION = [{ id: 0, label: 'Seleccionar Periodo' }];
/**
 * One shared array, so the search gets the same reference on each render without students; a
 * literal in the call would be a new array each time.
 */
const NOBODY: never[] = [];

/** The students of the subject with their grades in a part of a period. */
export function Evaluations() {
  const { clearEvaluations, setStudentSelected } = useActions(ZundaActions);
  const evaluations = useSelector(({ zunda }: StateWithZunda) => zunda.evaluations);
  const details = useSelector(({ zunda }: StateWithZunda) => zunda.evaluations_detail);
  const { period, loading, failed, choose, retry } = usePeriod();
  const [chosen, setChosen] = useState<Id>();
  // Those of the subject that was open before must not get this one's grades.
  useEffect(() => void clearEvaluations(), [clearEvaluations]);

  // The chosen id is not reset when the period changes. It counts only if the present evaluations
  // contain it, so an id from another period gives no division and, through that, no detail.
  const division = evaluations.find(({ EvaparConsecutivo }) => sameId(EvaparConsecutivo, chosen));
  // Asks for the division too, so that a detail still in the store for an id outside the present
  // evaluations is not shown.
  const detail = details.find(({ id }) => division && sameId(id, chosen));
  // Details arrive apart from the divisions: one that is found but has no detail yet is still on
  // its way. With nothing chosen there is no division, so this is not waiting once the period has
  // loaded.
  const isComing = loading || (division && !detail);
  // A detail without `students` stands for a failed load, and an empty array for a group without
  // students. Only the second may lead to the text that there are no students.
  const hasFailed = failed || (detail && !detail.students);
  const { text, search, shown } = useStudentSearch(
    detail?.students ?? NOBODY,
    ({ NombreEstudiant }) => NombreEstudiant,
  );

  const open = ({ CodigoMat, NombreEstudiant = '', EscalaCalPar }: ZundaDivisionStudent) => {
    // The route gets no parameters, so the student has to be in the store before the page opens.
    // GradeEntry reads `nombre` and `codigo_matricula` from this same entry.
    setStudentSelected({
      nombre: shortName(NombreEstudiant, LONGEST_NAME),
      nota: EscalaCalPar,
      codigo_matricula: CodigoMat,
    });
    navigateTo(RouteNames.ZUNDA_TEACHER_EVALUATIONS_STUDENT);
  };

  const divisions = evaluations.map(({ EvaparConsecutivo, Nombre = '' }) => ({
    id: EvaparConsecutivo,
    label: Nombre,
  }));
  return (
    <Container opensMenu>
      <Card>
        <Toolbar intoCard label="Evaluaciones" />
        <SubjectHeaderCard />
        <PeriodPicker period={period} onChoose={choose} />
        <Dropdown
          placeholder="Divisiones"
          items={divisions.length > 0 ? divisions : NO_DIVISION}
          value={chosen}
          onChange={setChosen}
        />
        <LabelRow label="Buscar" />
        <SearchField placeholder="Nombre del Estudiante" text={text} onChange={search} />
      </Card>
      {isComing ? (
        <>
          <LabelRow label="Cargando..." />
          <Spinner />
        </>
      ) : (
        <LabelRow label="Estudiante" end="Nota" />
      )}
      {shown.map((student) => (
        <Card key={student.CodigoMat} handleClick={() => open(student)} styles={styles.student}>
          <Text style={styles.name}>{shortName(student.NombreEstudiant ?? '', LONGEST_NAME)}</Text>
          <Text style={[styles.name, styles.grade]}>{student.EscalaCalPar}</Text>
        </Card>
      ))}
      <ConnectionErrorView show={failed} action={retry} />
      {detail && !detail.students && <FailedDivision division={detail} />}
      {!isComing && !hasFailed && shown.length === 0 && <NoContent text="No hay estudiantes" />}
    </Container>
  );
}

/**
 * In a narrow row the name shrinks and the grade, with flexShrink 0, keeps its full width.
 */
const styles = StyleSheet.create({
  student: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flexShrink: 1,
    color: ThemeColors.grayDark2,
  },
  grade: { ...GlobalStyles.fw_bold, flexShrink: 0, textDecorationLine: 'underline' },
});
