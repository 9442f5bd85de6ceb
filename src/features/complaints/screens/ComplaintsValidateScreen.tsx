/*
 * Asks for the username and password again before the complaints open. A typed name that is not
 * the signed-in user's is turned down on the device, without a request; otherwise the server
 * judges the pair. After a success the route's complaint_id decides whether the list or one
 * complaint opens.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { signInFailure } from '@/core/session/signInFailure';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { LoginStrings } from '@/core/strings';
import { FormLogin } from '@/ui/fields/FormLogin';
import { ConfirmPage } from '@/ui/frame/ConfirmPage';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useStillHere } from '@/ui/hooks/useStillHere';

import { isNameOf } from '../isNameOf';

const { COMPLAINTS, COMPLAINTS_DETAIL, COMPLAINTS_LIST, COMPLAINTS_VALIDATE } = RouteNames;
const { LOGIN_ALERT_TITLE } = LoginStrings;

/** Makes sure that it is the user who opens complaints from outside their module. */
export function ComplaintsValidateScreen() {
  const { complaint_id } = useParams(COMPLAINTS_VALIDATE);
  const { name_plural } = useMenuNames(COMPLAINTS);
  const profile = useSelector(({ user }: CoreState) => user.profile);
  const { postLoginConfirmation, complaintsSelected } = useActions();
  const isStillHere = useStillHere();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');

  // The page's button and the form's own submit both end here, so they share one busy state.
  const [loading, confirm] = useBusy(async () => {
    if (!isNameOf(username, profile))
      return showAlert(
        LOGIN_ALERT_TITLE,
        'El nombre de usuario ingresado es diferente al que ya se encuentra iniciado en la aplicación',
      );
    const answer = await postLoginConfirmation({ username, password });
    // Who has gone back meanwhile has thought better of it.
    if (!isStillHere()) return;
    if (answer.status !== 'success') return showAlert(LOGIN_ALERT_TITLE, signInFailure(answer));
    // The loose comparison takes undefined and null alike as "no complaint named", while an id of
    // 0 would still open the detail.
    if (complaint_id == null) {
      navigateTo(COMPLAINTS_LIST);
    } else {
      // The detail route is given no parameters, so the choice must be in the store before the
      // navigation.
      complaintsSelected(complaint_id);
      navigateTo(COMPLAINTS_DETAIL);
    }
    // Reached only after a success. A refused attempt returns earlier and keeps what was typed,
    // ready to be corrected.
    setUsername('');
    setPassword('');
  });

  return (
    <ConfirmPage
      text={`Por tu seguridad, para acceder al historial de tus ${name_plural}, debes volver a ingresar tu nombre de usuario y contraseña.`}
      busy={loading}
      onConfirm={() => void confirm()}
    >
      <FormLogin
        username={username}
        password={password}
        updateUsername={setUsername}
        updatePassword={setPassword}
        onSubmit={() => void confirm()}
      />
    </ConfirmPage>
  );
}
