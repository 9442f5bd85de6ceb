/*
 * Checks a request with the server and, if nothing speaks against it, posts it. The checks run one
 * after another and the first that fails ends the sending with an alert. After a successful post
 * the user is told, the screen that was opened with a refresh callback gets it called, and the
 * form is left. The abort signal from useSending goes to every check and to the post.
 */
import { showAlert, succeeded } from '@/core/alerts';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id, RequestFailure } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { filesIn } from '@/ui/publishing/AttachmentSlots';
import { useSending } from '@/ui/publishing/useSending';

import { type Has, type RequestForm, requestParts } from './requestForm';
import * as RequestActions from './requests';
import type { Verdict } from './requests';

const NOT_SAVED = 'error al guardar la solicitud';

/** The server's answer when its user has too few days left for a request. */
const MISSING_DAYS = 'missing_days';

/**
 * The birth date check can answer with this in status2; the user is then led to the profile editor
 * once the alert is dismissed.
 */
const TO_PROFILE = 1;

/**
 * Only the missing-days answer gets a text of its own, with the number of days that came with it:
 * days of 2 gives "tienes 2 día(s) disponible(s)". A failure without a response falls back to the
 * general text.
 */
function failureText({ response }: RequestFailure) {
  const { message, days } = (response?.data ?? {}) as { message?: string; days?: number };
  if (message !== MISSING_DAYS) return NOT_SAVED;
  return `Queremos recordarte que tienes ${days} día(s) disponible(s)`;
}

/** Sends a request once the server has nothing against it. */
export function useRequestSending(category: Id, form: RequestForm, has: Has, title: string) {
  const { refresh } = useParams(RouteNames.PERMISSIONS_DETAIL);
  const actions = useActions(RequestActions);
  const leave = useWayBack();
  const isStillHere = useStillHere();
  const { date_to_request, init_date, end_date, birth_date, date_replacement, files } = form;

  const isWelcome = async (signal: AbortSignal) => {
    // Each entry pairs a question with the rule its verdict must meet. The questions are functions
    // so that none is sent before the earlier ones have passed. The first rule differs from the
    // rest: only an explicit false demands a file, and a file in the first slot then satisfies it,
    // whereas the others need a truthy status.
    const checks: [() => Promise<Outcome<Verdict>>, (verdict: Verdict) => boolean][] = [
      [
        () => actions.getAttachVerdict(category, signal),
        ({ status }) => status !== false || Boolean(files[0]),
      ],
      [
        () =>
          actions.getNotUsedVerdict(
            category,
            { date_request: date_to_request, date_init: init_date, date_end: end_date },
            signal,
          ),
        ({ status }) => Boolean(status),
      ],
      [
        () =>
          actions.getDateUsedVerdict(
            category,
            { date_request: date_to_request, reason_permission: form.reason ?? '' },
            signal,
          ),
        ({ status }) => Boolean(status),
      ],
      [
        () => actions.getBirthDateVerdict(category, birth_date, signal),
        ({ status, status2 }) => Boolean(status) && status2 !== 0 && status2 !== TO_PROFILE,
      ],
    ];
    for (const [ask, passes] of checks) {
      const { data } = await ask();
      // An aborted sending ends without an alert, and false keeps the post from being made.
      if (signal.aborted) return false;
      // No data counts as a refusal, so a check that could not be answered blocks the request too.
      if (data && passes(data)) continue;
      const toProfile = data?.status2 === TO_PROFILE;
      // The server's own message is preferred. The callback runs later, so it asks again whether
      // the user is still here before navigating; otherwise it would pull him away from another
      // screen.
      showAlert(title, data?.message || NOT_SAVED, () => {
        if (toProfile && isStillHere()) navigateTo(RouteNames.PROFILE_EDIT);
      });
      return false;
    }
    return true;
  };

  return useSending(async (signal) => {
    if (!(await isWelcome(signal))) return;
    filesIn(files).forEach(() => showAlert(title, 'Cargando adjuntos, porfavor espere'));
    if (date_replacement) showAlert(title, 'Enviando solicitud, porfavor espere');
    const answer = await actions.postRequest(requestParts(category, form, has), signal);
    // Without a special failure the reason is undefined, and succeeded gets no text to show in its
    // place.
    const reason = answer.status === 'fail' ? failureText(answer.error) : undefined;
    if (!succeeded(answer, title, reason)) return;
    showAlert(title, 'Solicitud enviada exitosamente');
    // The callback is optional, as the form can be opened without one; it is called before
    // leaving.
    refresh?.();
    leave();
  });
}
