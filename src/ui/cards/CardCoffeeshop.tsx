/*
 * Draws a coffee shop's menu as a card: a banner with the title over it, the description, and a
 * row of buttons. The card keeps no state; each press goes to a callback of the parent, and new
 * marks show when the props change. The button row is a sibling of the pressable area, not its
 * child, and is laid over the bottom of the card, where the description leaves room for it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

import { MarkRow } from './MarkRow';
import { ScheduledMark } from './ScheduledMark';

interface Props {
  id: Id;
  title?: string;
  description?: string | null;
  banner?: { uri: string };
  /** Space under the card. */
  mb?: number;
  /**
   * Counts as false when left out, so a card without it gets the style of an unseen one.
   */
  viewed?: boolean;
  liked?: boolean;
  highlighted?: boolean;
  /** The menu will be published later; until then only who wrote it sees it. */
  programed?: boolean;
  /**
   * Matters for a scheduled menu alone: a published one is drawn for everybody.
   */
  owner?: boolean;
  show_share?: boolean;
  external_share?: boolean;
  /** The menu's address for people outside the app. */
  url?: string;
  module_name?: string;
  message_share?: string;
  /**
   * A press on the picture or the text passes the id alone; the comment button adds true.
   */
  selectCoffeeshop: (id: Id, toComments?: boolean) => void;
  likeAction: () => void;
  /**
   * Gets the id without the wanted state, so the parent has to work out whether to set or remove
   * the mark.
   */
  highlightAction: (id: Id) => void;
}

/** A menu of a coffee shop with its picture, and what the user can do with it. */
export function CardCoffeeshop({
  id,
  title,
  description,
  banner,
  mb = 20,
  viewed = false,
  liked,
  highlighted,
  programed = false,
  owner = false,
  show_share = false,
  external_share,
  url,
  module_name = '',
  message_share = '',
  selectCoffeeshop,
  likeAction,
  highlightAction,
}: Props) {
  // Draws nothing at all, so the margin under the card goes too and the list shows no gap.
  if (programed && !owner) return null;
  return (
    <View style={[styles.card, { marginBottom: mb }, !viewed && GlobalStyles.active_card]}>
      <Tap onPress={() => selectCoffeeshop(id)}>
        <CachedImage source={banner} resizeMode="stretch" style={styles.banner}>
          <CachedImage
            source={require('@/assets/imgs/events_overlay.png')}
            resizeMode="stretch"
            style={styles.shade}
          >
            <Text numberOfLines={3} style={styles.title}>
              {title}
            </Text>
            {programed && <ScheduledMark style={styles.programed} />}
          </CachedImage>
        </CachedImage>
        <Text style={styles.description}>{description}</Text>
      </Tap>
      <MarkRow
        onComment={() => selectCoffeeshop(id, true)}
        liked={liked}
        onLike={likeAction}
        share={
          show_share && {
            url,
            share_url: `${APIRoutes.COFFEESHOPS}${id}/share/`,
            module_name,
            message_share,
            external_share,
          }
        }
        highlighted={highlighted}
        onHighlight={() => highlightAction(id)}
        style={styles.actions}
      />
    </View>
  );
}

/**
 * Shared by the banner and the shade, so that the overlay covers the whole picture.
 */
const HEIGHT = 110;
/**
 * Height kept free under the description for the buttons. Even an empty description takes 12 + 44
 * = 56 of padding, so the row does not climb onto the banner.
 */
const ACTION = 44;

const styles = StyleSheet.create({
  card: GlobalStyles.white_card,
  banner: { ...GlobalStyles.brt_10, height: HEIGHT, backgroundColor: ThemeColors.black30 },
  shade: { justifyContent: 'flex-end', height: HEIGHT },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    // In a padding, the line after the last one would show.
    marginVertical: 10,
    marginHorizontal: 15,
    color: ThemeColors.white,
  },
  programed: { top: 10, right: 10 },
  description: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    // The buttons lie under it.
    paddingBottom: ACTION,
    paddingTop: 12,
    paddingHorizontal: 15,
    color: ThemeColors.grayDark2,
  },
  actions: { position: 'absolute', right: 5, bottom: 0 },
});
