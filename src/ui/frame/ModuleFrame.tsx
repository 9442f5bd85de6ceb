import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { openDrawer } from '@/core/navigation';
import { getMenuId, menuLayout } from '@/core/school/menu';
import { isMember } from '@/core/session/permissions';
import type { ModuleInstance } from '@/core/session/types';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';

import { Navbar } from './Navbar';
import { NavbarInternal } from './NavbarInternal';
import { SignInBar } from './SignInBar';
import { TabMenu } from './TabMenu';
import { OpenSearch, type TitleSearch, TitleSearchField } from './TitleSearch';

interface Props {
  /** The module's name, in a bar under the header. */
  title?: string;
  /** Leads back from a screen that another module has opened; it stands before the title. */
  wayBack?: ReactNode;
  /** Controls at the end of the title bar. */
  actions?: ReactNode;
  /** The search that the title bar offers, from `useTitleSearch`. */
  search?: TitleSearch;
  /** Leaves more room, for as long as the user searches. */
  hidesHeader?: boolean;
  /** While the user ticks items: the bar that stands in place of the header and the title. */
  selection?: ComponentProps<typeof NavbarInternal> | false;
  /** The module has no tab bar; its header always has a button then. */
  withoutTabs?: boolean;
  /** The header's button opens the side menu also where that of other modules leads home. */
  keepsMenu?: boolean;
  /** The tab that stands for this screen, by what it opens. */
  tab?: { route: string; instance?: ModuleInstance };
  /** For a screen that lies over another one: the header leads back instead of to the side menu. */
  onBack?: () => void;
  /** What the empty right end of the header does as well, for those who know it. */
  onPressRight?: { label: string; press: () => void };
  children: ReactNode;
}

const backIcon = <FontAwesome name="angle-left" size={30} color={ThemeColors.white} />;

/**
 * What stands around a module's main screen: the school's header and, with menu layout "3", the tab
 * bar. Visitors get the way to the sign-in in place of the menus. Floating buttons lie in the
 * content, so they keep clear of the tabs by themselves.
 */
export function ModuleFrame({
  title,
  wayBack,
  actions,
  search,
  hidesHeader = false,
  selection = false,
  withoutTabs = false,
  keepsMenu = false,
  tab,
  onBack,
  onPressRight,
  children,
}: Props) {
  const layout = useSelector(menuLayout);
  const belongs = useSelector(isMember);
  const tabs = useSelector((state: CoreState) => state.menu_tab_availables);
  return (
    <View style={styles.page}>
      {!hidesHeader && !selection && (
        <Header
          layout={layout}
          withoutTabs={withoutTabs}
          keepsMenu={keepsMenu}
          searches={search?.enabled}
          onBack={onBack}
          right={onPressRight}
        />
      )}
      {selection && <NavbarInternal item_right="Eliminar" {...selection} />}
      {title !== undefined && !selection && (
        <View style={styles.titleBar}>
          {search?.enabled ? (
            <TitleSearchField search={search} />
          ) : (
            <>
              {wayBack}
              <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
                {title}
              </Text>
              {actions}
              {search && <OpenSearch search={search} />}
            </>
          )}
        </View>
      )}
      <View style={GlobalStyles.container}>{children}</View>
      {!belongs && <SignInBar />}
      {belongs && layout === '3' && !withoutTabs && (
        <TabMenu key_tabs={tab && getMenuId(tabs, tab.route, tab.instance ?? null)} />
      )}
    </View>
  );
}

interface HeaderProps {
  layout: string;
  withoutTabs: boolean;
  keepsMenu: boolean;
  searches?: boolean;
  onBack?: () => void;
  right: Props['onPressRight'];
}

function Header({ layout, withoutTabs, keepsMenu, searches = false, onBack, right }: HeaderProps) {
  const { menu_app, primary_color } = useSelector((state: CoreState) => state.school);
  if (!useSelector(isMember)) return <Navbar bg={primary_color} item_left={null} />;
  // A school that chose no layout gets the menu button beside the tabs, but not during a search.
  const hasButton =
    withoutTabs || (menu_app === null && !searches) || ['1', '2', ''].includes(layout);
  // Where other modules have tabs, only the side menu leads on from one without them.
  const isHomeNav = !keepsMenu && !(withoutTabs && layout === '3');
  if (!hasButton)
    return layout === '3' ? (
      <Navbar isHomeNav={isHomeNav} bg={primary_color} item_left={null} />
    ) : null;
  const bar = { bg: primary_color, rightLabel: right?.label, onPressRight: right?.press };
  return onBack ? (
    <Navbar {...bar} item_left={backIcon} leftLabel="Volver" onPressLeft={onBack} />
  ) : (
    <Navbar {...bar} isHomeNav={isHomeNav} onPressLeft={openDrawer} />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.white },
  titleBar: {
    ...GlobalStyles.shadow_bottom,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: 15,
    zIndex: 1,
    backgroundColor: ThemeColors.white,
  },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_15,
    ...GlobalStyles.fw_bold,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
});
