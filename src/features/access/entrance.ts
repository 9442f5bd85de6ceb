import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { LocalStore } from '@/core/store/storage';
import type { Step } from '@/core/store/store';

import { getIntro } from './requests';

/** The device's record of having shown the school's intro slides. */
const INTRO_SEEN = 'intro_slider';

/** Where a visitor begins: schools that anybody can join show their classifieds first. */
const openEntrance = (): Step<void> => (_, getState) =>
  navigateTo(getState().school.show_register ? RouteNames.WORKOFFERS : RouteNames.LOGIN);

/** The slides have been seen or skipped: they do not come again on this device. */
export const closeIntro = (): Step<void> => (dispatch) => {
  void LocalStore.write(INTRO_SEEN, 'true');
  dispatch(openEntrance());
};

/** On a new device the school introduces itself first. */
export const openIntroOrEntrance = (): Step<Promise<void>> => async (dispatch) => {
  const seen = await LocalStore.getItems(INTRO_SEEN);
  const slides = seen == null ? (await getIntro()).data : undefined;
  if (slides?.length) navigateTo(RouteNames.INTROSLIDER, { intro_sliders: slides });
  else dispatch(openEntrance());
};
