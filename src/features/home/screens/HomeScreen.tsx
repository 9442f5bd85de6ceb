import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import type { CoreState } from '@/core/store';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { Navbar } from '@/ui/Navbar';
import { TabMenu } from '@/ui/TabMenu';

/** The first screen after the sign-in. */
export function HomeScreen() {
  const name = useSelector((state: CoreState) => state.user.profile.first_name);
  const { getLayoutMenus } = useActions();
  useEffect(() => void getLayoutMenus(), [getLayoutMenus]);
  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <Navbar isHomeNav item_left="" />
      <View style={[GlobalStyles.container, GlobalStyles.xy_center]}>
        <Text style={styles.text}>Hola, {name}</Text>
      </View>
      <TabMenu />
    </View>
  );
}

const styles = StyleSheet.create({ text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_18 } });
