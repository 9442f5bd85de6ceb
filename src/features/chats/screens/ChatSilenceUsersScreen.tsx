/*
 * Lets the user tick the members of a group who are to be silenced, and saves the result. The
 * ticks are kept by the silencing hook, which also takes part in loading the members and turns the
 * loaded ones into what the request sends. A row on top ticks or unticks all. After a success the
 * user is told and the screen goes back.
 */
import { showAlert, succeeded } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { FontAwesome } from '@/ui/base/icons';
import { PickRow } from '@/ui/cards/PickRow';
import { useBusy } from '@/ui/hooks/useBusy';
import { useSavedElsewhere } from '@/ui/hooks/useSavedElsewhere';
import { useWayBack } from '@/ui/hooks/useWayBack';

import { MembersPage } from '../components/MembersPage';
import * as ChatsActions from '../requests';
import { useMembers } from '../useMembers';
import { useSilencing } from '../useSilencing';

/** Decides which members of a group may only read it. */
export function ChatSilenceUsersScreen() {
  const { group } = useParams(RouteNames.CHATS_SILENCE_USERS);
  // Another group gets a new component, and with it ticks of its own.
  return <SilenceUsers key={group.id} group={group.id} />;
}

function SilenceUsers({ group }: { group: Id }) {
  const { silenceParticipants } = useActions(ChatsActions);
  const goBack = useWayBack();
  const silencing = useSilencing();
  // The silencing state has to exist before the members, because its include function is handed to
  // their loading.
  const members = useMembers(group, silencing.include);

  const [busy, save] = useBusy(async () => {
    // The request is built from the members held at this moment, together with the ticks.
    const answer = await silenceParticipants(group, silencing.of(members.items));
    // On a failure the screen stays open and the ticks are kept for another try.
    if (!succeeded(answer, 'Usuario')) return;
    showAlert('Usuario', 'Se actualizaron los usuarios silenciados');
    goBack();
  });
  useSavedElsewhere(RouteNames.CHATS, members.refresh);

  return (
    <MembersPage
      members={members}
      heading="Silenciar Usuarios"
      action="SIGUIENTE"
      onAction={save}
      busy={busy}
      isBegun={silencing.isBegun}
      isTicked={silencing.isTicked}
      onTick={silencing.toggle}
      first={
        <PickRow
          name="Seleccionar Todos"
          instead={<FontAwesome name="users" size={18} color={ThemeColors.white} />}
          disabled={busy}
          checked={silencing.isAllTicked}
          onPress={() => silencing.toggleAll(members.items)}
        />
      }
    />
  );
}
