/*
 * Puts a titled page with a way back around content that can be pulled to refresh. Without a title
 * or a handler of its own, it says "Volver" and goes one page back.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { navigateToBack } from '@/core/navigation';
import { Refreshable } from '@/ui/base/Refreshable';
import { InnerPage } from '@/ui/frame/InnerPage';

interface Props {
  title?: string;
  onBack?: () => void;
  /**
   * Returns a promise, so whoever starts the refresh can tell when it has ended.
   */
  onRefresh: () => Promise<unknown>;
  children: ReactNode;
}

/** The frame of all lists of celebrations. */
export const CelebrationsPage = ({
  title = 'Volver',
  onBack = navigateToBack,
  onRefresh,
  children,
}: Props) => (
  <InnerPage onPressLeftExpande title={title} onPressLeft={onBack}>
    <Refreshable onRefresh={onRefresh} contentStyle={styles.content}>
      {children}
    </Refreshable>
  </InnerPage>
);

const styles = StyleSheet.create({ content: { gap: 15, padding: 15, paddingBottom: 40 } });
