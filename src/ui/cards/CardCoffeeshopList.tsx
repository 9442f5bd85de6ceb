/*
 * Draws a coffee shop's menu as a compact row, with the picture on the left and the title and a
 * shortened description beside it. The whole row is one press target that opens the menu.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

interface Props {
  id: Id;
  title?: string;
  description?: string | null;
  banner?: { uri: string };
  /** Space under the row. */
  mb?: number;
  viewed?: boolean;
  selectCoffeeshop: (id: Id) => void;
}

/**
 * Counted in UTF-16 units, as slice does, so an emoji usually takes two or more.
 */
const MOST_CHARACTERS = 60;

/** The cut may go through an emoji; half of one cannot be drawn. */
const HALF_CHARACTER = /[\uD800-\uDBFF]$/;

/**
 * With 59 letters and then an emoji, the cut at 60 keeps the emoji's first half; the pattern drops
 * it and 59 letters remain. A whole emoji at the end stays, since its last unit lies outside the
 * range.
 */
const beginningOf = (text: string) => text.slice(0, MOST_CHARACTERS).replace(HALF_CHARACTER, '');

/** A menu of a coffee shop as a row of a list. */
export const CardCoffeeshopList = ({
  id,
  title,
  description,
  banner,
  mb = 20,
  viewed = false,
  selectCoffeeshop,
}: Props) => (
  <Tap
    onPress={() => selectCoffeeshop(id)}
    style={[styles.row, { marginBottom: mb }, !viewed && GlobalStyles.active_card]}
  >
    <CachedImage source={banner} resizeMode="stretch" style={styles.banner} />
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.description}>{beginningOf(description ?? '')}...</Text>
    </View>
  </Tap>
);

/**
 * Spread first into both text styles, so what follows it there can override it.
 */
const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  row: { ...GlobalStyles.white_card, flexDirection: 'row' },
  banner: {
    ...GlobalStyles.brl_10,
    width: '40%',
    minHeight: 120,
    backgroundColor: ThemeColors.black30,
  },
  texts: { flex: 1, gap: 5, padding: 10 },
  title: { ...text, ...GlobalStyles.fz_18, ...GlobalStyles.fw_medium },
  description: { ...text, ...GlobalStyles.fz_12 },
});
