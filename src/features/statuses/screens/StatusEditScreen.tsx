/*
 * Loads the user's current status, offers it in a form and sends the changed version. The loaded
 * entry serves twice: it fills the form, and it supplies the id and the fallback text when saving.
 * A successful save only opens a notice, and closing that notice leads away from the screen.
 */
import { useState } from 'react';

import { failure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import { StatusCard } from '../components/StatusCard';
import { StatusForm } from '../components/StatusForm';
import * as StatusActions from '../requests';
import { shownText } from '../statusText';
import { useStatusSaving } from '../useStatusSaving';

/** Changes what the user has told the others today. */
export function StatusEditScreen() {
  const { getCurrentStatus, putStatus } = useActions(StatusActions);
  const { data, loading, failed, reload } = useAnswer(getCurrentStatus);
  // Undefined until the answer is there, and also when the list is empty. Saving then fails
  // without a request.
  const status = data?.[0];
  const [isSaved, setSaved] = useState(false);

  const sending = useStatusSaving({
    // An undefined text means that the user did not touch it, so the stored one is sent again,
    // even when it is 'null' for a picture without text. An emptied text arrives as '' and is sent
    // as such, because the default applies to undefined alone.
    save: async (signal, text = status?.state ?? '', photo) =>
      status ? putStatus(status.id, text, photo, signal) : failure('unknown'),
    onSaved: () => setSaved(true),
  });
  const goBack = useFormBack({ sending, holdsForm: true });
  const close = useWayBack();
  // The notice is hidden before the way back is taken. Its button and its own closing both run
  // this.
  const leave = () => {
    setSaved(false);
    close();
  };

  // The form waits until loading is over or has failed, so in the usual case it is mounted with
  // the loaded text already at hand. `shownText` keeps the stored 'null' out of the field.
  return (
    <InnerPage onPressLeftExpande title="Volver" onPressLeft={goBack}>
      <KeyboardScroll contentStyle={GlobalStyles.pxy_15}>
        <StatusCard title="Mi Estado">
          <ConnectionErrorView loading={loading} show={failed} action={reload} />
          {(!loading || failed) && (
            <StatusForm
              text={status && shownText(status.state)}
              attached="Adjuntado Imagen"
              sending={sending}
            />
          )}
        </StatusCard>
      </KeyboardScroll>
      <NoticeWindow
        visible={isSaved}
        icon="check"
        text="Tu Estado se ha guardado con éxito."
        buttons={[{ text: 'CERRAR', onPress: leave }]}
        onClose={leave}
      />
    </InnerPage>
  );
}
