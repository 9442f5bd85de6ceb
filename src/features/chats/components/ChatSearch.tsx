/*
 * Shows one search text's results in three sections: chats, groups and messages. useChatSearch
 * holds the text and the pages of each kind, and the functions from lines turn every result into
 * the same shape, so one ChatLine can draw them all. Chats with unread messages are asked for
 * separately and stand before the people found. A tap hands the chat or message to the parent,
 * which decides what opens.
 */
import { useCallback } from 'react';
import { SectionList, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/store/actions';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { SearchBar } from '@/ui/frame/SearchBar';
import { useAnswer } from '@/ui/hooks/useLoad';
import type { Pages } from '@/ui/hooks/usePages';
import { PageModal } from '@/ui/windows/PageModal';

import { groupLine, type Line, messageLine, personLine, unreadLine } from '../lines';
import { ownId } from '../people';
import * as ChatsActions from '../requests';
import type { ChatGroup, ChatMessage } from '../types';
import { useChatSearch } from '../useChatSearch';

import { ChatLine } from './ChatLine';
import { panelStyles } from './panelStyles';

interface Props {
  visible: boolean;
  onClose: () => void;
  onPick: (chat: ChatGroup) => void;
  onPickMessage: (message: ChatMessage) => void;
}

const TITLE = 'Seleccionar usuarios';

/** Finds chats and messages. Each opening begins with an empty text. */
export const ChatSearch = ({ visible, onClose, ...picks }: Props) => (
  <PageModal label={TITLE} visible={visible} onClose={onClose}>
    <NavbarInternal closes title={TITLE} onPressLeft={onClose} />
    <Results {...picks} />
  </PageModal>
);

/**
 * A line that is ready to draw, together with what a tap on it picks.
 */
interface Found extends Line {
  onPress: () => void;
}

interface Section {
  title: string;
  /** What stands there when nothing is found. */
  empty?: string;
  /**
   * The footer reads the state of these pages: the empty text waits until they neither load nor
   * have failed.
   */
  pages: Pages;
  data: Found[];
}

const NOBODY = 'No hay destinatarios disponibles';

/**
 * The hooks sit here, in the modal's content, and not in ChatSearch, so they run only while
 * PageModal mounts its children.
 */
function Results({ onPick, onPickMessage }: Pick<Props, 'onPick' | 'onPickMessage'>) {
  const me = useSelector(ownId);
  const { getUnreadChats } = useActions(ChatsActions);
  // The callback stays the same between renders, so useAnswer is not handed a new request each
  // time. Only the first page is asked for.
  const unread = useAnswer(useCallback(() => getUnreadChats(1), [getUnreadChats])).data;
  const { people, groups, messages, text, change } = useChatSearch(TITLE);

  // Binds each line to its own chat. A missing list counts as an empty one, which covers the time
  // before the unread chats have come.
  const chatsAs = (toLine: typeof personLine, chats: ChatGroup[] = []) =>
    chats.map((chat) => ({ ...toLine(chat, me), onPress: () => onPick(chat) }));
  // Without any people found, the unread chats are held back too, so the section is really empty
  // and can say so.
  const unreadChats = chatsAs(unreadLine, people.items.length ? unread?.results : []);

  // The same chat can be unread and among the people found. The prefix keeps the two rows of that
  // section apart: a key of 7 becomes "unread 7" for the first and stays 7 for the second.
  const sections: Section[] = [
    {
      title: 'Chats:',
      empty: NOBODY,
      pages: people,
      data: [
        ...unreadChats.map((line) => ({ ...line, key: `unread ${line.key}` })),
        ...chatsAs(personLine, people.items),
      ],
    },
    { title: 'Grupos:', empty: NOBODY, pages: groups, data: chatsAs(groupLine, groups.items) },
    {
      title: 'Mensajes:',
      pages: messages,
      data: messages.items.map((message) => ({
        ...messageLine(message, me),
        onPress: () => onPickMessage(message),
      })),
    },
  ];
  return (
    <>
      <View style={[GlobalStyles.px_15, GlobalStyles.pt_10]}>
        <SearchBar label="Buscar chats y mensajes" value={text} onChangeText={change} />
      </View>
      <SectionList
        sections={sections}
        keyExtractor={({ key }) => key}
        keyboardShouldPersistTaps="handled"
        stickySectionHeadersEnabled={false}
        contentContainerStyle={[GlobalStyles.px_15, GlobalStyles.pb_20]}
        renderSectionHeader={({ section: { title, data } }) =>
          data.length ? <Text style={panelStyles.heading}>{title}</Text> : null
        }
        renderItem={({ item: { key, ...line } }) => <ChatLine {...line} />}
        renderSectionFooter={({ section: { pages, data, empty } }) => (
          <>
            {!data.length && !pages.loading && !pages.failed && (
              <Text style={panelStyles.empty}>{empty}</Text>
            )}
            <PagesFoot pages={pages} more="Cargar más" />
          </>
        )}
      />
    </>
  );
}
