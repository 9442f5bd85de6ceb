/*
 * Lists the user's chats and opens them, with panels for creating, searching and unread messages.
 * Pages are asked for through the hook, but the rows come from the chats slice, so live messages
 * and changes made on other screens show without a new request. Several triggers share one reload:
 * live events, a return to the screen, a change of the board and the chat options. Filtering and
 * sorting are done on each render and leave the stored order alone.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { ChatPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { onlyPage, sameId } from '@/core/store/lists';
import * as SelectionActions from '@/core/store/messageSelection';
import type { CoreState } from '@/core/store/store';
import { holds } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import { ChatbotRow } from '../components/ChatbotRow';
import { ChatRow } from '../components/ChatRow';
import { ChatSearch } from '../components/ChatSearch';
import { ChatUnreadList } from '../components/ChatUnreadList';
import { CreateChatMenu } from '../components/CreateChatMenu';
import { useChatOptions } from '../components/useChatOptions';
import { chatName, ownId } from '../people';
import * as ChatsActions from '../requests';
import type { StateWithChats } from '../slice';
import type { ChatGroup, ChatMessage } from '../types';
import { useLiveList } from '../useLiveList';

const { CHATS, CHATS_DETAIL } = RouteNames;

/** The latest first; a chat in which nobody has written stands at the top. */
const byMoment = (one: ChatGroup, other: ChatGroup) => {
  // The tilde sorts after digits and letters, so a chat without a moment counts as later than any
  // date. The moments are compared as text, which needs them all in one format that sorts by time.
  const [moment, others] = [one.last_message_moment || '~', other.last_message_moment || '~'];
  // For '' against '2024-05-01' the first becomes '~', which is not smaller, so the result is -1
  // and the empty chat goes first. Equal moments give 0 and keep their stored order, as the sort
  // is stable.
  return moment === others ? 0 : moment < others ? 1 : -1;
};

/** Answers the list's question when another screen has asked the same meanwhile. */
const ALREADY_ASKED = onlyPage<never>([]);

export function ChatsListScreen() {
  // The messages of the slice change at every word of the conversation above.
  const data = useSelector((state: StateWithChats) => state.chats.data);
  const pagination = useSelector((state: StateWithChats) => state.chats.pagination);
  const me = useSelector(ownId);
  const { viewMenu, popup } = useBoard({
    route: CHATS,
    receiver: 'messagechat',
    counter: 'chats_messages',
  });
  // One value for the three panels, so that opening one closes another.
  const [panel, setPanel] = useState<'create' | 'search' | 'unread'>();
  const closePanel = () => setPanel(undefined);

  const { getChatsGroups } = useActions(ChatsActions);
  const loaded = useLoaded();
  const ask: AskPage<ChatGroup> = async (_, page) => {
    const answer = await getChatsGroups(page);
    // Has to come before the check below: a late answer is no failure and should not be treated as
    // one. The empty page costs no rows, since those are read from the slice.
    if (answer.status === 'late') return ALREADY_ASKED;
    // Undefined tells the paging that this page did not come.
    return loaded(answer, 'Mensajes') ? answer.data : undefined;
  };
  const pages = usePages(ask, { autoload: true, held: { data, pagination } });
  // Kept stable because effects depend on it; see useOnReturn, where a new function would cause
  // another load.
  const reload = useStable(pages.refresh);

  useEffect(() => void viewMenu(), [viewMenu]);
  useLiveList(reload);
  useOnReturn(reload);
  useBoardChanged(CHATS, reload);
  useAskForPicture();
  const { openOptions, options } = useChatOptions(reload);
  const search = useSearchBar(() => setPanel('search'));

  // A group that the user has left stays closed, unless the user created it. Conversations of two
  // people open even when they are marked as left. The function is kept stable as it is handed to
  // each row.
  const open = useStable((chat: ChatGroup) => {
    const mayEnter =
      !chat.leave_the_group || chat.is_single_chat || sameId(chat.created_by?.id, me);
    if (mayEnter) navigateTo(CHATS_DETAIL, { group: chat });
    else showAlert('Chat', 'Como abandonaste el grupo ya no puedes volver ingresar');
  });

  // Used by the unread and search panels. The panel is closed first, so that it is not still open
  // when the list is seen again. A picked message goes along to the conversation; its chat can be
  // undefined, as group_chat_info is optional.
  const pick = (chat: ChatGroup | undefined, message?: ChatMessage) => {
    closePanel();
    navigateTo(CHATS_DETAIL, { group: chat, message });
  };

  // The filter makes a new array, and this matters: sort works in place and would otherwise
  // reorder the array that the store holds.
  return (
    <ModuleFrame
      title="Mis Chats"
      actions={
        <Tap label="Mensajes no leídos" onPress={() => setPanel('unread')} style={styles.unread}>
          <FontAwesome name="filter" size={20} color={ThemeColors.grayDark7} />
        </Tap>
      }
      search={search}
      hidesHeader={search.enabled}
      tab={{ route: CHATS }}
    >
      <BoardList
        pages={pages}
        items={data.filter((chat) => search.finds(chatName(chat, me))).sort(byMoment)}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <ChatRow chat={item} open={open} openOptions={openOptions} />}
        banner={<ChatbotRow />}
      />
      {!search.enabled && <CreateButton label="Crear chat" onPress={() => setPanel('create')} />}
      <CreateChatMenu visible={panel === 'create'} onClose={closePanel} />
      <ChatUnreadList visible={panel === 'unread'} onClose={closePanel} onPick={pick} />
      <ChatSearch
        visible={panel === 'search'}
        onClose={closePanel}
        onPick={pick}
        onPickMessage={(message) => pick(message.group_chat_info, message)}
      />
      {options}
      {popup}
    </ModuleFrame>
  );
}

