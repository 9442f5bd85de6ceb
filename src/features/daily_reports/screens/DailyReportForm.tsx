/*
 * Lets a teacher fill in a student's report and sends it as a new one or as an update. The outer
 * component settles what is written about and turns back if that is missing; the inner one holds
 * the answers, texts and new files until they are sent. Sending checks the answers first, then
 * uploads with progress, and leaves the screen after a success.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useStore } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { navigateToBack, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import type { LocalFile } from '@/platform/upload';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { BodyField } from '@/ui/publishing/BodyField';
import { FormPage } from '@/ui/publishing/FormPage';
import { SendButton } from '@/ui/publishing/SendButton';
import { useSending } from '@/ui/publishing/useSending';

import { sentAnswers, withoutChoice } from '../answers';
import { AskedQuestion } from '../components/AskedQuestion';
import { ReportFiles } from '../components/ReportFiles';
import { reportDay, ReportHeading } from '../components/ReportHeading';
import * as DailyReportsActions from '../requests';
import { editedReport, type StateWithDailyReports } from '../slice';
import type { DailyReport } from '../types';
import { useQuestions } from '../useQuestions';
import { useReportCreation } from '../useReportCreation';

const { DAILY_REPORTS, DAILY_REPORTS_DO_REPORT } = RouteNames;

/** Writes today's report about a student, or edits it. */
export function DailyReportForm() {
  // `edit` is used up here; the inner form tells the two cases apart by whether it has a report.
  const { edit, ...opened } = useParams(DAILY_REPORTS_DO_REPORT);
  const { getState } = useStore<StateWithDailyReports>();
  // What is sent changes the report in the store, but not what is written here.
  const [report] = useState(() => (edit ? editedReport(getState()) : undefined));
  // An edit needs the report from the store, and a new report needs the student from the
  // parameters.
  const isKnown = Boolean(report ?? opened.student);
  // Navigating is a side effect and so has to wait until after the render, which shows nothing
  // meanwhile. The alert is for an edit whose report was not found; a new report without a student
  // just goes back.
  useEffect(() => {
    if (isKnown) return;
    if (edit) showAlert();
    navigateToBack();
  }, [edit, isKnown]);
  return isKnown ? <ReportForm {...opened} report={report} /> : null;
}

type Props = Pick<ParamsOf<typeof DAILY_REPORTS_DO_REPORT>, 'student_id' | 'student'> & {
  report?: DailyReport;
};

function ReportForm({ student_id, student, report }: Props) {
  const { name_plural, name_singular } = useMenuNames(DAILY_REPORTS);
  const { putReportUpdate } = useActions(DailyReportsActions);
  const createReport = useReportCreation();
  const leave = useWayBack();
  // Takes its first answers from the edited report, or asks the school for the questions about
  // this student.
  const { questions, change, loading, failed, reload } = useQuestions(student_id, report);
  // Missing texts begin as empty strings, so both fields have a value from the first render.
  const [texts, setTexts] = useState({
    others_activities: report?.others_activities ?? '',
    additional_comments: report?.additional_comments ?? '',
  });
  // New files only. Those that the report has already are shown from the report itself and are not
  // sent again.
  const [documents, setDocuments] = useState<LocalFile[]>([]);
  const [percent, setPercent] = useState(0);

  const sending = useSending(async (signal) => {
    // Questions that have not arrived stop the sending, while an empty list of them does not.
    if (!questions) return showAlert(name_singular);
    // An observation needs a chosen option. Each question that lacks one gets its own alert, and
    // then nothing is sent, so the teacher can correct them all in one go.
    const unfounded = withoutChoice(questions);
    for (const { body } of unfounded)
      showAlert(
        name_singular,
        `Creaste una observación pero no escogiste una opción de la pregunta ${body}`,
      );
    if (unfounded.length) return;

    // A second try would otherwise start with the percentage at which the last one stopped.
    setPercent(0);
    const form = { ...sentAnswers(questions), ...texts, student_id, documents };
    // The share runs from 0 to 1 and is rounded down: 0.996 shows 99, so 100 does not appear
    // before the end.
    const onProgress = (share: number) => setPercent(Math.floor(share * 100));
    // An update names its report by id, so repeating it makes no second one. A creation has no id
    // yet and goes through the hook that looks for an earlier try.
    const answer = report
      ? await putReportUpdate(report.id, form, signal, onProgress)
      : await createReport(form, signal, onProgress);
    // After a failure the form stays open with everything written, ready for another try.
    if (!succeeded(answer, name_plural)) return;
    // Leaving is handed to the alert and not called here.
    if (report) showAlert(name_singular, `${name_singular} Actualizado Correctamente`, leave);
    else showAlert(name_plural, `${name_singular} Creado Correctamente`, leave);
  });

  // Progress is shown when there are files to upload. Pulling to refresh is offered for a new
  // report alone, since the questions of an edited one come from the report and there is nothing
  // to ask for again.
  return (
    <FormPage
      title={name_plural}
      sending={sending}
      percent={documents.length ? percent : undefined}
      onRefresh={report ? undefined : reload}
    >
      <ReportHeading
        student={student ?? report?.student_info}
        date={reportDay(report?.created_date)}
        teacher={report?.teacher_info}
      />
      <ConnectionErrorView loading={loading && !questions} show={failed} action={reload} />
      {questions?.map((question) => (
        <AskedQuestion
          key={question.id}
          question={question}
          change={(answer) => change(question.id, answer)}
        />
      ))}
      <BodyField
        short
        caption="Otras Actividades"
        value={texts.others_activities}
        onChangeText={(others_activities) => setTexts((now) => ({ ...now, others_activities }))}
      />
      <BodyField
        short
        caption="Comentarios Adicionales"
        value={texts.additional_comments}
        onChangeText={(additional_comments) => setTexts((now) => ({ ...now, additional_comments }))}
      />
      <ReportFiles sent={report?.report_documents} files={documents} change={setDocuments} />
      {sending.busy && documents.length > 0 && (
        <Text accessibilityRole="alert" style={styles.notice}>
          Adjuntando archivos por favor espere.
        </Text>
      )}
      <SendButton label={`Guardar ${name_singular}`} busy={sending.busy} onPress={sending.start} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
});
