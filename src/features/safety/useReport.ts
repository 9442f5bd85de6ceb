/*
 * Holds the draft of a report and takes it through checking and sending. The fields write into the
 * draft through change and changeFiles; a send first runs the requirements, then posts through
 * sendOnce, which is also given a way to find the same report among those the server holds. isSent
 * turns true only when succeeded accepts the answer, and nothing here sets it back.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { today } from '@/core/dates';
import { useActions } from '@/core/store/actions';
import { sameText } from '@/core/text';
import { filesIn, NO_FILES } from '@/ui/publishing/AttachmentSlots';
import { isComplete, type Requirement } from '@/ui/publishing/isComplete';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import * as SgsstActions from './requests';
import type { SgsstReport, SgsstReportRecord } from './requests';

/**
 * The kind, the category and the headquarters are left out, so they are undefined until picked and
 * fail their requirements. The empty texts are what the form compares with to decide which fields
 * to show.
 */
const emptyReport: SgsstReport = {
  suggestions: '',
  report_date: '',
  report_place: '',
  situation_report: '',
  files: NO_FILES,
};

/**
 * Each pair holds a condition and the message for when it is not met. Days are compared as text,
 * which gives the order of time because the year comes first and the parts have a fixed width. An
 * empty day would pass the second condition, since '' sorts before any other text, so the first
 * one is needed to catch it.
 */
const requirementsOf = (report: SgsstReport): Requirement[] => [
  [report.report_date, 'Debes escoger una fecha del incidente'],
  [report.report_date <= today(), 'Debes escoger una fecha menor o igual a la actual'],
  [report.report_type, 'Debes escoger el tipo de reporte'],
  [report.report_place !== '', 'Debes indicar el lugar'],
  [report.situation_report !== '', 'Debes indicar la situación a reportar'],
  [report.category, 'Debes seleccionar una categoría'],
  [report.headquarter, 'Debes seleccionar una sede'],
];

/**
 * A draft has no pk to compare, so a held report counts as the same when the day, the place and
 * the situation agree. The kind, the category and the headquarters play no part.
 */
const isSame = (held: SgsstReportRecord, written: SgsstReport) =>
  held.report_date === written.report_date &&
  sameText(held.report_place, written.report_place) &&
  sameText(held.situation_report, written.situation_report);

/** A report that is being written, and how it is sent. Its alerts carry the title. */
export function useReport(title: string) {
  const { getSgsstReports, postSgsstReport } = useActions(SgsstActions);
  const [report, setReport] = useState(emptyReport);
  const [isSent, setSent] = useState(false);

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    // Nothing is sent from here on if a requirement fails, and isSent stays false, so the form
    // keeps its values.
    if (!isComplete(title, requirementsOf(report))) return;
    const answer = await sendOnce({
      send: () => {
        filesIn(report.files).forEach(() => showAlert(title, 'Cargando adjuntos, porfavor espere'));
        return postSgsstReport(report, signal);
      },
      // Only the first page of the user's reports is searched for a match.
      ask: () => getSgsstReports(1, signal),
      find: ({ results }) => results.find((one) => isSame(one, report)),
    });
    if (succeeded(answer, title, 'error al guardar la reporte')) setSent(true);
  });

  return {
    report,
    // Merges into the newest state and not into the report of this render, so two changes made in
    // quick succession are both kept.
    change: (part: Partial<SgsstReport>) => setReport((now) => ({ ...now, ...part })),
    // Takes a function of the current files, so an update that arrives late works on the slots as
    // they are by then and not on an older copy.
    changeFiles: (update: (files: SgsstReport['files']) => SgsstReport['files']) =>
      setReport((now) => ({ ...now, files: update(now.files) })),
    sending,
    isSent,
  };
}
