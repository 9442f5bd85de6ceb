/*
 * Starts the app and registers its views, unless the page was opened as the return from a sign-in.
 */
import { registerRootComponent } from 'expo';

import { bringSharedCode } from '@/platform/sharedCode';
import { isSignInReturn } from '@/platform/signInReturn';
import { AppRoot } from '@/shell/AppRoot';
import { registerViews } from '@/shell/namedViews';

if (!isSignInReturn()) {
  registerRootComponent(AppRoot);
  bringSharedCode();
  registerViews();
}
