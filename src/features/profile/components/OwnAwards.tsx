/*
 * Shows the awards without a deleted_at, sorted by newestFirst, and opens the pressed one on the
 * directory's award page. filter makes a new array, so the sort after it, which works in place,
 * leaves the profile's own list in its order.
 */
import { newestFirst } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { ProfileBadge, UserProfile } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { useMenuNames } from '@/ui/hooks/useModuleNames';

import { AwardGrid } from './AwardGrid';

/** What the user has been awarded, and still has. */
export function OwnAwards({ profile: { badges = [] } }: { profile: UserProfile }) {
  const { name_plural: title } = useMenuNames(RouteNames.AWARDS);
  const { awardsOpenSelected } = useActions();
  const open = (award: ProfileBadge) => {
    awardsOpenSelected(award.id);
    navigateTo(RouteNames.DIRECTORY_AWARD, { title, award, award_id_data: award.id });
  };
  return (
    <AwardGrid
      badges={badges.filter(({ deleted_at }) => !deleted_at).sort(newestFirst)}
      onPress={open}
    />
  );
}
