/*
 * Draws a help button and the sheet that it opens, in which the categories are explained one after
 * another. The texts are fixed in this module and the open state is kept by the component, so a
 * parent has nothing to pass in.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { SheetWindow } from '@/ui/windows/SheetWindow';

import { HelpButton } from './HelpButton';

/**
 * Each name is a heading and its array holds the paragraphs below it. The sheet follows the order
 * written here, and colons and dashes are shown as they stand. Names and lines also serve as React
 * keys, so a line must not occur twice within one category.
 */
const categories: Record<string, string[]> = {
  'Condiciones Ambientales:': [
    'Aquellas que provienen de las condiciones que nos rodean, tales como la temperatura, la iluminación o el ruido.',
  ],
  'Condiciones de equipos y herramientas:': [
    '-EQUIPOS: Cualquier maquina o instalación utilizada en el trabajo.',
    '-HERRAMIENTA: Todos los elementos y/o instrumentos que se entregan para desempeñar el trabajo, deben proporcionarse de buena calidad y en buen estado.',
  ],
  'Condiciones Ergonómicas:': [
    'También llamados Biomecánicos, implícitos, en la manipulación de objetos, uso de herramientas y equipos, levantamiento de cargas, posturas.',
  ],
  'Riesgos públicos:': [
    'Riesgos que se presentan en las vías de las rutas de transporte de la empresas.',
  ],
  'Condiciones Locativas:': [
    'Son aquellos riesgos causados por las condiciones en el lugar de trabajo, indistintamente de la labor que se efectúa en ellos, los mas conocidos son:',
    '-Falta de señalización.',
    '-Desorden y falta de aseo.',
    '-Almacenamiento inadecuado.',
    '-Pisos Corredores, escaleras, rampas y techos inadecuadas o defectuosos.',
  ],
};

/** Explains what each category of reports is for. */
export function CategoryHelp() {
  // The button sets it and the sheet's `onClose` clears it; it is closed again after each new
  // mount.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <HelpButton about="Categoría" onPress={() => setOpen(true)} />
      <SheetWindow title="Categoría" visible={isOpen} onClose={() => setOpen(false)}>
        {Object.entries(categories).map(([name, lines]) => (
          <View key={name} style={styles.category}>
            <Text style={[styles.text, GlobalStyles.fw_bold]}>{name}</Text>
            {lines.map((line) => (
              <Text key={line} style={styles.text}>
                {line}
              </Text>
            ))}
          </View>
        ))}
      </SheetWindow>
    </>
  );
}

/**
 * The heading puts bold after `text` in its style array, so the later entry wins.
 */
const styles = StyleSheet.create({
  category: { gap: 4, paddingBottom: 15 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
