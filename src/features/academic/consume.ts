import { recordOf, type Take, textOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { failure, hasLeft, lookUp, type Outcome, success } from '@/core/server/request';
import { sessionOf } from '@/core/session/slice';
import type { Step } from '@/core/store/store';

interface Question<Data> {
  take: Take<Data>;
  /** Only the answer to the newest question of this name counts. */
  latest?: string;
  json?: object;
  /** The body changes what the platform has. */
  replaces?: boolean;
  /** As for any other request: who hears of it, and what breaks it off. */
  changes?: string;
  signal?: AbortSignal;
}

interface PlatformAnswer {
  /** What was asked for, or the platform's refusal. */
  result?: unknown;
}

/** What is written may be confirmed without a body. */
const answerOf = (body: unknown) => (body === '' ? {} : recordOf<PlatformAnswer>(body));

const messageIn = (result: unknown) => textOf(recordOf<{ Message?: unknown }>(result)?.Message);

const newest = new Map<string, symbol>();

/** Lets go of a question whose answer would now come to the wrong place. */
export const forget = (latest: string) => void newest.delete(latest);

/**
 * Asks the academic platform, which the school's server stands before. The query goes out as it
 * stands: the platform wants its parameters where and as they are, also with a second "?".
 */
export const consume =
  <Data>(query: string, { take, latest, ...sent }: Question<Data>): Step<Promise<Outcome<Data>>> =>
  async (dispatch, getState) => {
    const session = sessionOf(getState());
    const mark = Symbol();
    if (latest) newest.set(latest, mark);
    const answer = await dispatch(
      lookUp(APIRoutes.CONSUME_ZUNDA + query, { ...sent, take: answerOf, relayed: true }),
    );
    const isLate = sent.signal?.aborted || (latest && newest.get(latest) !== mark);
    if (isLate || hasLeft(session, sessionOf(getState()))) return { status: 'late' };
    if (answer.status === 'late') return answer;
    if (answer.status === 'fail')
      return failure(answerOf(answer.error.response?.data)?.result, answer.cause);
    const { result } = answer.data;
    const data = messageIn(result) === undefined ? take(result) : undefined;
    return data === undefined ? failure(result) : success(data);
  };

/** What the platform says about its refusal, where it says something. */
export const refusalOf = (answer: Outcome<unknown>) =>
  answer.status === 'fail' ? messageIn(answer.error) : undefined;
