/*
 * Shows the results of the survey that is selected in the store. One of the single type goes
 * straight to `SurveyResults` with today's date; the others go to `Periods`, which asks for the
 * dates between two days and draws a row for each. With no survey selected, the page has no title
 * and shows `NoContent`.
 */
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { dayjs, today } from '@/core/dates';
import { navigateToBack } from '@/core/navigation';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { NoContent } from '@/ui/base/NoContent';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useAnswer } from '@/ui/hooks/useLoad';
import { DayField } from '@/ui/publishing/DayField';

import { PeriodRow } from '../components/PeriodRow';
import { SurveyResults } from '../components/SurveyResults';
import * as WorkEnvironmentActions from '../requests';
import { SurveyTypes, type WorkEnvironmentSurvey } from '../requests';
import { selectedSurvey } from '../slice';

/** How the survey that was chosen in the list has been answered. */
export function WorkEnvironmentResultsScreen() {
  // `selected` follows the store, while the state below keeps the value of the first render.
  const selected = useSelector(selectedSurvey);
  // A notification can choose another one above this screen.
  const [survey] = useState(selected);
  return (
    <InnerPage title={survey?.name} onPressLeft={navigateToBack}>
      <ScrollView contentContainerStyle={styles.content}>
        {!survey && <NoContent />}
        {survey &&
          (survey.type_poll === SurveyTypes.single ? (
            <SurveyResults survey={survey.id} day={today()} />
          ) : (
            <Periods survey={survey} />
          ))}
      </ScrollView>
    </InnerPage>
  );
}

/** The periods of a survey that is answered again and again, between two days. */
function Periods({ survey: { id, since, type_poll } }: { survey: WorkEnvironmentSurvey }) {
  const { getPeriods } = useActions(WorkEnvironmentActions);
  // An empty `since` becomes undefined, which dayjs takes as now, so the range then starts today;
  // null or an empty text would give an invalid date. The format drops the hour:
  // '2026-03-02T00:00:00' becomes '2026-03-02'.
  const [start, setStart] = useState(() => dayjs(since || undefined).format('YYYY-MM-DD'));
  const [end, setEnd] = useState(today);
  // Keeps its identity until the survey or one of the days changes. Written inline it would be a
  // new function at each render, which a hook that follows it would take for a new question.
  const ask = useCallback(() => getPeriods(id, start, end), [getPeriods, id, start, end]);
  // `dates` can be undefined, so `NoContent` below needs a list that has arrived and is empty.
  const { data: dates, loading, failed, reload } = useAnswer(ask);
  return (
    <>
      <DayField label="Desde" day={start} onPick={setStart} />
      <DayField label="Hasta" day={end} onPick={setEnd} />
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {dates?.length === 0 && <NoContent />}
      {dates?.map((date) => (
        <PeriodRow key={date} survey={id} type_poll={type_poll} date={date} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: 12, padding: 20, paddingBottom: 40 } });
