/*
 * Draws a news item as a row of fixed height, with the picture on the left half and date and title
 * on the right. A press on the row calls selectNew, while the bookmark lies outside that pressable
 * area and calls highlightAction with the opposite of the present state. Nothing is stored here,
 * so the bookmark changes only when the caller passes a new highlight.
 */
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

import { BookmarkButton } from './MarkButtons';
import { ScheduledMark } from './ScheduledMark';

interface Props {
  id: Id;
  title?: string;
  date?: string;
  /**
   * Wins over image whenever it is given, even with an empty uri, because the choice is made with
   * ?? on the whole object.
   */
  thumbnail?: { uri: string };
  image?: { uri: string };
  /**
   * An empty tag is turned into false before rendering, so no bare string ends up as a child of
   * the picture.
   */
  tag?: string;
  /** The item will be published later. */
  programmed?: boolean;
  highlight?: boolean;
  viewed?: boolean;
  /** Space under the row. */
  mb?: number;
  selectNew: (id: Id) => void;
  highlightAction: (id: Id, highlighted: boolean) => void;
}

/** A news item as a row of a list. */
export const CardNewList = ({
  id,
  title = '',
  date,
  thumbnail,
  image,
  tag = '',
  programmed = false,
  highlight = false,
  viewed = true,
  mb = 20,
  selectNew,
  highlightAction,
}: Props) => (
  <View style={[styles.row, { marginBottom: mb }, !viewed && GlobalStyles.active_card]}>
    <Tap onPress={() => selectNew(id)} style={styles.content}>
      <CachedImage source={thumbnail ?? image} resizeMode="stretch" style={styles.picture}>
        {Boolean(tag) && <Text style={styles.tag}>{tag}</Text>}
        {programmed && <ScheduledMark style={styles.programmed} />}
      </CachedImage>
      <View style={styles.texts}>
        <Text style={styles.date}>{date ? dayjs(date).format('MMMM DD YYYY') : ''}</Text>
        <Text style={styles.title}>{title}</Text>
      </View>
    </Tap>
    <View style={styles.bookmark}>
      <BookmarkButton highlighted={highlight} onPress={() => highlightAction(id, !highlight)} />
    </View>
  </View>
);

/**
 * Spread first into the styles below, so that a colour named after it, as in tag and date,
 * replaces this one.
 */
const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

/**
 * The bookmark's right edge sits at 50%, which is where the picture ends, so the button covers the
 * picture's upper right corner. The tag keeps to the upper left and the scheduled mark to the
 * lower right, so the three stay apart. Changing the picture's width means moving the bookmark
 * too.
 */
const styles = StyleSheet.create({
  row: GlobalStyles.white_card,
  content: { flexDirection: 'row', height: 175 },
  picture: { ...GlobalStyles.brl_10, width: '50%', backgroundColor: ThemeColors.black30 },
  tag: {
    ...text,
    ...GlobalStyles.fz_10,
    ...GlobalStyles.fw_medium,
    position: 'absolute',
    top: 15,
    left: 10,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: ThemeColors.black30,
    color: ThemeColors.white,
  },
  programmed: { right: 10, bottom: 10 },
  texts: { flex: 1, gap: 5, padding: 10 },
  date: { ...text, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
  title: { ...text, ...GlobalStyles.fz_18, ...GlobalStyles.fw_medium },
  bookmark: { position: 'absolute', top: 0, right: '50%' },
});
