import { registerRootComponent } from 'expo';

import { isSignInReturn } from '@/platform/signInReturn';
import { AppRoot } from '@/shell/AppRoot';

if (!isSignInReturn()) registerRootComponent(AppRoot);
