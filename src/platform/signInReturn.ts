import { maybeCompleteAuthSession } from 'expo-web-browser';

/**
 * Whether this start of the app is only the browser window in which a user has just signed in at an
 * identity platform. The window that waits for the answer gets it and closes this one.
 */
export const isSignInReturn = () => maybeCompleteAuthSession().type === 'success';
