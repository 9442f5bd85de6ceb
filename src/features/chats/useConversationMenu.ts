/*
 * Builds the entries of a conversation's menu from the kind of chat, its creator and the user's
 * permission. Entries either navigate, switch the highlighted filter or run a request; the
 * requests share one busy flag, which is returned beside the entries. A failed request is told to
 * the user and the conversation stays open, while deleting, leaving or silencing the group closes
 * it on success.
 */
import { useSelector } from 'react-redux';

import { confirm, showAlert, succeeded } from '@/core/alerts';
import { ChatPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { dialog } from '@/platform/dialog';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import type { MenuEntry } from '@/ui/menu/PopoverMenu';

import { partnerIn } from './conversation';
import { ownId } from './people';
import * as ChatsActions from './requests';
import type { ChatGroup } from './types';

const TITLE = 'Chat';

interface Options {
  onlyHighlighted: boolean;
  onHighlighted: (only: boolean) => void;
  /** Asks for the participants again, after some have joined or gone. */
  refresh: () => void;
  /** Closes the conversation. */
  leave: () => void;
}

/** The menu of a conversation, and whether one of its actions is under way. */
export function useConversationMenu(
  group: ChatGroup,
  { onlyHighlighted, onHighlighted, refresh, leave }: Options,
) {
  const { deleteGroupForAll, leaveChatGroup, reportContent, switchNotifications } =
    useActions(ChatsActions);
  const me = useSelector(ownId);
  const mayLeave = useMay(ChatPermissions.CAN_DELETE_CHAT);
  const isCreator = sameId(group.created_by?.id, me);
  const isGroup = !group.is_single_chat;

  // The work is an argument, so a single flag covers whichever action runs. An action called
  // without run would not show as busy.
  const [busy, run] = useBusy((work: () => Promise<void>) => work());

  const deleteGroup = async () => {
    const answer = await deleteGroupForAll(group.id);
    if (!succeeded(answer, TITLE)) return;
    // The alert receives leave as its callback, so the conversation is not closed from here
    // directly.
    showAlert(TITLE, 'El grupo fue eliminado', leave);
  };
  const leaveGroup = async () => {
    if (succeeded(await leaveChatGroup(group.id), TITLE, 'Error al salirse del grupo'))
      showAlert(TITLE, 'Ya has abandonado el grupo y ahora lo puedes eliminar', leave);
  };
  // The one request that closes the conversation without a notice of its success.
  const silence = async () => {
    const answer = await switchNotifications(group.id);
    if (succeeded(answer, TITLE)) leave();
  };
  const report = async () => {
    // Where no partner is found, null goes out in place of an id.
    const answer = await reportContent(partnerIn(group, me)?.id ?? null, 'chat_user');
    if (succeeded(answer, TITLE, 'error al reportar usuario'))
      showAlert(TITLE, 'Se ha reportado al usuario');
  };

  // Put together for everyone, but shown only to the creator of a group. The entry for silencing
  // users needs version 2, and Number lets the text "2" count as well.
  const administration: MenuEntry[] = [
    {
      title: 'Administrar Grupo',
      onPress: () => navigateTo(RouteNames.CHATS_EDIT, { group, refresh }),
    },
    {
      title: 'Remover Usuarios',
      onPress: () => navigateTo(RouteNames.CHATS_REMOVE_USERS, { group, refresh }),
    },
    ...(Number(group.version_group) === 2
      ? [
          {
            title: 'Silenciar Usuarios',
            // No refresh goes along here, unlike with the pages for editing and removing, which
            // can change who takes part.
            onPress: () => navigateTo(RouteNames.CHATS_SILENCE_USERS, { group }),
          },
        ]
      : []),
    {
      title: 'Eliminar grupo',
      onPress: () =>
        dialog(TITLE, 'Esta seguro de eliminar el grupo', [
          { text: 'Cancelar' },
          { text: 'Si', onPress: () => void run(deleteGroup) },
        ]),
    },
  ];

  // The creator of a version 2 group gets seven entries: four for administration, then the filter,
  // silencing and reporting. Another member with the permission gets four, with leaving the group
  // among them, and a single chat has three.
  const options: MenuEntry[] = [
    ...(isGroup && isCreator ? administration : []),
    {
      title: onlyHighlighted ? 'Mostrar Todos los mensajes' : 'Mostrar Destacados',
      onPress: () => onHighlighted(!onlyHighlighted),
    },
    ...(isGroup && !isCreator && mayLeave
      ? [{ title: 'Abandonar Grupo', onPress: () => run(leaveGroup) }]
      : []),
    { title: 'Activar Grupo/Silenciar Grupo', onPress: () => run(silence) },
    {
      title: 'Reportar usuario',
      onPress: () =>
        confirm(TITLE, '¿Seguro que desea reportar este usuario?', () => void run(report)),
    },
  ];
  return { options, busy };
}
