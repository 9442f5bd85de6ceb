/*
 * Shows the groups as cards and opens the student page of the one that is tapped. The chosen group
 * travels through the store, while the badges being granted are passed on as route parameters.
 * Loading only reports whether it succeeded; the cards are drawn from the groups in the store.
 */
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { FontAwesome, IcomoonIcon } from '@/ui/base/icons';
import { NoContent } from '@/ui/base/NoContent';
import { BlockCard } from '@/ui/cards/BlockCard';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useLoad } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';

import * as AwardsActions from '../requests';
import { useGrantedAwards } from '../useGrantedAwards';

/** The menu item whose icon stands for the groups, at the schools that have it. */
const GROUPS_ITEM = 12;

/**
 * Looks for the groups' item in the menu and draws its icon, from the custom set when the item's
 * font says so and from FontAwesome otherwise. A school without that item gets the FontAwesome
 * icon called users.
 */
function GroupIcon() {
  const item = useSelector(({ menu_availables }: CoreState) =>
    menu_availables.find(({ id }) => sameId(id, GROUPS_ITEM)),
  );
  // The icon's name is known only at run time, and the two icon sets accept different names. The
  // cast lets one object serve both, so the compiler does not check the name.
  const look = { name: (item?.icon ?? 'users') as never, size: 20, color: ThemeColors.white };
  return item?.font === 'IcomoonCustom' ? <IcomoonIcon {...look} /> : <FontAwesome {...look} />;
}

/** Chooses the group whose students get the award. */
export function AwardAssignGroupsScreen() {
  const { name_singular } = useModuleNames(RouteNames.AWARDS);
  const { getGroups, awardsSelectedGroup } = useActions(AwardsActions);
  const { badges } = useGrantedAwards();
  const groups = useSelector((state: CoreState) => state.groups.data);
  // Needs a stable identity, as useLoad receives it at each render.
  const load = useCallback(async () => (await getGroups(true)).status === 'success', [getGroups]);
  const { loading, failed, reload } = useLoad(load);

  // The group is stored before the page opens, so that it is already there at the first render of
  // the next page. The badges go on unchanged.
  const open = (id: Id) => {
    awardsSelectedGroup(id);
    navigateTo(RouteNames.AWARDS_ASSIGN_STUDENT, { badges });
  };

  // A failed load shows its retry above any groups that are already in the store. The empty sign
  // waits until loading has ended without failure.
  return (
    <InnerPage title={`Otorgar ${name_singular}`} closes onPressLeft={navigateToBack}>
      <ScrollView contentContainerStyle={styles.content}>
        <ConnectionErrorView loading={loading} show={failed} action={reload} />
        {groups.map(({ id, name, grade }) => (
          <BlockCard
            key={id}
            title={name}
            color={grade?.color}
            icon={<GroupIcon />}
            onPress={() => open(id)}
          />
        ))}
        {groups.length === 0 && !loading && !failed && <NoContent />}
      </ScrollView>
    </InnerPage>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, padding: 20 } });
