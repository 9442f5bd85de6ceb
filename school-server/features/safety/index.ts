/*
 * Serves the safety section: its menu, documents and places, and the risk reports of the signed-in
 * user. The texts are constants from seed.ts; just the reports live in the school and grow.
 * Reading goes through ownOf and then sent, and a new report is stored first and answered in the
 * same shape.
 */
import {
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  keep,
  page,
  Refusal,
} from '../../tools/table.ts';

import { categories, menu, places, type SafetyReport, sections, sets, types } from './seed.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/sgsst/';

const ownOf = ({ school, user }: Ask) =>
  school.safetyReports.filter(({ author }) => author === user.profile.id);

/**
 * A report stores ids and bare paths; the reply carries the whole category and place, the type's
 * name and full addresses. Taking category and place out of the rest keeps the bare ids from going
 * out as well.
 */
function sent({ origin }: Ask, { category, place, ...report }: SafetyReport) {
  const filesOf = (paths: string[]) => paths.map((path) => ({ file: origin + path }));
  return {
    ...report,
    report_type_display: types[report.report_type],
    category_id: found(categories, category),
    sgsst_headquarter: found(places, place),
    attached: filesOf(report.attached),
    attached_solution: filesOf(report.attached_solution),
  };
}

const reportForm = form(
  'suggestions',
  'report_date',
  'report_type',
  'report_place',
  'situation_report',
  'category_id',
  'sgsst_headquarter',
  'attached_file@*',
);

export const answers: Answers = {
  [`GET ${base}`]: headquarter(() => menu),
  [`GET ${base}our_sgsst/`]: headquarter(() => sections),
  [`GET ${base}documents/:id/`]: headquarter(({ params, origin }) => {
    // The sets are numbered by pk, so each gets an id for the lookup, on a copy that leaves the
    // constant alone.
    const { documents } = found(
      sets.map((set) => ({ ...set, id: set.pk })),
      params.id,
    );
    return documents.map(({ name, file }) => ({ name, file: origin + file }));
  }),
  [`GET ${base}category/sgsst/`]: headquarter(() => categories),
  [`GET ${base}headquarter/sgsst/`]: headquarter(() => places),
  [`GET ${base}report/?page`]: headquarter((ask) => ({
    data: page(
      ownOf(ask).map((one) => sent(ask, one)),
      ask.query,
    ),
  })),
  [`GET ${base}report/:id/`]: headquarter((ask) => {
    // The parameter is text, so pk is turned into text too. Somebody else's report gives the same
    // 404 as one that does not exist.
    const report = ownOf(ask).find(({ pk }) => String(pk) === ask.params.id);
    if (!report) throw new Refusal(404, `No report ${ask.params.id}`);
    return sent(ask, report);
  }),
  [`POST ${base}report/`]: headquarter(reportForm, (ask) => {
    const { school, user, form: parts } = ask;
    // The new pk is one above the highest, so 9101 after the seeded 9100. This needs at least one
    // report, as Math.max of nothing is -Infinity. Category and place are looked up so that the
    // list's numeric id is stored, not the sent text. Parts without a file add nothing to
    // attached.
    const report: SafetyReport = {
      pk: 1 + Math.max(...school.safetyReports.map(({ pk }) => pk)),
      author: user.profile.id,
      report_type: Number(parts.text('report_type')),
      report_date: parts.text('report_date'),
      report_place: parts.text('report_place'),
      situation_report: parts.text('situation_report'),
      suggestions: parts.text('suggestions'),
      category: found(categories, parts.text('category_id')).id,
      place: found(places, parts.text('sgsst_headquarter')).id,
      last_state: 'Recibido',
      attached: parts.parts.flatMap(({ file }) => (file ? keep(school, file) : [])),
      attached_solution: [],
      solution_comment: '',
    };
    // Put in front because the list is answered in stored order, newest first.
    school.safetyReports.unshift(report);
    return created(sent(ask, report));
  }),
};
