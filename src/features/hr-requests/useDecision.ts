import { useCallback, useRef, useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { when } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useOpenedAgain } from '@/ui/hooks/useOpenedAgain';
import { useSavedElsewhere } from '@/ui/hooks/useSavedElsewhere';
import { filesIn, NO_FILES, slotParts } from '@/ui/publishing/AttachmentSlots';
import { useSending } from '@/ui/publishing/useSending';
import { sendsAgain, useSendOnce } from '@/ui/publishing/useSendOnce';

import * as RequestActions from './requests';
import { APPROVED, type HrRequest, REFUSED } from './types';

const unanswered = {
  /** The reviewer can write; else the section shows what was decided. */
  isOpen: false,
  /** What the server has, and what the reviewer is about to decide: `APPROVED` or `REFUSED`. */
  decided: undefined as number | undefined,
  decision: undefined as number | undefined,
  comment: '',
  files: NO_FILES,
  /** Something was chosen or written that is not saved yet. */
  isBegun: false,
  /** The decision has just been sent. */
  isSent: false,
};

type Response = typeof unanswered;
type Change = Partial<Response> | ((response: Response) => Partial<Response>);

const stateOf = (requests?: HrRequest[]) => requests?.at(-1)?.status?.status;

/** What the reviewer finds of a request. What he has just sent is still his, also if it was not taken. */
function responseTo(requests: HrRequest[], before: Response): Response {
  const last = requests.at(-1);
  const state = stateOf(requests);
  const decided = state === APPROVED || state === REFUSED ? state : undefined;
  const { decision, comment } = before.isSent ? before : unanswered;
  return {
    isOpen: Boolean(last) && !decided,
    decided,
    decision: decided ?? decision,
    comment: last?.text_pending || comment,
    files: NO_FILES,
    isBegun: before.isSent && !decided,
    isSent: false,
  };
}

/** A request that is to be decided, and the decision. `title` is what the school calls a request. */
export function useDecision(id: Id, title: string) {
  const { getReviewedRequest, putDecision } = useActions(RequestActions);
  const [response, setResponse] = useState(unanswered);
  const ask = useCallback(() => getReviewedRequest(id), [getReviewedRequest, id]);
  const { data: requests, loading, failed, reload } = useAnswer(ask);
  const [known, setKnown] = useState(requests);
  if (requests && requests !== known) {
    setKnown(requests);
    // What is being written stays, unless somebody has decided meanwhile.
    const isSame = response.isBegun && stateOf(requests) === stateOf(known);
    if (!isSame) setResponse(responseTo(requests, response));
  }

  /** Another page can have decided on it, and what the school says now has not come yet. */
  const isOld = useRef(false);
  const renew = async () => {
    isOld.current = true;
    if (await reload()) isOld.current = false;
  };
  useOpenedAgain(renew);
  useSavedElsewhere(RouteNames.PERMISSIONS, renew);
  const isNewest = () =>
    sendsAgain({
      ask,
      find: (now) => stateOf(now) !== stateOf(requests),
      ifFound: () => {
        showAlert(title, 'Esta solicitud ya fue respondida.');
        void reload();
      },
    });

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    if (isOld.current && !(await isNewest())) return;
    const { decision, comment, files } = response;
    const form = [
      ['save_status', JSON.stringify(decision)],
      ...when(comment, ['description', comment]),
      ...slotParts('attached_file', files),
    ] as const;
    const answer = await sendOnce({
      send: () => {
        filesIn(files).forEach(() => showAlert(title, 'Cargando Adjuntos, porfavor espere'));
        return putDecision(id, form, signal);
      },
      ask,
      find: (now) => stateOf(now) === decision,
    });
    if (!succeeded(answer, title)) return;
    const { status, message } = answer.data;
    const done =
      decision === APPROVED
        ? 'La solicitud fue aprobado con exito'
        : 'La Solicitud fue guardada exitosamente';
    showAlert(title, status === 0 ? message : done);
    setResponse((now) => ({ ...now, isBegun: false, isSent: true }));
    await reload();
  });

  return {
    requests,
    loading,
    failed,
    reload,
    response,
    change: (update: Change) =>
      setResponse((now) => ({
        ...now,
        ...(typeof update === 'function' ? update(now) : update),
        isBegun: true,
        isSent: false,
      })),
    sending,
  };
}
