import { useCallback, useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import { when } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { useLoad } from '@/ui/hooks/useLoad';
import { filesIn, NO_FILES, slotParts } from '@/ui/publishing/AttachmentSlots';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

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
};

type Response = typeof unanswered;
type Change = Partial<Response> | ((response: Response) => Partial<Response>);

/** What the reviewer finds of a request, and what was written and chosen before. */
function responseTo(requests: HrRequest[], before: Response): Response {
  const last = requests.at(-1);
  const state = last?.status?.status;
  const decided = state === APPROVED || state === REFUSED ? state : undefined;
  return {
    isOpen: Boolean(last) && !decided,
    decided,
    decision: decided ?? before.decision,
    comment: last?.text_pending || before.comment,
    files: NO_FILES,
  };
}

/** A request that is to be decided, and the decision. `title` is what the school calls a request. */
export function useDecision(id: Id, title: string) {
  const { getReviewedRequest, putDecision } = useActions(RequestActions);
  const [requests, setRequests] = useState<HrRequest[]>();
  const [response, setResponse] = useState(unanswered);

  const load = useCallback(async () => {
    const { data } = await getReviewedRequest(id);
    if (!data) return false;
    setRequests(data);
    setResponse((now) => responseTo(data, now));
    return true;
  }, [getReviewedRequest, id]);
  const { loading, failed, reload } = useLoad(load);

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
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
      ask: () => getReviewedRequest(id),
      find: (known) => known.at(-1)?.status?.status === decision,
    });
    if (!succeeded(answer, title)) return;
    const { status, message } = answer.data;
    const done =
      decision === APPROVED
        ? 'La solicitud fue aprobado con exito'
        : 'La Solicitud fue guardada exitosamente';
    showAlert(title, status === 0 ? message : done);
    await reload();
  });

  return {
    requests,
    loading,
    failed,
    reload,
    response,
    change: (update: Change) =>
      setResponse((now) => ({ ...now, ...(typeof update === 'function' ? update(now) : update) })),
    sending,
  };
}
