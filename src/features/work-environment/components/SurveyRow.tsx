/*
 * Draws one survey as a coloured card with up to two places to press: the card itself, and a chart
 * button that exists only when onResults is given. It keeps no state. Both callbacks receive the
 * whole survey, so a list can pass the same functions to all its rows, and memo then skips the
 * rows whose props did not change.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { BlockCard } from '@/ui/cards/BlockCard';

import type { WorkEnvironmentSurvey } from '../requests';

interface Props {
  survey: WorkEnvironmentSurvey;
  onPress: (survey: WorkEnvironmentSurvey) => void;
  /** For those who may see how the survey was answered. */
  onResults?: (survey: WorkEnvironmentSurvey) => void;
}

/** A survey of the list; its colour tells whether the user can answer it now. */
export const SurveyRow = memo(function SurveyRow({ survey, onPress, onResults }: Props) {
  // can_response_poll may be undefined, which gives the grey colour just as false does. It affects
  // the colour alone: a grey row still calls onPress.
  const { name, can_response_poll } = survey;
  return (
    <View style={styles.row}>
      <BlockCard
        strong
        title={name}
        color={can_response_poll ? ThemeColors.green : ThemeColors.grayDark3}
        icon={<FontAwesome name="smile-o" size={40} color={ThemeColors.white} />}
        onPress={() => onPress(survey)}
      >
        {onResults && (
          <Tap
            label={`Resultados: ${name}`}
            onPress={() => onResults(survey)}
            style={styles.results}
          >
            <FontAwesome name="pie-chart" size={22} color={ThemeColors.accent} />
          </Tap>
        )}
      </BlockCard>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { marginHorizontal: 15, marginBottom: 12 },
  results: { ...GlobalStyles.xy_center, width: 54, minHeight: 54 },
});
