/*
 * Keeps one popover menu for a whole list of chats. A row calls openOptions with its chat and its
 * view; the menu is visible while a chat is set, and closing it clears the chat. Deleting passes a
 * check and a confirming dialog before its request is sent, while silencing goes out at once. The
 * caller must draw the returned options, or nothing appears.
 */
import { type RefObject, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { ChatPermissions } from '@/core/constants';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { dialog } from '@/platform/dialog';
import { FontAwesome5 } from '@/ui/base/icons';
import { useMay } from '@/ui/hooks/useMay';
import { useStable } from '@/ui/hooks/useStable';
import { PopoverMenu } from '@/ui/menu/PopoverMenu';

import { ownId } from '../people';
import * as ChatsActions from '../requests';
import type { ChatGroup } from '../types';

const TITLE = 'Chat';

const icon = (name: string) => <FontAwesome5 name={name} size={14} color={ThemeColors.grayDark7} />;

/** The menu with which a chat of the list is deleted or silenced, to be drawn; and how to open it. */
export function useChatOptions(reload: () => Promise<unknown>) {
  const { removeChatGroup, deleteGroupForAll, switchNotifications } = useActions(ChatsActions);
  const me = useSelector(ownId);
  const mayDeleteChats = useMay(ChatPermissions.CAN_DELETE_CHAT);
  const [chat, setChat] = useState<ChatGroup>();
  const anchor = useRef<View>(null);

  const openOptions = useStable((chosen: ChatGroup, beside: RefObject<View | null>) => {
    // Set before the state, because changing a ref draws nothing: the render that setChat causes
    // then finds the new view in place.
    anchor.current = beside.current;
    setChat(chosen);
  });

  const deleteForAll = async ({ id }: ChatGroup) => {
    const answer = await deleteGroupForAll(id);
    // It can have gone although no answer came.
    await reload();
    // Comes after the reload, so the notice appears once the list has been asked for again.
    if (succeeded(answer, TITLE)) showAlert(TITLE, 'El grupo fue eliminado');
  };
  const deleteOwn = async ({ id }: ChatGroup) => {
    succeeded(await removeChatGroup(id), TITLE);
  };
  const askToDelete = (chosen: ChatGroup) => {
    const { created_by, is_single_chat, leave_the_group } = chosen;
    const isCreator = sameId(created_by?.id, me);
    // A creator always passes. Others need the permission and also a single chat or
    // leave_the_group: with the permission but neither of those, the notice shows and no dialog
    // opens.
    if (!isCreator && !(mayDeleteChats && (is_single_chat || leave_the_group))) {
      showAlert('seleccionar mensajes', 'Para eliminar el grupo recuerda primero abandonarlo');
      return;
    }
    // Only a creator's group is deleted for all; a creator's single chat, like any chat of
    // somebody else, takes deleteOwn. The word and the function are chosen together, so the dialog
    // names what will really happen.
    const [what, remove] =
      isCreator && !is_single_chat
        ? (['grupo', deleteForAll] as const)
        : (['chat', deleteOwn] as const);
    dialog(TITLE, `Esta seguro de eliminar el ${what}`, [
      { text: 'No' },
      { text: 'Si', onPress: () => void remove(chosen) },
    ]);
  };
  // One request serves both directions; the menu's label and icon tell them apart by
  // silenced_notifications of the chat given to openOptions.
  const silence = async ({ id }: ChatGroup) => {
    succeeded(await switchNotifications(id), TITLE);
  };

  // Without a chat the list is empty, so the handlers can rely on a defined one.
  const items = chat
    ? [
        { title: 'Eliminar', icon: icon('trash'), onPress: () => askToDelete(chat) },
        {
          title: chat.silenced_notifications ? 'Desactivar Silencio' : 'Silenciar',
          icon: icon(chat.silenced_notifications ? 'volume-up' : 'volume-mute'),
          onPress: () => void silence(chat),
        },
      ]
    : [];
  const options = (
    <PopoverMenu
      visible={chat !== undefined}
      anchor={anchor}
      items={items}
      onClose={() => setChat(undefined)}
    />
  );
  return { openOptions, options };
}
