import { isRefusal, type TimedResult } from '../server/http';
import type { Outcome } from '../server/request';
import { LoginStrings } from '../strings';

/**
 * What the user is told when a sign-in failed. Only a refusal speaks of the password: whoever hears of a
 * wrong one, while it is the school that does not answer, asks for another one in vain.
 */
export function signInFailure(answer: Outcome, wrong: string = LoginStrings.LOGIN_ALERT_FAIL) {
  const result = answer.status === 'fail' ? (answer.error as TimedResult) : undefined;
  return result?.isError && isRefusal(result.error) ? wrong : LoginStrings.ERROR_MSG;
}
