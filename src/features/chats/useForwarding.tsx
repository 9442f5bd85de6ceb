/*
 * Forwards one message to users and groups at once. Choosing a message opens the picker; its
 * choice goes to forward, which sends a diffusion to the users and a separate request to each
 * group, and then returns the recipients that were missed. Success is told only when nobody was
 * missed, and the window or the whole conversation closes after that.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { nobody, receiversForm, tellOutOfSchedule } from '@/core/audience';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { cdn } from '@/core/server/addresses';
import { uploadOf } from '@/core/server/files';
import type { Id } from '@/core/server/http';
import { endOf } from '@/core/server/outcomes';
import { useActions } from '@/core/store/actions';

import { ForwardPicker, type Recipients } from './components/ForwardPicker';
import * as ChatsActions from './requests';
import { createdChat } from './slice';
import type { ChatMessage } from './types';
import { tellNotBegun } from './useBegunChat';

const FORWARDING = 'Reenvio';
const NEW_GROUP = 'Nuevo Grupo';

/**
 * Means that nobody was missed, since forward returns the recipients who are still to be reached.
 */
const reached: Recipients = { users: [], groups: [] };

/**
 * Sends messages of a conversation on: the function opens the choice of the recipients, which is the
 * window that comes with it. `leave` closes the conversation.
 */
export function useForwarding(leave: () => void) {
  const [message, setMessage] = useState<ChatMessage>();
  const { postChatsNewGroup, resendToGroup } = useActions(ChatsActions);
  const close = () => setMessage(undefined);

  /** The users receive it as a diffusion, which goes out even when only groups are chosen. */
  const spread = (receiver: Id[], { id, body = '', document }: ChatMessage) =>
    postChatsNewGroup({
      ...receiversForm(nobody),
      receiver,
      title: '',
      diffusion: true,
      is_single_chat: false,
      forward_message: id,
      body,
      documents: document ? [uploadOf(cdn(document))] : [],
    });

  const openCreated = (created: ChatsActions.CreatedChats) => {
    const group = createdChat(created);
    close();
    if (group) navigateTo(RouteNames.CHATS_DETAIL, { group });
    else leave();
  };
  // Without created, no users were chosen and only groups were served, so there is no new chat to
  // open. If some users are out of schedule, the success alert gets leave instead of close.
  const tellSuccess = (created?: ChatsActions.CreatedChats) => {
    const late = created?.no_in_schedule ?? [];
    tellOutOfSchedule(NEW_GROUP, late, () => {
      if (!created || created.is_diffusion)
        showAlert(FORWARDING, 'El mensaje fue enviado con éxito', late.length ? leave : close);
      else showAlert(NEW_GROUP, 'Se creo el nuevo grupo de chat', () => openCreated(created));
    });
  };

  const forward = async (message: ChatMessage, { users, groups }: Recipients) => {
    const { body = '', document } = message;
    // Promise.all keeps the order of the requests, so toGroups matches groups by position. With
    // groups 4 and 9 and a failure at position 1, missed.groups is [9].
    const [toUsers, ...toGroups] = await Promise.all([
      spread(users, message),
      ...groups.map((id) =>
        resendToGroup(id, body, document ? uploadOf(cdn(document)) : undefined),
      ),
    ]);
    // A late answer ends the forwarding with no notice at all.
    if (toUsers.status === 'late') return reached;
    const missed: Recipients = {
      users: toUsers.status === 'fail' ? users : [],
      groups: groups.filter((_, position) => toGroups[position]?.status === 'fail'),
    };
    // Called only for telling a failure among the groups; its result is not needed, as missed
    // already holds them.
    succeeded(endOf(toGroups), FORWARDING);
    // The diffusion goes out even with no users chosen, and its failure then concerns nobody:
    // missed.users is empty, and success can still be told.
    if (toUsers.status === 'fail' && users.length > 0) tellNotBegun(toUsers);
    if (missed.users.length + missed.groups.length === 0)
      tellSuccess(users.length > 0 && toUsers.status === 'success' ? toUsers.data : undefined);
    return missed;
  };

  // The key gives each message a picker of its own, so no choice made for one carries over to the
  // next.
  const picker = message && (
    <ForwardPicker key={message.id} forward={(to) => forward(message, to)} onClose={close} />
  );
  return [setMessage, picker] as const;
}
