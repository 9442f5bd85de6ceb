/*
 * Lays the waiting notice and the error notice around a document that the caller supplies. The
 * caller owns both flags: an error replaces the document, while waiting only covers it. A retry
 * goes back to the caller, which has to clear err before the document is mounted again.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { PillButton } from '../base/PillButton';
import { Spinner } from '../base/Spinner';

/**
 * With both flags set the error wins and the waiting notice stays away. While loading alone is
 * set, the children remain mounted underneath, since it is their own loading that ends the wait.
 */
interface Props {
  loading: boolean;
  err: boolean;
  /** Loads the document again. */
  onRetry: () => void;
  /** The document; it is taken away after an error. */
  children: ReactNode;
}

/** The place of a PDF document: it says that the document is on its way or could not come. */
export const PdfFrame = ({ loading, err, onRetry, children }: Props) => (
  <View style={GlobalStyles.container}>
    {err ? (
      <View accessibilityRole="alert" style={styles.notice}>
        <Text style={styles.heading}>Error al cargar PDF</Text>
        <Text style={styles.text}>
          Ha ocurrido un error al cargar, presiona aquí para volverlo a intentar
        </Text>
        <PillButton label="CARGAR PDF" color={ThemeColors.accent} onPress={onRetry} />
      </View>
    ) : (
      children
    )}
    {loading && !err && (
      <View style={[StyleSheet.absoluteFill, styles.notice, styles.waiting]}>
        <Spinner size="large" />
        <Text style={styles.heading}>Cargando PDF</Text>
        <Text style={styles.text}>Por favor espere...</Text>
      </View>
    )}
  </View>
);

/**
 * Shared by both text styles and spread first, so that size and weight are added to it.
 */
const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

/**
 * The waiting notice lies over the whole document but takes no touches; they reach what is below.
 */
const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', gap: 12, padding: 30 },
  waiting: { pointerEvents: 'none' },
  heading: { ...text, ...GlobalStyles.fz_16, ...GlobalStyles.fw_bold, ...GlobalStyles.text_center },
  text: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.text_center },
});
