/*
 * Draws a home of banner, links, celebrations and publication cards in one refreshable column. The
 * cards are read from the store, while the request itself only reports whether it succeeded.
 * Refreshing, retrying, reconnecting, a renewal and a publication all run the same reload. The
 * celebrations hold their own people and load apart from it.
 */
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/server/addresses';
import { SchoolBuildConfig } from '@/core/server/config';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { CachedImage } from '@/ui/base/CachedImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { Refreshable } from '@/ui/base/Refreshable';
import { useLoad } from '@/ui/hooks/useLoad';

import type { StateWithHome } from '../slice';

import { CelebrationTile } from './CelebrationTile';
import { HomeLinks } from './HomeLinks';
import { OfflineWindow } from './OfflineWindow';
import { RecentCard } from './RecentCard';
import { celebrationRows } from './rows';
import { useNamesOfRecents } from './useNames';
import { usePeople } from './usePeople';
import { usePublished } from './usePublished';
import { useRenewed } from './useRenewed';

/** The home as a banner over the newest publications of the headquarter. */
export function Recents() {
  const banners = useSelector((state: CoreState) => state.user.member?.headquarters?.banners);
  // Without a member, a headquarters or a banner whose screen is 'home' this is undefined, and the
  // picture is left out.
  const banner = banners?.find(({ screen }) => screen === 'home');
  const recents = useSelector(({ home }: StateWithHome) => home.recents);
  const names = useNamesOfRecents();
  const { getHomeRecent } = useActions();
  // A status of 'fail' gives false and every other status true. The callback keeps its identity as
  // long as getHomeRecent does.
  const load = useCallback(async () => (await getHomeRecent()).status !== 'fail', [getHomeRecent]);
  const { loading, failed, reload } = useLoad(load);
  useRenewed(() => void reload());
  usePublished(() => void reload());
  // When this is false Celebrations is not mounted, so its people are not requested either.
  const withCelebrations = Boolean(SchoolBuildConfig.school.active_anniversary_birthday);

  return (
    <>
      <Refreshable onRefresh={reload} contentStyle={GlobalStyles.container_with_btn_float}>
        {banner && <CachedImage source={pictureOf(banner.image)} style={styles.banner} />}
        <ConnectionErrorView loading={loading && !recents.length} show={failed} action={reload} />
        <HomeLinks withCelebrations={withCelebrations} />
        {withCelebrations && <Celebrations />}
        {recents.map((item) => (
          <RecentCard key={`${item.model} ${item.id}`} item={item} names={names} reload={reload} />
        ))}
        {!recents.length && !loading && !failed && <NoContent />}
      </Refreshable>
      <OfflineWindow loading={loading} onReconnect={() => void reload()} />
    </>
  );
}

/**
 * Keyed by the board of a row, for the tile that celebrationRows gives when a board has nobody.
 */
const NOBODY = {
  Cumpleaños: 'Hoy nadie esta de cumpleaños, clic aquí para ver los proximos cumpleaños del mes.',
  Aniversario:
    'Hoy nadie esta de aniversario, clic aquí para ver los proximos aniversarios del mes.',
};

/**
 * There is at least one tile for each of the two boards: two birthdays and no anniversary make
 * three tiles.
 */
function Celebrations() {
  const { people, load, openBoard } = usePeople(false);
  // React takes what an effect returns as its cleanup, so load, passed directly, must return
  // nothing or a function. A load with a new identity runs again.
  useEffect(load, [load]);
  useRenewed(load);
  return celebrationRows(people).map((row) => (
    <CelebrationTile key={row.key} row={row} nobody={NOBODY} onPress={openBoard} />
  ));
}

const styles = StyleSheet.create({ banner: { height: 120 } });
