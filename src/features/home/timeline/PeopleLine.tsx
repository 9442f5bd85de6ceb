/*
 * Builds the line about people under a publication, in a form that depends on the model. Events
 * read their receivers, and news hands its likers to a shared component. Albums and coffeeshops
 * use the same local line as events, with other words and another target.
 */
import { StyleSheet, Text } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { listOf } from '@/core/server/answers';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { LikesContent, likersLine } from '@/ui/comments/LikesContent';

import type { Follower, TimelineItem } from './items';

const { DIRECTORY_OTHERS_LIKE, EVENTS_GUEST } = RouteNames;

interface LineProps {
  before?: string;
  people?: Follower[];
  count?: number;
  after?: string;
  onPress: () => void;
}

const NAMED = 3;

/**
 * The number of others comes from count, not from the length of people: a count of 5 gives "y 2
 * persona(s) más" even if just three names came. Each name brings its own ", ", which therefore
 * also ends the line when nobody is left over.
 */
function Line({ before = '', people = [], count = 0, after = '', onPress }: LineProps) {
  // A missing, zero or negative count hides the line, whatever names there are.
  if (count <= 0) return null;
  // After a like the server gives the names of all.
  const names = (listOf<Follower>(people) ?? [])
    .slice(0, NAMED)
    .map(({ user }) => `${fullName(user)}, `)
    .join('');
  return (
    <Tap onPress={onPress} style={styles.line}>
      <Text style={styles.text}>
        {before + names}
        {count > NAMED && (
          <>
            {'y '}
            <Text style={styles.others}>{`${count - NAMED} persona(s) más`}</Text>
          </>
        )}
        {after}
      </Text>
    </Tap>
  );
}

/** Who liked a publication, or will attend an event, with the way to all of them. */
export function PeopleLine({ item }: { item: TimelineItem }) {
  const { id, model, user_likes, likes, count_likes, receiver, receiver_count } = item;
  if (model === 'event')
    return (
      <Line
        people={receiver}
        count={receiver_count}
        after=" asistirán"
        onPress={() => navigateTo(EVENTS_GUEST, { event_id: id })}
      />
    );
  // News does not look at count_likes: the line shows as soon as this list holds one person, and a
  // list that yields nothing counts as empty.
  const likers = listOf<Follower>(user_likes) ?? [];
  if (model === 'news')
    return (
      likers.length > 0 && (
        <LikesContent
          {...likersLine(likers.map(({ user }) => user))}
          goToMoreLikes={() => navigateTo(DIRECTORY_OTHERS_LIKE, { id, type: 'news' })}
        />
      )
    );
  // Events and news have returned by now, so of the four models only album and coffeeshop get this
  // far.
  const type = model === 'album' ? 'album' : 'coffeshops';
  return (
    <Line
      before="Le gustó a "
      people={likes}
      count={count_likes}
      onPress={() => navigateTo(DIRECTORY_OTHERS_LIKE, { id, type })}
    />
  );
}

/**
 * Common to the line and the count inside it, which then differs only in weight and colour.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

const styles = StyleSheet.create({
  line: { justifyContent: 'center', minHeight: 44, paddingVertical: 8 },
  text: { ...text, color: ThemeColors.grayDark2 },
  others: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
