/*
 * Wraps the shared OwnQrPage and adds this feature's useHomeOnBack to it.
 */
import { OwnQrPage } from '@/ui/frame/OwnQrPage';

import { useHomeOnBack } from '../useHomeOnBack';

export function ProfileQrScreen() {
  useHomeOnBack();
  return <OwnQrPage />;
}
