import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { ChatPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useMay } from '@/ui/hooks/useMay';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import { ChatRow } from '../components/ChatRow';
import { CreateChatMenu } from '../components/CreateChatMenu';
import { useChatOptions } from '../components/useChatOptions';
import { ownId } from '../people';
import * as ChatsActions from '../requests';
import type { StateWithChats } from '../slice';
import type { ChatGroup } from '../types';
import { useLiveList } from '../useLiveList';

const { CHATS, CHATS_DETAIL } = RouteNames;

/** The latest first; a chat in which nobody has written stands at the top. */
const byMoment = (one: ChatGroup, other: ChatGroup) => {
  const [moment, others] = [one.last_message_moment || '~', other.last_message_moment || '~'];
  return moment === others ? 0 : moment < others ? 1 : -1;
};

/** Answers the list's question when another screen has asked the same meanwhile. */
const ALREADY_ASKED = { results: [], count: 0, pageCurrent: 1, hasNextPage: false };

export function ChatsListScreen() {
  const held = useSelector((state: StateWithChats) => state.chats);
  const me = useSelector(ownId);
  const { viewMenu, popup } = useBoard({
    route: CHATS,
    receiver: 'messagechat',
    counter: 'chats_messages',
  });
  const [creates, setCreates] = useState(false);

  const { getChatsGroups } = useActions(ChatsActions);
  const ask: AskPage<ChatGroup> = async (_, page) => {
    const answer = await getChatsGroups(page);
    if (answer.status === 'success') return answer.data;
    if (answer.status === 'late') return ALREADY_ASKED;
    showAlert('Mensajes');
    return undefined;
  };
  const pages = usePages(ask, { autoload: true, held });
  const reload = useStable(pages.refresh);

  useEffect(() => void viewMenu(), [viewMenu]);
  useLiveList(reload);
  useOnReturn(reload);
  useAskForPicture();
  const { openOptions, options } = useChatOptions(reload);

  const open = useStable((chat: ChatGroup) => {
    const mayEnter =
      !chat.leave_the_group || chat.is_single_chat || sameId(chat.created_by?.id, me);
    if (mayEnter) navigateTo(CHATS_DETAIL, { group: chat });
    else showAlert('Chat', 'Como abandonaste el grupo ya no puedes volver ingresar');
  });

  return (
    <ModuleFrame title="Mis Chats" tab={{ route: CHATS }}>
      <BoardList
        pages={pages}
        items={[...held.data].sort(byMoment)}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <ChatRow chat={item} open={open} openOptions={openOptions} />}
      />
      <CreateButton label="Crear chat" onPress={() => setCreates(true)} />
      <CreateChatMenu visible={creates} onClose={() => setCreates(false)} />
      {options}
      {popup}
    </ModuleFrame>
  );
}

/** What the user has read or changed on other screens shows when the list is seen again. */
function useOnReturn(reload: () => void) {
  const isFirst = useRef(true);
  useFocusEffect(
    useCallback(() => {
      if (!isFirst.current) reload();
      isFirst.current = false;
    }, [reload]),
  );
}

/** Some schools want their people to be recognised in the chats. */
function useAskForPicture() {
  const needsPicture = useMay(ChatPermissions.MUST_HAVE_AVATAR);
  const { getState } = useStore<CoreState>();
  useEffect(() => {
    if (!needsPicture || getState().user.profile.profile?.avatar) return;
    showAlert(
      'Falta avatar',
      'Para identificarte mejor, primero debes actualizar tu foto de perfil.',
      () => navigateTo(RouteNames.PROFILE_EDIT),
      'Ir a perfil',
    );
  }, [getState, needsPicture]);
}
