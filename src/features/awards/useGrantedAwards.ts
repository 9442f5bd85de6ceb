import { useState } from 'react';
import { useSelector } from 'react-redux';

import { ActionTypes } from '@/core/store/actionTypes';
import { useTicked } from '@/ui/board/useSelection';

import { awardOf } from './slice';

/**
 * What is being given: the ids as the grant takes them, and the award whose name the page shows. It
 * stays the same for a page, also when another award is chosen above it.
 */
export function useGrantedAwards() {
  const { selected } = useTicked(ActionTypes.AWARDS_SELECTED);
  const [badges] = useState(selected);
  return { badges, award: useSelector(awardOf(badges[0])) };
}
