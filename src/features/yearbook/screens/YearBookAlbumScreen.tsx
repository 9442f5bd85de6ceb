/*
 * Shows the media of the yearbook named in the route as a two-column board and keeps that yearbook
 * selected in the store. The slice holds media for a single yearbook, so the outer component first
 * dispatches the selection and draws the album only once the store agrees. The album then loads
 * its pages into the slice and reads them back from there. Opening an item passes the loaded list
 * and a loader for further pages on to the preview.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { succeeded } from '@/core/alerts';
import type { MediaItem } from '@/core/media/types';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';
import { MediaCell } from '@/ui/media/MediaCell';
import { MenuTools } from '@/ui/menu/MenuTools';

import * as YearbookActions from '../requests';
import type { StateWithYearbooks } from '../slice';

const { YEARBOOK, YEARBOOK_ADD_MEDIA, YEARBOOK_DETAIL, YEARBOOK_PREVIEW } = RouteNames;

/** One yearbook with its photos and videos; it is the selected one as long as it is in view. */
export function YearBookAlbumScreen() {
  const { id } = useParams(YEARBOOK_DETAIL);
  const selected = useSelector(({ yearbooks }: StateWithYearbooks) => yearbooks.selected);
  const { yearbookSelected } = useActions();
  const isFocused = useIsFocused();
  const isSelected = sameId(selected, id);
  // Only the focused screen selects, so two of these in the stack do not fight over the selection.
  // If yearbook 6 was opened above 5, coming back to 5 finds 6 selected, selects 5 again and
  // thereby empties the media list.
  useEffect(() => {
    if (isFocused && !isSelected) yearbookSelected(id);
  }, [id, isFocused, isSelected, yearbookSelected]);
  // The key mounts a new Album for another id, so paging state is not carried from one yearbook to
  // the next.
  return isSelected && <Album key={id} id={id} />;
}

function Album({ id }: { id: Id }) {
  const { name_plural } = useModuleNames(YEARBOOK);
  const yearbook = useSelector(({ yearbooks }: StateWithYearbooks) =>
    yearbooks.data.find((one) => sameId(one.id, id)),
  );
  const media = useSelector(({ yearbooks }: StateWithYearbooks) => yearbooks.media);
  const { getYearBookDetail, getYearBooksMedia, previewAddItems } = useActions(YearbookActions);

  // A notification can open it before the list was ever loaded.
  const isUnknown = !yearbook;
  // Depends on whether the yearbook is known, not on its record, so a changed record does not ask
  // again. The answer puts the yearbook into the list, which ends the unknown state.
  useEffect(() => {
    if (isUnknown) void getYearBookDetail(id);
  }, [getYearBookDetail, id, isUnknown]);

  // The items reach the board through the slice; the returned page is for the paging hook, and
  // undefined tells it that the request failed.
  const ask: AskPage<MediaItem> = async (_, page) => {
    const answer = await getYearBooksMedia(id, page);
    return succeeded(answer, name_plural) ? answer.data : undefined;
  };
  const pages = usePages(ask, { autoload: true, held: media });
  useFreshBoard(YEARBOOK, pages);

  const { getState } = useStore<StateWithYearbooks>();
  // Loads for the preview. From page 2 a plain call asks for page 3, while a call with again asks
  // for page 2 once more. Without a next page neither sends a request.
  const loadMore = useStable(async (again = false) => {
    const { page, has_next_page } = media.pagination;
    if (!has_next_page) return;
    const { status } = await getYearBooksMedia(id, again ? page : page + 1);
    // Reads the store anew, because the media of this closure were taken before the request and
    // lack the page that just arrived.
    if (status === 'success') previewAddItems(id, getState().yearbooks.media.data);
  });
  // The position is found by object identity, so the item must come from this same media list; a
  // copy of it would give -1.
  const open = useStable((item: MediaItem) => {
    previewAddItems(id, media.data);
    navigateTo(YEARBOOK_PREVIEW, { id, item_key: media.data.indexOf(item), loadMore });
  });

  const goBack = () => {
    if (!pages.loading) navigateToBack();
  };

  return (
    <InnerPage
      title={yearbook?.name}
      onPressLeft={goBack}
      custom_right
      item_right={
        <MenuTools
          items={[
            {
              title: 'Agregar imagenes o videos',
              onPress: () => navigateTo(YEARBOOK_ADD_MEDIA, { album_id: id }),
            },
          ]}
        />
      }
    >
      <BoardList
        pages={pages}
        items={media.data}
        columns={2}
        keyOf={(item) => String(item.id)}
        banner={
          yearbook?.description ? (
            <Text style={styles.description}>{yearbook.description}</Text>
          ) : null
        }
        renderItem={({ item }) => <MediaCell media={item} open={open} />}
      />
    </InnerPage>
  );
}

const styles = StyleSheet.create({
  description: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    paddingTop: 5,
    paddingHorizontal: 15,
    color: ThemeColors.grayDark2,
  },
});
