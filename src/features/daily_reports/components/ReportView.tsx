/*
 * Shows one report with its answers, texts, album and files, and below them who has seen and read
 * it. From here it can be saved as a PDF, and a parent can mark it as read or write to the
 * teacher. The report comes from the caller and is not changed here: marking goes to the server
 * first and then to the store.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { ModuleDisplayName } from '@/core/school/types';
import { cdn } from '@/core/server/addresses';
import { download_document } from '@/core/server/download';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';

import { answered } from '../answers';
import * as DailyReportsActions from '../requests';
import { isAmong } from '../slice';
import type { DailyReport, Reader } from '../types';

import { AnsweredQuestion } from './AnsweredQuestion';
import { ReportFile } from './ReportFile';
import { reportDay, ReportHeading } from './ReportHeading';
import { ReportText } from './ReportText';

/**
 * The caller has to hold the report already, as nothing is loaded here.
 */
interface Props {
  report: DailyReport;
  /**
   * The school's own names for the module; they appear in alerts, in the name of the PDF and in
   * the title of a message.
   */
  names: ModuleDisplayName;
}

/** A report as the family reads it. */
export function ReportView({ report, names: { name_plural, name_singular } }: Props) {
  const { postInteractionSocial, dailyReportsSetReadReport } = useActions(DailyReportsActions);
  const profile = useSelector(({ user }: CoreState) => user.profile);
  // Decides about both the message button and the one that marks the report as read.
  const isParent = useMay(AppConstants.PERMISSIONS_GLOBAL.can_be_parent);
  const { id, student_info, teacher, teacher_info, album_id } = report;
  // A report without a date keeps an empty value here, which drops out of the file name and the
  // message title below.
  const date = report.created_date && reportDay(report.created_date);
  const student = fullName(student_info);

  // The file is named after the module, the student and the day, joined by spaces; a missing part
  // leaves no double space.
  const [saving, savePdf] = useBusy(() =>
    download_document(
      { uri: DailyReportsActions.pdfOf(id) },
      [name_singular, student, date].filter(Boolean).join(' '),
      'pdf',
    ),
  );
  // The reader is added to the store after the server has accepted it, so a failed try leaves the
  // button as it was and it can be pressed again.
  const [marking, markAsRead] = useBusy(async () => {
    const answer = await postInteractionSocial(id, true, 'READ', 'report');
    if (succeeded(answer, name_plural))
      dailyReportsSetReadReport(id, profile.id!, fullName(profile));
  });
  // Opens a new chat message addressed to the teacher alone. Its title names the module, the day
  // and the student, separated by commas, and ends with a colon.
  const writeToTeacher = () =>
    navigateTo(RouteNames.CHATS_CREATE, {
      is_diffusion: true,
      direct: true,
      is_single_chat: false,
      username: fullName(teacher_info),
      message: {
        title: `${[name_plural, date, student].filter(Boolean).join(', ')}: `,
        users: [teacher!],
      },
    });

  // A teacher who is also a parent gets no message button on a report of their own. Once the
  // profile is among the readers, the button to mark the report gives way to a disabled one. An
  // `album_id` of null or 0 shows no album button.
  return (
    <>
      <ReportHeading student={student_info} date={date} teacher={teacher_info} />
      <PillButton outlined icon="file-pdf-o" label="Guardar PDF" busy={saving} onPress={savePdf} />
      {answered(report.questions).map((question) => (
        <AnsweredQuestion key={question.id} question={question} />
      ))}
      <ReportText label="Otras Actividades" text={report.others_activities} />
      <ReportText label="Comentarios Adicionales" text={report.additional_comments} />
      {album_id ? (
        <PillButton
          outlined
          label="Ver Album"
          onPress={() => navigateTo(RouteNames.GALLERY_ALBUM_INTERNAL, { id: album_id })}
        />
      ) : null}
      {isParent && teacher_info && !sameId(teacher, profile.id) && (
        <PillButton outlined label="ENVIAR MENSAJE" onPress={writeToTeacher} />
      )}
      {isParent &&
        (isAmong(report.read, profile.id) ? (
          <PillButton disabled label="Leído" color={ThemeColors.grayDark7} onPress={markAsRead} />
        ) : (
          <PillButton label="Marcar reporte como leído" busy={marking} onPress={markAsRead} />
        ))}
      {(report.report_documents ?? []).map((path) => (
        <ReportFile key={path} file={{ uri: cdn(path) }} />
      ))}
      <View style={styles.readers}>
        <Text style={styles.text}>Visto por: {namesOf(report.viewed)}</Text>
        <Text style={styles.text}>Leído por: {namesOf(report.read)}</Text>
      </View>
    </>
  );
}

/**
 * A missing list counts as empty, and the line then ends after its label. Being a constant below
 * the component is no problem, since it is first called when the component renders, after the
 * module has run.
 */
const namesOf = (readers: Reader[] = []) => readers.map(({ name }) => name).join(', ');

const styles = StyleSheet.create({
  readers: { gap: 6 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
});
