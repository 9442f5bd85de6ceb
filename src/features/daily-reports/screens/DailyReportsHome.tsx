/*
 * Builds the entry page of the daily reports from what the user may do. Permissions and the
 * profile decide which parts appear: a row for each child of a parent, a button to the student
 * list for those who create reports, or a message for those who may do neither. `useNewestReports`
 * handles the loading, while the rows read the reports from the store and so change with it.
 */
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { AppConstants, DailyReportsPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { Refreshable } from '@/ui/base/Refreshable';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';

import { ChildRow } from '../components/ChildRow';
import { isAmong, reportsOf, type StateWithDailyReports } from '../slice';
import { useNewestReports } from '../useNewestReports';

const { DAILY_REPORTS, DAILY_REPORTS_STUDENTS } = RouteNames;
const { CAN_CREATE_REPORT, CAN_SEE_REPORTS } = DailyReportsPermissions;

/** Leads families to the reports about their children, and teachers to writing them. */
export function DailyReportsHome() {
  const names = useMenuNames(DAILY_REPORTS);
  const viewMenu = useMenuViewed({
    route: DAILY_REPORTS,
    receiver: 'report',
    counter: 'daily_reports',
  });
  const popup = useSchoolPopup(DAILY_REPORTS);
  const isParent = useMay(AppConstants.PERMISSIONS_GLOBAL.can_be_parent);
  const mayCreate = useMay(CAN_CREATE_REPORT);
  // Permission to create implies permission to see here, so somebody who only writes reports gets
  // no refusal message.
  const maySee = useMay(CAN_SEE_REPORTS) || mayCreate;
  // The selector returns the profile as it stands and the empty list is filled in outside it; a
  // new array made inside the selector would differ on every call and cause needless renders.
  const { id: user, childrens = [] } = useSelector((state: CoreState) => state.user.profile);
  // Both are needed: a profile that lists children shows no rows unless the user also has the
  // parent permission.
  const hasChildren = isParent && childrens.length > 0;
  // A child's row is pending when at least one of the child's reports in the store lacks this user
  // among its viewers. For user 9, reports viewed by [9] and by [4] make it pending; a child
  // without reports is not.
  const data = useSelector(({ daily_reports }: StateWithDailyReports) => daily_reports.data);

  const { loading, failed, reload } = useNewestReports(maySee, viewMenu);

  // The empty notice is for a user who may see reports but has neither children to list nor the
  // right to create. It waits until loading has ended without a failure, so it never stands beside
  // the error view.
  return (
    <ModuleFrame title="Reporte Diario" tab={{ route: DAILY_REPORTS }}>
      <Refreshable onRefresh={reload} contentStyle={styles.content}>
        <ConnectionErrorView loading={loading} show={failed} action={reload} />
        {!maySee && (
          <Text style={styles.message}>
            NO TIENES PERMISOS PARA VER O CREAR {names.name_singular}
          </Text>
        )}
        {hasChildren &&
          childrens.map((child) => (
            <ChildRow
              key={child.id}
              child={child}
              names={names}
              isPending={reportsOf(data, child.id).some(({ viewed }) => !isAmong(viewed, user))}
              disabled={loading}
            />
          ))}
        {mayCreate && (
          <PillButton
            label="Lista de estudiantes"
            onPress={() => navigateTo(DAILY_REPORTS_STUDENTS)}
          />
        )}
        {maySee && !mayCreate && !hasChildren && !loading && !failed && <NoContent />}
      </Refreshable>
      {popup}
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, padding: 20 },
  message: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
});
