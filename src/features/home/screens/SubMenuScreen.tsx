/*
 * Shows the tiles that belong to one menu entry, taken from the navigation parameters, or the
 * school's social links in their stead. A press on an ordinary tile goes through one function,
 * which chooses between the in-app link screen, an outside link and a module's route.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';

import { openLink } from '@/core/alerts';
import { emit } from '@/core/announcements';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { socialLinks } from '@/core/school/links';
import type { MenuItem } from '@/core/school/types';
import type { CoreState } from '@/core/store/store';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { LinkTile, menuTiles, MenuTile } from '@/ui/menu/MenuTile';

/** Here, unlike in the menus, the flag keeps a page inside the app. */
function open({ route, url_link = '', open_link_app, title }: MenuItem) {
  // The flag is tested before the address, so a flagged entry without one still goes to the link
  // screen, with '' as its url_link.
  if (open_link_app) navigateTo(RouteNames.EXTERNAL_LINK, { url_link, title });
  else if (url_link) void openLink(url_link);
  else {
    // Only this branch announces an opened module; neither kind of link does.
    emit('moduleOpened', { route });
    navigateTo(route);
  }
}

/** The entries behind one item of the menu, or the school's social networks. */
export function SubMenuScreen() {
  const { submenu = [], name = RouteNames.SUB_MENU, title } = useParams(RouteNames.SUB_MENU);
  const menu = useSelector((state: CoreState) => state.menu_availables);
  const school = useSelector((state: CoreState) => state.school);
  useHardwareBack(navigateToBack);
  // A single flagged entry replaces the whole list, and the other entries are not drawn. An empty
  // submenu gives false and so an empty list.
  const isSocial = submenu.some(({ social_networks }) => social_networks);

  return (
    <ModuleFrame
      title={title || (menu.find(({ route }) => route === name)?.title ?? '')}
      onBack={navigateToBack}
    >
      <ScrollView bounces={false} contentContainerStyle={menuTiles}>
        {isSocial
          ? socialLinks(school).map((link) => <LinkTile key={link.label} {...link} />)
          : submenu.map((entry, index) => (
              <MenuTile
                key={index}
                title={entry.title}
                cover={entry.cover_image}
                onPress={() => open(entry)}
              />
            ))}
      </ScrollView>
    </ModuleFrame>
  );
}
