/*
 * Draws an event as a card: a cover with the date block and title, the details below, and the
 * buttons over the bottom right corner. CardEvent passes all its props on to Cover and Details,
 * and each takes what it needs and sets its own defaults. Nothing is kept in state, so a mark
 * changes when the parent passes new props. The buttons lie outside the pressable area, so a press
 * on one does not go through the card's own Tap.
 */
import { StyleSheet, Text, View } from 'react-native';

import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, type Picture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { lettersOn } from '../base/lettersOn';
import { Tap } from '../base/Tap';
import { ShareAction } from '../windows/ShareAction';

import { BookmarkButton, CommentButton } from './MarkButtons';
import { ScheduledMark } from './ScheduledMark';

interface Props {
  id: Id;
  day: string;
  day_week: string;
  title: string;
  date: string;
  time: string;
  banner?: Picture;
  /** The event's colour. */
  bg_number?: string;
  /** Space under the card. */
  mb?: number;
  /**
   * Counts as seen when left out; the unseen style needs an explicit false.
   */
  viewed?: boolean;
  /** The event will be published later. */
  programmed?: boolean;
  has_zoom?: boolean;
  has_meet?: boolean;
  has_teams?: boolean;
  highlighted?: boolean;
  share_event?: boolean;
  external_share?: boolean;
  /** The event's address for people outside the app. */
  url?: string;
  /** The module's plural name. */
  module_name: string;
  selectEvent: (id: Id) => void;
  /** Opens the event at its comments, where it has some. */
  selectEventComment?: (id: Id, toComments: true) => void;
  /**
   * Receives the state wanted next, not the present one: a press on an event without the mark
   * passes true. Without this callback the bookmark button is not drawn.
   */
  highlightAction?: (id: Id, highlighted: boolean) => void;
}

/** An event with its picture, and what the user can do with it. */
export function CardEvent(event: Props) {
  // These defaults serve CardEvent alone. Cover and Details get the event as it came, so a default
  // they need has to stand in their own parameters.
  const { id, mb = 20, viewed = true, highlighted = false } = event;
  // The optional calls inside the press handlers repeat the checks around them because TypeScript
  // does not carry the narrowing of a property into a callback.
  return (
    <View style={[styles.card, { marginBottom: mb }, !viewed && GlobalStyles.active_card]}>
      <Tap onPress={() => event.selectEvent(id)}>
        <Cover {...event} />
        <Details {...event} />
      </Tap>
      <View style={styles.actions}>
        {event.selectEventComment && (
          <CommentButton onPress={() => event.selectEventComment?.(id, true)} />
        )}
        {event.share_event && (
          <ShareAction
            url={event.url}
            share_url={`${APIRoutes.EVENTS}${id}/share/`}
            module_name={event.module_name}
            message_share="El evento fue compartido"
            external_share={event.external_share}
          />
        )}
        {event.highlightAction && (
          <BookmarkButton
            highlighted={highlighted}
            onPress={() => event.highlightAction?.(id, !highlighted)}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The defaults apply to undefined alone. The colour fills the date block and also goes to
 * lettersOn for the day and its name, so both uses must read the same bg_number.
 */
const Cover = ({
  banner = require('@/assets/imgs/event_photo.png'),
  bg_number = ThemeColors.green,
  day,
  day_week,
  title,
  programmed,
}: Props) => (
  <CachedImage source={banner} resizeMode="stretch" style={styles.cover}>
    <CachedImage
      source={require('@/assets/imgs/events_overlay.png')}
      resizeMode="stretch"
      style={styles.shade}
    >
      <View style={styles.dateColumn}>
        <View style={[styles.day, { backgroundColor: bg_number }]}>
          <Text style={[styles.dayNumber, { color: lettersOn(bg_number) }]}>{day}</Text>
          <Text numberOfLines={1} style={[styles.dayName, { color: lettersOn(bg_number) }]}>
            {day_week}
          </Text>
        </View>
      </View>
      <Text numberOfLines={3} style={styles.title}>
        {title}
      </Text>
      {programmed && <ScheduledMark style={styles.programmed} />}
    </CachedImage>
  </CachedImage>
);

/**
 * The three logos are independent: an event with several flags shows them one under another. With
 * none, the time is the last line and lies level with the buttons, which is why it alone gives up
 * width on the right.
 */
const Details = ({ date, time, has_zoom, has_meet, has_teams }: Props) => (
  <View style={styles.details}>
    <Line icon="calendar" text={date} />
    <View style={styles.besideActions}>
      <Line icon="clock-o" text={time} />
    </View>
    {has_zoom && (
      <Logo
        name="Zoom"
        source={require('@/assets/imgs/zoom.png')}
        size={{ width: 50, height: 10 }}
      />
    )}
    {has_meet && (
      <Logo
        name="Google Meet"
        source={require('@/assets/imgs/meet.png')}
        size={{ width: 30, height: 30 }}
      />
    )}
    {has_teams && (
      <Logo
        name="Microsoft Teams"
        source={require('@/assets/imgs/teams.png')}
        size={{ width: 50, height: 50 }}
      />
    )}
  </View>
);

/**
 * The icon has a fixed width, so the texts of both lines start at the same place although the
 * icons differ in width.
 */
const Line = ({ icon, text }: { icon: 'calendar' | 'clock-o'; text: string }) => (
  <View style={styles.line}>
    <FontAwesome name={icon} size={22} color={ThemeColors.green} style={styles.lineIcon} />
    <Text style={styles.lineText}>{text}</Text>
  </View>
);

interface LogoProps {
  name: string;
  source: Picture;
  size: { width: number; height: number };
}

/**
 * The image carries the service's name without any text beside it, so alt is what tells a screen
 * reader which one it is.
 */
const Logo = ({ name, source, size }: LogoProps) => (
  <CachedImage alt={name} source={source} resizeMode="contain" style={size} />
);

const HEIGHT = 110;
/**
 * The width reckoned for one button. Three of them and their offset of 5 reach 3 * 44 + 5 = 137
 * from the card's right edge; the time line ends at the same place, with 15 of padding from
 * details and 3 * 44 - 10 = 122 of its own. A fourth button, or another offset, means changing
 * besideActions too.
 */
const ACTION = 44;

const styles = StyleSheet.create({
  card: GlobalStyles.white_card,
  cover: { ...GlobalStyles.brt_10, height: HEIGHT, backgroundColor: ThemeColors.black30 },
  shade: { flexDirection: 'row', height: HEIGHT, backgroundColor: ThemeColors.black30 },
  dateColumn: { ...GlobalStyles.xy_center, width: 100 },
  day: { ...GlobalStyles.xy_center, width: 70, height: 70, paddingHorizontal: 5, borderRadius: 7 },
  dayNumber: {
    ...GlobalStyles.ff_roboto,
    fontSize: 34,
    lineHeight: 38,
  },
  dayName: { ...GlobalStyles.ff_roboto, fontSize: 10 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    flex: 1,
    minWidth: 0,
    alignSelf: 'flex-end',
    marginBottom: 15,
    marginRight: 10,
    color: ThemeColors.white,
  },
  programmed: { right: 10, bottom: 65 },
  details: { gap: 10, paddingVertical: 10, paddingHorizontal: 15 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  lineIcon: { width: 25 },
  lineText: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
  besideActions: { paddingRight: 3 * ACTION - 10 },
  actions: { position: 'absolute', right: 5, bottom: 0, flexDirection: 'row' },
});
