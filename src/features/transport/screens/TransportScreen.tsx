/*
 * Puts the children, the notices and the notes of a family behind three tabs. Two states work
 * together: shown is the tab in front, and opened gathers the tabs visited so far. Visited lists
 * stay mounted and are merely hidden, so coming back to one does not mount it again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { TabStrip } from '@/ui/frame/TabStrip';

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
  const [shown, setShown] = useState(TABS[0]!);
  // Tabs are compared by identity here and below, which works because they are the very objects of
  // TABS.
  const [opened, setOpened] = useState([shown]);
  const open = (tab: (typeof TABS)[number]) => {
    setShown(tab);
    // Returning the same array for a tab that is already in it avoids duplicates, which would
    // otherwise pile up with each visit.
    setOpened((now) => (now.includes(tab) ? now : [...now, tab]));
  };
  return (
    <ModuleFrame withoutTabs keepsMenu>
      <TabStrip tabs={TABS} shown={shown} onOpen={open} />
      {TABS.filter((tab) => opened.includes(tab)).map((tab) => (
        <View key={tab.title} style={[GlobalStyles.container, tab !== shown && styles.hidden]}>
          <tab.List />
        </View>
      ))}
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
