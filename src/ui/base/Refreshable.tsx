/*
 * Wraps its children in a scroll area with two ways to refresh, the pull gesture and the button
 * above the content. Both run the same function and show the same state.
 */
import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { useBusy } from '../hooks/useBusy';

import { RefreshButton } from './RefreshButton';

interface Props {
  onRefresh: () => Promise<unknown>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A scroll area that asks for fresh content when it is pulled down. */
export function Refreshable({ onRefresh, contentStyle, children }: Props) {
  // One pair for both controls, so a refresh begun by either shows on both.
  const [refreshing, refresh] = useBusy(onRefresh);
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentStyle}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    >
      <RefreshButton busy={refreshing} onPress={refresh} />
      {children}
    </ScrollView>
  );
}
