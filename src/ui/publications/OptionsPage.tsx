/*
 * Shows a fixed list of options in titled sections, with a line between one section and the next.
 * The only part that varies is the board's own entry, which the caller passes in as ready text.
 * The entries are drawn as Tap rows without a handler, and the arrow at the left goes back.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { navigateToBack } from '@/core/navigation';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';
import { InnerPage } from '../frame/InnerPage';

/**
 * The titles serve as React keys and must differ from each other. Entries are keyed by their
 * position, so the same text may stand twice in a section.
 */
const sectionsOf = (board: string) => [
  { title: 'Reportes', entries: ['Generar reporte asistencia', 'Generar reporte asistencia'] },
  { title: 'Configuración', entries: [board, 'Hora y fecha', 'Lugar'] },
  { title: 'Ajustes', entries: ['Permisos', 'Publicaciones'] },
];

/** The options of a board; none of them does anything yet. */
export const OptionsPage = ({ board }: { board: string }) => (
  <InnerPage title="Opciones" onPressLeft={navigateToBack}>
    <ScrollView contentContainerStyle={GlobalStyles.px_15}>
      {sectionsOf(board).map(({ title, entries }, section) => (
        <Fragment key={title}>
          {section > 0 && <View style={GlobalStyles.hr_xs} />}
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {entries.map((entry, index) => (
            <Tap key={index} style={styles.entry}>
              <Text style={styles.text}>{entry}</Text>
            </Tap>
          ))}
        </Fragment>
      ))}
    </ScrollView>
  </InnerPage>
);

/**
 * Each entry is at least 44 points high, with its text centred in that height.
 */
const styles = StyleSheet.create({
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    marginTop: 15,
    color: ThemeColors.grayDark7,
  },
  entry: { minHeight: 44, justifyContent: 'center' },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_16, color: ThemeColors.grayDark2 },
});
