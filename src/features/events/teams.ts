import type { SchoolSettings } from '@/core/school/types';
import { identityAuthority, ServiceSettings } from '@/core/server/config';
import { serializeToGetParams } from '@/core/text';

/** Tells the school's server what the answer is about. */
const STATE = 'teams';
const PERMISSIONS = [
  'openid',
  'offline_access',
  `${ServiceSettings.graph}/OnlineMeetings.ReadWrite`,
];

/**
 * The page on which a Microsoft account lets the school's server arrange meetings. Its answer goes
 * to that server; the app never sees it.
 */
export const teamsSignInPage = ({
  tenant_teams = '',
  client_id_app_teams = '',
  url_response_teams = '',
}: SchoolSettings) =>
  `${identityAuthority(encodeURIComponent(tenant_teams))}/oauth2/v2.0/authorize?` +
  serializeToGetParams({
    response_type: 'code',
    redirect_uri: url_response_teams,
    response_mode: 'query',
    state: STATE,
    client_id: client_id_app_teams,
    scope: PERMISSIONS.join(' '),
  });
