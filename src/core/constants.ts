/*
 * Holds the fixed values that features share: general app settings in one object, and tables of
 * permission names grouped by area of the app. Code refers to a permission by its key, while the
 * value is the server's own text for it, so a key can be renamed together with its uses but a
 * value has to match the server letter for letter. Nothing here checks a permission. `as const`
 * keeps the values as literal types, so a misspelt key fails to compile.
 */
import { SchoolBuildConfig, ServiceSettings } from './server/config';

/**
 * Both messages in `MAX_SIZE_FILES` use this text. Its "10 Megas" is written by hand and does not
 * follow the limits: 10 × 1024 × 1024 = 10485760 bytes, so a new limit needs new words here too.
 */
const TOO_LARGE = 'No puedes subir un archivo mas grande a 10 Megas';

/**
 * The settings taken from the server configuration are read once, when this module loads;
 * assigning them anew there later does not change them here. `as const` makes the object read-only
 * for the type checker but does not freeze it at run time. The `media` limit applies to the sum of
 * a pick, as `fits` adds the sizes up: exactly 10485760 bytes pass, while two files of 6291456
 * bytes make 12582912 and are refused. Picture sizes differ in shape as well as in scale: `banner`
 * is 12:5 but `thumbnail_banner` is 8:3, so one cannot be shrunk into the other without cropping.
 */
export const AppConstants = {
  APP_TITLE: 'Lumbrel',
  APP_ID: 'lumbrel',
  LOCAL_STORAGE: '@lumbrelStrg:',
  GOOGLE_MAPS_API_KEY: ServiceSettings.GOOGLE_MAPS_API_KEY,
  GOOGLE_MAPS_STATIC_API_KEY: ServiceSettings.GOOGLE_MAPS_STATIC_API_KEY,
  OS_APP_ID: SchoolBuildConfig.school.OS_APP_ID,
  GLOBAL_GROUPS: {
    RECTOR: 'rector',
    PARENT: 'parent',
    TEACHER: 'teacher',
    STUDENT: 'student',
    TRANSPORT: 'transport',
  },
  STUDENTS_PERMISSION_STATUS: { ACTIVE: 1, CANCELED: 2, PENDING: 3, LAPSEP: 4 },
  /** Target sizes of picked and cropped pictures, in pixels. */
  IMAGE_DEFAULT_SIZE: {
    width: 700,
    height: 700,
    thumbnail_banner: { width: 400, height: 150 },
    thumbnail: { width: 300, height: 300 },
    awards: { width: 600, height: 600 },
    banner: { width: 1200, height: 500 },
    imgChat: { width: 300, height: 300 },
    gallery: { width: 1300, height: 1300 },
    gallery_home_image: { width: 950, height: 280 },
  },
  PERMISSIONS_GLOBAL: {
    can_be_rector: 'can_be_rector',
    can_be_student: 'can_be_student',
    can_be_teacher: 'can_be_teacher',
    can_be_parent: 'can_be_parent',
    can_be_transport: 'can_be_transport',
    can_be_transport_assistant: 'can_be_transport_assistant',
    can_be_collaborator: 'can_be_collaborator',
    add_invoice: 'add_invoice',
    delete_all_comments: 'delete_all_comments',
    delete_me_comments: 'delete_me_comments',
    can_add_events_teams: 'can_add_events_teams',
    delete_all_contents: 'delete_all_contents',
    delete_me_contents: 'delete_me_contents',
  },
  COMPRESSION_QUALITY: { camera: 0.7, video: 0.5, image: 1 },
  /** Limits of one pick of files, in bytes. */
  MAX_SIZE_FILES: {
    media: 10485760,
    document: 10485760,
    media_message: TOO_LARGE,
    document_message: TOO_LARGE,
  },
  /** Seconds, for schools that set no pop-up times of their own. */
  TIME_OPEN_POPUP: 5,
  TIME_CLOSE_POPUP: 5,
} as const;

/**
 * The keys in small letters repeat their value here, but those in capitals need not:
 * `CAN_CREATE_NEWS` stands for 'add_news'. Search for the value when tracing what the server
 * grants.
 */
export const NewsPermissions = {
  CAN_CREATE_NEWS: 'add_news',
  CAN_EDIT_ALL_NEWS: 'edit_news_all',
  CAN_SHOW_COMMENTS_NEWS: 'show_news_comments',
  share_new: 'share_new',
  CAN_ADD_PDF_IN_NEWS: 'can_add_pdf_in_news',
  can_share_outside_news: 'can_share_outside_news',
} as const;

/**
 * Text comparison heeds case, so the capital W in 'can_share_outside_Workoffer' is part of the
 * name.
 */
export const WorkOfferPermissions = {
  CAN_CREATE_WORKOFFERS: 'add_workoffer',
  SHARE_WORKOFFER: 'share_workoffer',
  can_share_outside_Workoffer: 'can_share_outside_Workoffer',
} as const;

/**
 * `SHOW_OPTION_ANONYMOUS` has the same value as its namesake in `ComplaintPermissions`; whoever is
 * granted one holds the other too.
 */
