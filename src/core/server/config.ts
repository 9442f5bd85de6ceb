import build from '@school';

/** The school that this build is made for. */
export interface SchoolRecord {
  id: number;
  active_term: boolean;
  active_change_password: boolean;
  active_web_pass: boolean;
  active_PopUp: boolean;
  active_policy?: boolean;
  active_anniversary_birthday?: boolean;
  version_app_android: string;
  version_app_ios: string;
  OS_APP_ID: string;
  key: string;
  /**
   * Steps in when the settings in the store give no `menu_app`, that is when it is null, empty or
   * 0. Without this one too, the layout is an empty text and the plain menu is used.
   */
  typeOfMenu?: string;
  /** The app's id at the identity platform; a build without it has no Microsoft sign-in. */
  azure_active_directory_client_id?: string;
  /** The domains of the corporate schools' Microsoft accounts, each with its at sign. */
  CORPORATE_EMAIL_DOMAINS: string[];
  /**
   * The build's own addresses, each used when its environment variable is unset. `cdn()` puts the
   * file address before a path as it stands and adds no slash between the two.
   */
  PROD: { domain: string; web_socket: string; cdn: string };
  /** The home screen's splash of template 3 has been shown in this run. */
  splash_desactive?: boolean;
}

/**
 * A shallow copy: direct members such as `splash_desactive` can be set during a run without
 * changing the build's object, but nested ones, `PROD` and the list of email domains, are still
 * shared with it.
 */
export const SchoolBuildConfig: { school: SchoolRecord } = { school: { ...build.school } };

/** Addresses and keys of outside services, which differ from build to build. */
export const ServiceSettings = build.services;

/**
 * Read once, when the module loads. Putting another record into `SchoolBuildConfig.school` later
 * moves none of the addresses below.
 */
const { PROD } = SchoolBuildConfig.school;

/** Where the Microsoft accounts of an organisation live. */
export const identityAuthority = (tenant: string) =>
  `${process.env.EXPO_PUBLIC_IDENTITY_PLATFORM || ServiceSettings.identityPlatform}/${tenant}`;

/** That of the corporate schools. */
export const IDENTITY_AUTHORITY = identityAuthority(ServiceSettings.identityTenant);

/** The outside platform with grades, absences and invoices; only its sign-in is asked directly. */
export const ZUNDA_API_BASE =
  process.env.EXPO_PUBLIC_ACADEMIC_PLATFORM || ServiceSettings.academicPlatform;

/**
 * Each server path begins and ends with a slash, so callers append the rest without one: `SCHOOLS`
 * with the id 12 and a closing slash gives "/es/api/v1/schools/12/". The API version belongs to
 * the single path, and a name's number need not match it: `MAILSHOTS_FOLDER_V3` lies under v2.
 * Some names share one path, such as `TIME_LINE` and `STATE`, or `GROUPS` and
 * `POSSIBLE_RECEIVERS`; changing one leaves the other as it was.
 */
