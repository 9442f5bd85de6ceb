/*
 * Shows the survey types as one radio group, in the order of NAMES, and reports the number of the
 * pressed one; the parent keeps the choice. The children appear directly below the daily option,
 * and only while that one is chosen.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldCaption } from '@/ui/publishing/FieldCaption';

import { SurveyTypes } from '../requests';

import { OptionButton } from './OptionButton';

const NAMES: [type: number, name: string][] = [
  [SurveyTypes.single, 'Unico'],
  [SurveyTypes.daily, 'Diario'],
  [SurveyTypes.weekly, 'Semanal'],
  [SurveyTypes.monthly, 'Mensual'],
];

interface Props {
  /**
   * Null while nothing is chosen; the strict comparison keeps it apart from 0, which is
   * SurveyTypes.single.
   */
  chosen: number | null;
  onChange: (type: number) => void;
  /** On which days a daily survey is answered. */
  children: ReactNode;
}

export const SurveyTypeField = ({ chosen, onChange, children }: Props) => (
  <View role="radiogroup" accessibilityLabel="Tipo de Encuesta" style={styles.types}>
    <FieldCaption>Tipo de Encuesta</FieldCaption>
    {NAMES.map(([type, name]) => (
      <Fragment key={type}>
        <OptionButton label={name} checked={type === chosen} onPress={() => onChange(type)} />
        {type === SurveyTypes.daily && type === chosen && children}
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({ types: { gap: 8 } });
