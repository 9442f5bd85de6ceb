import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useModuleOpened } from '@/ui/hooks/useModuleOpened';

/**
 * Whether the codes lead to the members' health reports. The reports ask for that each time they
 * open the page; a menu opens it for the members' cards.
 */
export function useReportMode() {
  const isAsked = useSelector(({ user }: CoreState) => user.from_covid_report);
  const { setFormReportCovid } = useActions();
  const [forReport, setForReport] = useState(isAsked);
  if (isAsked && !forReport) setForReport(true);
  useEffect(() => {
    if (isAsked) setFormReportCovid(false);
  }, [isAsked, setFormReportCovid]);
  useModuleOpened(RouteNames.VERIFY_PROFILE, () => setForReport(false));
  return forReport;
}
