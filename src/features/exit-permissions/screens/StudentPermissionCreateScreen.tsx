/*
 * Lets a parent pick a child, a day and a description, and sends them as a new permission. The
 * children are loaded on opening and read from the store, while the form's values live in local
 * state. Sending checks the required fields first and then goes through `sendOnce`, which is given
 * a way to look for the same permission among those already asked for. Success shows a message
 * whose closing leaves the screen.
 */
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { today } from '@/core/dates';
import type { Child } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useLoad } from '@/ui/hooks/useLoad';
import { useMounted } from '@/ui/hooks/useMounted';
import { useStable } from '@/ui/hooks/useStable';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { ChildField } from '@/ui/publishing/ChildField';
import { DayField } from '@/ui/publishing/DayField';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { isAskedFor } from '../isAskedFor';
import * as PermissionActions from '../requests';
import type { StateWithStudentPermissions } from '../slice';

const TITLE = 'Permisos';

/** Asks that a child may leave the school on one day. */
export function StudentPermissionCreateScreen() {
  const {
    getStudentPermissionParent,
    getStudentPermissionParentChildrens,
    postStudentPermissionParent,
  } = useActions(PermissionActions);
  const items = useSelector(
    ({ student_permission }: StateWithStudentPermissions) => student_permission.childrens.data,
  );
  // `load` depends on this function, so it has to keep its identity; a new one on each render
  // would give `load` a new identity each time too.
  const leave = useStable(useWayBack());
  const mounted = useMounted();
  const [child, setChild] = useState<Child>();
  // `today` is passed uncalled, so React runs it on the first render and the chosen day is not
  // reset later.
  const [date, setDate] = useState(today);
  const [comments, setComments] = useState('');

  const load = useCallback(async () => {
    const answer = await getStudentPermissionParentChildrens();
    // Without children the form cannot be filled, so the alert leads out of the screen. It is
    // skipped if the user has already left.
    if (answer.status === 'fail' && mounted.current)
      showAlert('Estudiantes', 'No se ha podido cargar los hijos', leave);
    // A status that is neither success nor "fail" also gives false here, but without an alert.
    return answer.status === 'success';
  }, [getStudentPermissionParentChildrens, leave, mounted]);
  const { loading } = useLoad(load);

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    const isFilled = isComplete(TITLE, [
      [child, 'Estudiante es requerido'],
      [comments !== '', 'Descripción es requerido'],
    ]);
    if (!isFilled) return;
    // The form is built once and shared by `send` and `find`, so the search compares exactly what
    // was sent. `child!` relies on the check above having stopped a form without a child.
    const form = { student_id: child!.id, special_permission_date: date, comments };
    // `ask` fetches the parent's permissions and `find` looks among them for the same student, day
    // and comments. A cancelled permission does not count, so the same request can be made anew
    // after a cancellation.
    const answer = await sendOnce({
      send: () => postStudentPermissionParent(form, signal),
      ask: () => getStudentPermissionParent(signal),
      find: (permissions) => permissions.find((one) => isAskedFor(one, form)),
    });
    if (succeeded(answer, TITLE))
      showAlert(
        TITLE,
        'Nuevo permiso creado correctamente. Se te ha enviado al correo una confirmación',
        leave,
      );
  });

  return (
    <FormPage title="Nuevo permiso" done="Hecho" onDone={sending.start} sending={sending}>
      <ChildField items={items} loading={loading} chosen={child} onPick={setChild} />
      <DayField label="Fecha del permiso" day={date} onPick={setDate} />
      <TextInputLabel multiline label="Descripción del permiso" changeValue={setComments} />
    </FormPage>
  );
}
