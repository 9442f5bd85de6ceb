/*
 * Turns the number of a request's state into its label and colour, as a line of text or as a box,
 * with REQUEST_STATES as the source of both.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';

import { REQUEST_STATES } from '../types';

import { requestStyles } from './requestStyles';

interface Props {
  /**
   * Counts as 0 when missing.
   */
  state?: number;
  /** Seen by the one who decides. */
  review?: boolean;
}

/**
 * Whoever decides sees the `review` colour where a state has one, otherwise the common colour. An
 * unknown state gives undefined, and the text then keeps its usual look.
 */
export const stateColor = ({ state = 0, review }: Props) => {
  const known = REQUEST_STATES[state];
  return review ? (known?.review ?? known?.color) : known?.color;
};

/** "Estado: Aprobado" */
export const RequestState = ({ state = 0, review }: Props) => {
  const color = stateColor({ state, review });
  return (
    <Text style={requestStyles.small}>
      {'Estado: '}
      <Text style={color && [GlobalStyles.fw_medium, { color }]}>
        {REQUEST_STATES[state]?.label}
      </Text>
    </Text>
  );
};

/** The state of a request in a box of its own. */
export function StateBox({ state = 0 }: Props) {
  // A state that is not in the table gets no box, whereas RequestState still shows "Estado:" with
  // nothing after it.
  const known = REQUEST_STATES[state];
  if (!known) return null;
  // Black is for the frame alone: the label takes a colour just when the state has its own.
  const { label, color = ThemeColors.black } = known;
  return (
    <View style={[styles.box, { borderColor: color }]}>
      <Text style={[requestStyles.strong, known.color ? { color } : undefined]}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...GlobalStyles.xy_center, height: 48, borderWidth: 1, borderRadius: 8 },
});
