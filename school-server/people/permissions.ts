/**
 * Says what each role may do. The lists are shared building blocks: `codenames` puts them together
 * for a role, and `role` appends the permissions that the features grant to it and wraps each
 * codename in an object. Nothing removes duplicates, so a feature that grants a codename from
 * these lists makes it appear twice.
 */
const common = [
  'add_appointmentrequest',
  'can_change_password',
  'can_disable_user',
  'can_edit_bio',
  'can_edit_birth_date',
  'can_edit_email',
  'can_edit_first_name',
  'can_edit_last_name',
  'can_see_my_badges',
  'can_see_my_status',
  'can_send_status_interact_timeline',
  'can_set_vaccine',
  'can_share_message',
  'delete_me_comments',
  'show_anonymous_option_complaint',
  'show_information',
  'show_item_extension',
  'show_item_phone',
  'show_item_position',
  'view_in_directory',
];

/**
 * For those who teach; the rector gets it too. Parents get two of these codenames one by one,
 * without the rest.
 */
const teaching = [
  'can_create_report',
  'can_download_image_daily_reports',
  'can_download_video_daily_reports',
  'can_see_reports',
  'can_send_notification_absence',
  'intern_notifications_daily_reports',
];

const governing = [
  'add_invoice',
  'can_admin_scheduler_attention',
  'can_manager_complaint',
  'delete_all_comments',
];

/** What the roles may do beside what the features grant them. */
const codenames = {
  rector: ['can_be_rector', ...common, ...teaching, ...governing],
  teacher: ['can_be_teacher', ...common, ...teaching],
  parent: ['can_be_parent', 'can_see_reports', 'intern_notifications_daily_reports', ...common],
  student: ['can_be_student', ...common],
  transport: ['can_be_transport', ...common],
};

/**
 * Taken from the keys of `codenames`, so a role added there is known to the types and to
 * `everybody`.
 */
export type RoleName = keyof typeof codenames;

/** Which roles have a permission, by its codename. */
export type Permissions = Record<string, readonly RoleName[]>;

/**
 * The cast is needed because `Object.keys` is typed as returning plain strings.
 */
export const everybody = Object.keys(codenames) as RoleName[];
export const staff: RoleName[] = ['rector', 'teacher'];

/** A role with its permissions, those that the features grant among them. */
export const role = (name: RoleName, granted: [string, readonly RoleName[]][]) => ({
  name,
  permissions: [
    ...codenames[name],
    ...granted.filter(([, roles]) => roles.includes(name)).map(([codename]) => codename),
  ].map((codename) => ({ codename })),
});