export const APIRoutes = {
  ROOT: process.env.EXPO_PUBLIC_SCHOOL_SERVER || PROD.domain,
  CDN: process.env.EXPO_PUBLIC_SCHOOL_FILES || PROD.cdn,
  WEB_SOCKET: process.env.EXPO_PUBLIC_SCHOOL_SOCKET || PROD.web_socket,
  GOOGLE_MAPS_GEOCODER: ServiceSettings.geocoder,
  LOGIN_DEFAULT: '/es/api/v1/api-token-auth/',
  LOGIN_AZURE: '/es/api/v1/accounts/auth_azure/',
  PROFILE: '/es/api/v1/accounts/profile/',
  PROFILE_INFO: '/es/api/v1/accounts/profile_info/',
  PROFILE_VACCINE: '/es/api/v1/accounts/user_vaccine/crud/',
  PROFILE_VACCINES_LIST: '/es/api/v1/accounts/vaccines_list/',
  FORGOT_PASSWORD: '/es/api/v2/accounts/profile/forgot-password/',
  MESSAGES: '/es/api/v1/messenger/',
  CHATS: '/es/api/v1/chats/',
  VIEWED_MESSAGES: '/es/api/v1/chats/vieweds_messages/',
  NOTIFICATIONS: '/es/api/v1/notifications/',
  AWARDS: '/es/api/v1/accounts/badges/',
  AWARDS_ASSIGN_STUDENTS: '/es/api/v1/add-badges/',
  GROUPS: '/es/api/v1/possible-receivers/',
  HEADQUARTERS: '/es/api/v1/headquarters/',
  HEADQUARTERS_V2: '/es/api/v2/headquarters/',
  EVENTS: '/es/api/v2/events/',
  EVENTS_INVITATION: '/es/api/v1/events_invitation/',
  TIME_LINE: '/es/api/v1/timeline/',
  STATE: '/es/api/v1/timeline/',
  NOTES: '/es/api/v1/notes/notepad/',
  MAILSHOTS: '/es/api/v1/notes/mailshot/',
  MAILSHOTS_FOLDER_V2: '/es/api/v2/notes/mailshot_folders/',
  MAILSHOTS_FOLDER_V3: '/es/api/v2/notes/mailshot_folders2/',
  MAILSHOTS_SHARE: '/es/api/v1/notes/',
  POSSIBLE_RECEIVERS: '/es/api/v1/possible-receivers/',
  NEWS: '/es/api/v1/news/',
  GALLERY: '/es/api/v2/galleries/album/',
  ALBUM_SEARCH: '/es/api/v1/galleries/albums/',
  GALLERY_MEDIA: '/es/api/v1/galleries/media/',
  WORKOFFERS: '/es/api/v1/news/work-offers/',
  POLLS: '/es/api/v1/polls/',
  CONTENTS: '/es/api/v1/contents/',
  YEARBOOK: '/es/api/v2/galleries/yearbook/',
  COFFEESHOPS: '/es/api/v2/coffee-shops/',
  SCHOOLS: '/es/api/v1/schools/',
  SOCIAL_INTERACTION: '/es/api/v1/social/',
  PROFILE_TOKENOS: '/es/notifications/devices/',
  MENU: '/es/api/v1/structure/menus/',
  SLIDE: '/es/api/v1/structure/slides/',
  INTERNAL_NAME: '/es/api/v1/structure/names-module/',
  TRANSPORT: '/es/api/v1/transports/',
  STUDENT_PERMISSION: '/es/api/v1/studentspermission/',
  REPORTS_SGSST: '/es/api/v1/sgsst/',
  OUR_SGSST: '/es/api/v1/sgsst/our_sgsst/',
  DOCUMENTS: '/es/api/v1/sgsst/documents/',
  USERS: '/es/api/v1/accounts/users/',
  DISABLE_USER: '/es/api/v1/accounts/disable_user/',
  LOGOUT: '/es/api/v1/accounts/logout/',
  SIGNUP: '/es/api/v2/accounts/signup/',
  COMPLAINTS: '/es/api/v1/complaints/',
  QR_PROFILE: '/es/api/v1/events_invitation/qr_code/',
  TOKEN_QR: '/es/api/v1/accounts/generate_qr_token/',
  DAILY_REPORTS: '/es/api/v2/daily_reports/',
  DAILY_REPORTSV1: '/es/api/v1/daily_reports/',
  CONSUME_ZUNDA: '/es/api/v1/zunda/consume_api_zunda/',
  DAYS_WEEK: '/es/api/v1/accounts/days_week/',
  COVID_REPORT: '/es/api/v1/polls_covid/',
  DIRECTORY: '/es/api/v1/directory/',
  OTHERS_LIKES: '/es/api/v1/others_likes/',
  USER_BADGES: '/es/api/v1/accounts/userbadges/',
  USER_BADGES_INTERACTION: '/es/api/v1/accounts/userbadge_interactions/',
  USER_BADGES_COMMENTS: '/es/api/v1/accounts/userbadge_comments/',
  WORK_ENVIRONMENT: '/es/api/v1/working_environment/',
  PAYMENTS: '/es/api/v1/payments/',
  APPOINTMENTS: '/es/api/v1/appointments/',
  VOTES: '/es/api/v1/votes/',
  RESERVATIONS: '/es/api/v1/reservation/',
  RESERVATION_USER: '/es/api/v1/reservation_user/',
  REQUEST_AND_NOVELTY: '/es/api/v1/request_and_novelty/',
  POP_UPS: '/es/api/v1/popups/',
  ESTADISTICS: '/es/api/v1/statistics/',
  POLLS_FORMS: '/es/api/v1/polls_forms/',
  TERMS_CONDITIONS: '/es/api/v1/accounts/',
  ACCOUNTS: '/es/api/v1/accounts/',
  CERTIFICATE: '/es/api/v1/certificate/',
} as const;
