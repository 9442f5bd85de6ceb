/*
 * Shows one granted award with its picture, words and granter, and below it the likes and
 * comments. `useGrantedAward` yields the award from the route's parameters, and `useAwardTalk`
 * takes that award and supplies the scroll, comments and likes. The award can be absent at first,
 * so its parts are drawn as it becomes known. Likes and comments further depend on a setting in
 * the signed-in user's record.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { CommentsContent } from '@/ui/comments/CommentsContent';
import { LikesContent } from '@/ui/comments/LikesContent';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useModuleNames } from '@/ui/hooks/useModuleNames';

import { AwardGrant } from '../components/AwardGrant';
import { useAwardTalk } from '../useAwardTalk';
import { type AwardParams, useGrantedAward } from '../useGrantedAward';

/** An award that somebody got; another one that is opened over it takes its place. */
export function UserBadgeDetailScreen() {
  const params = useParams(RouteNames.DIRECTORY_AWARD);
  const { award, award_id_data, award_id, grant_to } = params;
  // Holds just what tells one award from another; `title` and `getDetail` are left out, so a
  // change in them does not remount the screen. A record without `userbadge_id` stands for itself
  // as a whole.
  const subject = [award?.userbadge_id ?? award, award_id_data, award_id, grant_to];
  // Undefined entries become null in JSON, so each value keeps its place: `award_id` 4 with
  // `grant_to` 9 gives `[null,null,4,9]`. The same 4 as `award_id_data` gives a different key.
  return <UserBadgeDetail key={JSON.stringify(subject)} {...params} />;
}

function UserBadgeDetail(params: AwardParams) {
  const { title, set_to_comments, getDetail } = params;
  const { name_plural: directory } = useModuleNames(RouteNames.DIRECTORY);
  const name_plural = title ?? directory;
  const { award, loading, failed, reload } = useGrantedAward(params);
  // A truthy `badges` hides likes and comments. If the member or the headquarters is missing, the
  // result is false and they are shown.
  const hidesTalk = useSelector(({ user }: CoreState) =>
    Boolean(user.member?.headquarters?.badges),
  );
  // Called on every render, even before there is an award, because hooks may not be skipped; the
  // hook has to cope with undefined. `readable` carries the same setting that hides the section
  // below, so the two must stay in step.
  const { scroll, comments, likes, liked, like } = useAwardTalk(award, {
    name_plural,
    readable: !hidesTalk,
    toInput: set_to_comments,
    onLiked: getDetail,
  });

  // Likes and comments belong to a grant, so an award without `userbadge_id` shows only its
  // picture, words and granter. The test is against undefined, which lets an id of 0 through.
  return (
    <InnerPage center_title title={name_plural} onPressLeft={navigateToBack}>
      <KeyboardScroll {...scroll} contentStyle={styles.content}>
        <ConnectionErrorView loading={loading} show={failed} action={reload} />
        {award && (
          <>
            <CachedImage source={pictureOf(award.image)} style={styles.picture} />
            <Text accessibilityRole="header" style={[styles.text, GlobalStyles.fw_bold]}>
              {award.name}
            </Text>
            <Text style={styles.text}>{award.description}</Text>
            <AwardGrant award={award} />
          </>
        )}
        {award?.userbadge_id !== undefined && !hidesTalk && (
          <>
            <View style={styles.likes}>
              {likes ? (
                <LikesContent {...likes} liked={liked} likeContent={like} />
              ) : (
                <Text style={styles.waiting}>Cargando...</Text>
              )}
            </View>
            <CommentsContent {...comments} />
          </>
        )}
      </KeyboardScroll>
    </InnerPage>
  );
}

/**
 * Shared by two styles below and spread while the module loads, so it has to be defined before
 * them.
 */
const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

/**
 * The minimum height of `likes` reserves room while the waiting text stands there, so the comments
 * beneath move less when the likes arrive.
 */
const styles = StyleSheet.create({
  content: { padding: 15, paddingBottom: 40 },
  picture: { alignSelf: 'center', width: 90, height: 90, marginBottom: 10 },
  text: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.text_center, marginBottom: 4 },
  likes: {
    ...GlobalStyles.border_top,
    ...GlobalStyles.border_bottom,
    justifyContent: 'center',
    minHeight: 55,
    marginTop: 15,
    marginBottom: 10,
  },
  waiting: { ...text, ...GlobalStyles.fz_12 },
});