/**
 * The search of the title bar opens a panel. The message threads have a bar instead, and one that was
 * left open there is open here too: it looks among the names that are listed.
 */
function useSearchBar(open: () => void) {
  // This flag is shared with the message threads through the store, whereas the text below belongs
  // to this screen and starts empty.
  const enabled = useSelector((state: StateWithChats) => state.chats.search.enabled);
  const { enabledSearchMessage } = useActions(SelectionActions);
  const [value, change] = useState('');
  const clear = () => change('');
  // Clears the local text as well as the shared flag, so that the bar does not open later with an
  // old search.
  const close = () => {
    clear();
    enabledSearchMessage(false);
  };
  // Without the bar each name passes, whatever text may be left in value.
  const finds = (name: string) => !enabled || holds(name, value);
  return { enabled, value, change, clear, open, close, finds };
}

/** What the user has read or changed on other screens shows when the list is seen again. */
function useOnReturn(reload: () => void) {
  // Below a conversation that a notification has opened, the list was loaded before it was read.
  const isFirst = useRef(useIsFocused());
  // Runs on each focus, and again if the callback changes while the screen is focused, hence
  // useCallback and a stable reload.
  useFocusEffect(
    useCallback(() => {
      // A list that is mounted in focus skips its first run, because the pages load by themselves.
      // One that is mounted below another screen starts with false and reloads when it is first
      // seen.
      if (!isFirst.current) reload();
      isFirst.current = false;
    }, [reload]),
  );
}

/** Some schools want their people to be recognised in the chats. */
function useAskForPicture() {
  const needsPicture = useMay(ChatPermissions.MUST_HAVE_AVATAR);
  const { getState } = useStore<CoreState>();
  // The profile is read once through getState and not selected, so later changes to it do not run
  // this again. It runs at mounting and when the permission changes.
  useEffect(() => {
    // Nothing is shown to users without the requirement or with a picture. A profile that is not
    // there yet counts as having none.
    if (!needsPicture || getState().user.profile.profile?.avatar) return;
    showAlert(
      'Falta avatar',
      'Para identificarte mejor, primero debes actualizar tu foto de perfil.',
      () => navigateTo(RouteNames.PROFILE_EDIT),
      'Ir a perfil',
    );
  }, [getState, needsPicture]);
}

const styles = StyleSheet.create({
  unread: { ...GlobalStyles.xy_center, width: 44, height: 44, marginLeft: 'auto' },
});
