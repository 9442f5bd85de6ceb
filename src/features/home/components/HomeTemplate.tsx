import { useSelector } from 'react-redux';

import type { BadgeCounter } from '@/core/notifications/slice';
import type { CoreState } from '@/core/store/store';

import { Recents } from '../timeline/Recents';
import { Timeline } from '../timeline/Timeline';

import { HomeMenuGrid } from './HomeMenuGrid';

interface Props {
  counters: BadgeCounter[];
  onRefresh: () => Promise<unknown>;
}

/** What the school has chosen to show on its home. */
export function HomeTemplate(props: Props) {
  const home_template = useSelector((state: CoreState) => state.school.home_template);
  // The menu is chosen by the text only: a school without settings of its own has the number.
  if (home_template === '1') return <HomeMenuGrid {...props} />;
  if (String(home_template) === '2') return <Recents />;
  if (String(home_template) === '3') return <Timeline />;
  return null;
}
