import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { openDrawer } from '@/core/navigation';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { Navbar } from '@/ui/frame/Navbar';

interface Props {
  /** The header leads to the side menu. */
  opensMenu?: boolean;
  /** The module's name, in a bar under the header. */
  label?: string;
  /** Stays below the content, such as the tab bar. */
  foot?: ReactNode;
  children: ReactNode;
}

/** What stands around the platform's screens: the school's header and a scroll area. */
export function Container({ opensMenu = false, label, foot, children }: Props) {
  const color = useSelector(({ school }: CoreState) => school.primary_color);
  return (
    <View style={styles.page}>
      {opensMenu ? (
        <Navbar bg={color} onPressLeft={openDrawer} />
      ) : (
        <Navbar bg={color} item_left={null} />
      )}
      {label !== undefined && (
        <View style={styles.bar}>
          <Text accessibilityRole="header" numberOfLines={2} style={styles.label}>
            {label}
          </Text>
        </View>
      )}
      <View style={GlobalStyles.container}>
        <KeyboardScroll contentStyle={styles.content}>{children}</KeyboardScroll>
      </View>
      {foot}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.grayLight1 },
  bar: {
    ...GlobalStyles.shadow_bottom,
    justifyContent: 'center',
    minHeight: 50,
    paddingHorizontal: 15,
    zIndex: 1,
    backgroundColor: ThemeColors.white,
  },
  label: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_15,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
  content: { paddingHorizontal: 15, paddingBottom: 20 },
});
