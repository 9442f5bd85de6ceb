import { useStore } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { goToWelcome } from '@/core/navigation';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { push } from '@/platform/push';

/** Does what only members may do; guests are led to the sign-in instead. */
export function useMembersOnly() {
  const { getState } = useStore<CoreState>();
  const { deleteDataSession } = useActions();

  const leadToSignIn = async () => {
    push.requireConsent(false);
    // Whatever the guest answers, and also when the device cannot ask.
    await push.askPermission().catch(() => {});
    await deleteDataSession();
    goToWelcome({ from_public: true });
  };

  return (work: () => void) => {
    if (getState().user.logged) return work();
    showAlert(
      'Atención',
      'Debe registrarte o ingresar para conocer mas datos',
      () => void leadToSignIn(),
    );
  };
}
