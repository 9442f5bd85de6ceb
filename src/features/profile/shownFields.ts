/*
 * Turns the user and the school into one flag per field of the profile editor. A few facts are
 * settled first (company data, corporate address, staff role) and each field then combines them
 * with the permissions that concern it. Nothing is stored, so the answer follows the state that is
 * passed in.
 */
import { ProfilePermissions as May } from '@/core/constants';
import { hasCompanyData, hasCorporateEmail } from '@/core/school/corporate';
import { mayUser } from '@/core/session/permissions';
import type { CoreState } from '@/core/store/store';

const STAFF = [
  May.CAN_BE_RECTOR,
  May.CAN_BE_TEACHER,
  May.CAN_BE_COLLABORATOR,
  May.CAN_BE_TRANSPORT,
  May.CAN_BE_TRANSPORT_ASSISTANT,
];

/** What the editor shows to this user. */
export function shownFields({ user, school }: Pick<CoreState, 'user' | 'school'>) {
  const may = (codename: string) => mayUser({ user }, codename);
  /** Some schools leave the data to their owners, others ask for a permission each. */
  const mayIfAsked = (codename: string) => !school.is_vorm_app || may(codename);
  // One of these roles is enough. It counts for location and extension in any school, but for
  // biography only where is_vorm_app is off.
  const isStaff = STAFF.some(may);
  // Looks at the school of the member's headquarters, whereas interests goes by the school in the
  // state.
  const isOwn = !hasCompanyData(user.member?.headquarters?.school?.id);
  // Email and password can stay open although the rest is closed: school 168 with a non-corporate
  // address shows just these two.
  const isOwnAccount = isOwn || !hasCorporateEmail(user.profile.email ?? '');
  return {
    interests: !hasCompanyData(school.id),
    identification_id: isOwn && may(May.can_edit_identification_id),
    first_name: isOwn && mayIfAsked(May.CAN_EDIT_FIRST_NAME),
    last_name: isOwn && mayIfAsked(May.CAN_EDIT_LAST_NAME),
    email: isOwnAccount && mayIfAsked(May.CAN_EDIT_PROFILE),
    user_bio: may(May.CAN_VIEW_IN_DIRECTORY),
    biography:
      isOwn &&
      (school.is_vorm_app ? may(May.CAN_EDIT_BIO) : isStaff || may(May.show_item_position)),
    location: isOwn && (isStaff || may(May.show_item_phone)),
    extension: isOwn && (isStaff || may(May.show_item_extension)),
    birth_date: isOwn,
    networks: isOwn && may(May.CAN_VIEW_IN_DIRECTORY),
    platform: Boolean(school.has_zunda_integration),
    platformAccount: isOwn,
    scheduler: isOwn && may(May.CAN_ADMIN_SCHEDULER),
    password: isOwnAccount && mayIfAsked(May.CAN_CHANGE_PASSWORD),
  };
}

export type ShownFields = ReturnType<typeof shownFields>;
