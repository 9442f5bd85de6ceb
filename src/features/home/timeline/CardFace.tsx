/*
 * Draws the body of a timeline card, with one layout for each kind of publication. The exported
 * component looks the layout up by the item's model. Events, albums and coffeeshops share a shaded
 * cover that carries the title, while news puts its picture above the title and the description.
 * Dates pass through one helper, which keeps their default format in a single place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dateText, hoursText } from '@/core/dates';
import { pictureOf } from '@/core/server/addresses';
import { shorten } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome, FontAwesome5 } from '@/ui/base/icons';

import type { Model, TimelineItem } from './items';

const DAY = 'DD MMMM, YYYY';
/**
 * Applies to titles on a cover only; a news title stands below its picture and is shown whole.
 */
const MOST_CHARACTERS = 26;

/**
 * Events call this three times for the same date: with 'DD' for the number, with 'dddd' for the
 * weekday and with the default for the full date.
 */
export const dayOf = (day?: string | null, format = DAY) => dateText(day, format);

interface CoverProps {
  picture?: string | null;
  title?: string;
  /** Stands before the title. */
  children?: ReactNode;
}

/**
 * Two images lie one in the other: the overlay fills the picture and sets its children in a row
 * along the bottom. Whatever is passed as children therefore stands to the left of the title,
 * which takes the remaining width.
 */
const Cover = ({ picture, title = '', children }: CoverProps) => (
  <CachedImage source={pictureOf(picture)} resizeMode="stretch" style={styles.cover}>
    <CachedImage
      source={require('@/assets/imgs/events_overlay.png')}
      resizeMode="stretch"
      style={styles.shade}
    >
      {children}
      <Text style={styles.coverTitle}>{shorten(title, MOST_CHARACTERS)}</Text>
    </CachedImage>
  </CachedImage>
);

interface Face {
  item: TimelineItem;
}

const NewsFace = ({ item: { thumbnail, title, description } }: Face) => (
  <>
    <CachedImage source={pictureOf(thumbnail)} resizeMode="stretch" style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{description}</Text>
    </View>
  </>
);

const EventFace = ({ item: { cover_image, date, title, start_time, end_time } }: Face) => (
  <>
    <Cover picture={cover_image} title={title}>
      <View style={styles.day}>
        <Text style={styles.dayNumber}>{dayOf(date, 'DD')}</Text>
        <Text numberOfLines={1} style={styles.dayName}>
          {dayOf(date, 'dddd')}
        </Text>
      </View>
    </Cover>
    <View style={styles.texts}>
      <View style={styles.line}>
        <FontAwesome name="calendar" size={17} color={ThemeColors.green} style={styles.icon} />
        <Text style={styles.text}>{dayOf(date)}</Text>
      </View>
      <View style={styles.line}>
        <FontAwesome name="clock-o" size={17} color={ThemeColors.green} style={styles.icon} />
        <Text style={styles.text}>{hoursText(start_time, end_time)}</Text>
      </View>
    </View>
  </>
);

/**
 * The `||` makes an empty home_image, not just a missing one, fall back to cover_image. The empty
 * view is as wide as an event's day box, so that titles line up in both kinds of card: 15 of
 * padding, 70 of box and 15 of gap put the title 100 from the left edge.
 */
const AlbumFace = ({ item }: Face) => (
  <>
    <Cover picture={item.home_image || item.cover_image} title={item.name}>
      <View style={styles.noDay} />
    </Cover>
    <View style={[styles.texts, styles.line]}>
      <FontAwesome5 name="photo-video" size={17} color={ThemeColors.green} />
      <Text style={[styles.text, GlobalStyles.container]}>
        {`(${item.photos_in_album ?? 0} foto/video)`}
      </Text>
      <Text style={styles.text}>{dayOf(item.publication_date)}</Text>
    </View>
  </>
);

const CoffeeshopFace = ({ item: { image, title, description } }: Face) => (
  <>
    <Cover picture={image} title={title} />
    <View style={styles.texts}>
      <Text style={styles.text}>{description}</Text>
    </View>
  </>
);

/**
 * The Record over Model makes the type check fail when a model is added without a face.
 */
const faces: Record<Model, (face: Face) => ReactNode> = {
  news: NewsFace,
  event: EventFace,
  album: AlbumFace,
  coffeeshop: CoffeeshopFace,
};

/** What a card shows of its publication. */
export function CardFace({ item }: Face) {
  // The capital letter matters: JSX takes a lower-case name for a built-in element, not for a
  // variable that holds a component.
  const Content = faces[item.model];
  return <Content item={item} />;
}

/**
 * Shared by the event's day box and the album's empty space; the titles stay aligned only while
 * both use it.
 */
const DAY_BOX = 70;

const styles = StyleSheet.create({
  picture: { ...GlobalStyles.brt_10, height: 200, backgroundColor: ThemeColors.black30 },
  cover: { ...GlobalStyles.brt_10, height: 110, backgroundColor: ThemeColors.black30 },
  shade: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 15, padding: 15 },
  coverTitle: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    flex: 1,
    minWidth: 0,
    color: ThemeColors.white,
  },
  day: {
    ...GlobalStyles.xy_center,
    alignSelf: 'center',
    width: DAY_BOX,
    height: DAY_BOX,
    borderRadius: 7,
    backgroundColor: '#2B8ED6',
  },
  noDay: { width: DAY_BOX },
  dayNumber: { ...GlobalStyles.ff_roboto, fontSize: 34, lineHeight: 38, color: ThemeColors.white },
  dayName: { ...GlobalStyles.ff_roboto, fontSize: 10, color: ThemeColors.white },
  texts: { gap: 8, paddingHorizontal: 15, paddingTop: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 20 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
