/*
 * Lets the user tick members of a group and removes the ticked ones after a confirmation. The ids
 * that are ticked live in local state; the action button asks first, and the dialog starts the
 * request. After a success the rows are taken out locally, the ticks are cleared and the list is
 * loaded again, in that order.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { dialog } from '@/platform/dialog';
import { useBusy } from '@/ui/hooks/useBusy';
import { useStable } from '@/ui/hooks/useStable';

import { MembersPage } from '../components/MembersPage';
import * as ChatsActions from '../requests';
import { useMembers } from '../useMembers';

/** Takes members out of a group. */
export function ChatRemoveUsersScreen() {
  const { group } = useParams(RouteNames.CHATS_REMOVE_USERS);
  return <RemoveUsers key={group.id} group={group.id} />;
}

function RemoveUsers({ group }: { group: Id }) {
  const { removeParticipants } = useActions(ChatsActions);
  const members = useMembers(group);
  const refresh = useStable(members.refresh);
  const [selected, setSelected] = useState<Id[]>([]);
  // Ids are compared with sameId here and when a tick is taken back, so that both agree on which
  // member is meant.
  const isSelected = ({ id }: { id: Id }) => selected.some((one) => sameId(one, id));

  const [busy, remove] = useBusy(async () => {
    const answer = await removeParticipants(group, selected);
    // After a failure neither the list nor the ticks change, so the same removal can be tried
    // again.
    if (!succeeded(answer, 'Chat')) return;
    showAlert(
      'Chat',
      selected.length > 1
        ? 'Los usuarios fueron removidos con éxito'
        : 'El usuario fue removido con éxito',
    );
    // This still sees the removed ids, since setSelected changes the next render and not this
    // closure. With 7 and 9 selected, a list of 5, 7 and 9 becomes 5.
    members.update((items) => items.filter((member) => !isSelected(member)));
    setSelected([]);
    // The pages that are still to come have moved up.
    void refresh();
  });

  const ask = () => {
    // Nothing is asked or sent for an empty selection.
    if (selected.length === 0) return showAlert('Chat', 'Debes seleccionar minimo un usuario');
    dialog(
      'Chat',
      `Esta seguro que desea remover ${selected.length > 1 ? 'estos usuarios' : 'este usuario'}`,
      [{ text: 'Continuar', onPress: remove }, { text: 'Cancelar' }],
    );
  };

  return (
    <MembersPage
      members={members}
      heading="Remover Usuarios"
      action="ELIMINAR"
      onAction={ask}
      busy={busy}
      isBegun={selected.length > 0}
      isTicked={isSelected}
      onTick={(member) =>
        setSelected(
          isSelected(member)
            ? selected.filter((id) => !sameId(id, member.id))
            : [...selected, member.id],
        )
      }
    />
  );
}
