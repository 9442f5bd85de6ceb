import type { Id } from '../http';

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

export interface Headquarters {
  id?: Id;
  name?: string;
  avatar?: string | null;
  school?: MembershipSchool;
}

/** A user's place at one headquarter. */
export interface Membership {
  headquarters?: Headquarters;
  roles?: Role[];
}

export interface ProfileDetails {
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
  scheduleAttention?: unknown[];
}

export interface Child {
  id: Id;
  first_name?: string;
  last_name?: string;
  profile?: ProfileDetails;
}

export interface UserProfile {
  id?: Id;
  username?: string;
  email?: string;
  first_name?: string;
  last_name?: string;
  identification_id?: string;
  bio?: string;
  last_login?: string | null;
  member?: Membership[];
  user_permissions?: Permission[];
  childrens?: Child[];
  is_user_zunda?: boolean;
  username_zunda?: string;
  password_user_zunda?: string;
  profile?: ProfileDetails;
}

/** The instance of a module that exists several times, as menus and notifications give it. */
export type ModuleInstance = Id | null;

/** A school announcement for one screen. */
export interface SchoolPopup {
  id: Id;
  show: { route: string };
  views: number;
  impact: number;
}
