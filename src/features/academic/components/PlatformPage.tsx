import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { Refreshable } from '@/ui/base/Refreshable';
import type { Sending } from '@/ui/publishing/useSending';

import { Toolbar } from './Toolbar';

interface Props {
  title: string;
  /** Asks for fresh content when the page is pulled down. */
  onRefresh?: () => Promise<unknown>;
  /** Stays at the bottom while the page scrolls. */
  foot?: ReactNode;
  /** How the page's form is sent. */
  sending?: Sending;
  children: ReactNode;
}

/** A screen of the platform that leaves out the school's header. */
export function PlatformPage({ title, onRefresh, foot, sending, children }: Props) {
  const content = <View style={styles.content}>{children}</View>;
  return (
    <View style={styles.page}>
      <View style={styles.margins}>
        <Toolbar label={title} sending={sending} />
      </View>
      <View style={GlobalStyles.container}>
        {onRefresh ? (
          <Refreshable onRefresh={onRefresh}>{content}</Refreshable>
        ) : (
          <KeyboardScroll>{content}</KeyboardScroll>
        )}
      </View>
      {foot && <View style={styles.foot}>{foot}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.grayLight1 },
  margins: { paddingHorizontal: 15 },
  content: { paddingHorizontal: 15, paddingBottom: 20 },
  foot: { paddingVertical: 10, paddingHorizontal: 15 },
});
