/*
 * Mixes publications, celebrations and the deeds of other members into one paged list. The
 * publications and the people load separately, and rowsOf joins them into rows on each render,
 * which draw turns into cards or tiles. First pages are requested on mounting, later ones after a
 * pause or when the list asks for more. Renewals and publications refresh only the parts
 * concerned, unless the first pages had failed.
 */
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';

import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { BoardList } from '@/ui/board/BoardList';
import { useMay } from '@/ui/hooks/useMay';

import { ActivityTile } from './ActivityTile';
import { CelebrationTile } from './CelebrationTile';
import { HomeLinks } from './HomeLinks';
import { MODELS } from './items';
import { OfflineWindow } from './OfflineWindow';
import { TimelinePermissions } from './permissions';
import { type Row, rowsOf } from './rows';
import { TimelineCard } from './TimelineCard';
import { useCards } from './useCards';
import { useItems } from './useItems';
import { useNames } from './useNames';
import { usePeople } from './usePeople';
import { usePublished } from './usePublished';
import { useRenewed } from './useRenewed';

/** The later pages wait until the user has seen the first ones. */
const PAUSE = 4000;

/**
 * Shown for a board without a celebration; the keys must match the board names that
 * celebrationRows gives.
 */
const NOBODY = {
  Cumpleaños: 'Ya viste todos los cumpleaños de hoy, clic aquí para ver los próximos del mes.',
  Aniversario: 'Ya viste todos los aniversarios de hoy, clic aquí para ver los próximos del mes.',
};

/** The home as one column of all that is new at the headquarter, and of what its members did. */
export function Timeline() {
  const { setNewsInstance } = useActions();
  // Kept whole as well as taken apart, because useCards works on the same publications.
  const publications = useItems();
  const { items, first, later, loadAll, loadFirst, beginLater, loadLater, renewLater } =
    publications;
  const { people, load: loadPeople, openBoard, openEntry } = usePeople(true);
  const names = useNames();
  const steps = useCards(names, publications);

  // Starts both requests and returns at once, so neither holds up the other.
  const load = useCallback(() => {
    void loadPeople();
    void loadAll();
  }, [loadAll, loadPeople]);
  // Runs again whenever one of its three callbacks changes identity, which would reload everything
  // and restart the pause; they have to stay stable.
  useEffect(() => {
    setNewsInstance(null);
    load();
    const timer = setTimeout(() => void beginLater(), PAUSE);
    // Leaving within the 4000 ms clears the timer, so beginLater does not run for a screen that is
    // gone.
    return () => clearTimeout(timer);
  }, [beginLater, load, setNewsInstance]);
  // The promise follows the later pages only, since load does not wait for its own requests.
  const reload = async () => {
    load();
    await loadLater(true);
  };
  useRenewed(() => {
    // After a failure the whole timeline is loaded anew; otherwise each of the four models renews
    // its own first page.
    if (first.failed) return void reload();
    void loadPeople();
    for (const model of MODELS) void loadFirst(model);
    void renewLater();
  });
  usePublished((model) => {
    // Of the classifieds it only tells what the others did.
    if (model === 'workoffer') return loadPeople();
    void loadFirst(model);
    void renewLater();
  });

  const seesOwnStatus = useMay(TimelinePermissions.CAN_SEE_MY_STATUS);
  const seesStatuses = useMay(TimelinePermissions.CAN_SEE_STATUS_INTERACT_TIMELINE);
  // The title that the menu gives the classifieds, or undefined if it has no such entry. The tiles
  // compare it with an entry's label to tell classifieds from news.
  const offers = useSelector(
    ({ menu_availables }: CoreState) =>
      menu_availables.find(({ route }) => route === RouteNames.WORKOFFERS)?.title,
  );

  // Rows carry no type tag: the field that is present decides, and what has neither item nor board
  // is an entry.
  const draw = (row: Row) => {
    if ('item' in row)
      return <TimelineCard item={row.item} names={names[row.item.model]} {...steps} />;
    if ('board' in row) return <CelebrationTile row={row} nobody={NOBODY} onPress={openBoard} />;
    return <ActivityTile entry={row.entry} offers={offers} open={openEntry} />;
  };

  // Until the first pages are there the list shows their state as page 1, then that of the later
  // ones as page 2. Retrying follows the same choice: everything anew, or just the next later
  // pages.
  const isFirst = first.loading || first.failed;
  return (
    <>
      <BoardList
        pages={{
          ...(isFirst ? { ...first, page: 1 } : { ...later, page: 2 }),
          search: '',
          hasMore: later.hasMore,
          loadFirst: reload,
          loadMore: () => void loadLater(false),
          retry: () => void (isFirst ? reload() : loadLater(false)),
        }}
        items={rowsOf(items, people, seesOwnStatus || seesStatuses)}
        keyOf={({ key }) => key}
        renderItem={({ item }) => draw(item)}
        banner={<HomeLinks withCelebrations />}
      />
      <OfflineWindow loading={first.loading} onReconnect={() => void reload()} />
    </>
  );
}
