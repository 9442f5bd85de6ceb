/*
 * Draws an offer as a card: picture, title and text on the left, share and bookmark buttons above
 * a details button on the right. Everything shown comes from the props, with defaults for what is
 * undefined; two permissions of the user decide about sharing. Opening and bookmarking are left to
 * the caller's callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';

import { WorkOfferPermissions } from '@/core/constants';
import { dayjs, elapsedSince } from '@/core/dates';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { shorten } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, nobodysPicture, type Picture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { useMay } from '../hooks/useMay';
import { ShareAction } from '../windows/ShareAction';

import { BookmarkButton } from './MarkButtons';

interface Props {
  id: Id;
  name?: string;
  msg?: string;
  date?: string;
  /**
   * Null, undefined and an empty string all lead to the avatar, as the card tests for a truthy
   * value.
   */
  thumbnail_image?: string | null;
  /** Stands in for a missing thumbnail. */
  avatar?: Picture;
  /** 0 waits for its review, 2 was rejected. */
  status?: number;
  /**
   * Undefined counts as viewed, so the unread look needs an explicit false.
   */
  viewed?: boolean;
  highlighted?: boolean;
  /** The offer's address for people outside the app. */
  url?: string;
  module_name?: string;
  message_share?: string;
  /** A higher card. */
  height?: boolean;
  onPress?: (id: Id) => void;
  /**
   * Gets no id, unlike onPress, so the caller has to bind the offer itself.
   */
  highlighAction?: () => void;
}

/**
 * The first permission decides whether the share button is there at all; the second is merely
 * passed on to it as external_share, and has no effect without the first.
 */
const { SHARE_WORKOFFER, can_share_outside_Workoffer } = WorkOfferPermissions;
const MOST_CHARACTERS = 37;
/**
 * Computed once, when the module loads, and not at each render. An offer with an undefined date
 * therefore seems to date from that moment, and its elapsed time grows while the app stays open.
 */
const STARTED = dayjs().format('YYYY-MM-DD HH:mm');
/**
 * Other states have no entry: a status of 1 looks up undefined, and React then draws nothing after
 * the title.
 */
const REVIEW: Record<number, string> = { 0: '(pendiente revisión)', 2: '(rechazado)' };

/**
 * Spreading splits the text by code points, so an emoji made of two UTF-16 units is not cut in
 * half at the limit, as a plain slice of the string could do. A name of 50 code points keeps its
 * first 37.
 */
const beginning = (text: string) => [...text].slice(0, MOST_CHARACTERS).join('');

/** A classified with its picture and what became of its review. */
export function WorkOfferCard({
  id,
  name = 'Sin título',
  msg = '---',
  date = STARTED,
  thumbnail_image,
  avatar = nobodysPicture,
  status,
  viewed = true,
  highlighted,
  url,
  module_name = '',
  message_share = '',
  height = false,
  onPress = () => {},
  highlighAction = () => {},
}: Props) {
  const mayShare = useMay(SHARE_WORKOFFER);
  const external_share = useMay(can_share_outside_Workoffer);
  // Shared by the two areas that open the offer, the picture with its texts and the details
  // button. Share and bookmark stand outside both, so pressing them doesn't open the offer as
  // well.
  const open = () => onPress(id);
  return (
    <View style={!viewed && GlobalStyles.active_card}>
      <View style={[styles.card, height && styles.higher, !viewed && styles.unread]}>
        <Tap onPress={open} style={styles.offer}>
          <CachedImage
            source={thumbnail_image ? { uri: thumbnail_image } : avatar}
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text style={styles.title}>
              {`${beginning(name)}... `}
              {status !== undefined && REVIEW[status]}
            </Text>
            <Text style={styles.text}>{shorten(msg, MOST_CHARACTERS)}</Text>
          </View>
        </Tap>
        <View style={styles.side}>
          <View style={styles.marks}>
            {mayShare && (
              <ShareAction
                url={url}
                share_url={`${APIRoutes.NEWS}${id}/share/`}
                module_name={module_name}
                message_share={message_share}
                external_share={external_share}
              />
            )}
            <BookmarkButton highlighted={highlighted} onPress={highlighAction} />
          </View>
          <Tap onPress={open} style={styles.details}>
            <Text style={styles.button}>Detalles</Text>
            <Text style={styles.date}>{elapsedSince(date)}</Text>
          </Tap>
        </View>
      </View>
    </View>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

/**
 * `higher` and `unread` come after `card` in the style list and override its minHeight, 140
 * instead of 100, and its background. Put before it, they would have no effect.
 */
const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.shadow_bottom_workoffer,
    flexDirection: 'row',
    minHeight: 100,
    backgroundColor: ThemeColors.grayLight6,
  },
  higher: { minHeight: 140 },
  unread: { backgroundColor: ThemeColors.grayLight4 },
  offer: { flex: 1, flexDirection: 'row' },
  picture: { ...GlobalStyles.brl_10, width: 100, backgroundColor: ThemeColors.black30 },
  texts: { flex: 1, justifyContent: 'center', gap: 4, padding: 8 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_medium,
    color: ThemeColors.grayDark2,
  },
  text: { ...text, color: ThemeColors.grayDark2 },
  side: { alignItems: 'center', paddingRight: 4, paddingBottom: 6 },
  marks: { flexDirection: 'row' },
  details: { alignItems: 'center', gap: 4, minWidth: 88, minHeight: 44 },
  button: {
    ...text,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: ThemeColors.green,
    borderRadius: 14,
    color: ThemeColors.green,
  },
  date: { ...text, color: ThemeColors.grayDark8 },
});
