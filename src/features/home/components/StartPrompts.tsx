import { useSelector } from 'react-redux';

import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';
import { PasswordPolicyModal } from '@/ui/windows/PasswordPolicyModal';

import type { Prompt } from '../startChecks';
import { isOutdated } from '../versions';

import { NewVersionPopup } from './NewVersionPopup';
import { PrivacyPolicyPopup } from './PrivacyPolicyPopup';
import { TermsAcceptanceModal } from './TermsAcceptanceModal';

// Lets the notice go before the sign-in screen comes. The session ends whatever happens meanwhile.
const PAUSE = 500;

interface Props {
  due: Prompt[];
  onDone: (prompt: Prompt) => void;
}

/** What the user has to do or read before going on. */
export function StartPrompts({ due, onDone }: Props) {
  const { signInAgain } = useActions();
  const UpdateApp = useSelector(isOutdated);
  const popup = useSchoolPopup(RouteNames.HOME, due.includes('popup'));

  const leave = () => {
    onDone('signInAgain');
    setTimeout(signInAgain, PAUSE);
  };

  return (
    <>
      {popup}
      {due.includes('terms') && <TermsAcceptanceModal is_visible dismiss={() => onDone('terms')} />}
      {due.includes('policy') && <PrivacyPolicyPopup is_visible dismiss={() => onDone('policy')} />}
      <NewVersionPopup is_visible={UpdateApp} />
      {due.includes('password') && (
        <PasswordPolicyModal is_visible dismiss={() => onDone('password')} />
      )}
      <NoticeWindow
        visible={due.includes('signInAgain')}
        icon="exclamation-circle"
        title="Aviso de seguridad"
        text="Has actualizado la contraseña desde la pagina web y por seguridad debes volver a ingresar a la aplicación."
        buttons={[{ text: 'CERRAR SESIÓN', onPress: leave }]}
      />
    </>
  );
}
