/*
 * Lists the people who like something, one page at a time. The route's parameters say what was
 * liked, `likersPath` turns them into the address of a page, and `usePages` calls `ask` for the
 * pages that `BoardList` draws.
 */
import { StyleSheet, View } from 'react-native';

import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { DirectoryPerson } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { onlyPage, ownKey } from '@/core/store/lists';
import { BoardList } from '@/ui/board/BoardList';
import { PersonCard } from '@/ui/cards/PersonCard';
import { InnerPage } from '@/ui/frame/InnerPage';
import { type AskPage, usePages } from '@/ui/hooks/usePages';

import * as PeopleActions from '../requests';
import { type Liked, likersPath } from '../requests';

/** The people who like something, of whatever feature. */
export function OthersLikeScreen() {
  const liked = useParams(RouteNames.DIRECTORY_OTHERS_LIKE);
  // The address of the first page serves as key, so opening the likes of something else starts a
  // new list instead of adding to the old one.
  return (
    <InnerPage center_title title="Le gustó a" onPressLeft={navigateToBack}>
      <Likers key={likersPath(liked)} liked={liked} />
    </InnerPage>
  );
}

function Likers({ liked }: { liked: Liked }) {
  const { getLikers } = useActions(PeopleActions);
  const ask: AskPage<DirectoryPerson> = async (_, page, signal) => {
    const path = likersPath(liked, page);
    // Parameters that lead to no address give an empty page without a request.
    return path ? (await getLikers(path, signal)).data : onlyPage([]);
  };
  const pages = usePages(ask, { autoload: true });
  // A person without `user_id` gets a key from `ownKey`, so such rows do not share the key
  // "undefined".
  return (
    <BoardList
      pages={pages}
      items={pages.items}
      keyOf={(person) => String(person.user_id ?? ownKey(person))}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <PersonCard person={item} />
        </View>
      )}
      more="Cargar Más"
    />
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 15 } });
