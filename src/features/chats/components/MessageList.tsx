import { type ReactElement, useCallback } from 'react';
import { FlatList, type ListRenderItem, StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { dayHeading, readState } from '../conversation';
import { type ChatGroup, isTemporary, type ShownMessage } from '../types';

import { MessageRow, type RowSettings } from './MessageRow';

interface Props {
  ref: React.Ref<FlatList<ShownMessage>>;
  /** The newest first. */
  messages: ShownMessage[];
  chat: ChatGroup;
  settings: RowSettings;
  above: ReactElement;
  below?: ReactElement | false;
}

const keyOf = (message: ShownMessage) => message.temp_id ?? String(message.id);

/** The messages under their days. It begins at its end, where the newest one stands. */
export function MessageList({ ref, messages, chat, settings, above, below }: Props) {
  const draw = useCallback<ListRenderItem<ShownMessage>>(
    ({ item, index }) => (
      <MessageRow
        message={item}
        heading={dayHeading(item, messages[index + 1])}
        readed={isTemporary(item) ? undefined : readState(item.id, chat)}
        settings={settings}
      />
    ),
    [messages, chat, settings],
  );
  return (
    <FlatList
      ref={ref}
      inverted
      data={messages}
      renderItem={draw}
      keyExtractor={keyOf}
      ListFooterComponent={above}
      ListHeaderComponent={below || null}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: ThemeColors.grayLight4 },
  content: { paddingVertical: 10 },
});
