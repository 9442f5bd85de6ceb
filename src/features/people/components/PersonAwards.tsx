/*
 * Lays out a person's awards as a grid, newest first, where each one can be opened, liked or
 * opened at its comments. A like goes to the server first; once that succeeds the heart changes on
 * its own and the list is asked for again. The same reload travels to the award's screen as
 * `getDetail`, so a like given there can refresh this grid too.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UserBadge } from '@/core/awards';
import { newestFirst } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { useActions } from '@/core/store/actions';
import { AwardTile } from '@/ui/cards/AwardTile';
import { CommentButton, LikeButton } from '@/ui/cards/MarkButtons';
import { useBusy } from '@/ui/hooks/useBusy';
import { useStable } from '@/ui/hooks/useStable';

import * as PeopleActions from '../requests';

interface Props {
  awards: UserBadge[];
  reload: () => Promise<void>;
}

/** What somebody has been awarded. */
export function PersonAwards({ awards, reload }: Props) {
  const getDetail = useStable(() => void reload());
  const open = (award: UserBadge, set_to_comments: boolean) =>
    navigateTo(RouteNames.DIRECTORY_AWARD, { award, set_to_comments, getDetail });

  // Sorts a copy, because `sort` reorders in place and the array belongs to the caller.
  const sorted = [...awards].sort((one, other) => newestFirst(one.badge, other.badge));
  return (
    <View style={styles.grid}>
      {sorted.map((award) => (
        <View key={award.userbadge_id} style={styles.cell}>
          <AwardTile
            title={award.badge?.name}
            image={pictureOf(award.badge?.image)}
            onPress={() => open(award, false)}
          />
          <View style={styles.marks}>
            <Heart award={award} onLiked={getDetail} />
            <CommentButton commented={award.had_comment} onPress={() => open(award, true)} />
          </View>
        </View>
      ))}
    </View>
  );
}

/** Follows the user at once, and the list when that comes anew. */
function Heart({ award, onLiked }: { award: UserBadge; onLiked: () => void }) {
  const { likeAward } = useActions(PeopleActions);
  const [own, setOwn] = useState({ award, liked: award.liked });
  // The heart's own value holds only while `award` is the very same object. After a like, `own`
  // says true over a record that still says false; when a reload brings a new object, even with
  // the same id, the record's `liked` counts again.
  const { liked } = own.award === award ? own : award;
  const show = useStable((now: boolean) => setOwn({ award, liked: now }));
  const [, like] = useBusy(async () => {
    // Any other outcome leaves the heart as it was. `liked` is fixed for this run, so the value
    // shown afterwards is the one that was sent.
    if ((await likeAward(award.userbadge_id, !liked)).status !== 'success') return;
    show(!liked);
    onLiked();
  });
  return <LikeButton liked={liked} onPress={like} />;
}

/**
 * Three cells of 33.33% come to 99.99%, so the third still fits before the row wraps.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', marginBottom: 10 },
  marks: { flexDirection: 'row', justifyContent: 'center' },
});
