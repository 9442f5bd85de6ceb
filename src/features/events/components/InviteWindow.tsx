/*
 * A modal in which people are chosen and then invited to an event. The choice lives in
 * useAudience, feeds both the form and the rows below it, and is turned into the request when
 * "Hecho" is pressed. After the answer the event may be loaded again, and a success is told in an
 * alert that receives `onClose`.
 */
import { StyleSheet, Text } from 'react-native';

import { showAlert, succeeded } from '@/core/alerts';
import { receiversForm } from '@/core/audience';
import type { Id } from '@/core/server/http';
import { isUnsure } from '@/core/server/request';
import type { FoundUser } from '@/core/server/search';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { AudienceForm } from '@/ui/audience/AudienceForm';
import { useAudience } from '@/ui/audience/useAudience';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useBusy } from '@/ui/hooks/useBusy';
import { isComplete } from '@/ui/publishing/isComplete';
import { PageModal } from '@/ui/windows/PageModal';

import * as EventsActions from '../requests';

import { GuestRow } from './GuestRow';

interface Props {
  id: Id;
  name_plural: string;
  visible: boolean;
  /** Loads the event again, whose guests can be others now. */
  reload: () => void;
  onClose: () => void;
}

const TITLE = 'Invitar';

/**
 * With nobody chosen the text asks for people; with three it reads "3 personas seleccionadas".
 */
const summaryOf = ({ length }: FoundUser[]) =>
  length > 0 ? `${length} personas seleccionadas` : 'Agregar personas';

/** Invites more people to an event; what was chosen stays for the next time. */
export function InviteWindow({ id, name_plural, visible, reload, onClose }: Props) {
  const { postEventsSendGuest } = useActions(EventsActions);
  // Held here and not inside the modal, so the choice outlasts closing for as long as this
  // component stays mounted.
  const audience = useAudience({ fewFreeGroups: true });
  const [sending, send] = useBusy(async () => {
    // Nothing is sent until the audience meets its requirement.
    if (!isComplete(name_plural, [audience.requirement])) return;
    const answer = await postEventsSendGuest(id, receiversForm(audience.chosen));
    // An unsure answer reloads too, since the invitations may have arrived all the same. This
    // comes before the alert, so the event is being refreshed while the message is still open.
    if (answer.status === 'success' || isUnsure(answer)) reload();
    if (succeeded(answer, name_plural, 'No se ha podido enviar las invitaciones'))
      showAlert(name_plural, 'Invitaciones enviadas correctamente', onClose);
  });

  return (
    <PageModal label={TITLE} visible={visible} onClose={onClose}>
      <NavbarInternal
        title={TITLE}
        closes
        onPressLeft={onClose}
        item_right="Hecho"
        onPressRight={send}
        loading={sending}
      />
      <KeyboardScroll contentStyle={GlobalStyles.pxy_20}>
        <AudienceForm
          audience={audience}
          multi
          title="Seleccionar personas"
          label="Seleccionar personas:"
          summaryOf={summaryOf}
        />
        {audience.users.length > 0 && <Text style={styles.caption}>Enviar invitación a</Text>}
        {audience.users.map((user) => (
          <GuestRow key={user.id} user={user} />
        ))}
      </KeyboardScroll>
    </PageModal>
  );
}

const styles = StyleSheet.create({
  caption: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    marginTop: 20,
    color: ThemeColors.accent,
  },
});
