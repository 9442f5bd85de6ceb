/*
 * Shows the board of surveys page by page and leads from it to answering one, to its results or to
 * a new one. `ask` fetches a page through the store's actions, `usePages` gets it together with
 * the list held in the slice, and the rows are drawn from `pages.items`. A pressed survey is first
 * put into the store and then the next screen is opened, so the selection has to come before the
 * navigation. Two permissions decide whether the create button and the way to the results are
 * there.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { WorkEnvironmentPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useBoard, useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import { SurveyRow } from '../components/SurveyRow';
import * as WorkEnvironmentActions from '../requests';
import type { WorkEnvironmentSurvey } from '../requests';
import type { StateWithWorkEnvironments } from '../slice';
import { refusalOf } from '../standing';

const { WORK_ENVIROEMNT, WORK_ENVIROEMNT_CREATE, WORK_ENVIROEMNT_FILL, WORK_ENVIROEMNT_RESULTS } =
  RouteNames;
const { CAN_CREATE_WORK_ENVIRONMENT, CAN_VIEW_RESULTS_WORK_ENVIRONMENT } =
  WorkEnvironmentPermissions;

/** The surveys in which the school's people say how they feel at work. */
export function WorkEnvironmentListScreen() {
  const { name_plural, name_singular } = useModuleNames(WORK_ENVIROEMNT);
  const { viewMenu, popup } = useBoard({
    route: WORK_ENVIROEMNT,
    receiver: 'countnotifications',
    counter: 'work_environment',
  });
  const { getWorksEnvironments, selectWorkEnvironment } = useActions(WorkEnvironmentActions);
  const mayCreate = useMay(CAN_CREATE_WORK_ENVIRONMENT);
  const maySeeResults = useMay(CAN_VIEW_RESULTS_WORK_ENVIRONMENT);

  const loaded = useLoaded();
  // Only the page number goes to the request; the first argument has no use here. An answer that
  // `loaded` refuses gives undefined instead of data, so a refused page can be told from an
  // answered one.
  const ask: AskPage<WorkEnvironmentSurvey> = async (_, page) => {
    const answer = await getWorksEnvironments(page);
    return loaded(answer, name_plural) ? answer.data : undefined;
  };
  const held = useSelector((state: StateWithWorkEnvironments) => state.work_environments);
  const pages = usePages(ask, { autoload: true, held });
  useFreshBoard(WORK_ENVIROEMNT, pages);
  // `void` drops what `viewMenu` returns, because an effect may return only a cleanup function or
  // nothing.
  useEffect(() => void viewMenu(), [viewMenu]);

  const open = useStable((survey: WorkEnvironmentSurvey) => {
    // A refused survey ends here with its reason: the selection in the store stays as it was and
    // no screen is opened.
    if (!survey.can_response_poll) return showAlert(name_plural, refusalOf(survey));
    selectWorkEnvironment(survey);
    navigateTo(WORK_ENVIROEMNT_FILL, { work_environment_id: survey.id });
  });
  const showResults = useStable((survey: WorkEnvironmentSurvey) => {
    // The results route gets no parameters and its screen reads the selection from the store, so
    // without this line it would show the survey chosen before, or none. `can_response_poll` is
    // not asked here: a survey that cannot be answered can still show its results.
    selectWorkEnvironment(survey);
    navigateTo(WORK_ENVIROEMNT_RESULTS);
  });

  return (
    <ModuleFrame title={name_plural} tab={{ route: WORK_ENVIROEMNT }}>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => (
          <SurveyRow
            survey={item}
            onPress={open}
            onResults={maySeeResults ? showResults : undefined}
          />
        )}
        more="Cargar Más"
      />
      {mayCreate && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          onPress={() => navigateTo(WORK_ENVIROEMNT_CREATE)}
        />
      )}
      {popup}
    </ModuleFrame>
  );
}
