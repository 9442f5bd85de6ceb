/*
 * Lets the user gather people in a modal and confirm the invitation. The selection is held here,
 * and confirming turns it into a receivers form for the invite callback, which does the sending
 * and reports the result. After a success the message is given onClose; after a failure the window
 * stays open with the selection intact, so the user can try again.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { nobody, type ReceiversForm, receiversForm } from '@/core/audience';
import type { FoundUser } from '@/core/server/search';
import { UsersField } from '@/ui/audience/UsersField';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useBusy } from '@/ui/hooks/useBusy';
import { PageModal } from '@/ui/windows/PageModal';

interface Props {
  visible: boolean;
  name_plural: string;
  /** Tells whether the school has invited them; the user has heard why when it has not. */
  invite: (people: ReceiversForm) => Promise<boolean>;
  onClose: () => void;
}

/** Chooses whom to invite, one person at a time. */
export function InviteWindow({ visible, name_plural, invite, onClose }: Props) {
  const [users, setUsers] = useState<FoundUser[]>([]);
  // An empty selection is refused before invite is called. The form starts from nobody and
  // replaces only its users, as this window offers no other kind of receiver.
  const [busy, confirm] = useBusy(async () => {
    if (users.length === 0) return showAlert('Mensajes', 'Se debe agregar un destinatario');
    if (await invite(receiversForm({ ...nobody, users })))
      showAlert(name_plural, 'Se agregaron los usuarios', onClose);
  });
  return (
    <PageModal label="Agregar Invitado" visible={visible} onClose={onClose}>
      <NavbarInternal
        title="Agregar Invitado"
        closes
        onPressLeft={onClose}
        item_right="Confirmar"
        onPressRight={confirm}
        loading={busy}
      />
      <View style={GlobalStyles.pxy_20}>
        <UsersField
          title="Destinatarios"
          users={users}
          onChange={setUsers}
          multi
          show_parents
          filter_accept_messages
          fromMessages
          fromChat
        />
      </View>
    </PageModal>
  );
}
