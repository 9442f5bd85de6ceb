/*
 * Puts the request categories, the user's own requests and, for those with the permission, the
 * requests to review under one tab strip. The panels stay mounted and only the shown one is
 * visible, so switching tabs keeps their state. After a request is sent from the category list,
 * the user's own requests are brought to the front.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RequestNoveltyPermissions } from '@/core/constants';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { TabStrip } from '@/ui/frame/TabStrip';
import { useMay } from '@/ui/hooks/useMay';
import { usePages } from '@/ui/hooks/usePages';

import { CategoryList } from '../components/CategoryList';
import { MyRequests } from '../components/MyRequests';
import { ReviewList } from '../components/ReviewList';
import * as RequestActions from '../requests';
import type { HrRequest } from '../types';

/**
 * The shown tab is compared by identity, so these objects must stay single constants; a copy with
 * the same title would match no panel.
 */
const TABS = {
  review: { title: 'Aprobar' },
  ask: { title: 'Solicitar' },
  own: { title: 'Mis Solicitudes' },
};

/** What an employee can ask the school for, what has become of it, and what others ask for. */
export function RequestsAndNoveltiesScreen() {
  const { getMyRequests } = useActions(RequestActions);
  const reviews = useMay(RequestNoveltyPermissions.CAN_SEE_REQUEST_AND_NOVELTYS);
  // The permission picks the tab only on the first render; if it changes later, the shown tab
  // stays as it was.
  const [shown, setShown] = useState(reviews ? TABS.review : TABS.ask);
  // Held here rather than in the panel, so that the same pages serve both MyRequests and the board
  // refresh below.
  const own = usePages<HrRequest>(
    async (_search, page, signal) => (await getMyRequests(page, signal)).data,
    { autoload: true },
  );
  useFreshBoard(RouteNames.PERMISSIONS, own);

  const panelOf = (tab: typeof shown) => [GlobalStyles.container, tab !== shown && styles.hidden];
  return (
    <ModuleFrame tab={{ route: RouteNames.PERMISSIONS }}>
      <TabStrip
        tabs={reviews ? [TABS.review, TABS.ask, TABS.own] : [TABS.ask, TABS.own]}
        shown={shown}
        onOpen={setShown}
      />
      {reviews && (
        <View style={panelOf(TABS.review)}>
          <ReviewList />
        </View>
      )}
      <View style={panelOf(TABS.ask)}>
        <CategoryList onSent={() => setShown(TABS.own)} />
      </View>
      <View style={panelOf(TABS.own)}>
        <MyRequests pages={own} />
      </View>
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
