import { useState } from 'react';

import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { NoContent } from '@/ui/base/NoContent';
import { Spinner } from '@/ui/base/Spinner';
import { useBusy } from '@/ui/hooks/useBusy';
import { useStillHere } from '@/ui/hooks/useStillHere';

import { PlatformPage } from '../components/PlatformPage';
import { TeacherHead } from '../components/TeacherHead';
import * as ZundaActions from '../requests';
import type { ZundaStudentAssignment } from '../types';
import { useChildAssignments } from '../useChildAssignments';

const { ZUNDA_CREATE_APPOINTMENT_SELECT_TEACHER, ZUNDA_CREATE_APPOINTMENT_SELECT_TURN } =
  RouteNames;

/** The child's teachers, once for each subject. */
export function CreateAppointmentSelectTeacher() {
  const booking = useParams(ZUNDA_CREATE_APPOINTMENT_SELECT_TEACHER);
  const { getDisponibilityTeacher } = useActions(ZundaActions);
  const { loading, assignments } = useChildAssignments(booking.CodigoMatricula);
  const isStillHere = useStillHere();
  const [chosen, setChosen] = useState<ZundaStudentAssignment>();

  const [busy, choose] = useBusy(async (assignment: ZundaStudentAssignment) => {
    setChosen(assignment);
    const { codigoAsignatura, nombreAsignatura, codigoProfesor, nombreProfesor } = assignment;
    await getDisponibilityTeacher(codigoProfesor);
    if (!isStillHere()) return;
    navigateTo(ZUNDA_CREATE_APPOINTMENT_SELECT_TURN, {
      ...booking,
      codigoAsignatura,
      nombreAsignatura,
      codigoProfesor,
      nombreProfesor,
    });
  });

  return (
    <PlatformPage title="Profesores">
      {loading && <Spinner />}
      {assignments.map((assignment, index) => (
        <TeacherHead key={index} {...assignment} onPress={() => choose(assignment)}>
          {busy && assignment === chosen && <Spinner />}
        </TeacherHead>
      ))}
      {!loading && assignments.length === 0 && <NoContent text="No hay asignaciones academicas" />}
    </PlatformPage>
  );
}
