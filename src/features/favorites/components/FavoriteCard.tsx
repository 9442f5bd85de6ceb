/*
 * Turns a saved item of any known module into a uniform card with an icon, a title, some text and
 * perhaps a picture. faceOf does the translation as a plain function, so it can be tested without
 * rendering, and the card draws whatever it returns. Opening and bookmarking are left to the
 * callbacks from the parent, which receive the whole item because an id alone does not tell the
 * model.
 */
import { type ComponentProps, memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/server/addresses';
import { isVideo } from '@/core/server/files';
import type { CoreState } from '@/core/store/store';
import { plainText, shorten } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome, IcomoonIcon } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { BookmarkButton } from '@/ui/cards/MarkButtons';

import type { Favorite } from '../requests';

/**
 * What the models have in common once translated. Everything is optional, and the card leaves out
 * the parts that are empty; faceOf fills either own or icon, not both.
 */
interface Face {
  title?: string;
  text?: string | null;
  picture?: string | null;
  /** Of the app's own font, or of the usual one. */
  own?: ComponentProps<typeof IcomoonIcon>['name'];
  icon?: ComponentProps<typeof FontAwesome>['name'];
}

/**
 * The limit before the dots are added: a note of 101 characters keeps 100 and gets '...', while
 * one of exactly 100 stays whole.
 */
const MOST_CHARACTERS = 100;

/** The menus of this instance are those for birthdays. */
const CAKES = 2;

/** Nothing for a model that the app does not know. */
export function faceOf(item: Favorite): Face | undefined {
  const { description: text } = item;
  switch (item.model) {
    case 'album':
      return { title: item.name, text, picture: item.cover_image, own: 'gallery' };
    case 'media': {
      // A video has no image to show, so its picture is the empty string and the card skips it:
      // '/a/clase.mp4' gives 'Video' without a picture, '/a/clase.jpg' gives 'Imagen' with the
      // file itself. A missing file counts as an empty name.
      const shows = isVideo(item.file ?? '');
      return {
        title: shows ? 'Video' : 'Imagen',
        text,
        picture: shows ? '' : item.file,
        icon: 'image',
      };
    }
    case 'news':
      return { title: item.title, text, picture: item.thumbnail, icon: 'newspaper-o' };
    case 'mailshot':
      // The body is HTML, so the markup is removed before shortening. The other way round, tags
      // would use up the hundred characters and could be cut in half.
      return {
        title: item.title,
        text: shorten(plainText(item.body ?? ''), MOST_CHARACTERS),
        own: 'circular',
      };
    case 'note':
      return { title: item.title, text: shorten(item.body ?? '', MOST_CHARACTERS), own: 'notes' };
    case 'coffeeshop':
      // The instance may come as text, hence Number: '2' gives the cake. A missing instance
      // becomes NaN and falls to the heart.
      return {
        title: item.title,
        text,
        picture: item.image,
        icon: Number(item.instance) === CAKES ? 'birthday-cake' : 'heart',
      };
    default:
      return undefined;
  }
}

interface Props {
  item: Favorite;
  open: (item: Favorite) => void;
  highlight: (item: Favorite) => void;
}

/** Something that the user has saved, of whatever module. */
export const FavoriteCard = memo(function FavoriteCard({ item, open, highlight }: Props) {
  // Read before the early return below, since hooks must run in the same order on every render,
  // even for an item that shows nothing.
  const color = useSelector(({ school }: CoreState) => school.primary_color);
  const face = faceOf(item);
  if (!face) return null;
  const { title = '', text, picture, own, icon } = face;
  // The bookmark button sits beside the Tap and not inside it, so pressing it does not open the
  // item as well.
  return (
    <View style={styles.card}>
      <Tap onPress={() => open(item)} style={styles.content}>
        <View style={styles.icon}>
          {own && <IcomoonIcon name={own} size={20} color={color} />}
          {icon && <FontAwesome name={icon} size={20} color={color} />}
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {Boolean(text) && (
            <Text numberOfLines={3} style={styles.text}>
              {text}
            </Text>
          )}
          {Boolean(picture) && <CachedImage source={pictureOf(picture)} style={styles.picture} />}
        </View>
      </Tap>
      <BookmarkButton highlighted={item.highlighted} onPress={() => highlight(item)} />
    </View>
  );
});

const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.white_card,
    flexDirection: 'row',
    marginHorizontal: 15,
    marginBottom: 15,
  },
  content: { flex: 1, flexDirection: 'row', gap: 12, padding: 12, paddingRight: 0 },
  icon: { width: 22, alignItems: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 5 },
  title: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_medium },
  text: { ...text, ...GlobalStyles.fz_12 },
  picture: { height: 100, borderRadius: 5, backgroundColor: ThemeColors.grayLight3 },
});
