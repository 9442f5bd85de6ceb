import { emit } from '../events';
import { navigateTo } from '../navigation';
import { RouteNames } from '../navigation/routeNames';
import type { Step } from '../store/store';

import { changePrimaryHeadquarter } from './requests';
import type { Membership } from './types';

const PAUSE = 500;

/** Goes on at another headquarter: the app loads its settings and opens a new dashboard. */
export const changeHeadquarter =
  (member: Membership, onLeave: () => void): Step<void> =>
  (dispatch) => {
    dispatch(changePrimaryHeadquarter(member));
    setTimeout(() => {
      emit('changeHeadquarterIsRunning', true);
      onLeave();
      navigateTo(RouteNames.INITIAL);
    }, PAUSE);
  };
