import { useState } from 'react';
import { useSelector } from 'react-redux';

import { ProfilePermissions } from '@/core/constants';
import { RouteNames } from '@/core/navigation/routeNames';
import type { CoreState } from '@/core/store/store';
import { useMay } from '@/ui/hooks/useMay';

export type ProfileTab = 'Profile' | 'Childs' | 'Awards';

/** The parts of the own profile that the user has, and the one on show. */
export function useProfileTabs() {
  const isParent = useMay(ProfilePermissions.CAN_BE_PARENT);
  const seesAwards = useMay(ProfilePermissions.CAN_SEE_MY_BADGES);
  const hasAwards = useSelector(({ menu_availables }: CoreState) =>
    menu_availables.some(({ route }) => route === RouteNames.AWARDS),
  );
  const offered: ProfileTab[] = ['Profile'];
  if (isParent) offered.push('Childs');
  if (hasAwards && seesAwards) offered.push('Awards');

  const asked = useSelector(({ user }: CoreState) => user.active_awards);
  const [chosen, setTab] = useState(asked);
  // A notification can ask for a part that this user doesn't have.
  const tab = offered.find((one) => one === chosen) ?? 'Profile';
  return { offered, tab, setTab };
}