export const CoffeeshopPermissions = {
  CAN_CREATE_COFFEESHOPS: 'add_coffeeshop',
  CAN_SHOW_COMMENTS_COFFEESHOPS: 'show_coffeshop_comments',
  CAN_EDIT_COFFEESHOPS: 'change_coffeeshop',
  SHOW_OPTION_ANONYMOUS: 'show_anonymous_option_complaint',
  SHARE_COFFEESHOP: 'share_coffeeshop',
  can_share_outside_coffeeshop: 'can_share_outside_coffeeshop',
} as const;

export const ComplaintPermissions = {
  CAN_ADMIN_COMPLAINT: 'can_manager_complaint',
  SHOW_OPTION_ANONYMOUS: 'show_anonymous_option_complaint',
} as const;

export const EventPermissions = {
  CAN_CREATE_EVENT: 'add_event',
  CAN_EDIT_ALL_EVENTS: 'edit_events_all',
  CAN_CREATE_GOOGLE_MEET: 'can_create_google_meet',
  CAN_SHOW_COMMENTS_EVENTS: 'show_event_comments',
  SHARE_EVENT: 'share_event',
  can_share_outside_event: 'can_share_outside_event',
  can_register_attendence: 'can_register_attendence',
} as const;

/**
 * 'hide_directory_chat' is a different permission from the 'hide_chat_directory' of
 * `DirectoryPermissions`; neither text matches the other.
 */
export const ChatPermissions = {
  CAN_CREATE_CHAT_GROUP: 'can_create_chat_group',
  MUST_HAVE_AVATAR: 'must_have_avatar',
  CAN_DELETE_CHAT: 'can_delete_chat_group',
  CAN_DELETE_MESSAGE: 'can_delete_message_chat_group',
  CAN_CREATE_DIFFUSION: 'can_create_diffusion',
  CAN_BE_STUDENT: 'can_be_student',
  CAN_DOWNLOAD_IMAGE_CHAT: 'can_download_image_chat',
  CAN_DOWNLOAD_VIDEO_CHAT: 'can_download_video_chat',
  CAN_SHARE_MESSAGE: 'can_share_message',
  HIDE_DIRECTORY_CHAT: 'hide_directory_chat',
  CAN_SEE_MY_BADGES: 'can_see_my_badges',
} as const;

/**
 * Only the image download of daily reports is named here; the one for their videos is
 * `CAN_DOWNLOAD_VIDEO_DAILY_REPORTS` in `GalleryPermissions`.
 */
export const MessengerPermissions = {
  BLOCK_RESPONSE_SMG: 'block_response_msg',
  CAN_DOWNLOAD_IMAGE_DAILY_REPORTS: 'can_download_image_daily_reports',
} as const;

export const MailshotPermissions = {
  CAN_CREATE_MAILSHOTS: 'add_mailshots',
  CAN_DELETE_MAILSHOTS: 'delete_mailshots',
  add_note_to_folder: 'add_note_to_folder',
  share_note: 'share_note',
  can_share_outside_mailshot: 'can_share_outside_mailshot',
} as const;

export const NotificationPermissions = {
  CAN_CREATE_NOTIFICATIONS: 'add_notification',
} as const;

/**
 * Albums and the media in them have separate permissions for adding, deleting and sharing, so
 * holding 'add_album' does not imply 'add_media'.
 */
export const GalleryPermissions = {
  CAN_CREATE_GALLERY: 'add_album',
  CAN_ADD_MEDIA: 'add_media',
  CAN_CHANGE_MEDIA: 'change_media',
  CAN_DELETE_GALLERY: 'delete_album',
  CAN_DELETE_MEDIA: 'delete_media',
  CAN_DOWNLOAD_VIDEO_DAILY_REPORTS: 'can_download_video_daily_reports',
  CAN_DOWNLOAD_IMAGE_GALLERY: 'can_download_image_gallery',
  CAN_DOWNLOAD_VIDEO_GALLERY: 'can_download_video_gallery',
  SHARE_ALBUM: 'share_album',
  SHARE_MEDIA: 'share_media',
  can_share_outside_gallery: 'can_share_outside_gallery',
  you_can_tag_media: 'you_can_tag_media',
} as const;

/**
 * The `CAN_BE_` values also stand in `PERMISSIONS_GLOBAL`, so a change to one of them has to be
 * made in both places. `CAN_EDIT_PROFILE` stands for 'can_edit_email'.
 */
