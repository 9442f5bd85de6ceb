/*
 * Loads one child's assignments and hands them out with the state of the loading. The request only
 * tells `useLoad` whether it succeeded; the list itself is read from the Zunda slice, which the
 * hook selects separately.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useLoad } from '@/ui/hooks/useLoad';

import * as ZundaActions from './requests';
import type { StateWithZunda } from './slice';

/** A child's subjects with their teachers; none of them as long as the store has another child's. */
export function useChildAssignments(codigo_matricula: Id) {
  const { getAcademicAssignmentStudent } = useActions(ZundaActions);
  const stored = useSelector(({ zunda }: StateWithZunda) => zunda.assignment_student);
  // Stays the same function between renders, and becomes a new one only with another child or
  // another action.
  const load = useCallback(
    async () => (await getAcademicAssignmentStudent(codigo_matricula)).status === 'success',
    [codigo_matricula, getAcademicAssignmentStudent],
  );
  const { loading, failed, reload } = useLoad(load);
  return { loading, failed, reload, assignments: loading || failed ? [] : stored };
}
