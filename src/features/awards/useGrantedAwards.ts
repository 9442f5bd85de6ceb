import { useSelector } from 'react-redux';

import { ActionTypes } from '@/core/store/actionTypes';
import { useTicked } from '@/ui/board/useSelection';

import { awardOf } from './slice';

/** What is being given: the ids as the grant takes them, and the award whose name the page shows. */
export function useGrantedAwards() {
  const { selected } = useTicked(ActionTypes.AWARDS_SELECTED);
  return { badges: selected, award: useSelector(awardOf(selected[0])) };
}
