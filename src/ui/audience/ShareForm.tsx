/*
 * Shows the audience form under a bar with a confirm button and posts the choice to the address it
 * was given. Confirming first checks that the choice is complete, then sends it, and the window
 * closes by way of the success alert. The choice lives in `useAudience` at this level, so the bar
 * and the form work on the same state.
 */
import { showAlert, succeeded } from '@/core/alerts';
import { hasReceivers, receiversForm } from '@/core/audience';
import { useActions } from '@/core/store/actions';

import { GlobalStyles } from '../base/GlobalStyles';
import { KeyboardScroll } from '../base/KeyboardScroll';
import { NavbarInternal } from '../frame/NavbarInternal';
import { useBusy } from '../hooks/useBusy';
import { isComplete } from '../publishing/isComplete';

import { AudienceForm } from './AudienceForm';
import { useAudience } from './useAudience';

interface Props {
  share_url: string;
  module_name: string;
  message_share: string;
  onClose: () => void;
}

/** Chooses the people of the school with whom an item is shared. */
export function ShareForm({ share_url, module_name, message_share, onClose }: Props) {
  const { postShare } = useActions();
  const audience = useAudience();

  const [save_loading, share] = useBusy(async () => {
    const answer = await postShare(share_url, receiversForm(audience.chosen));
    // `onClose` is handed to the success alert instead of being called here; after a failed
    // request the form stays open with its choice intact.
    if (succeeded(answer, module_name)) showAlert(module_name, message_share, onClose);
  });
  const confirm = () => {
    // Each entry pairs a condition with the message for when it does not hold. The second comes
    // from the audience and fails while a ticked group has none of its kinds of members ticked.
    const isReady = isComplete('Alerta', [
      [hasReceivers(audience.chosen), 'Se debe agregar un destinatario'],
      audience.requirement,
    ]);
    if (isReady) void share();
  };

  return (
    <>
      <NavbarInternal
        title="Compartir en APP"
        closes
        onPressLeft={onClose}
        item_right="Confirmar"
        onPressRight={confirm}
        loading={save_loading}
      />
      <KeyboardScroll contentStyle={GlobalStyles.pxy_20}>
        <AudienceForm audience={audience} limit_users />
      </KeyboardScroll>
    </>
  );
}
