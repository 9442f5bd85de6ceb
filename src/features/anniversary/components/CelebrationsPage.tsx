/*
 * Gives the celebration lists their common frame, with a way back and pull to refresh, and
 * supplies the day they are about. The two parts are independent: a screen calls useDay itself and
 * puts its content into the frame.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { today } from '@/core/dates';
import { navigateToBack } from '@/core/navigation';
import { Refreshable } from '@/ui/base/Refreshable';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { useStable } from '@/ui/hooks/useStable';

interface Props {
  title?: string;
  onBack?: () => void;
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

/** The day for which a screen stands: on another one it begins anew. */
export function useDay() {
  // The function is handed over uncalled, so React runs it for the first render only; a new day
  // has to be set by the callback below.
  const [day, setDay] = useState(today);
  useNewDay(useStable(() => setDay(today())));
  return day;
}

/**
 * The gap sets the children 15 apart, so they need no margins between them.
 */
const styles = StyleSheet.create({ content: { gap: 15, padding: 15, paddingBottom: 40 } });
