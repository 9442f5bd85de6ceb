/*
 * Turns a report into labelled lines, each followed by a rule, in the order in which `facts` lists
 * them.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { dayjs } from '@/core/dates';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FactLine } from '@/ui/cards/FactLine';

import type { SgsstReportRecord } from '../requests';

/** When and where something was reported, and as what. */
export const ReportFacts = ({ report }: { report: SgsstReportRecord }) => {
  const { report_date, category_id, sgsst_headquarter } = report;
  // A missing date is passed on as it is: `dayjs(undefined)` would mean now and show today's date.
  const facts = {
    'Fecha del reporte': report_date && dayjs(report_date).format('DD MMMM [de] YYYY'),
    Categoría: category_id?.name,
    Sede: sgsst_headquarter?.name,
  };
  return Object.entries(facts).map(([label, value]) => (
    <Fragment key={label}>
      <FactLine label={label} value={value} />
      <View style={GlobalStyles.hr_xs} />
    </Fragment>
  ));
};
