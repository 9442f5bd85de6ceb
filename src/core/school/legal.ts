import { APIRoutes } from '../server/config';
import { TimedApiClient } from '../server/http';
import { lookUp } from '../server/request';

const { ACCOUNTS, HEADQUARTERS } = APIRoutes;

export interface LegalDocument {
  title?: string;
  /** An HTML fragment. */
  body: string;
}

export const getTermsAndConditions = () =>
  TimedApiClient.get<LegalDocument>(`${HEADQUARTERS}terms_and_conditions/`);

/** Answers with an error when the school has no privacy policy. */
export const getPrivacyPolicy = () =>
  TimedApiClient.get<LegalDocument>(`${HEADQUARTERS}privacy_policies/`);

const accept = (path: string) => (username: string) =>
  lookUp<{ status?: boolean }>(`${ACCOUNTS}${path}/?username=${encodeURIComponent(username)}`);

export const acceptTerms = accept('accept_terms_and_conditions');
export const acceptPolicy = accept('accept_policy_accept');
