/*
 * Shows the awards in three columns, with a search by name and a selection of several to grant at
 * once. Loading goes through `usePages`, but the awards themselves are read from the store, so one
 * added by the reducer appears here too. A tap opens the detail; a long press, for those who may
 * grant, begins a selection whose ids go on to the choice of a group.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { Award } from '@/core/awards';
import { AwardPermissions } from '@/core/constants';
import { newestFirst } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, onlyPage } from '@/core/store/lists';
import { holds } from '@/core/text';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useFreshBoard } from '@/ui/board/useBoard';
import { useSelection } from '@/ui/board/useSelection';
import { AwardTile } from '@/ui/cards/AwardTile';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useOwnSearch } from '@/ui/frame/TitleSearch';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';

import * as AwardsActions from '../requests';
import type { StateWithAwards } from '../slice';

const { AWARDS, AWARDS_ASSIGN_GROUP, AWARDS_CREATE, AWARDS_DETAIL } = RouteNames;
const { CAN_CREATE_AWARDS, grant_award_academics_groups } = AwardPermissions;

/** The kinds of awards that the school gives. */
export function AwardsListScreen() {
  const { name_plural, name_singular } = useModuleNames(AWARDS);
  const { data, search: stored } = useSelector(({ awards }: StateWithAwards) => awards);
  const { getAwards, enabledSearchAwards, awardsOpenSelected } = useActions(AwardsActions);
  const mayCreate = useMay(CAN_CREATE_AWARDS);
  const mayGrant = useMay(grant_award_academics_groups);

  // The server gives all awards in one answer, so the search text and page number are ignored and
  // the result is wrapped as the only page. An unsuccessful answer gives undefined.
  const ask: AskPage<Award> = async (_search, _page, signal) => {
    const answer = await getAwards(signal);
    return answer.status === 'success' ? onlyPage(answer.data) : undefined;
  };
  // The pages start from what the store holds: `data` replaces the empty list's own, while its
  // other fields keep their defaults.
  const pages = usePages(ask, { autoload: true, held: { ...emptyList, data } });
  useFreshBoard(AWARDS, pages);

  const search = useOwnSearch(stored.enabled, enabledSearchAwards);
  // Filtering happens on the device and only while the search is open; a leftover text has no
  // effect once it is closed. With the search closed, `found` is the store's own array, which is
  // why `items` sorts a copy: sort works in place and would change the state.
  const found = search.enabled ? data.filter(({ name }) => holds(name, search.value)) : data;

  const { selecting, selected, stop, begin } = useSelection(ActionTypes.AWARDS_SELECTED);
  // The award is marked as opened before the page changes. The slice drops a detail whose id isn't
  // the opened one, so keep this order.
  const open = (id: Id) => {
    awardsOpenSelected(id);
    navigateTo(AWARDS_DETAIL, { id });
  };

  return (
    <ModuleFrame
      title={name_plural}
      search={search}
      hidesHeader={search.enabled}
      selection={
        selecting && {
          title: `Seleccionar ${name_plural}`,
          onPressLeft: stop,
          item_right: 'Siguiente',
          // With nothing selected the button does nothing, so the next page isn't opened with an
          // empty list of badges.
          onPressRight: () =>
            selected.length > 0 && navigateTo(AWARDS_ASSIGN_GROUP, { badges: selected }),
        }
      }
      tab={{ route: AWARDS }}
    >
      <BoardList
        pages={pages}
        items={[...found].sort(newestFirst)}
        keyOf={({ id }) => String(id)}
        columns={3}
        renderItem={({ item: { id, name, image } }) => (
          <View style={styles.cell}>
            <AwardTile
              title={name}
              image={pictureOf(image)}
              onPress={() => open(id)}
              onLongPress={mayGrant ? () => begin(id) : undefined}
            />
          </View>
        )}
      />
      {mayCreate && !selecting && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          search={search}
          onPress={() => navigateTo(AWARDS_CREATE)}
        />
      )}
    </ModuleFrame>
  );
}

/**
 * A third of the row, to match `columns={3}`; change both together.
 */
const styles = StyleSheet.create({ cell: { width: '33.33%' } });
