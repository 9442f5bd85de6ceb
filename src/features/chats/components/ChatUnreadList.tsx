/*
 * Pages through the unread chats and hands the one that is tapped to the parent. The modal only
 * frames the list; the requests belong to UnreadChats inside it, which loads the first page by
 * itself and leaves further ones to the foot of the list.
 */
import { FlatList, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/store/actions';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { isWhole, usePages } from '@/ui/hooks/usePages';
import { PageModal } from '@/ui/windows/PageModal';

import { unreadLine } from '../lines';
import { ownId } from '../people';
import * as ChatsActions from '../requests';
import type { ChatGroup } from '../types';

import { ChatLine } from './ChatLine';
import { panelStyles } from './panelStyles';

interface Props {
  visible: boolean;
  onClose: () => void;
  onPick: (chat: ChatGroup) => void;
}

const TITLE = 'Mensajes no leídos';

/** Lists the chats in which the user has something to read. Each opening asks for them anew. */
export const ChatUnreadList = ({ visible, onClose, onPick }: Props) => (
  <PageModal label={TITLE} visible={visible} onClose={onClose}>
    <NavbarInternal closes title={TITLE} onPressLeft={onClose} />
    <UnreadChats onPick={onPick} />
  </PageModal>
);

function UnreadChats({ onPick }: Pick<Props, 'onPick'>) {
  const me = useSelector(ownId);
  const { getUnreadChats } = useActions(ChatsActions);
  // The first argument is the search text, which this list does not have, so only the page number
  // is used.
  const pages = usePages<ChatGroup>(async (_, page) => (await getUnreadChats(page)).data, {
    autoload: true,
  });
  // No rows alone does not bring up the empty text: isWhole must agree, so that it does not show
  // while an answer is still awaited.
  const isEmpty = pages.items.length === 0;
  return (
    <FlatList
      data={pages.items}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={GlobalStyles.pxy_15}
      ListHeaderComponent={isEmpty ? null : <Text style={panelStyles.heading}>Chats:</Text>}
      renderItem={({ item: chat }) => {
        // The key is taken out before the rest is spread, as React keeps it from the component;
        // the list uses the chat's id.
        const { key, ...line } = unreadLine(chat, me);
        // A line without a picture, or with an empty one, borrows the avatar of the chat's
        // creator.
        const picture = line.picture || chat.created_by?.profile?.avatar;
        return <ChatLine {...line} picture={picture} onPress={() => onPick(chat)} />;
      }}
      ListEmptyComponent={
        isWhole(pages) ? <Text style={panelStyles.empty}>No hay mensajes sin leer</Text> : null
      }
      ListFooterComponent={<PagesFoot pages={pages} more="Cargar más" />}
    />
  );
}
