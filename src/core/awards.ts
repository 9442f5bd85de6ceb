import type { Id } from './server/http';

/** A kind of award that the school gives. */
export interface Award {
  id: Id;
  name: string;
  description?: string;
  image?: string | null;
  created_date?: string;
}

/** One award as a person got it. */
export interface UserBadge {
  userbadge_id: Id;
  /** The signed-in user likes it. */
  liked?: boolean;
  had_comment?: boolean;
  badge?: Award;
  /** The words with which it was given. */
  body?: string;
  created_badge?: {
    created_by?: {
      first_name?: string;
      last_name?: string;
      profile?: { avatar?: string | null };
    } | null;
    created_date?: string;
  }[];
}
