/*
 * Draws one publication as a card: its face, a line of people, and a foot with a date and buttons.
 * The item's model decides which buttons get a handler, and the steps handed in from outside carry
 * out the taps. The card keeps no state of its own, so a like or highlight shows once a changed
 * item arrives.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ModuleDisplayName } from '@/core/school/types';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { MarkRow } from '@/ui/cards/MarkRow';

import { CardFace, dayOf } from './CardFace';
import type { TimelineItem } from './items';
import { PeopleLine } from './PeopleLine';
import type { CardSteps } from './useCards';
import { useSharing } from './useSharing';

interface Props extends CardSteps {
  item: TimelineItem;
  /**
   * The names for this item's model only; the timeline picks them out before passing them on.
   */
  names: ModuleDisplayName;
}

/** The date that stands beside the buttons; events and albums show theirs above. */
function footDate({ model, created_date, date }: TimelineItem) {
  // News shows the day it was created, with the year; a menu shows its own date, and the other
  // models get an empty text.
  if (model === 'news') return dayOf(created_date, 'DD MMM, YYYY');
  return model === 'coffeeshop' ? dayOf(date) : '';
}

/** A publication of any kind, and what the user can do with it. */
export const TimelineCard = memo(function TimelineCard(props: Props) {
  // memo compares props by identity, so the steps must stay the same functions between renders,
  // and a change must come as a new item object.
  const { item, names, open, like, highlight } = props;
  const { model, comment_news, liked, highlighted, viewed } = item;
  const share = useSharing(item, names);
  // An album without a viewed field counts as new too.
  const isNew = model === 'album' && !viewed;
  // News needs comment_news to be true, so a missing value turns comments off; the other models
  // take them regardless.
  const takesComments = model !== 'news' || comment_news;
  return (
    <View style={[styles.card, isNew && GlobalStyles.active_card]}>
      <Tap onPress={() => open(item)}>
        <CardFace item={item} />
      </Tap>
      <View style={styles.people}>
        <PeopleLine item={item} />
      </View>
      <View style={styles.foot}>
        <Text style={styles.date}>{footDate(item)}</Text>
        <MarkRow
          onComment={takesComments ? () => open(item, true) : undefined}
          liked={liked}
          onLike={model === 'event' ? undefined : () => like(item)}
          share={share}
          highlighted={highlighted}
          onHighlight={() => highlight(item)}
        />
      </View>
    </View>
  );
});

/**
 * The date has flex 1 and fills the row even when empty, which keeps the buttons at the right
 * edge.
 */
const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, marginHorizontal: 15, marginBottom: 20 },
  people: { paddingHorizontal: 15 },
  foot: { flexDirection: 'row', alignItems: 'center', paddingLeft: 15, paddingRight: 5 },
  date: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, flex: 1, color: ThemeColors.grayDark7 },
});
