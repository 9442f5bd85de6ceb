/*
 * Tells the user what a new password must be like, as plain text that checks nothing. Corporate
 * users get a list that opens and closes with a tap, others a single fixed paragraph.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

/**
 * Each text also serves as the key of its row, so no two may be equal.
 */
export const CORPORATE_RULES = [
  'La contraseña debe ser mínimo de diez (10) caracteres.',
  'La contraseña debe ser diferente a tu identificación, nombre de usuario o correo electrónico.',
  'Incluye mínimo dos (2) caracteres especiales ^ * % . = ~ @ _ / : . ',
  'Incluye mínimo dos (2) números.',
  'Incluye mínimo una (1) mayúscula.',
  'No debes incluir tres (3) caracteres repetidos.',
  'No debes incluir el nombre de las empresas de Varnoth.',
];

/**
 * The closed list holds the first rule in full and the second cut short, so two lines show instead
 * of seven.
 */
const COLLAPSED_RULES = [CORPORATE_RULES[0], 'La contraseña debe ser diferente a...'];

/** What a new password must be like. The server checks it. */
export function PasswordRules({ corporate }: { corporate: boolean }) {
  // Must stay above the early return below: React needs the same hooks at every render, even if
  // `corporate` changes.
  const [SeeMore, setSeeMore] = useState(false);
  if (!corporate)
    return (
      <Text style={[styles.text, GlobalStyles.mb_15]}>
        Por solicitud del administrador debes cambiar la contraseña, recuerda que debe ser mínimo de
        6 caracteres, puede contener mayúsculas y minúsculas
      </Text>
    );
  // The list is swapped as a whole, so the shortened second rule gives way to its full text when
  // opened.
  return (
    <View>
      <Text style={styles.text}>
        Por solicitud del administrador debes cambiar la contraseña, recuerda que:
      </Text>
      {(SeeMore ? CORPORATE_RULES : COLLAPSED_RULES).map((rule) => (
        <Text key={rule} style={styles.text}>{`- ${rule}`}</Text>
      ))}
      <Tap
        state={{ expanded: SeeMore }}
        onPress={() => setSeeMore(!SeeMore)}
        style={GlobalStyles.py_10}
      >
        <Text style={[styles.text, GlobalStyles.color_blue]}>
          {SeeMore ? 'Ver menos...' : 'Ver mas...'}
        </Text>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
