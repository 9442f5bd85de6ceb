/*
 * Lists the teacher's subjects from the store, narrowed by the search text, and opens the one that
 * is pressed. The load only reports whether the request succeeded; the rows come from the
 * selector, not from the answer. The chosen subject travels to the next screen through the store.
 */
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { NoContent } from '@/ui/base/NoContent';
import { Separator } from '@/ui/base/Separator';
import { Card, CardText } from '@/ui/cards/Card';
import { useLoad } from '@/ui/hooks/useLoad';

import { Container } from '../components/Container';
import { SearchField } from '../components/SearchField';
import { Toolbar } from '../components/Toolbar';
import * as ZundaActions from '../requests';
import type { StateWithZunda } from '../slice';
import type { ZundaAssignment } from '../types';

/**
 * The name matches on any part of it regardless of case, but the group only as a whole: '1' finds
 * group 1 and not group 10, unless the name contains a 1. An empty text keeps every subject, as
 * each string includes it.
 */
const isWanted =
  (text: string) =>
  ({ Nombre = '', CodigoGrupo }: ZundaAssignment) =>
    Nombre.toUpperCase().includes(text.toUpperCase()) || String(CodigoGrupo) === text;

/** The subjects that the teacher gives. */
export function AssignmentList() {
  const { getAcademicAssignmentTeacher, setAcademicAssignmentSelected } = useActions(ZundaActions);
  const assignments = useSelector(({ zunda }: StateWithZunda) => zunda.assignments);
  const [text, setText] = useState('');
  // Memoized so that useLoad gets the same function from render to render for as long as the
  // action stays the same.
  const load = useCallback(
    async () => (await getAcademicAssignmentTeacher()).status === 'success',
    [getAcademicAssignmentTeacher],
  );
  const { loading, failed, reload } = useLoad(load);

  const search = (typed: string) => {
    setText(typed);
    // Typing also asks for the list again, though the text is not sent along: the narrowing is
    // done here, on the rows in the store.
    void reload();
  };
  const open = (assignment: ZundaAssignment) => {
    // Stored before the navigation, which carries no parameters of its own.
    setAcademicAssignmentSelected(assignment);
    navigateTo(RouteNames.ZUNDA_TEACHER_MATTER);
  };
  // Worked out at each render, so new text and newly loaded rows both take effect. The cards' keys
  // join all values of a subject, which keeps the same subject in two groups apart.
  const wanted = assignments.filter(isWanted(text));

  return (
    <Container opensMenu>
      <Toolbar />
      <Separator height={20} />
      <SearchField placeholder="Buscar" text={text} onChange={search} />
      {wanted.map((assignment) => (
        <Card key={Object.values(assignment).join(' ')} handleClick={() => open(assignment)}>
          <CardText label="Materia" value={assignment.Nombre ?? ''} />
          <CardText label="Grado" value={String(assignment.CodigoGrado)} />
          <CardText label="Grupo" value={String(assignment.CodigoGrupo)} />
          <CardText
            noBorder
            noBottom
            label="Año Lectivo"
            value={String(assignment.AnoLectivo ?? '')}
          />
        </Card>
      ))}
      {!loading && !failed && wanted.length === 0 && (
        <NoContent text="No tiene asignaciones Academicas" />
      )}
      <Separator height={30} />
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
    </Container>
  );
}
