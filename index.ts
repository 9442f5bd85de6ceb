import { registerRootComponent } from 'expo';

import { AppRoot } from '@/app/AppRoot';
import { isSignInReturn } from '@/platform/signInReturn';

if (!isSignInReturn()) registerRootComponent(AppRoot);
