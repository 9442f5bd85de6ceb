/*
 * Draws a blank page and, for menu layout '3' only, the tab bar beneath it. The bar's key comes
 * from the available tabs in the store.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { getMenuId, menuLayout } from '@/core/school/menu';
import type { CoreState } from '@/core/store/store';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { TabMenu } from '@/ui/frame/TabMenu';

/** An empty page from which the tab bar leads on. */
export function ExternalLinkBlankScreen() {
  const { instance = null } = useParams(RouteNames.EXTERNAL_LINK_BLANK);
  const hasTabs = useSelector(menuLayout) === '3';
  // Looks for the tab of the external link, not of this blank route, since the link is what the
  // menu lists.
  const tab = useSelector(({ menu_tab_availables }: CoreState) =>
    getMenuId(menu_tab_availables, RouteNames.EXTERNAL_LINK, instance),
  );
  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <View style={GlobalStyles.container} />
      {hasTabs && <TabMenu key_tabs={tab} />}
    </View>
  );
}
