import type { Award, UserBadge } from '@/core/awards';
import type { Id } from '@/core/server/http';
import type { ModuleInstance } from '@/core/session/types';

export interface Member {
  first_name?: string;
  last_name?: string;
  profile?: { avatar?: string | null; cover_image?: string | null } | null;
}

/** Somebody whose birthday or work anniversary is today. */
export interface Celebration extends Member {
  id: Id;
  model: 'Cumpleaños' | 'Aniversario';
  year_count?: number;
}

export interface Content {
  id?: Id;
  title?: string;
  /** What some kinds of content have in place of a title. */
  name?: string;
  instance?: ModuleInstance;
}

/** The school's words for an award, such as "el" and "reconocimiento". */
interface AwardWords {
  complement_title?: string;
  singular_title?: string;
}

/** An award as somebody got it. */
export interface GrantedAward extends Partial<Pick<UserBadge, 'userbadge_id' | 'created_badge'>> {
  badge?: Award & { userbadge_id?: Id };
  menu?: AwardWords[];
  user?: Member;
}

interface Entries {
  like: { interactor?: Member; pk?: GrantedAward[]; menu?: string };
  likes: {
    user?: Member;
    interactor?: Member;
    new?: Content;
    coffeeshop?: Content;
    album?: Content;
    pk?: GrantedAward[];
    menu?: string;
  };
  comment: {
    created_by?: Member;
    news?: Content;
    event?: Content;
    album?: Content;
    coffee_shop?: Content;
    menu?: string;
    /** The id under which the entry is reported. */
    pk?: Id;
  };
  estados: { user?: Member };
  Clasificados: { created_by?: Member };
  Clasificados2: { created_by?: Member };
  badges: GrantedAward & { created_by?: Member };
  likes_badges: { user?: Member; user_badge?: GrantedAward };
  share: {
    user_sharing?: Member;
    new?: Content;
    event?: Content;
    coffeeshop?: Content;
    album?: Content;
    note?: Content;
    menu?: string;
  };
  comment_badges: { comment_user?: Member; pk?: GrantedAward[] };
  save: {
    interactor?: Member;
    user?: Member;
    pk?: (Content & { model?: string })[];
    menu?: string;
  };
}

export type Kind = keyof Entries;

/** Something that another member did. The kind says what, and which fields there are. */
export type EntryOf<Each extends Kind> = { id: Id; model: Each } & Entries[Each];

export type ActivityEntry = { [Each in Kind]: EntryOf<Each> }[Kind];

/** A like of something that is gone: it has no tile, and only the server must hear that it was seen. */
export const isOrphan = (entry: ActivityEntry) =>
  entry.model === 'likes' &&
  !entry.new &&
  !entry.coffeeshop &&
  !entry.album &&
  entry.pk?.length === 0;
