/*
 * Shows one report, found by the `pk` in the route's parameters. The outer screen checks that
 * there is a `pk` and draws the page frame; the inner `Report` asks the server and chooses between
 * waiting, failure and content. The split lets the frame with its way back stay in place while the
 * report loads, and lets a key replace the inner part as a whole. `Answer` and `Attachments` draw
 * the captioned blocks.
 */
import { useCallback } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { AttachmentButtons } from '@/ui/files/AttachmentButtons';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useOpening } from '@/ui/hooks/useOpening';
import { DetailPage } from '@/ui/publications/DetailPage';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import { ReportFacts } from '../components/ReportFacts';
import * as SgsstActions from '../requests';
import type { SgsstReportRecord } from '../requests';

/** The server's word for reports that are settled. */
const CLOSED = 'Cerrados';

/** One of the user's reports, and what was done about it. */
export function SgsstReportDetailScreen() {
  const opened = useParams(RouteNames.REPORTS_SGSST_DETAIL_MY_REQUEST);
  // Used as the key of `Report`: when this value changes, React discards the old `Report` with its
  // loaded data and mounts a new one.
  const opening = useOpening(opened);
  // May be missing. `pk!` below relies on `useIsGiven(pk)` standing before it in the `&&`; that
  // hook is called on each render, as hooks must be.
  const { pk } = opened;
  return (
    useIsGiven(pk) && (
      <DetailPage title="Mis Reportes" onBack={navigateToBack}>
        <Report key={opening} pk={pk!} />
      </DetailPage>
    )
  );
}

function Report({ pk }: { pk: Id }) {
  const { getSgsstReport } = useActions(SgsstActions);
  // Keeps the same function from render to render while `pk` stays the same; a bare arrow would
  // hand `useAnswer` a new function each time.
  const ask = useCallback(() => getSgsstReport(pk), [getSgsstReport, pk]);
  const { data: report, loading, reload } = useAnswer(ask);
  // Waiting has to be tested before the missing report, because there is no report yet during the
  // first load and the error view would show instead.
  if (loading) return <NoContent text="Cargando..." />;
  if (!report) return <ConnectionErrorView show action={reload} />;
  // The comparison is exact. The comment on the solution appears only in this state and only if it
  // has text, whereas the files of the solution appear in any state.
  const isClosed = report.last_state === CLOSED;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={styles.title}>{report.report_type_display}</Text>
      <Text style={styles.text}>
        Estado: <Text style={styles.state}>{report.last_state}</Text>
      </Text>
      <View style={GlobalStyles.hr_xs} />
      <ReportFacts report={report} />
      <Answer label="Lugar" text={report.report_place} />
      <Answer label="Situación reportada" text={report.situation_report} />
      {report.suggestions && <Answer label="Ideas para mejorar" text={report.suggestions} />}
      <Attachments label="Adjuntos" files={report.attached} />
      <Attachments label="Adjuntos de la Solucion" files={report.attached_solution} />
      {isClosed && report.solution_comment && (
        <Answer label="Comentarios de la solucion" text={report.solution_comment} />
      )}
    </ScrollView>
  );
}

/**
 * The box is drawn even when `text` is missing; callers that want no empty box test the text
 * first, as is done for the suggestions.
 */
const Answer = ({ label, text }: { label: string; text?: string }) => (
  <View>
    <FieldCaption>{label}</FieldCaption>
    <Text style={[styles.text, styles.box]}>{text}</Text>
  </View>
);

/**
 * Draws nothing for a missing or empty list, caption included. The test `> 0` yields `false` and
 * not a bare 0, which React Native would try to draw outside a `Text`.
 */
const Attachments = ({
  label,
  files = [],
}: {
  label: string;
  files?: SgsstReportRecord['attached'];
}) =>
  files.length > 0 && (
    <View>
      <FieldCaption>{label}</FieldCaption>
      <AttachmentButtons
        files={files.map(({ file }) => file)}
        title="Vista adjunto"
        save="Descargar"
        saved="Este adjunto fue descargado en su celular para su previsualización"
      />
    </View>
  );

/**
 * Shared base for the styles below. It is spread first in `title`, so the 18 point size given
 * after it wins over the 14 here.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  content: { gap: 12, padding: 20, paddingBottom: 40 },
  title: { ...text, ...GlobalStyles.fz_18, ...GlobalStyles.fw_bold },
  text,
  state: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  box: { padding: 12, borderRadius: 8, backgroundColor: ThemeColors.grayLight2 },
});
