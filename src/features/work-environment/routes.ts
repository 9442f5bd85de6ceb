/*
 * Ties the route names of the feature to their screens and declares the parameters that some of
 * them take. Each table entry is a function that imports its screen when called, so the module of
 * a screen is not loaded along with the table.
 */
import { namedBy, type RouteTable } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';

import type { WorkEnvironmentDraft } from './draft';

/**
 * TypeScript merges this interface into the ScreenParams of the navigation module instead of
 * replacing it.
 */
declare module '@/core/navigation' {
  interface ScreenParams {
    /**
     * The whole draft travels as a parameter: the first step of the creation passes its form to
     * this route.
     */
    [R.WORK_ENVIROEMNT_CREATE_QUESTIONS]: { form: WorkEnvironmentDraft };
    [R.WORK_ENVIROEMNT_CREATE_FILTER]: { form: WorkEnvironmentDraft };
    /** By default the survey that was chosen in the list. */
    [R.WORK_ENVIROEMNT_FILL]: { work_environment_id?: Id };
  }
}

/**
 * The screens are named exports, so each loader picks its component from the imported module. The
 * key given to namedBy has to match the one in ScreenParams, which the fill screen reads.
 */
export const workEnvironmentRoutes: RouteTable = {
  [R.WORK_ENVIROEMNT]: () =>
    import('./screens/WorkEnvironmentListScreen').then((file) => file.WorkEnvironmentListScreen),
  [R.WORK_ENVIROEMNT_CREATE]: () =>
    import('./screens/WorkEnvironmentCreateScreen').then(
      (file) => file.WorkEnvironmentCreateScreen,
    ),
  [R.WORK_ENVIROEMNT_CREATE_QUESTIONS]: () =>
    import('./screens/WorkEnvironmentQuestionsScreen').then(
      (file) => file.WorkEnvironmentQuestionsScreen,
    ),
  [R.WORK_ENVIROEMNT_CREATE_FILTER]: () =>
    import('./screens/WorkEnvironmentRecipientsScreen').then(
      (file) => file.WorkEnvironmentRecipientsScreen,
    ),
  [R.WORK_ENVIROEMNT_FILL]: namedBy(['work_environment_id'], () =>
    import('./screens/WorkEnvironmentFillScreen').then((file) => file.WorkEnvironmentFillScreen),
  ),
  [R.WORK_ENVIROEMNT_RESULTS]: () =>
    import('./screens/WorkEnvironmentResultsScreen').then(
      (file) => file.WorkEnvironmentResultsScreen,
    ),
};
