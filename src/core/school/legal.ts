import { recordOf } from '../server/answers';
import { APIRoutes } from '../server/config';
import { TimedApiClient } from '../server/http';
import { lookUp, taken } from '../server/request';

const { ACCOUNTS, HEADQUARTERS } = APIRoutes;

export interface LegalDocument {
  title?: string;
  /** An HTML fragment. */
  body: string;
}

const documentAt = (path: string) => async () =>
  taken(await TimedApiClient.get(`${HEADQUARTERS}${path}/`), recordOf<LegalDocument>);

export const getTermsAndConditions = documentAt('terms_and_conditions');

/** Answers with an error when the school has no privacy policy. */
export const getPrivacyPolicy = documentAt('privacy_policies');

/** Whether the school has a privacy policy; nothing when the server could not tell. */
export async function hasPrivacyPolicy() {
  const answer = await getPrivacyPolicy();
  if (answer.status === 'success') return true;
  if (answer.status === 'late') return undefined;
  const { status = 500 } = answer.error.response ?? {};
  // Whatever it answers with: nobody may seem to have accepted what he was not asked about.
  if (status < 400) return true;
  return status < 500 ? false : undefined;
}

const accept = (path: string) => (username: string) =>
  lookUp(`${ACCOUNTS}${path}/?username=${encodeURIComponent(username)}`, {
    take: recordOf<{ status?: boolean }>,
  });

export const acceptTerms = accept('accept_terms_and_conditions');
export const acceptPolicy = accept('accept_policy_accept');
