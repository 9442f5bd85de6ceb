/*
 * Loads a group into an editable form and sends back its title, picture and receivers. The group
 * is read from the chats store and requested when it is not there, so the form fills in once the
 * store holds it. What the user types lies in local state over the stored values. On sending, the
 * title is checked first, then comes the request, then the caller's refresh and the way back.
 */
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { confirmFilters, receiverNames, receiversForm } from '@/core/audience';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { usernameOf } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ReceiversField } from '@/ui/audience/ReceiversField';
import { useAudience } from '@/ui/audience/useAudience';
import { useReceivers } from '@/ui/audience/useReceivers';
import { useLoad } from '@/ui/hooks/useLoad';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { FormPage } from '@/ui/publishing/FormPage';
import { SendButton } from '@/ui/publishing/SendButton';
import { useSending } from '@/ui/publishing/useSending';

import { GroupFields } from '../components/GroupFields';
import { ownId } from '../people';
import { receiversWindow } from '../receivers';
import * as ChatsActions from '../requests';
import type { StateWithChats } from '../slice';
import type { ChatFile } from '../types';

const { CHATS_EDIT } = RouteNames;

/** Changes the name, the picture and the members of a group. */
export function ChatEditScreen() {
  const opened = useParams(CHATS_EDIT);
  // The key mounts a new form for another group, so that the title and picture entered for the
  // former one are not carried over.
  return <EditForm key={opened.group.id} {...opened} />;
}

function EditForm({ group: { id }, refresh }: ParamsOf<typeof CHATS_EDIT>) {
  const { getChatsGroup, putChatsUpdateGroup } = useActions(ChatsActions);
  const goBack = useWayBack();
  const me = useSelector(ownId);
  const group = useSelector(({ chats }: StateWithChats) =>
    chats.data.find((one) => sameId(one.id, id)),
  );
  const isHeld = group !== undefined;
  // Gives true at once for a group that the store holds, without a request. When the group
  // arrives, isHeld flips and the callback changes; a further run then ends at that first check.
  const fetchGroup = useCallback(
    async () => isHeld || succeeded(await getChatsGroup(id), 'Mensajes'),
    [isHeld, getChatsGroup, id],
  );
  const { loading } = useLoad(fetchGroup);

  // Undefined until the user types, which tells an untouched title from an emptied one.
  const [typed, setTyped] = useState<string>();
  const [avatar, setAvatar] = useState<ChatFile>();
  // With the stored name "Coro" an untouched field shows "Coro". An emptied one stays '', because
  // ?? passes over null and undefined alone, and sending then refuses it.
  const title = typed ?? group?.name ?? '';
  const audience = useAudience({ saved: group, fewFreeGroups: true });
  const receivers = useReceivers(audience, { title: 'Mensajes', optional: true });
  const { confirmed } = receivers;

  const confirm = () => {
    const { users, ...groups } = audience.chosen;
    const others = sameId(users[0]?.id, me) ? [] : users;
    confirmFilters({ ...groups, users: others }, receivers.confirm);
  };

  const sending = useSending(async (signal) => {
    if (!title) return showAlert('Mensajes', 'Se debe agregar un título');
    // Built from the confirmed receivers, not from the present choice in the window. The list goes
    // out under the key receiver.
    const { receivers: receiver, ...groups } = receiversForm(confirmed);
    const answer = await putChatsUpdateGroup({ ...groups, receiver, title, avatar }, id, signal);
    // A failed answer ends here, so the form stays open with what was entered.
    if (!succeeded(answer, 'Nuevo Mensaje')) return;
    refresh?.();
    goBack();
  });

  return (
    <FormPage title="Grupo" sending={sending}>
      <ReceiversField
        {...receiversWindow}
        receivers={receivers}
        summary={receiverNames(confirmed.users.map(usernameOf), confirmed)}
        placeholder="Agregar Destinatarios"
        onConfirm={confirm}
        nameOf={usernameOf}
      />
      <GroupFields
        key={String(isHeld)}
        title={title}
        onTitle={setTyped}
        picture={avatar}
        onPicture={setAvatar}
      />
      <SendButton label="Actualizar Grupo" busy={loading || sending.busy} onPress={sending.start} />
    </FormPage>
  );
}
