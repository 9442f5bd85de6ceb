import { useCallback, useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { emit } from '@/core/announcements';
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { NoContent } from '@/ui/base/NoContent';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useSavedElsewhere } from '@/ui/hooks/useSavedElsewhere';
import { useWayBack } from '@/ui/hooks/useWayBack';

import { SurveyForm } from '../components/SurveyForm';
import * as WorkEnvironmentActions from '../requests';
import { selectedSurvey } from '../slice';
import { refusalOf } from '../standing';

const { WORK_ENVIROEMNT, WORK_ENVIROEMNT_FILL } = RouteNames;

/** The survey that the user answers: the one chosen in the list, or the one of a notification. */
export function WorkEnvironmentFillScreen() {
  const { work_environment_id } = useParams(WORK_ENVIROEMNT_FILL);
  const { name_plural } = useModuleNames(WORK_ENVIROEMNT);
  const selected = useSelector(selectedSurvey);
  const id = work_environment_id ?? selected?.id;

  const tellList = useEffectEvent(() => {
    // The list below may not know the survey of a notification yet.
    if (!sameId(selected?.id, id)) emit('moduleOpened', { route: WORK_ENVIROEMNT, record: id });
  });
  useEffect(() => tellList(), [id]);

  if (id !== undefined) return <Survey key={id} id={id} name_plural={name_plural} />;
  return (
    <InnerPage title={name_plural} onPressLeft={navigateToBack}>
      <NoContent />
    </InnerPage>
  );
}

/** Shows what the list knows of the survey until the whole of it is there. */
function Survey({ id, name_plural }: { id: Id; name_plural: string }) {
  const { getWorkEnvironment, selectWorkEnvironment } = useActions(WorkEnvironmentActions);
  const selected = useSelector(selectedSurvey);
  const ask = useCallback(() => getWorkEnvironment(id), [getWorkEnvironment, id]);
  const { data, loading, failed, reload } = useAnswer(ask);
  useSavedElsewhere(WORK_ENVIROEMNT, reload);
  useEffect(() => {
    if (data) selectWorkEnvironment(data);
  }, [data, selectWorkEnvironment]);

  const leave = useWayBack();
  const turnAway = useEffectEvent(() => showAlert(name_plural, refusalOf(data!), leave));
  // The list offers only what can be answered, but a notification can be old.
  const isRefused = data?.can_response_poll === false;
  useEffect(() => {
    if (isRefused) turnAway();
  }, [isRefused]);

  const survey = data ?? (sameId(selected?.id, id) ? selected : undefined);
  if (survey && !isRefused) return <SurveyForm survey={survey} name_plural={name_plural} />;
  return (
    <InnerPage title={name_plural} onPressLeft={navigateToBack}>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
    </InnerPage>
  );
}
