/*
 * Draws the stages of a booking as dots on a line, filling the dot of the current step and setting
 * its name in bold.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

/**
 * The order gives the numbers: step 2 matches index 1, "Confirmar". The names are also the keys,
 * so they must differ.
 */
const STEPS = ['Reservar', 'Confirmar', 'Listo'];

/** Shows how far a booking is; the first step is 1. */
export const StepIndicator = ({ step }: { step: number }) => (
  <View accessibilityLabel={`Paso ${step} de ${STEPS.length}`} style={styles.steps}>
    <View style={styles.line} />
    {STEPS.map((name, index) => (
      <View key={name} style={styles.step}>
        <View style={styles.ground}>
          <View style={[styles.dot, step === index + 1 && styles.current]} />
        </View>
        <Text style={[styles.name, step === index + 1 && GlobalStyles.fw_bold]}>{name}</Text>
      </View>
    ))}
  </View>
);

const DOT = 16;

/**
 * Three equal columns have their outer centres at about 16.7%, hence the line's insets of 16%;
 * another number of steps needs other insets. Its top of 16 / 2 = 8 runs through the middle of the
 * dots.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', marginVertical: 10 },
  line: {
    position: 'absolute',
    top: DOT / 2,
    left: '16%',
    right: '16%',
    height: 1,
    backgroundColor: ThemeColors.grayDark7,
  },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  ground: { paddingHorizontal: 6, backgroundColor: ThemeColors.white },
  dot: {
    width: DOT,
    height: DOT,
    borderWidth: 2,
    borderRadius: DOT / 2,
    borderColor: ThemeColors.green,
  },
  current: { backgroundColor: ThemeColors.green },
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
