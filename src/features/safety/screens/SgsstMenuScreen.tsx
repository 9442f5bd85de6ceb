/*
 * Draws the menu from the parts that the server returns: the banner of the first part, the titles
 * and descriptions of them all, then a card for each entry of their menus, joined in order. A tap
 * passes the entry's fix_id to open, which looks up the route. The same reload serves the retry
 * after a failure and useModuleOpened.
 */
import { ScrollView } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useModuleOpened } from '@/ui/hooks/useModuleOpened';

import { Introduction } from '../components/Introduction';
import { SafetyCard } from '../components/SafetyCard';
import * as SgsstActions from '../requests';
import { MENU_ENTRIES } from '../requests';

const { REPORTS_SGSST, OUR_SGSST, REPORTS_SGSST_DETAIL, REPORTS_SGSST_MY_REQUEST } = RouteNames;

/**
 * The key type is unknown because fix_id comes from the server unchecked. A Map does not convert
 * keys: the number 2 leads to the report form, while the text "2" finds nothing.
 */
const entryRoutes = new Map<unknown, string>([
  [MENU_ENTRIES.OVERVIEW, OUR_SGSST],
  [MENU_ENTRIES.REPORT, REPORTS_SGSST_DETAIL],
  [MENU_ENTRIES.MY_REPORTS, REPORTS_SGSST_MY_REQUEST],
]);

/**
 * An entry whose id is not in the map still gets its card, but a tap on it does nothing.
 */
function open(entry: unknown) {
  const route = entryRoutes.get(entry);
  if (route) navigateTo(route);
}

/** The first page of the safety at work, as the school has written it. */
export function SgsstMenuScreen() {
  const { name_plural } = useMenuNames(REPORTS_SGSST);
  const { getSgsstMenu } = useActions(SgsstActions);
  // Without an answer the list is empty, so the introduction gets no banner and no cards are
  // drawn.
  const { data: pages = [], loading, failed, reload } = useAnswer(getSgsstMenu);
  useModuleOpened(REPORTS_SGSST, reload);

  return (
    <ModuleFrame title={name_plural} tab={{ route: REPORTS_SGSST }}>
      <ScrollView>
        <Introduction
          banner={pages[0]?.banner}
          titles={pages.map(({ title }) => title)}
          descriptions={pages.map(({ description }) => description)}
        />
        <ConnectionErrorView loading={loading} show={failed} action={reload} />
        {pages
          .flatMap(({ menu = [] }) => menu)
          .map(({ fix_id, menu_name = '' }, index) => (
            <SafetyCard key={index} title={menu_name} mark="Ir" onPress={() => open(fix_id)} />
          ))}
      </ScrollView>
    </ModuleFrame>
  );
}
