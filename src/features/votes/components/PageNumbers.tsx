/*
 * Draws page numbers between two arrows and hands the pressed page to turnTo; the present page is
 * a prop, so the row changes when the parent passes a new one. On page 5 of 10 it shows both
 * arrows and 1 3 4 5 6 7 10.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { ArrowButton } from '@/ui/base/ArrowButton';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

import { pagesAround } from '../rules';

interface Props {
  page: number;
  /**
   * Can be 0: pagesAround then gives no numbers, and from page 1 neither arrow appears, so the row
   * stays empty.
   */
  last: number;
  /**
   * The left arrow does not go below 1 nor the right one beyond last. The present page can be
   * pressed too and passes its own number again.
   */
  turnTo: (page: number) => void;
}

/** Turns the pages of a list that shows one at a time. */
export const PageNumbers = ({ page, last, turnTo }: Props) => (
  <View style={styles.row}>
    {page > 1 && (
      <ArrowButton
        to="left"
        label="Página anterior"
        color={ThemeColors.grayDark7}
        onPress={() => turnTo(page - 1)}
      />
    )}
    {pagesAround(page, last).map((one) => (
      <Tap
        key={one}
        label={`Página ${one}${one === page ? ', la actual' : ''}`}
        onPress={() => turnTo(one)}
        style={styles.number}
      >
        <Text style={[styles.text, one === page && styles.present]}>{one}</Text>
      </Tap>
    ))}
    {page < last && (
      <ArrowButton
        to="right"
        label="Página siguiente"
        color={ThemeColors.grayDark7}
        onPress={() => turnTo(page + 1)}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  number: { ...GlobalStyles.xy_center, width: 44, height: 44 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  present: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
