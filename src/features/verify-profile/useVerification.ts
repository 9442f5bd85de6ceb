/*
 * Checks a scanned code in two steps: it must parse as a record, and then the server must answer
 * "ok" for it. After that the member is either kept for the card or, in report mode, looked up
 * once more to open the report. Failures end in a message.
 */
import { useState } from 'react';

import { showAlert, tellFailure } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { recordOf } from '@/core/server/answers';
import type { Id } from '@/core/server/http';
import type { FailureEnvelope } from '@/core/server/request';
import type { VerifiedProfile } from '@/core/session/requests';
import { useActions } from '@/core/store/actions';
import { useStillHere } from '@/ui/hooks/useStillHere';

import * as VerificationActions from './requests';

type Member = NonNullable<VerifiedProfile['user_info']>;

const NOT_LEGITIMATE = 'El codigo QR no es legitimo';
const FAILED = 'Error al hacer la peticion';

/** The code is the record that the member's own screens show; others are no codes of the school. */
function recordIn(code: string) {
  // JSON.parse throws on a text that is no JSON, such as a web address. The undefined that results
  // makes verify refuse the code without asking the server.
  try {
    return recordOf<{ info?: { id?: Id } }>(JSON.parse(code));
  } catch {
    return undefined;
  }
}

const TITLE = 'Perfil QR';
/**
 * The promise resolves when the message is closed, so verify, which returns it, is not finished
 * before that.
 */
const tell = (message: string) => new Promise<void>((close) => showAlert(TITLE, message, close));
const tellWhy = (answer: FailureEnvelope) =>
  new Promise<void>((close) => tellFailure(answer, TITLE, FAILED, close));

/** Asks the server whose code was read, and shows that member or leads to his health report. */
export function useVerification(forReport: boolean) {
  const { verifyQRProfile, getProfileInfo } = useActions(VerificationActions);
  const isStillHere = useStillHere();
  const [verified, setVerified] = useState<{ id: Id; member: Member }>();

  const openReport = async (id: Id) => {
    const answer = await getProfileInfo(id);
    if (answer.status === 'fail') return tellWhy(answer);
    // The lookup takes time, and somebody who has left the page meanwhile must not be pulled to
    // the report. The user_id comes from the lookup's answer and not from the code.
    if (answer.status === 'success' && isStillHere())
      navigateTo(RouteNames.COVID_REPORT_REPORTS_DETAIL, { user_id: answer.data.id });
  };

  const verify = async (code: string) => {
    const record = recordIn(code);
    if (!record) return tell(NOT_LEGITIMATE);
    const answer = await verifyQRProfile(code);
    // A late answer ends the check silently, with no message and no member.
    if (answer.status === 'late') return;
    if (answer.status === 'fail') return tellWhy(answer);
    const { message, user_info: member } = answer.data;
    if (message !== 'ok') return tell(NOT_LEGITIMATE);
    const id = record.info?.id;
    // Comparing with undefined lets an id of 0 pass, which a test for truthiness would refuse.
    if (id === undefined || !member) return tell(FAILED);
    if (forReport) return openReport(id);
    setVerified({ id, member });
  };

  return { verified, verify, clear: () => setVerified(undefined) };
}
