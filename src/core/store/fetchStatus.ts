/*
 * Builds reducers that keep the latest outcome of server operations, fed by the success and
 * failure action types of each. `FS` is one slice with a slot for each entry of `SLOTS`, while
 * `singleFetchStatuses` gives one reducer to each of its operations. Both rest on `buildReducer`,
 * which also empties them at logout and at a change of headquarter. Nothing is recorded when a
 * request starts, so the previous outcome stays until the next one arrives. `persistence.ts`
 * leaves all of these slices out of the device's copy.
 */
import { ActionTypes, type ActionType, type Operation } from './actionTypes';
import { buildReducer, type Reducer, type StoreAction } from './reducer';

/*
 * A record of how each operation ended last, for whoever looks into the store: screens go by what
 * their own request resolves with.
 */

/**
 * How the last call of an operation ended: the success envelope, or the whole failure action. It is
 * empty until the first outcome, so only `status === 'success'` tells a success.
 */
interface FetchStatus {
  /**
   * After a success this is the envelope's own member; after a failure it is what the action
   * carries under the same name.
   */
  status?: unknown;
  /**
   * After a success this is the `data` inside the envelope: an action `{ data: { status, data } }`
   * is unwrapped once, not twice.
   */
  data?: unknown;
  /**
   * Tells which failure was recorded, such as `NEWS_REQUEST_FAILURE`, since the whole action is
   * kept then. The type of a success action is dropped with the rest of that action.
   */
  type?: string;
}

/**
 * One object serves as the starting value of every slot and slice. That is sound because the
 * handlers here replace it and never write into it.
 */
const nothingYet: FetchStatus = {};

