import { useState } from 'react';

import { emit } from '@/core/events';
import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { failure } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import type { LocalFile } from '@/platform/upload';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useAnswer } from '@/ui/hooks/useLoad';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import { StatusCard } from '../components/StatusCard';
import { StatusForm } from '../components/StatusForm';
import * as StatusActions from '../requests';
import { shownText } from '../statusText';

/** Changes what the user has told the others today. */
export function StatusEditScreen() {
  const { getCurrentStatus, putStatus } = useActions(StatusActions);
  const { data, loading, failed, reload } = useAnswer(getCurrentStatus);
  const status = data?.[0];
  const [isSaved, setSaved] = useState(false);

  const save = async (text = status?.state ?? '', photo?: LocalFile) =>
    status ? putStatus(status.id, text, photo) : failure('unknown');
  const leave = () => {
    setSaved(false);
    emit('boardChanged', RouteNames.HOME_STATE);
    navigateTo(RouteNames.HOME_STATE);
  };

  return (
    <InnerPage onPressLeftExpande title="Volver" onPressLeft={navigateToBack}>
      <KeyboardScroll contentStyle={GlobalStyles.pxy_15}>
        <StatusCard title="Mi Estado">
          <ConnectionErrorView loading={loading} show={failed} action={reload} />
          {(!loading || failed) && (
            <StatusForm
              text={status && shownText(status.state)}
              attached="Adjuntado Imagen"
              save={save}
              onSaved={() => setSaved(true)}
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
