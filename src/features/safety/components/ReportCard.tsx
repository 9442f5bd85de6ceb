/*
 * Shows one report as a card and opens its detail on a tap. The detail screen is handed the `pk`
 * and not the report. Because of `memo`, a card is drawn again only for another `report` object,
 * so a report changed in place would keep its old look.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { FactLine } from '@/ui/cards/FactLine';

import type { SgsstReportRecord } from '../requests';

import { ReportFacts } from './ReportFacts';

/** One of the user's reports; it opens the whole of it. */
export const ReportCard = memo(function ReportCard({ report }: { report: SgsstReportRecord }) {
  const { pk } = report;
  const open = () => {
    // A report without a `pk` is still shown, but a tap on it does nothing.
    if (pk) navigateTo(RouteNames.REPORTS_SGSST_DETAIL_MY_REQUEST, { pk });
  };
  return (
    <Tap onPress={open} style={styles.card}>
      <Text style={styles.title}>{report.report_type_display}</Text>
      <ReportFacts report={report} />
      <FactLine label="Estado" value={report.last_state} />
      <Text style={styles.more}>Más Detalles</Text>
    </Tap>
  );
});

/**
 * Shared by the title and the closing words, which each add their own size.
 */
const text = {
  ...GlobalStyles.ff_roboto,
  ...GlobalStyles.fw_bold,
  color: ThemeColors.accent,
};

const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, gap: 8, marginHorizontal: 15, marginBottom: 12, padding: 15 },
  title: { ...text, ...GlobalStyles.fz_14 },
  more: { ...text, ...GlobalStyles.fz_12, ...GlobalStyles.text_right },
});