/** The slots of `FS` and the operation that each records. */
const SLOTS = {
  // Events, invitations and QR verification
  getEvents: 'EVENTS',
  getEventsDetail: 'EVENTS_DETAIL',
  postEventsCreate: 'EVENTS_NEW',
  putEventsCreate: 'EVENTS_UPDATE',
  deleteEvents: 'EVENTS_DELETE',
  getEventsInvitation: 'EVENTS_INVITATION',
  setRegisterAssistance: 'EVENTS_INVITATION_REGISTER_ASSISTANCE',
  verifyQRProfile: 'VERIFY_QR_PROFILE',
  geocoderSearch: 'GOOGLE_GEOCODING',
  // School schedule
  getSchedule: 'SCHEDULE',
  // News
  getNews: 'NEWS',
  getNewsHome: 'NEWS_HOME',
  getNewsDetail: 'NEWS_DETAIL',
  postNewsCreate: 'NEWS_NEW',
  putNewsCreate: 'NEWS_UPDATE',
  deleteNews: 'NEWS_DELETE',
  getNewsCategories: 'NEWS_CATEGORIES',
  postInteractionSocialNews: 'NEWS_INTERACTION_SOCIAL',
  // Work offers
  getWorkOffers: 'WORKOFFERS',
  getWorkOffersDetail: 'WORKOFFERS_DETAIL',
  postWorkOffersCreate: 'WORKOFFERS_NEW',
  putWorkOffersCreate: 'WORKOFFERS_UPDATE',
  // Coffee shops
  getCoffeeshops: 'COFFEESHOPS',
  getCoffeeshopsDetail: 'COFFEESHOPS_DETAIL',
  postCoffeeshopsCreate: 'COFFEESHOPS_NEW',
  putCoffeeshopsEdit: 'COFFEESHOPS_UPDATE',
  // Notes
  getNotes: 'NOTES',
  postNotesNew: 'NOTES_NEW',
  putNotesUpdate: 'NOTES_UPDATE',
  deleteNotes: 'NOTES_DELETE',
  postInteractionSocialNote: 'NOTES_INTERACTION_SOCIAL',
  // Circulars
  getMailshots: 'MAILSHOTS',
  postMailshotsNew: 'MAILSHOTS_NEW',
  putMailshotsUpdate: 'MAILSHOTS_UPDATE',
  deleteMailshots: 'MAILSHOTS_DELETE',
  postInteractionSocialMailshot: 'MAILSHOTS_INTERACTION_SOCIAL',
  // Messenger, audience, comments, likes and guests
  postMessagesNew: 'MESSAGES_NEW',
  getPossibleReceivers: 'COMMON_POSSIBLE_RECEIVERS',
  getComments: 'COMMENTS',
  postComments: 'COMMENTS_CREATE',
  getLikes: 'LIKES',
  getGuests: 'GUEST',
  // Chats
  getChatsGroups: 'CHATS_GROUPS',
  getChatsGroup: 'CHATS_GROUP',
  getChatsMessages: 'CHATS_MESSAGES',
  postChatsNewMessage: 'CHATS_NEW_MESSAGE',
  postChatsNewGroup: 'CHATS_NEW_GROUP',
  putChatsUpdateGroup: 'CHATS_UPDATE_GROUP',
  leaveChatGroup: 'CHATS_LEAVE_GROUP',
  postForwardMessage: 'CHATS_FORWARD_MESSAGE',
  // Gallery
  getGallery: 'GALLERY',
  getGalleryAlbumDetail: 'GALLERY_ALBUM_DETAIL',
  getGalleryAlbumDetailMedia: 'GALLERY_ALBUM_DETAIL_MEDIA',
  postGalleryAlbumCreate: 'GALLERY_ALBUM_NEW',
  postGalleryAlbumAddMediaExecute: 'GALLERY_ALBUM_MEDIA_MULTI_UPLOAD',
  postInteractionSocialGallery: 'GALLERY_INTERACTION_SOCIAL',
  // Yearbook and contents library
  getYearBooks: 'YEARBOOK',
  getYearBooksMedia: 'YEARBOOK_MEDIA',
  getContents: 'CONTENTS',
  postContentsCreate: 'CONTENTS_CREATE',
  // Home, favorites and links
  getSlideHome: 'HOME_SLIDE',
  getHomeRecent: 'HOME_RECENTS',
  getFavorites: 'FAVORITES',
  getLinks: 'LINKS',
  postLinks: 'LINKS_CREATE',
  putLinks: 'LINKS_UPDATE',
  deleteLinks: 'LINKS_DELETE',
  // School settings, menus, push device and password recovery
  getSchools: 'SCHOOLS',
  getMenu: 'PROFILE_MENU',
  getMenuHome: 'HOME_MENU',
  getMenuTab: 'MENU_TAB',
  postTokenOSDevice: 'PROFILE_TOKENOS',
  postForgotPassword: 'PROFILE_FORGOT_PASSWORD',
  // Polls and work environment
  getPolls: 'POLLS',
  getPollsDetail: 'POLLS_QUESTIONS',
  postPollsCreate: 'POLLS_QUESTIONS_CREATE',
  postPollsQuestion: 'POLLS_QUESTIONS_SAVE',
  getWorksEnvironments: 'WORK_ENVIRONMENT_GET',
  // Attendance and daily reports
  postAttendanceStudents: 'ATTENDANCES',
  getDailyReports: 'DAILY_REPORTS_GET',
  postDailyReportsCreate: 'DAILY_REPORTS_NEW',
  putDailyReportsUpdate: 'DAILY_REPORTS_UPDATE',
  // Transport
  getTransportRoutes: 'TRANSPORTS_ROUTES',
  getTransportRoutesPassenger: 'TRANSPORTS_ROUTES_PASSENGERS',
  putTransportRoutesAttendances: 'TRANSPORTS_ROUTES_ATTENDANCES',
  postTransportNotice: 'TRANSPORTS_NOTICE_CREATE',
  deleteTransportNotice: 'TRANSPORTS_NOTICE_DELETE',
  postTransportNote: 'TRANSPORTS_NOTE_CREATE',
  deleteTransportNote: 'TRANSPORTS_NOTE_DELETE',
  getTransportChildrens: 'TRANSPORTS_CHILDRENS',
  getTransportChildrensRoutes: 'TRANSPORTS_CHILDRENS_ROUTES',
  getTransportChildrensAddress: 'TRANSPORTS_CHILDRENS_ADDRESS',
  postTransportChildrensAddress: 'TRANSPORTS_CHILDRENS_ADDRESS_CREATE',
  putTransportChildrensAddress: 'TRANSPORTS_CHILDRENS_ADDRESS_DEFAULT',
  getTransportParentNotice: 'TRANSPORTS_PARENT_NOTICES',
  getTransportParentNote: 'TRANSPORTS_PARENT_NOTE',
  getTransportQuestions: 'TRANSPORTS_QUESTION',
  postTransportCheckListAnswers: 'TRANSPORTS_QUESTION_SAVE',
  // Student exit permissions
  getStudentPermissionParent: 'STUDENT_PERMISSION_PARENT',
  postStudentPermissionParent: 'STUDENT_PERMISSION_PARENT_CREATE',
  postStudentPermissionParentToken: 'STUDENT_PERMISSION_PARENT_TOKEN',
  putStudentPermissionParent: 'STUDENT_PERMISSION_PARENT_UPDATE',
  getStudentPermissionParentChildrens: 'STUDENT_PERMISSION_PARENT_CHILDRENS',
  deleteStudentPermissionParent: 'STUDENT_PERMISSION_PARENT_DELETE',
  getStudentPermissionAdminGroups: 'STUDENT_PERMISSION_ADMIN_GROUPS',
  getStudentPermissionAdminGroupsPermissions: 'STUDENT_PERMISSION_ADMIN_GROUPS_PERMISSIONS',
  postStudentPermissionAdminGroupsPermissionsReceived:
    'STUDENT_PERMISSION_ADMIN_PERMISSION_RECEIVED',
  // Complaints
  getComplaints: 'COMPLAINTS',
  getComplaintsAdmin: 'COMPLAINTS_ADMIN',
  getComplaintsDetail: 'COMPLAINTS_DETAIL',
  getComplaintsComments: 'COMPLAINTS_COMMENTS',
  postComplaintsCreate: 'COMPLAINTS_CREATE',
  patchComplaintsUpdate: 'COMPLAINTS_PATCH',
  // Reservations
  postReservation: 'RESERVATIONS_POST_RESERVATION',
} as const satisfies Record<string, Operation>;

