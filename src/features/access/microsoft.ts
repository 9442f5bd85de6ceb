import { IDENTITY_AUTHORITY, SchoolBuildConfig } from '@/core/server/config';
import { signInWith } from '@/platform/identity';

const clientId = SchoolBuildConfig.school.azure_active_directory_client_id;

/** Asks for the user's Microsoft account; null when there is none to sign in with. */
export const authorizeAtMicrosoft = async () =>
  clientId
    ? signInWith({ authority: IDENTITY_AUTHORITY, clientId }, ['openid', 'profile', 'User.Read'])
    : null;
