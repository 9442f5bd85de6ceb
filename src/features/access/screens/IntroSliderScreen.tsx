import { useEffect, useState } from 'react';

import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { hideSplash } from '@/platform/splash';

import { IntroPager } from '../components/IntroPager';
import * as Entrance from '../entrance';

/** Presents the app with the school's pictures, on the first start on a device. */
export function IntroSliderScreen() {
  const { intro_sliders } = useParams(RouteNames.INTROSLIDER);
  const [slides] = useState(intro_sliders);
  const { closeIntro } = useActions(Entrance);
  useEffect(hideSplash, []);
  return <IntroPager slides={slides} onDone={closeIntro} />;
}
