import type { Person } from '@/core/common/slice';
import { RouteNames } from '@/core/navigation/routeNames';
import { listOf, recordOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp, request } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';

const { HEADQUARTERS } = APIRoutes;

/** A student as the roll lists him. */
export interface AttendanceStudent extends Person {
  /** Today's health questionnaire: 0 not answered, 1 can attend, 2 cannot. */
  covid_poll?: number;
}

/** A student who is absent today, and whose family has not been told. */
interface AbsentStudent extends Person {
  group?: { id: Id; name: string };
}

/** Everybody whose name was called. */
interface AttendanceRoll {
  students: { id: Id; attend: boolean }[];
}

/** Those whose families are told of the absence. */
interface AbsenceNotice {
  students: Id[];
}

export const postAttendanceStudents = request(
  'ATTENDANCES',
  (group: Id, roll: AttendanceRoll, signal?: AbortSignal) => ({
    post: ({ headquarter }) => `${HEADQUARTERS}${headquarter}/groups/${group}/attendance/`,
    changes: RouteNames.ATTENDANCES_GROUPS,
    // A colleague can have called the roll meanwhile.
    contended: true,
    json: roll,
    signal,
  }),
);

export const postAdsenceAttendanceStudents = request(
  'ABSENCES_ATTENDANCES',
  (group: Id, notice: AbsenceNotice, signal?: AbortSignal) => ({
    post: ({ headquarter }) => `${HEADQUARTERS}${headquarter}/groups/${group}/absence/`,
    changes: RouteNames.ATTENDANCES_GROUPS,
    contended: true,
    json: notice,
    signal,
  }),
);

/** Who is absent today and still to be told of, in one group or in all of them. */
export const getAbsentStudents = (group?: Id) =>
  lookUp(
    `${HEADQUARTERS}all_groups/students_absence/?users=true` +
      (group === undefined ? '' : `&group_id=${group}`),
    { take: recordWith<{ students: AbsentStudent[] }>({ students: listOf }), as: 'user' },
  );

/** Whether the school asks its members for their health. */
export const getHealthModule = () =>
  lookUp(`${HEADQUARTERS}covid_module_enable/`, {
    take: recordOf<{ covid_module_enable?: boolean }>,
    as: 'user',
  });

/** Chooses the group whose roll is called. */
export const attendancesSelectedGroup = (group_id: Id) => ({
  type: ActionTypes.ATTENDANCES_SELECTED_GROUP,
  group_id,
});
