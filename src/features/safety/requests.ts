import { RouteNames } from '@/core/navigation/routeNames';
import { listOf, pageOf, recordOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';
import { type Slots, slotParts } from '@/ui/publishing/AttachmentSlots';

const { REPORTS_SGSST, OUR_SGSST, DOCUMENTS } = APIRoutes;

/** What an entry of the menu opens, by its `fix_id`. */
export const MENU_ENTRIES = { OVERVIEW: 1, REPORT: 2, MY_REPORTS: 3 };

/** The school writes the menu itself, in one part or several. */
interface SgsstMenuPage {
  banner?: string | null;
  title?: string;
  description?: string;
  menu?: { fix_id?: unknown; menu_name?: string }[];
}

export const getSgsstMenu = () => lookUp(REPORTS_SGSST, { take: listOf<SgsstMenuPage> });

/** A set of documents. */
export interface SgsstDocumentOption {
  pk?: Id;
  type?: string;
  description?: string;
}

interface SgsstOverviewSection {
  sgsst_inicio_id?: { banner?: string | null } | null;
  description?: string;
  menu?: SgsstDocumentOption[];
}

export const getSgsstOverview = () => lookUp(OUR_SGSST, { take: listOf<SgsstOverviewSection> });

export interface SgsstDocument {
  name?: string;
  /** A full address. */
  file?: string | null;
}

export const getSgsstDocuments = (pk: Id) =>
  lookUp(`${DOCUMENTS}${pk}/`, { take: listOf<SgsstDocument> });

/** A category of reports, or a place of work. */
interface SgsstChoice {
  id: Id;
  name?: string;
}

export const getSgsstCategories = () =>
  lookUp(`${REPORTS_SGSST}category/sgsst/`, { take: listOf<SgsstChoice> });

export const getSgsstHeadquarters = () =>
  lookUp(`${REPORTS_SGSST}headquarter/sgsst/`, { take: listOf<SgsstChoice> });

interface Attachment {
  /** A full address. */
  file: string;
}

/** An accident or a risk that the user has reported. */
export interface SgsstReportRecord {
  pk?: Id;
  report_type_display?: string;
  /** A day as "YYYY-MM-DD". */
  report_date?: string;
  category_id?: { name?: string } | null;
  sgsst_headquarter?: { name?: string } | null;
  /** As the server words it. */
  last_state?: string;
  report_place?: string;
  situation_report?: string;
  suggestions?: string;
  attached?: Attachment[];
  attached_solution?: Attachment[];
  solution_comment?: string;
}

export const getSgsstReports = (page: number, signal?: AbortSignal) =>
  lookUp(`${REPORTS_SGSST}report/?page=${page}`, { take: pageOf<SgsstReportRecord>, signal });

export const getSgsstReport = (pk: Id) =>
  lookUp(`${REPORTS_SGSST}report/${pk}/`, { take: recordOf<SgsstReportRecord> });

/** A report as it is written; the day is "YYYY-MM-DD". */
export interface SgsstReport {
  suggestions: string;
  report_date: string;
  report_type?: number;
  report_place: string;
  situation_report: string;
  category?: SgsstChoice;
  headquarter?: SgsstChoice;
  files: Slots;
}

export const postSgsstReport = (report: SgsstReport, signal?: AbortSignal) =>
  lookUp(`${REPORTS_SGSST}report/`, {
    form: [
      ['suggestions', report.suggestions],
      ['report_date', report.report_date],
      ['report_type', report.report_type],
      ['report_place', report.report_place],
      ['situation_report', report.situation_report],
      ['category_id', report.category?.id],
      ['sgsst_headquarter', report.headquarter?.id],
      ...slotParts('attached_file', report.files),
    ],
    changes: RouteNames.REPORTS_SGSST_MY_REQUEST,
    signal,
  });
