/*
 * Checks a new password in two stages: forbidden characters are found on the device, while the
 * server judges the rules and then the history, which is asked only once the rules have passed. A
 * broken rule shows an alert and yields `false`.
 */
import { showAlert } from '@/core/alerts';
import * as PasswordActions from '@/core/session/password';
import { useActions } from '@/core/store/actions';

function refuse(message?: string) {
  showAlert('Editar perfil', message);
  return false;
}

/** The company's rules for a new password; the user is told which one it breaks. */
export function useCompanyRules() {
  const { checkPasswordRules, checkPasswordHistory } = useActions(PasswordActions);

  const hasAllowedCharacters = (password: string) =>
    !/[#+;()]/.test(password) || refuse('Los caracteres # ; + ( ) no pueden ir en la contraseña');

  /** What only the company's server knows. */
  const isAccepted = async (password: string) => {
    const rules = await checkPasswordRules(password);
    if (rules.status !== 'success') return false;
    // A status of '0' is a truthy string, so `Number` comes first to make it count as a refusal.
    if (!Number(rules.data.status)) return refuse(rules.data.message);
    const history = await checkPasswordHistory(password);
    if (history.status !== 'success') return false;
    return (
      Boolean(Number(history.data.status)) ||
      refuse('La contraseña no puede ser similar a las anteriores 5')
    );
  };

  return { hasAllowedCharacters, isAccepted };
}
