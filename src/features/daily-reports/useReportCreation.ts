import { useRef } from 'react';
import { useSelector, useStore } from 'react-redux';

import { sendsUnchecked } from '@/core/alerts';
import { DailyReportsPermissions } from '@/core/constants';
import type { OnProgress } from '@/core/server/progress';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import type { LocalFile } from '@/platform/upload';
import { useMay } from '@/ui/hooks/useMay';

import * as DailyReportsActions from './requests';
import type { ReportForm } from './requests';
import { dayOf, reportsOf, type StateWithDailyReports } from './slice';

/**
 * Creates today's report about a student. When an earlier try got no answer, the school can have the
 * report all the same: that one is then changed, as a second one would stand beside it.
 */
export function useReportCreation() {
  const { getReports, postReportCreate, putReportUpdate } = useActions(DailyReportsActions);
  const { getState } = useStore<StateWithDailyReports>();
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const maySee = useMay(DailyReportsPermissions.CAN_SEE_REPORTS);
  const sentFiles = useRef<LocalFile[]>([]);

  return async (form: ReportForm, signal: AbortSignal, onProgress?: OnProgress) => {
    const { student_id, documents } = form;
    const isUnsure = getState().daily_reports.begun.some((one) => sameId(one, student_id));
    if (isUnsure && maySee) {
      const known = await getReports({}, 0, signal);
      if (known.status === 'late') return known;
      if (known.status === 'fail' && !(await sendsUnchecked(known)))
        return { status: 'late' } as const;
      const report = reportsOf(known.data?.results ?? [], student_id).find(
        ({ created_date, teacher }) => dayOf(created_date) === dayOf() && sameId(teacher, ownId),
      );
      if (report) {
        const added = documents.filter((file) => !sentFiles.current.includes(file));
        return putReportUpdate(report.id, { ...form, documents: added }, signal, onProgress, true);
      }
    }
    sentFiles.current = documents;
    return postReportCreate(form, signal, onProgress);
  };
}
