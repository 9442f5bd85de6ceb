import type { Award } from '../awards';
import type { Payload } from '../navigation/targets';
import type { Id } from '../server/http';

export interface Permission {
  codename: string;
}

export interface Role {
  id?: Id;
  name: string;
  permissions?: Permission[];
}

/** The school as a membership carries it, with the flags that the start-up checks read. */
export interface MembershipSchool {
  id?: Id;
  name?: string;
  avatar?: string | null;
  primary_color?: string;
  popups?: boolean;
  terms_conditions?: boolean;
  policy_conditions?: boolean;
  edit_password_with_first_login?: boolean;
  reset_password?: boolean;
  update_app?: boolean;
}

/** A picture above the content of one of the main screens. */
interface Banner {
  screen: string;
  instance?: ModuleInstance;
  image: string;
}

interface Headquarters {
  id?: Id;
  name?: string;
  avatar?: string | null;
  banners?: Banner[];
  /** These hide the comments of the news, classifieds, coffee shops, events and albums. */
  notice?: boolean;
  workoffers?: boolean;
  coffeeshops?: boolean;
  events?: boolean;
  gallery?: boolean;
  /** Hides what is said about awards, and who likes them. */
  badges?: boolean;
  school?: MembershipSchool;
}

/** A user's place at one headquarter. */
export interface Membership {
  headquarters?: Headquarters;
  roles?: Role[];
}

/** When a user answers messages, as "HH:mm". */
export interface AttentionWindow {
  id?: Id;
  /** The profile record that it belongs to. */
  profile?: Id;
  time_start?: string;
  time_end?: string;
  /** By their ids in the school's list of weekdays. */
  avaliability_days?: Id[];
}

/** A day of the week as the school's server lists it, such as "monday". */
export interface WeekDay {
  id: Id;
  name: string;
}

export interface ProfileDetails {
  id?: Id;
  avatar?: string | null;
  cover_image?: string | null;
  bio?: string;
  birth_date?: string | null;
  location?: string | null;
  extension?: string | null;
  twitter?: string | null;
  facebook?: string | null;
  pinterest?: string | null;
  instagram?: string | null;
  linkedin?: string | null;
  alternation_poll_covid?: boolean;
  scheduleAttention?: AttentionWindow[];
}

/** An award as a profile lists it. */
export interface ProfileBadge extends Award {
  /** Which grant of the award this is; not every server says so. */
  userbadge_id?: Id;
  deleted_at?: string | null;
}

/** How somebody's daily health questionnaire stands. */
export interface HealthSurveyStatus {
  poll_covid_complete_today?: boolean;
  /** When the last one was answered. */
  date_last_poll?: string | null;
  /** What today's answers led to; the second one counts only without the first. */
  is_awareness?: boolean;
  can_assist?: boolean;
}

export interface Child extends HealthSurveyStatus {
  id: Id;
  first_name?: string;
  last_name?: string;
  email?: string;
  group?: { name?: string; headquarters?: { name?: string } | null } | null;
  badges?: ProfileBadge[];
  profile?: ProfileDetails;
}

/** The uploaded picture or PDF document of a vaccination certificate. */
export interface VaccineRecord {
  id: Id;
  profile: Id;
  photo?: string | null;
}

export interface UserProfile extends HealthSurveyStatus {
  id?: Id;
  username?: string;
  email?: string;
  first_name?: string;
  last_name?: string;
  identification_id?: string;
  type_document?: { initial?: string } | null;
  bio?: string;
  user_bio?: string;
  grade?: string | null;
  group_info?: { name?: string } | null;
  accept_messages?: boolean;
  last_login?: string | null;
  /** The day on which the user joined the school. */
  date_admission?: string | null;
  member?: Membership[];
  user_permissions?: Permission[];
  childrens?: Child[];
  badges?: ProfileBadge[];
  vaccine_covid?: VaccineRecord | null;
  is_user_zunda?: boolean;
  /** The user may have the server arrange meetings there. */
  can_zoom?: boolean;
  can_meet?: boolean;
  username_zunda?: string;
  password_user_zunda?: string;
  profile?: ProfileDetails;
}

/** The instance of a module that exists several times, as menus and notifications give it. */
export type ModuleInstance = Id | null;

/** The school's pop-up for one screen. */
export interface SchoolPopup {
  id: Id;
  /** 1 a picture, 2 a picture with a text. */
  type?: number;
  image?: string | null;
  title?: string;
  description?: string;
  /** 1 opens a screen, 2 contacts somebody; any other only closes the pop-up. */
  button?: number | null;
  extra_parameters?: (Payload & PopupContact) | null;
  /** Where it stands; a school can leave that open. */
  show?: { route: string } | null;
  /** How often the user has seen it, and how often he may. */
  views: number;
  impact: number;
}

export interface PopupContact {
  /** 1 a phone call, 2 WhatsApp; any other a chat in the app. */
  type_contact?: number;
  number_contact?: string;
  user_id?: Id;
}