/**
 * Derived from the table, so a new entry in `SLOTS` brings its slot, its initial value and both
 * handlers with it.
 */
type FetchStatusSlot = keyof typeof SLOTS;
/**
 * Every slot exists from the start, so a reader can ask for `FS.getNews.status` before any request
 * was made.
 */
type FetchStatuses = Record<FetchStatusSlot, FetchStatus>;

/**
 * `Object.entries` widens the keys to `string`; the cast gives back the slot names that index the
 * state.
 */
const slots = Object.entries(SLOTS) as [FetchStatusSlot, Operation][];

/**
 * Takes the envelope out of a success action. Without one the slot becomes empty again, so members
 * can still be read without a null check, but `status === 'success'` does not hold.
 */
const succeeded = (action: StoreAction) => (action.data ?? nothingYet) as FetchStatus;

/**
 * Each entry yields two handlers: `getNews: 'NEWS'` is filled by `NEWS_REQUEST_SUCCESS` with the
 * envelope and by `NEWS_REQUEST_FAILURE` with the action. An operation may stand in `SLOTS` only
 * once, because handlers are keyed by action type: of two slots for one operation,
 * `Object.fromEntries` would keep the handlers of the later, and the earlier would stay empty. A
 * handler copies the state and replaces its own slot, so the other slots keep their identity.
 */
export const FS: Reducer<FetchStatuses> = buildReducer(
  Object.fromEntries(slots.map(([slot]) => [slot, nothingYet])) as FetchStatuses,
  Object.fromEntries(
    slots.flatMap(([slot, operation]) => [
      [
        `${operation}_REQUEST_SUCCESS`,
        (state: FetchStatuses, action: StoreAction) => ({ ...state, [slot]: succeeded(action) }),
      ],
      [
        `${operation}_REQUEST_FAILURE`,
        (state: FetchStatuses, action: StoreAction) => ({ ...state, [slot]: action }),
      ],
    ]),
  ),
);

/**
 * Makes a slice that is itself one outcome, replaced whole each time, which is why the handlers
 * ignore the present state. `others` adds types beyond the usual pair, as the login needs for its
 * confirmation. Those carry a suffix, so the kind is told by `_FAILURE` anywhere in the type, not
 * at its end: `LOGIN_REQUEST_FAILURE_CONFIRMATION` keeps the whole action,
 * `LOGIN_REQUEST_SUCCESS_CONFIRMATION` only its envelope. An operation with `_FAILURE` in its own
 * name would therefore have its successes kept as failures.
 */
const outcomeOf = (operation: Operation, ...others: ActionType[]) =>
  buildReducer<FetchStatus>(
    nothingYet,
    Object.fromEntries(
      [`${operation}_REQUEST_SUCCESS`, `${operation}_REQUEST_FAILURE`, ...others].map((type) => [
        type,
        (_: FetchStatus, action: StoreAction) =>
          type.includes('_FAILURE') ? action : succeeded(action),
      ]),
    ),
  );

/** Operations whose outcome has a slice of its own. */
export const singleFetchStatuses = {
  postLoginFetchStatus: outcomeOf(
    'LOGIN',
    ActionTypes.LOGIN_REQUEST_SUCCESS_CONFIRMATION,
    ActionTypes.LOGIN_REQUEST_FAILURE_CONFIRMATION,
  ),
  getProfileFetchStatus: outcomeOf('PROFILE'),
  putProfileUpdateFetchStatus: outcomeOf('PROFILE_UPDATE'),
  putChildrenProfileUpdateFetchStatus: outcomeOf('PROFILE_CHILDREN_UPDATE'),
  postUserCreateFetchStatus: outcomeOf('USER_CREATE'),
  getQRProfilePublicFetchStatus: outcomeOf('QR_PROFILE'),
  verifyQRProfilePublicFetchStatus: outcomeOf('VERIFY_QR_PROFILE'),
  getMessagesFetchStatus: outcomeOf('MESSAGES'),
  getMessagesResponseFS: outcomeOf('MESSAGES_RESPONSE'),
  postMessagesResponseNewFS: outcomeOf('MESSAGES_RESPONSE_NEW'),
  getNotificationsFS: outcomeOf('NOTIFICATIONS'),
  getAwardsFS: outcomeOf('AWARDS'),
  postAwardsNewFS: outcomeOf('AWARDS_NEW'),
  getAwardsDetailFS: outcomeOf('AWARDS_DETAIL'),
  getGroupsFS: outcomeOf('GROUPS'),
  getStudentsFS: outcomeOf('STUDENTS'),
  postAwardsAssignStudentFS: outcomeOf('AWARDS_ASSIGN_STUDENTS'),
};
