import { AuthRequest, exchangeCodeAsync, makeRedirectUri, Prompt } from 'expo-auth-session';

interface IdentityPlatform {
  /** The address of the organisation's accounts at the platform. */
  authority: string;
  clientId: string;
}

/** Where the platform's page leads back to; in the browser no other page of the app has this path. */
const RETURN_PATH = 'sign-in-return';

/**
 * Lets the user sign in on the identity platform's own page. Gives the access token, or null when
 * the user or the platform says no.
 */
export async function signInWith({ authority, clientId }: IdentityPlatform, scopes: string[]) {
  const redirectUri = makeRedirectUri({ path: RETURN_PATH });
  const endpoints = {
    authorizationEndpoint: `${authority}/oauth2/v2.0/authorize`,
    tokenEndpoint: `${authority}/oauth2/v2.0/token`,
  };
  try {
    // The platform remembers who signed in last, who may be another user of this device.
    const prompt = Prompt.SelectAccount;
    const request = new AuthRequest({ clientId, redirectUri, scopes, prompt });
    const answer = await request.promptAsync(endpoints);
    if (answer.type !== 'success' || !answer.params.code) return null;
    const { accessToken } = await exchangeCodeAsync(
      {
        clientId,
        redirectUri,
        code: answer.params.code,
        extraParams: { code_verifier: request.codeVerifier ?? '' },
      },
      endpoints,
    );
    return accessToken;
  } catch (reason) {
    console.warn(`The identity platform's sign-in failed: ${reason}`);
    return null;
  }
}
