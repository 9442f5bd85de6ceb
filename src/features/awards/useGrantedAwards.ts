import { useSelector } from 'react-redux';

import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';

import { awardOf } from './slice';

/**
 * What is being given: the ids as the grant takes them, and the award whose name the page shows. It
 * stays the same for a page, also when another award is chosen above it.
 */
export function useGrantedAwards() {
  const { badges } = useParams(RouteNames.AWARDS_ASSIGN_STUDENT);
  return { badges, award: useSelector(awardOf(badges[0])) };
}
