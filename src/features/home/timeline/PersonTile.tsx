/*
 * Draws a card with an optional leading node, an optional round picture and a sentence put
 * together from parts. It keeps no state: the props alone decide which pieces appear. With an
 * onPress the card has the role of a button, without one it has none.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

import type { Part } from './tiles';

/**
 * A string goes through pictureOf to become a source, while a number, which is what `require`
 * gives for a bundled image, is passed on unchanged.
 */
interface Props {
  /** Its address, or one of the app's own; without one the initials stand there. */
  picture?: string | number | null;
  /**
   * Decides whether the circle is drawn at all: left undefined, there is none even if a picture is
   * given, while an empty string keeps it.
   */
  initials?: string;
  /** Stands in place of the picture, or before it. */
  before?: ReactNode;
  /**
   * A plain string is ordinary text, a part with `person` is bold in the accent colour, and the
   * remaining kind is just bold.
   */
  sentence: Part[];
  onPress?: () => void;
}

/** Somebody's picture, and what there is to say about him. */
export const PersonTile = ({ picture, initials, before, sentence, onPress }: Props) => (
  <Tap role={onPress ? 'button' : 'none'} onPress={onPress} style={styles.tile}>
    {before}
    {initials !== undefined && (
      <CachedImage
        source={typeof picture === 'string' ? pictureOf(picture) : picture}
        style={styles.picture}
      >
        {!picture && (
          <Text aria-hidden style={styles.initials}>
            {initials}
          </Text>
        )}
      </CachedImage>
    )}
    <Text style={styles.text}>
      {sentence.map((part, index) => (
        <Text key={index} style={styleOf(part)}>
          {typeof part === 'string' ? part : 'person' in part ? part.person : part.content}
        </Text>
      ))}
    </Text>
  </Tap>
);

/**
 * Strings have to be sorted out first, because the `in` operator throws on a primitive.
 */
const styleOf = (part: Part) => {
  if (typeof part === 'string') return undefined;
  return 'person' in part ? styles.person : GlobalStyles.fw_bold;
};

/**
 * Half of it is the corner radius, 32.5 for 65, which makes the square a circle.
 */
const SIZE = 65;

const styles = StyleSheet.create({
  tile: {
    ...GlobalStyles.white_card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 15,
    marginBottom: 20,
    padding: 10,
  },
  picture: {
    ...GlobalStyles.xy_center,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: ThemeColors.grayLight1,
  },
  initials: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_18,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_11,
    flex: 1,
    minWidth: 0,
    color: ThemeColors.grayDark2,
  },
  person: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
