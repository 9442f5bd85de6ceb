/*
 * Shows one award and leads users who are neither parent nor student to granting it. The request
 * reports only success or failure; what is drawn comes from the store through `awardOf`, so the
 * entry from the list can be shown while the detail is still loading. Granting clears the list's
 * selection and then picks the next page by the user's two grant permissions.
 */
import { useCallback } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { AppConstants, AwardPermissions } from '@/core/constants';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ActionTypes } from '@/core/store/actionTypes';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { Refreshable } from '@/ui/base/Refreshable';
import { useLoad } from '@/ui/hooks/useLoad';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { DetailPage } from '@/ui/publications/DetailPage';

import { AwardHeading } from '../components/AwardHeading';
import * as AwardsActions from '../requests';
import { awardOf } from '../slice';

const {
  AWARDS,
  AWARDS_ASSIGN_GROUP,
  AWARDS_DETAIL,
  ASSIGN_OTHERS_GROUPS_AWARDS,
  SELECT_ASSIGN_AWARDS,
} = RouteNames;
const { can_be_parent, can_be_student } = AppConstants.PERMISSIONS_GLOBAL;
const { grant_award_academics_groups, grant_award_others_groups } = AwardPermissions;

/** One kind of award; whoever may gives it to somebody from here. */
export function AwardsDetailScreen() {
  const { name_plural, name_singular } = useModuleNames(AWARDS);
  const { getAwardsDetail, configSelector } = useActions(AwardsActions);
  const { id } = useParams(AWARDS_DETAIL);
  // The selector is built anew on each render, but it returns an object that the store already
  // holds, so useSelector sees the same reference until the award itself changes.
  const award = useSelector(awardOf(id));
  // The slice keeps a detail only if its id matches `award_open_id`; for another id the answer can
  // be a success here and still leave the shown award as it was.
  const load = useCallback(
    async () => (await getAwardsDetail(id)).status === 'success',
    [getAwardsDetail, id],
  );
  const { loading, failed, reload } = useLoad(load);

  const isParent = useMay(can_be_parent);
  const isStudent = useMay(can_be_student);
  const toGroups = useMay(grant_award_academics_groups);
  const toOthers = useMay(grant_award_others_groups);
  const grant = () => {
    // What was ticked in the list is given up for this one.
    configSelector(ActionTypes.AWARDS_SELECTED, false);
    // The pages that follow take a list of ids, so the single award is wrapped in one.
    const badges = [id];
    // Equal permissions go to the page of choice, whether the user has both or neither. With only
    // toGroups the way leads straight to AWARDS_ASSIGN_GROUP, with only toOthers to
    // ASSIGN_OTHERS_GROUPS_AWARDS.
    if (toGroups === toOthers) navigateTo(SELECT_ASSIGN_AWARDS, { badges });
    else navigateTo(toGroups ? AWARDS_ASSIGN_GROUP : ASSIGN_OTHERS_GROUPS_AWARDS, { badges });
  };

  // The loading sign needs `!award`, so a reload or an award known from the list keeps its content
  // on the page without it. The error view depends on `failed` alone and can stand above an award
  // that is already shown.
  return (
    <DetailPage title={name_plural} onBack={navigateToBack}>
      <Refreshable onRefresh={reload} contentStyle={styles.content}>
        <ConnectionErrorView loading={loading && !award} show={failed} action={reload} />
        <AwardHeading award={award} size={140} />
        <Text style={styles.description}>{award?.description}</Text>
        {!isParent && !isStudent && (
          <PillButton outlined label={`Otorgar ${name_singular}`} onPress={grant} />
        )}
      </Refreshable>
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 20 },
  description: {
    ...GlobalStyles.ff_roboto_italic,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark7,
  },
});
