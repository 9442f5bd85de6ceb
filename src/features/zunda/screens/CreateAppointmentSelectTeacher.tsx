/*
 * Lets the user pick a teacher for the appointment being booked. The child's assignments are
 * loaded by the enrolment code in the route parameters. Pressing one asks for that teacher's
 * availability, and only a successful answer leads on to the choice of a turn, with the booking so
 * far and the chosen subject and teacher as parameters.
 */
import { Fragment, useState } from 'react';

import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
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
  const { assignments, loading, failed, reload } = useChildAssignments(booking.CodigoMatricula);
  const isStillHere = useStillHere();
  // Holds the pressed assignment itself and is compared by identity, because a teacher with two
  // subjects appears twice and only the pressed row should show the spinner or the error.
  const [chosen, setChosen] = useState<ZundaStudentAssignment>();
  const [lacksHours, setLacksHours] = useState(false);

  const [busy, choose] = useBusy(async (assignment: ZundaStudentAssignment) => {
    setChosen(assignment);
    const { codigoAsignatura, nombreAsignatura, codigoProfesor, nombreProfesor } = assignment;
    const { status } = await getDisponibilityTeacher(codigoProfesor);
    // True when the request for the hours failed, which offers a retry under the chosen row. A
    // later success sets it back to false.
    setLacksHours(status === 'fail');
    // The user may leave while the request runs; navigating then would pull them into a booking
    // they had left.
    if (status !== 'success' || !isStillHere()) return;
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
      <ConnectionErrorView show={failed} action={reload} />
      {assignments.map((assignment, index) => (
        <Fragment key={index}>
          <TeacherHead {...assignment} onPress={() => choose(assignment)}>
            {busy && assignment === chosen && <Spinner />}
          </TeacherHead>
          <ConnectionErrorView
            show={!busy && lacksHours && assignment === chosen}
            action={() => void choose(assignment)}
          />
        </Fragment>
      ))}
      {!loading && !failed && assignments.length === 0 && (
        <NoContent text="No hay asignaciones academicas" />
      )}
    </PlatformPage>
  );
}
