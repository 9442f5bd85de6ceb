/*
 * Chooses the home's body by the school's menu layout and puts it in the module frame, with the
 * start prompts beside it. The splash picture takes the place of that whole tree while the
 * template hook still reports loading. One reload function from the counters serves both the start
 * hook and the body's own refresh.
 */
import { useSelector } from 'react-redux';

import { RouteNames } from '@/core/navigation/routeNames';
import { menuLayout } from '@/core/school/menu';
import { BackgroundImage } from '@/ui/base/BackgroundImage';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { Navbar } from '@/ui/frame/Navbar';

import { FeaturedMenu } from '../components/FeaturedMenu';
import { HomeTemplate } from '../components/HomeTemplate';
import { StartPrompts } from '../components/StartPrompts';
import { useCounters } from '../useCounters';
import {
  useArrival,
  useHomeBack,
  useHomeStart,
  useStartChecks,
  useTemplateSplash,
} from '../useHomeStart';

/** The first screen after the sign-in. */
export function HomeScreen() {
  const layout = useSelector(menuLayout);
  const { counters, reload } = useCounters();
  const loading_template = useTemplateSplash();
  useHomeStart(reload);
  useHomeBack();
  const in_home = useArrival();
  const { due, onDone } = useStartChecks(in_home);

  // Must stay below the hooks: React needs the same hooks on each render, and an earlier return
  // would skip some of them.
  if (loading_template)
    return <BackgroundImage img={require('@/assets/imgs/launcher_initial640x960.png')} />;

  // Layout '2' shows its body at once, whereas '', '1' and '3' wait until in_home is true. Another
  // value, say '4', gets only the navigation bar.
  const content = { counters, onRefresh: reload };
  return (
    <>
      <ModuleFrame tab={{ route: RouteNames.HOME }}>
        {layout === '2' && <FeaturedMenu {...content} />}
        {['', '1', '3'].includes(layout) && in_home && <HomeTemplate {...content} />}
        {!['', '1', '2', '3'].includes(layout) && <Navbar isHomeNav item_left={null} />}
      </ModuleFrame>
      <StartPrompts due={due} onDone={onDone} />
    </>
  );
}
