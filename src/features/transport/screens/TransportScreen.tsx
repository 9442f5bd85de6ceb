import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';

import { TransportChildrens } from '../components/TransportChildrens';
import { TransportNotes } from '../components/TransportNotes';
import { TransportNotices } from '../components/TransportNotices';

const TABS = [
  { title: 'Hijos', List: TransportChildrens },
  { title: 'Novedades', List: TransportNotices },
  { title: 'Notas', List: TransportNotes },
];

/** A family's side of the school bus. A list loads when its tab is first opened, and then stays. */
export function TransportScreen() {
  const color = useSelector(({ school }: CoreState) => school.primary_color);
  const [shown, setShown] = useState(TABS[0]);
  const [opened, setOpened] = useState([shown]);
  const open = (tab: (typeof TABS)[number]) => {
    setShown(tab);
    setOpened((now) => (now.includes(tab) ? now : [...now, tab]));
  };
  return (
    <ModuleFrame withoutTabs>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {TABS.map((tab) => (
          <Tap
            key={tab.title}
            role="tab"
            state={{ selected: tab === shown }}
            onPress={() => open(tab)}
            style={[styles.tab, tab === shown && { borderColor: color }]}
          >
            <Text style={styles.title}>{tab.title}</Text>
          </Tap>
        ))}
      </View>
      {TABS.filter((tab) => opened.includes(tab)).map((tab) => (
        <View key={tab.title} style={[GlobalStyles.container, tab !== shown && styles.hidden]}>
          <tab.List />
        </View>
      ))}
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({
  tabs: { ...GlobalStyles.border_bottom, flexDirection: 'row' },
  tab: {
    ...GlobalStyles.xy_center,
    flex: 1,
    height: 44,
    borderBottomWidth: 2,
    borderColor: ThemeColors.transparent,
  },
  title: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  hidden: { display: 'none' },
});
