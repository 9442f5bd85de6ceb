/*
 * Shows the evaluations in the store's `matter_detail`, each as a heading row with a card below
 * for each graded item. It is read-only and takes no props: `getCalificationsMatter` fills the
 * list, and the selector renders it again when that changes.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { Card } from '@/ui/cards/Card';

import { NO_GRADE } from '../grades';
import type { StateWithZunda } from '../slice';

/**
 * Serves both for a period without evaluations and for an evaluation without items.
 */
const none = <NoContent text="No Hay Calificaciones" />;

/** The grades of a period, under the evaluations that they belong to. */
export function Grades() {
  const evaluations = useSelector(({ zunda }: StateWithZunda) => zunda.matter_detail);
  if (evaluations.length === 0) return none;
  // Evaluations and items are keyed by position, which suits rows that hold no state of their own.
  return evaluations.map(({ Nombre, CalificacionesDetalladas }, index) => {
    // A missing list counts as empty. The message depends on the list before filtering, so an
    // evaluation whose items all carry `NO_GRADE` shows just its heading.
    const items = CalificacionesDetalladas ?? [];
    return (
      <Fragment key={index}>
        <View style={[styles.row, styles.heading]}>
          <Text accessibilityRole="header" style={[styles.text, styles.name, GlobalStyles.fw_bold]}>
            {Nombre}
          </Text>
          <Text style={[styles.text, GlobalStyles.fw_bold]}>Nota</Text>
        </View>
        {items.length === 0 && none}
        {items
          .filter(({ Escala }) => Escala !== NO_GRADE)
          .map((item, position) => (
            <Card key={position}>
              <View style={styles.row}>
                <Text style={[styles.text, styles.name]}>{item.Nombre}</Text>
                <Text style={[styles.text, GlobalStyles.fw_bold]}>{item.Escala}</Text>
              </View>
            </Card>
          ))}
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15 },
  heading: { marginTop: 20, paddingHorizontal: 20 },
  name: { flex: 1 },
  text: { ...GlobalStyles.ff_roboto, fontSize: 16, color: ThemeColors.grayDark2 },
});
