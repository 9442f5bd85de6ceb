/*
 * Wraps content in a pull-to-refresh scroll area and keeps the spinner's state itself, so that a
 * screen only supplies the request.
 */
import { type ReactNode, useState } from 'react';
import { RefreshControl, ScrollView, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  /**
   * The spinner turns until this promise resolves, so it should resolve when the new content has
   * arrived, not when the request is sent.
   */
  onRefresh: () => Promise<unknown>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A scroll area that asks for fresh content when it is pulled down. */
export function Refreshable({ onRefresh, contentStyle, children }: Props) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await onRefresh();
    setRefreshing(false);
  };
  return (
    <ScrollView
      contentContainerStyle={contentStyle}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    >
      {children}
    </ScrollView>
  );
}
