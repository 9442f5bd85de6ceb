/*
 * Lets the user pick the receivers of a message in a window of its own and hands the choice to the
 * parent. The choice lives in the `useAudience` state created here; the parent learns of it
 * through `onConfirm`. The right item of the bar and the closing of the form run the same
 * `confirm`, while the left item and the window's own closing call `onClose` and report nothing.
 */
import { showAlert } from '@/core/alerts';
import { type Audience, hasReceiversOfSomeKind } from '@/core/audience';
import type { FoundUser } from '@/core/server/search';
import { AudienceForm } from '@/ui/audience/AudienceForm';
import { useAudience } from '@/ui/audience/useAudience';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { PageModal } from '@/ui/windows/PageModal';

interface Props {
  visible: boolean;
  /** Names the module in messages. */
  title: string;
  onConfirm: (receivers: Audience) => void;
  onClose: () => void;
}

const usernameOf = ({ username = '' }: FoundUser) => username;

/** Chooses who receives a message; the choice counts once it is confirmed. */
export function ReceiversPanel({ visible, title, onConfirm, onClose }: Props) {
  const audience = useAudience({ free_roles: false });
  const confirm = () => {
    // The parent is told before the choice is checked, so `onConfirm` has to cope with an audience
    // that holds nobody. In that case the window stays open under the alert.
    onConfirm(audience.chosen);
    if (hasReceiversOfSomeKind(audience.chosen)) onClose();
    else showAlert(title, 'Se debe agregar un destinatario');
  };
  return (
    <PageModal label="Destinatarios" visible={visible} onClose={onClose}>
      <NavbarInternal
        title="Destinatarios"
        onPressLeft={onClose}
        item_right="Confirmar"
        onPressRight={confirm}
      />
      <KeyboardScroll contentStyle={GlobalStyles.pxy_20}>
        <AudienceForm
          audience={audience}
          title="Destinatarios"
          filter_accept_messages
          multi
          nameOf={usernameOf}
          onClose={confirm}
        />
      </KeyboardScroll>
    </PageModal>
  );
}
