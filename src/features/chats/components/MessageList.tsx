import { type ReactElement, type RefObject, useCallback } from 'react';
import { FlatList, type ListRenderItem, StyleSheet } from 'react-native';

import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { useDay } from '@/ui/hooks/useNewDay';
import type { PlayingNote } from '@/ui/messages/useNotePlayer';

import { dayHeading, readState } from '../conversation';
import { type ChatGroup, isTemporary, type ShownMessage } from '../types';

import { MessageRow, type RowSettings } from './MessageRow';

/** How many screens of messages are kept drawn; each new message passes over all of them. */
const SCREENS = 7;

interface Props {
  ref: RefObject<FlatList<ShownMessage> | null>;
  /** The newest first. */
  messages: ShownMessage[];
  chat: ChatGroup;
  settings: RowSettings;
  /** The voice note that plays. */
  note?: PlayingNote;
  above: ReactElement;
  below: ReactElement;
}

const keyOf = (message: ShownMessage) => message.temp_id ?? String(message.id);

/** Whether it is the note of the message, or of the one that it answers. */
const concerns = (message: ShownMessage, { id }: PlayingNote) =>
  keyOf(message) === String(id) || sameId(message.reply?.id, id);

/** The messages under their days. It begins at its end, where the newest one stands. */
export function MessageList({ ref, messages, chat, settings, note, above, below }: Props) {
  const today = useDay();
  const draw = useCallback<ListRenderItem<ShownMessage>>(
    ({ item, index }) => (
      <MessageRow
        message={item}
        heading={dayHeading(item, messages[index + 1], today)}
        readed={isTemporary(item) ? undefined : readState(item.id, chat)}
        settings={settings}
        note={note && concerns(item, note) ? note : undefined}
      />
    ),
    [messages, chat, settings, note, today],
  );
  /** A row that has not been drawn yet is about where its place in the list says. */
  const nearly = ({ index, averageItemLength }: { index: number; averageItemLength: number }) =>
    ref.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
  return (
    <FlatList
      ref={ref}
      inverted
      windowSize={SCREENS}
      data={messages}
      renderItem={draw}
      keyExtractor={keyOf}
      ListFooterComponent={above}
      ListHeaderComponent={below}
      onScrollToIndexFailed={nearly}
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
