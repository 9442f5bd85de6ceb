/*
 * Draws a news item as a card: a pressable area with picture, title, shortened description and
 * date, and over its lower right corner a row of action buttons. The card keeps no state; what it
 * shows comes from props, and each press goes back to the caller through selectNew, like or
 * highlightAction. Opening the item and opening its comments share selectNew and differ only in
 * the second argument. The props also decide which buttons MarkRow gets, since a missing handler
 * or a false share leaves that button out.
 */
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

import { MarkRow } from './MarkRow';
import { ScheduledMark } from './ScheduledMark';

interface Props {
  /**
   * Also builds the share address: id 7 gives the news route followed by "7/share/".
   */
  id: Id;
  title?: string;
  description?: string;
  /**
   * Without a date the text is empty, but its line keeps a height of 44, so the buttons still have
   * room.
   */
  date?: string;
  /** The card's picture; without an address the cover stands in for it. */
  thumbnail?: { uri: string };
  /**
   * Used when the thumbnail is missing or its uri is empty.
   */
  image?: { uri: string };
  featured?: boolean;
  /** The item will be published later. */
  programmed?: boolean;
  /**
   * Left out, it counts as viewed; only an explicit false adds the active card style.
   */
  viewed?: boolean;
  liked?: boolean;
  highlight?: boolean;
  /** The item accepts comments. */
  comment_news?: boolean;
  /** The headquarter hides the comments of news: true takes the button away. */
  can_comment?: boolean;
  can_share?: boolean;
  /**
   * Reaches the share action only when can_share is true, as do url, module_name and
   * message_share.
   */
  external_share?: boolean;
  /** The item's address for people outside the app. */
  url?: string;
  module_name?: string;
  message_share?: string;
  /** Space under the card. */
  mb?: number;
  selectNew: (id: Id, toComments?: boolean) => void;
  /**
   * Gets no arguments, so the caller must know the item and whether the press likes or unlikes it.
   */
  like: () => void;
  /**
   * Receives the state that is wanted, not the present one: a card with highlight false calls it
   * with true.
   */
  highlightAction: (id: Id, highlighted: boolean) => void;
}

/**
 * Counted in code points, because the description is spread into an array before the cut; an emoji
 * stored as a surrogate pair is not split in half. No ellipsis marks the cut.
 */
const MOST_CHARACTERS = 50;

/** A news item with its picture, and what the user can do with it. */
export function CardNew({
  id,
  title = '',
  description = '',
  date,
  thumbnail,
  image,
  featured = false,
  programmed = false,
  viewed = true,
  liked = false,
  highlight = false,
  comment_news = true,
  can_comment = false,
  can_share = false,
  external_share,
  url,
  module_name = '',
  message_share = '',
  mb = 20,
  selectNew,
  like,
  highlightAction,
}: Props) {
  // MarkRow stands beside the Tap and not inside it, so a press on a button does not also open the
  // item. It comes last to lie above the texts.
  return (
    <View style={[styles.card, { marginBottom: mb }, !viewed && GlobalStyles.active_card]}>
      <Tap onPress={() => selectNew(id)}>
        <CachedImage
          source={thumbnail?.uri ? thumbnail : image}
          resizeMode="stretch"
          style={styles.picture}
        >
          {programmed && <ScheduledMark style={styles.programmed} />}
        </CachedImage>
        <View style={styles.texts}>
          <View style={styles.heading}>
            {featured && (
              <FontAwesome
                name="thumb-tack"
                size={20}
                color={ThemeColors.grayDark7}
                accessibilityLabel="Anclada"
              />
            )}
            <Text style={styles.title}>{title}</Text>
          </View>
          <Text style={styles.text}>{[...description].slice(0, MOST_CHARACTERS).join('')}</Text>
          <Text style={[styles.text, styles.date]}>
            {date ? dayjs(date).format('MMMM DD [del] YYYY') : ''}
          </Text>
        </View>
      </Tap>
      <MarkRow
        onComment={!can_comment && comment_news ? () => selectNew(id, true) : undefined}
        liked={liked}
        onLike={like}
        share={
          can_share && {
            url,
            share_url: `${APIRoutes.NEWS}${id}/share/`,
            module_name,
            message_share,
            external_share,
          }
        }
        highlighted={highlight}
        onHighlight={() => highlightAction(id, !highlight)}
        style={styles.actions}
      />
    </View>
  );
}

/**
 * The date's right margin keeps it clear of four buttons of 44: they reach 5 + 176 = 181 from the
 * card's edge, while the text stops at 15 + 171 = 186. Another button or another width needs a new
 * margin.
 */
const styles = StyleSheet.create({
  card: GlobalStyles.white_card,
  picture: { ...GlobalStyles.brt_10, height: 200, backgroundColor: ThemeColors.black30 },
  programmed: { right: 10, bottom: 15 },
  texts: { gap: 5, paddingHorizontal: 15, paddingTop: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    flex: 1,
    minWidth: 0,
    color: ThemeColors.grayDark2,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  // The buttons lie at its end.
  date: { marginRight: 4 * 44 - 5, minHeight: 44, paddingTop: 12 },
  actions: { position: 'absolute', right: 5, bottom: 0 },
});
