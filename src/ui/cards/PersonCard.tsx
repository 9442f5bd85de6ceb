/*
 * Fills a PhotoCard with a person's name in bold, the occupation if there is one, and whatever the
 * caller adds below; the picture gets no press handler, so it is not pressable.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { type DirectoryPerson, shownName } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

import { PhotoCard } from './PhotoCard';

interface Props {
  person: DirectoryPerson;
  /** Stands under the occupation. */
  children?: ReactNode;
}

/** A member of the school, with a large picture. */
export const PersonCard = ({ person, children }: Props) => (
  <PhotoCard avatar={person.avatar}>
    <Text style={[styles.text, GlobalStyles.fw_bold]}>{shownName(person)}</Text>
    {Boolean(person.occupation) && <Text style={styles.text}>{person.occupation}</Text>}
    {children}
  </PhotoCard>
);

const styles = StyleSheet.create({
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
