import { StyleSheet, Text, View } from 'react-native';

import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, type Picture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

import { MarkRow } from './MarkRow';

interface Props {
  id: Id;
  title?: string;
  /** Without one a picture of the app stands in; an empty address leaves the place dark. */
  banner?: Picture;
  photos_count?: number;
  viewed?: boolean;
  liked?: boolean;
  highlight?: boolean;
  /** Space under the card. */
  mb?: number;
  selectGallery: (id: Id, toComments?: boolean) => void;
  likeAction: () => void;
  highlightGallery: (id: Id, highlighted: boolean) => void;
  /** The card stands on the home, where albums can be commented and shared too. */
  is_home?: boolean;
  /** The headquarter hides the comments of albums: true takes the button away. */
  can_comment?: boolean;
  can_share?: boolean;
  external_share?: boolean;
  /** The album's address for people outside the app. */
  url?: string;
  module_name?: string;
  message_share?: string;
}

const MOST_CHARACTERS = 34;

const BUTTON = 44;
/** The icon of a button lies in its middle: the text beside it may come near. */
const SLACK = 12;

/** An album with its picture, and what the user can do with it. */
export function CardGallery({
  id,
  title = '',
  banner = require('@/assets/imgs/gallery_banner.png'),
  photos_count = 0,
  viewed = true,
  liked = false,
  highlight = false,
  mb = 20,
  selectGallery,
  likeAction,
  highlightGallery,
  is_home = false,
  can_comment = false,
  can_share = false,
  external_share,
  url,
  module_name = '',
  message_share = '',
}: Props) {
  const offersComments = is_home && !can_comment;
  const offersShare = is_home && can_share;
  const buttons = 2 + Number(offersComments) + Number(offersShare);
  return (
    <View style={[styles.card, { marginBottom: mb }, !viewed && GlobalStyles.active_card]}>
      <Tap onPress={() => selectGallery(id)}>
        <CachedImage source={banner} resizeMode="stretch" style={styles.cover}>
          <CachedImage
            source={require('@/assets/imgs/events_overlay.png')}
            resizeMode="stretch"
            style={styles.shade}
          >
            <Text style={styles.title}>
              {title.length > MOST_CHARACTERS ? `${title.slice(0, MOST_CHARACTERS)}...` : title}
            </Text>
          </CachedImage>
        </CachedImage>
        <View style={styles.foot}>
          <Text style={styles.count}>{`(${photos_count} fotos/videos)`}</Text>
          {/* Keeps the place of the buttons, which lie on a line of their own on a narrow card. */}
          <View style={{ width: buttons * BUTTON - SLACK, height: BUTTON }} />
        </View>
      </Tap>
      <MarkRow
        onComment={offersComments ? () => selectGallery(id, true) : undefined}
        liked={liked}
        onLike={likeAction}
        share={
          offersShare && {
            url,
            share_url: `${APIRoutes.GALLERY}${id}/share/`,
            module_name,
            message_share,
            external_share,
          }
        }
        highlighted={highlight}
        onHighlight={() => highlightGallery(id, !highlight)}
        style={styles.actions}
      />
    </View>
  );
}

const HEIGHT = 110;

const styles = StyleSheet.create({
  card: GlobalStyles.white_card,
  cover: { ...GlobalStyles.brt_10, height: HEIGHT, backgroundColor: ThemeColors.black30 },
  shade: { justifyContent: 'flex-end', height: HEIGHT, padding: 10 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.white,
  },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 10,
  },
  count: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_10,
    paddingVertical: 5,
    color: ThemeColors.grayDark7,
  },
  actions: { position: 'absolute', right: 0, bottom: 0 },
});