export const ProfilePermissions = {
  CAN_BE_PARENT: 'can_be_parent',
  CAN_BE_TEACHER: 'can_be_teacher',
  CAN_BE_RECTOR: 'can_be_rector',
  CAN_BE_COLLABORATOR: 'can_be_collaborator',
  CAN_BE_TRANSPORT: 'can_be_transport',
  CAN_BE_TRANSPORT_ASSISTANT: 'can_be_transport_assistant',
  CAN_BE_STUDENT: 'can_be_student',
  CAN_ADMIN_SCHEDULER: 'can_admin_scheduler_attention',
  CAN_VIEW_IN_DIRECTORY: 'view_in_directory',
  CAN_ADD_APPOINTMENT: 'add_appointmentrequest',
  show_item_phone: 'show_item_phone',
  show_item_extension: 'show_item_extension',
  show_item_position: 'show_item_position',
  show_option_license: 'show_option_license',
  // The server spells it so.
  can_edit_identification_id: 'cad_edit_identification_id',
  CAN_SET_VACCINATE: 'can_set_vaccine',
  CAN_DISABLE_USER: 'can_disable_user',
  CAN_EDIT_FIRST_NAME: 'can_edit_first_name',
  CAN_EDIT_LAST_NAME: 'can_edit_last_name',
  CAN_EDIT_PROFILE: 'can_edit_email',
  CAN_EDIT_BIRTH_DATE: 'can_edit_birth_date',
  CAN_EDIT_BIO: 'can_edit_bio',
  CAN_EDIT_USERNAME: 'can_edit_username',
  CAN_CHANGE_PASSWORD: 'can_change_password',
  CAN_SEE_MY_BADGES: 'can_see_my_badges',
} as const;

/**
 * The first four values are the same as in `HealthReportPermissions`, so a grant counts in both
 * areas.
 */
export const DirectoryPermissions = {
  CAN_SEE_REPORT_TEACHER: 'can_see_report_teacher',
  CAN_SEE_REPORT_ADMIN: 'can_see_report_admin',
  CAN_FILL_AS_COLLABORATOR: 'can_fill_as_collaborator',
  CAN_SHOW_DONT_GO: 'can_show_dont_go',
  CAN_BE_PARENT: 'can_be_parent',
  CAN_ADD_APPOINTMENT_REQUEST: 'add_appointmentrequest',
  /** Whoever holds one of these two does without what it names. */
  HIDE_CHAT_DIRECTORY: 'hide_chat_directory',
  HIDE_PHONE_DIRECTORY: 'hide_phone_directory',
  CAN_SEE_MY_BADGES: 'can_see_my_badges',
} as const;

export const WorkEnvironmentPermissions = {
  CAN_CREATE_WORK_ENVIRONMENT: 'can_create_work_environment',
  CAN_VIEW_RESULTS_WORK_ENVIRONMENT: 'can_view_results_work_environment',
} as const;

/**
 * The server's word for an award is "badge", hence 'add_badge'.
 */
export const AwardPermissions = {
  CAN_CREATE_AWARDS: 'add_badge',
  grant_award_academics_groups: 'grant_award_academics_groups',
  grant_award_others_groups: 'grant_award_others_groups',
} as const;

export const LinkPermissions = {
  CAN_CREATE: 'add_link',
  CAN_UPDATE: 'change_link',
  CAN_DELETE: 'delete_link',
  can_share_outside_links: 'can_share_outside_links',
} as const;

/**
 * Compare these names whole: 'can_view_results_votes' is also the beginning of
 * 'can_view_results_votes_special', so a search for part of a text would take one for the other.
 */
export const VotePermissions = {
  CAN_VIEW_RESULTS_VOTE: 'can_view_results_votes',
  CAN_VIEW_RESULTS_VOTE_SPECIAL: 'can_view_results_votes_special',
  /** Registers the votes of guests, who have no account. */
  CAN_VOTE_INVITATE: 'can_vote_invitate',
} as const;

export const LocationPermissions = {
  can_share_outside_locations: 'can_share_outside_locations',
} as const;

export const PollPermissions = {
  CAN_CREATE_POLL: 'add_poll',
} as const;

/**
 * All four values also occur in `ProfilePermissions`; they are the same grants, not separate ones
 * for this area.
 */
export const ZundaPermissions = {
  CAN_BE_PARENT: 'can_be_parent',
  CAN_BE_TEACHER: 'can_be_teacher',
  CAN_BE_STUDENT: 'can_be_student',
  CAN_ADMIN_SCHEDULER: 'can_admin_scheduler_attention',
} as const;

export const RequestNoveltyPermissions = {
  CAN_REQUEST_FAMILY_DAY: 'can_request_family_day',
  CAN_REQUEST_HOLYDAYS: 'can_request_holydays',
  CAN_SEE_REQUEST_AND_NOVELTYS: 'can_see_requests_and_noveltys',
} as const;

export const AttendancePermissions = {
  CAN_SEND_NOTIFICATION_ABSENCE: 'can_send_notification_absence',
} as const;

export const DailyReportsPermissions = {
  CAN_CREATE_REPORT: 'can_create_report',
  CAN_SEE_REPORTS: 'can_see_reports',
} as const;

/**
 * `CAN_FILL_AS_STUDENT` and `can_set_remainder_covid` have no counterpart in
 * `DirectoryPermissions`, which repeats the other four.
 */
export const HealthReportPermissions = {
  CAN_SEE_REPORT_TEACHER: 'can_see_report_teacher',
  CAN_SEE_REPORT_ADMIN: 'can_see_report_admin',
  CAN_FILL_AS_COLLABORATOR: 'can_fill_as_collaborator',
  CAN_FILL_AS_STUDENT: 'can_fill_as_student',
  CAN_SHOW_DONT_GO: 'can_show_dont_go',
  can_set_remainder_covid: 'can_set_remainder_covid',
} as const;
