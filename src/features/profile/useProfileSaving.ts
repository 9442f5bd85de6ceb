/*
 * Checks the edited form, sends it and takes the user out of the editor. The order matters:
 * company password rules, then the required fields, then the request, and only after its success
 * the stored session, the alert and the way back. Each failed step returns early and leaves the
 * editor open.
 */
import { useStore } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { hasCompanyData, isCorporate } from '@/core/school/corporate';
import { recordOf } from '@/core/server/answers';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useCompanyRules } from '@/ui/hooks/useCompanyRules';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { isComplete } from '@/ui/publishing/isComplete';
import { useSending } from '@/ui/publishing/useSending';

import { type ProfileEditForm, sentForm } from './profileForm';

export const TITLE = 'Editar perfil';

const WRONG_PLATFORM_ACCOUNT = 'username or password zunda are incorrect';

/** Why the server has refused the profile, where it says so. */
function reasonIn(error: unknown) {
  // An Error has a message too, which would otherwise pass for the server's reason.
  if (error instanceof Error) return undefined;
  const message = recordOf<{ message?: unknown }>(error)?.message;
  if (message && typeof message === 'string') return message;
  // Takes a single text or a list of them: flat() makes a list of either, and one text that
  // contains the known phrase is enough.
  return [error].flat().some((text) => String(text).includes(WRONG_PLATFORM_ACCOUNT))
    ? 'Usuario o Contraseña Zunda son incorrectos'
    : undefined;
}

/** Saves the edited profile, with the new password if there is one, and leaves the editor. */
export function useProfileSaving(form: ProfileEditForm) {
  const { getState } = useStore<CoreState>();
  const { putProfileUpdate, writeAuth, getMenu } = useActions();
  const { hasAllowedCharacters, isAccepted } = useCompanyRules();
  const leave = useWayBack();

  return useSending(async (signal) => {
    const { profile, member } = getState().user;
    const school = member?.headquarters?.school?.id;
    const { password, scheduler } = form;
    // An empty password means no change and skips these rules. The characters are checked first,
    // so isAccepted is not asked about a password that has already failed.
    if (password && isCorporate(school)) {
      if (!hasAllowedCharacters(password) || !(await isAccepted(password))) return;
    }
    // Pairs of a condition and the text for when it fails. Without a scheduler entry the first one
    // holds, because undefined !== 0; an entry with an empty list of days fails it.
    const isReady = isComplete(TITLE, [
      [
        scheduler[0]?.avaliability_days.length !== 0,
        'Debes escoger por lo menos un día de la semana',
      ],
      [form.username, 'Usuario es requerido'],
      [form.first_name, 'Nombres es requerido'],
      [form.last_name, 'Apellidos es requerido'],
      [form.email || hasCompanyData(school), 'Email es requerido'],
      [!password || password === form.password_confirm, 'Las contraseñas no coinciden'],
    ]);
    if (!isReady) return;

    const answer = await putProfileUpdate(profile.id!, sentForm(form), signal);
    const reason = answer.status === 'fail' ? reasonIn(answer.error) : undefined;
    if (!succeeded(answer, TITLE, reason)) return;
    // Reads the state anew, since the user taken at the top dates from before the request.
    await writeAuth({ user: getState().user });
    // The menu is fetched and the editor left from the alert's callback, not before.
    showAlert(TITLE, 'Perfil modificado correctamente', () => {
      void getMenu();
      leave();
    });
  });
}
