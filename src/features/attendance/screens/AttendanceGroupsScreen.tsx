/*
 * Shows the groups with what was done today and leads from each one to its roll or to its notice
 * of absence. Loading only reports success or failure, while the rows are read from the store, so
 * groups that are already there stay visible during a reload. A new day, the opening of the module
 * and a change on its board all lead to the same reload. The roll page learns its group from the
 * store, the notice page from a route parameter.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { AttendancePermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { NoContent } from '@/ui/base/NoContent';
import { Refreshable } from '@/ui/base/Refreshable';
import { GroupSingle } from '@/ui/cards/GroupSingle';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useLoad } from '@/ui/hooks/useLoad';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useModuleOpened } from '@/ui/hooks/useModuleOpened';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';

import { GlobalNotice } from '../components/GlobalNotice';
import * as AttendanceActions from '../requests';

const { ABSENCE_OF_THE_ATTENDANCES, ATTENDANCES_GROUPS, ATTENDANCES_STUDENTS, HOME } = RouteNames;

/** The groups, with what has been done today for each. */
export function AttendanceGroupsScreen() {
  const { name_plural } = useModuleNames(ATTENDANCES_GROUPS);
  // getGroups is not among the requests of this feature; useActions supplies it beside them.
  const { getGroups, attendancesSelectedGroup } = useActions(AttendanceActions);
  const groups = useSelector((state: CoreState) => state.groups.data);
  // Decides both on the notice for all groups and on the bell of each single group.
  const mayNotify = useMay(AttendancePermissions.CAN_SEND_NOTIFICATION_ABSENCE);
  // The pop-up of the home shows here too.
  const popup = useSchoolPopup(HOME);

  // Reduces the answer to true or false for useLoad, and stays the same function between renders.
  const load = useCallback(async () => (await getGroups(true)).status === 'success', [getGroups]);
  const { loading, failed, reload } = useLoad(load);
  useNewDay(reload);
  useModuleOpened(ATTENDANCES_GROUPS, reload);
  useBoardChanged(ATTENDANCES_GROUPS, reload);

  // The group has to be in the store before the page opens, since the roll page takes no parameter
  // and reads the selected group from there.
  const callRoll = (id: Id) => {
    attendancesSelectedGroup(id);
    navigateTo(ATTENDANCES_STUDENTS);
  };
  // Absences are known only once the roll has been called. A group whose attendance_today is false
  // or missing gets the explanation instead of the page.
  const notify = (id: Id, isCalled?: boolean) =>
    isCalled
      ? navigateTo(ABSENCE_OF_THE_ATTENDANCES, { group_id: id })
      : showAlert(
          'Asistencia',
          'Para notificar inasistencia primero llamar a lista',
          undefined,
          'Ok',
        );

  // The loading sign shows only while there are no groups at all, and the empty sign only when a
  // load has ended without failure and still gave none. Fields of a group that are not picked out
  // by name, such as attendance_today, reach the card through the spread.
  return (
    <ModuleFrame title={name_plural}>
      <Refreshable onRefresh={reload} contentStyle={styles.content}>
        <ConnectionErrorView loading={loading && !groups.length} show={failed} action={reload} />
        {mayNotify && <GlobalNotice groups={groups} />}
        {groups.map(({ id, name, grade, number_students, ...today }) => (
          <GroupSingle
            key={id}
            {...today}
            id={id}
            title={name}
            number={number_students}
            bg={grade?.color}
            show_notification={mayNotify}
            onSelected={callRoll}
            onClickNotification={() => notify(id, today.attendance_today)}
          />
        ))}
        {!groups.length && !loading && !failed && <NoContent />}
      </Refreshable>
      {popup}
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 15, padding: 15 } });
