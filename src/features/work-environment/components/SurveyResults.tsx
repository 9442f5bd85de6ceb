/*
 * Fetches the results of a survey for the period around one day and lays them out question by
 * question. The survey id and the day together make up the request, so a change of either gives
 * useAnswer a new function to ask with. Each result is then spread into Responses, which chooses
 * the presentation by the kind of data: counted options go to OptionCounts, texts become a
 * numbered list.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { useAnswer } from '@/ui/hooks/useLoad';

import * as WorkEnvironmentActions from '../requests';
import type { QuestionResult } from '../requests';

import { OptionCounts } from './OptionCounts';

interface Props {
  survey: Id;
  day: string;
}

/** The answers to each question, in the period that holds the day. */
export function SurveyResults({ survey, day }: Props) {
  const { getResults } = useActions(WorkEnvironmentActions);
  const ask = useCallback(() => getResults(survey, day), [getResults, survey, day]);
  // Has no empty default, because undefined and an empty list differ here: only a list that has
  // arrived with length 0 shows NoContent, not one that is still loading.
  const { data: results, loading, failed, reload } = useAnswer(ask);
  return (
    <View style={styles.results}>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {results?.length === 0 && <NoContent />}
      {results?.map((result, index) => (
        <View key={index}>
          <Text accessibilityRole="header" style={styles.question}>
            {result.question}
          </Text>
          <Responses {...result} />
        </View>
      ))}
    </View>
  );
}

function Responses({ question, responses }: QuestionResult) {
  if (responses.type === 'option')
    return <OptionCounts question={question} options={responses.data} />;
  // By the declared type only "list" is left at this point, but the value comes from the server;
  // any other kind draws nothing instead of being mapped as texts.
  if (responses.type !== 'list') return null;
  // The texts carry no id and two users may write the same one, so the index is the key; index 0
  // is shown as "Respuesta 1."
  return responses.data.map((answer, index) => (
    <View key={index} style={styles.answer}>
      <Text style={styles.number}>Respuesta {index + 1}.</Text>
      <Text style={styles.text}>{answer}</Text>
    </View>
  ));
}

/**
 * Spread first in the styles below, so that a later colour wins: number ends up with grayDark7,
 * not grayDark2.
 */
const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  results: { gap: 24, paddingVertical: 16 },
  question: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold, marginBottom: 8 },
  answer: { ...GlobalStyles.hr_xs, gap: 4, paddingVertical: 10 },
  number: { ...text, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
  text: { ...text, ...GlobalStyles.fz_14 },
});
