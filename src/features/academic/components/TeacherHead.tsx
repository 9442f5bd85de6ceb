/*
 * Lays out a placeholder picture, a teacher's name and the subject in a row, with room at the end
 * for whatever the parent passes as children. The picture is the same for everyone, as no address
 * of one comes in. The middle column takes the free width, which pushes the children to the edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Card } from '@/ui/cards/Card';

interface Props {
  nombreProfesor?: string;
  nombreAsignatura?: string;
  onPress?: () => void;
  /** Stands at the end of the row. */
  children?: ReactNode;
}

/** A teacher with the subject that the child has with her. */
export const TeacherHead = ({ nombreProfesor, nombreAsignatura, onPress, children }: Props) => (
  <Card handleClick={onPress} styles={styles.row}>
    <CachedImage source={nobodysPicture} style={styles.picture} />
    <View style={GlobalStyles.container}>
      <Text style={styles.name}>{nombreProfesor}</Text>
      <Text style={styles.subject}>{nombreAsignatura}</Text>
    </View>
    {children}
  </Card>
);

/**
 * Font and weight that both lines share; size and colour are added to each below.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fw_bold };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  picture: { width: 80, height: 80, borderRadius: 40 },
  name: { ...text, ...GlobalStyles.fz_16, color: ThemeColors.accent },
  subject: { ...text, ...GlobalStyles.fz_14, marginTop: 5, color: ThemeColors.grayDark2 },
});
