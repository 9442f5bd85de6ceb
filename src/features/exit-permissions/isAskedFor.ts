import { AppConstants } from '@/core/constants';
import { dayjs } from '@/core/dates';
import { sameId } from '@/core/store/lists';
import { sameText } from '@/core/text';

import type { PermissionForm, StudentPermission } from './requests';

const { CANCELED } = AppConstants.STUDENTS_PERMISSION_STATUS;

/** Whether the permission is what the form asks for; a cancelled one can be asked for anew. */
export const isAskedFor = (permission: StudentPermission, form: PermissionForm) =>
  sameId(permission.student?.id, form.student_id) &&
  dayjs(permission.special_permission_date).isSame(form.special_permission_date, 'day') &&
  sameText(permission.comments, form.comments) &&
  !sameId(permission.permission_status?.id, CANCELED);
