/*
 * Holds the pieces shared by the form and the finished report: the titled card, the large chosen
 * face and the picture with its tick. None of them keeps state or reacts to a press; whoever uses
 * them wraps them in something to press where an answer can be given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { TickIcon } from '@/ui/fields/TickRow';

import type { DailyReportQuestion, Face, QuestionOption } from '../types';

/** One question of a report, with its answer or the way to give it. */
export const QuestionCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={styles.content}>{children}</View>
  </View>
);

/**
 * One icon for each Face. ChosenFace and the buttons of the form both read this table, so a face
 * looks alike in both places.
 */
export const faceIcons = { yes: 'smile-o', regular: 'meh-o', no: 'frown-o' } as const;

/**
 * The face is passed apart from the question because the answer can be null; callers test it
 * first. Drawing and colour are looked up for that face alone: a question with a drawing for "yes"
 * only still shows the icon for "no", in green if no colour is given.
 */
interface FaceProps {
  question: DailyReportQuestion;
  face: Face;
}

/** The chosen face of a question, in the school's own drawing where it has one. */
export const ChosenFace = ({ question: { images_smile, colors }, face }: FaceProps) =>
  images_smile?.[face] ? (
    <CachedImage
      source={pictureOf(images_smile[face])}
      resizeMode="contain"
      style={styles.picture}
    />
  ) : (
    <FontAwesome name={faceIcons[face]} size={80} color={colors?.[face] ?? ThemeColors.green} />
  );

/** A picture that can be chosen; three stand side by side. */
export const OptionPicture = ({ image, title, answer }: QuestionOption) => (
  <>
    <CachedImage source={pictureOf(image)} resizeMode="contain" style={styles.picture} />
    <Text style={[styles.text, GlobalStyles.text_center]}>{title}</Text>
    <TickIcon checked={answer === true} />
  </>
);

/**
 * Three options of 33.33% take 99.99% of the row, so they fit without wrapping. The minimum of 84
 * is the 80 of the picture plus 2 of padding on each side; in a row narrower than 252 the third
 * one moves to the next line.
 */
export const questionStyles = StyleSheet.create({
  face: { ...GlobalStyles.xy_center, gap: 8 },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  option: { alignItems: 'center', gap: 6, width: '33.33%', minWidth: 84, padding: 2 },
});

/**
 * Base for the two text styles below, which add their own size.
 */
const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemeColors.grayLight2,
    borderRadius: 10,
  },
  title: {
    ...text,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    padding: 12,
    backgroundColor: ThemeColors.grayLight4,
  },
  content: { gap: 12, padding: 12 },
  picture: { width: 80, height: 80 },
  text: { ...text, ...GlobalStyles.fz_12 },
});
