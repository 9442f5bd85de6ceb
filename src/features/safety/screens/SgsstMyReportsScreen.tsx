/*
 * Lists the user's own reports page by page, with usePages asking for the pages and BoardList
 * drawing each report as a card. The list is registered with useFreshBoard under the same route
 * name that postSgsstReport gives as its changes, so the two names must stay equal for a new
 * report to concern this list.
 */
import { navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { DetailPage } from '@/ui/publications/DetailPage';

import { ReportCard } from '../components/ReportCard';
import * as SgsstActions from '../requests';
import type { SgsstReportRecord } from '../requests';

/** The accidents and risks that the user has reported. */
export function SgsstMyReportsScreen() {
  const { getSgsstReports } = useActions(SgsstActions);
  // The first argument has no use here, as the request knows only a page number. The signal is
  // passed on so that a running request can be aborted.
  const ask: AskPage<SgsstReportRecord> = async (_, page, signal) =>
    (await getSgsstReports(page, signal)).data;
  const pages = usePages(ask, { autoload: true });
  useFreshBoard(RouteNames.REPORTS_SGSST_MY_REQUEST, pages);
  return (
    <DetailPage title="Mis Reportes" onBack={navigateToBack}>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ pk }) => String(pk)}
        renderItem={({ item }) => <ReportCard report={item} />}
        empty={null}
      />
    </DetailPage>
  );
}
