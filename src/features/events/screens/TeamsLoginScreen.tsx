/*
 * Offers the Microsoft sign-in page as a link card and, when the user leaves the card, loads the
 * school's settings again. The sign-in itself happens outside this code, so the fresh settings are
 * the way its result reaches the store.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { LinkCard } from '@/ui/frame/LinkCard';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';

import { teamsSignInPage } from '../teams';

/** Lets the school arrange meetings at Microsoft Teams; the settings tell whether it now can. */
export function TeamsLoginScreen() {
  const { name_plural } = useMenuNames(RouteNames.EVENTS);
  const school = useSelector((state: CoreState) => state.school);
  // Built once on mounting, so the address stays the same when `getSchools` replaces the school in
  // the store.
  const [address] = useState(() => teamsSignInPage(school));
  const { getSchools } = useActions();
  const goBack = useWayBack();
  // The way back opens after the settings have loaded; on failure the user stays and can press
  // again.
  const [leaving, leave] = useBusy(async () => {
    if (succeeded(await getSchools(school.id!), name_plural)) goBack();
  });
  return (
    <LinkCard
      standsAlone
      title={name_plural}
      address={address}
      leaving={leaving}
      onPressLeft={leave}
    />
  );
}
