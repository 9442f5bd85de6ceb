import type { UserBadge } from '@/core/awards';
import type { Id } from '@/core/server/http';
import type { ModuleInstance } from '@/core/session/types';

type Target =
  'news' | 'event' | 'circular' | 'coffeeshop' | 'album' | 'classified' | 'badge' | 'status';

/** What an entry of the timeline opens, and how the server is told that it was seen. */
export interface Opening {
  target: Target;
  id: Id;
  key: string;
  seen: Id;
  /** The instance of the module that is chosen first; left out, the present one stays. */
  instance?: ModuleInstance;
  award?: ShownAward;
}

/** A kind of award together with one grant of it. */
export type ShownAward = Partial<NonNullable<UserBadge['badge']>> &
  Pick<UserBadge, 'userbadge_id' | 'created_badge'>;

/** Target, key and the instance: the entry's own, or always the same one. */
type Labels = Record<string, [target: Target, key: string, instance?: 'own' | number]>;

/*
 * The server names the module of an entry by its label, the text that the school's menu has for it.
 * Which labels open something, and the spelling of the keys, differ from one deed to another.
 */
const deeds = {
  like: {
    Reconocimientos: ['badge', 'badges_interaction_like'],
    likes_badges: ['badge', 'badges_interaction_like'],
    Bienestar: ['coffeeshop', 'coffe_shop_interaction_like', 'own'],
    Alimentación: ['coffeeshop', 'coffe_shop_interaction_like'],
    Cafetería2: ['coffeeshop', 'coffe_shop_interaction_like'],
    'Alimentación 2': ['coffeeshop', 'coffe_shop_interaction_like'],
    Galería: ['album', 'album_interaction_like'],
    Noticias: ['news', 'news_interaction_like', 'own'],
    'Noticias 2': ['news', 'news_interaction_like', 'own'],
    Clasificados: ['classified', 'news_interaction_like', 'own'],
  },
  share: {
    Noticias: ['news', 'news_interaction_shares'],
    'Noticias 2': ['news', 'news_interaction_shares'],
    'Eventos e Invitaciones': ['event', 'event_interaction_shares'],
    'Eventos e invitaciones': ['event', 'event_interaction_shares'],
    Circulares: ['circular', 'note_interaction_shares'],
    Bienestar: ['coffeeshop', 'coffe_shop_interaction_shares', 'own'],
    Alimentación: ['coffeeshop', 'coffe_shop_interaction_shares', 'own'],
    Cafetería2: ['coffeeshop', 'coffe_shop_interaction_shares', 2],
    'Alimentación 2': ['coffeeshop', 'coffe_shop_interaction_shares', 2],
    Galería: ['album', 'album_interaction_shares'],
    Clasificados: ['classified', 'news_interaction_shares'],
  },
  comment: {
    Reconocimientos: ['badge', 'badges_interaction_comment'],
    comment_badges: ['badge', 'badges_interaction_comment'],
    Noticias: ['news', 'news_interaction_comment'],
    'Noticias 2': ['news', 'news_interaction_comment'],
    Eventos: ['event', 'event_interaction_comment'],
    'Eventos e invitaciones': ['event', 'event_interaction_comment'],
    Bienestar: ['coffeeshop', 'coffee_shop_interaction_comment', 'own'],
    Alimentación: ['coffeeshop', 'coffee_shop_interaction_comment'],
    Cafetería2: ['coffeeshop', 'coffee_shop_interaction_comment'],
    'Alimentación 2': ['coffeeshop', 'coffee_shop_interaction_comment'],
    Galería: ['album', 'album_interaction_comment'],
    Clasificados: ['classified', 'news_interaction_comment'],
  },
  save: {
    News: ['news', 'news_interaction_save', 'own'],
    Noticias: ['news', 'news_interaction_save', 'own'],
    'Eventos e Invitaciones': ['event', 'event_interaction_save'],
    Eventos: ['event', 'event_interaction_save'],
    'Eventos e invitaciones': ['event', 'event_interaction_save'],
    Circulares: ['circular', 'note_interaction_save'],
    mailshot: ['circular', 'note_interaction_save'],
    Clasificados: ['classified', 'news_interaction_save', 'own'],
    Galería: ['album', 'album_interaction_save'],
    album: ['album', 'album_interaction_save'],
    Bienestar: ['coffeeshop', 'coffeeshop_interaction_save'],
    coffeeshop: ['coffeeshop', 'coffeeshop_interaction_save'],
    Alimentación: ['coffeeshop', 'coffeeshop_interaction_save'],
    Cafetería2: ['coffeeshop', 'coffeeshop_interaction_save'],
    'Alimentación 2': ['coffeeshop', 'coffeeshop_interaction_save'],
  },
} satisfies Record<string, Labels>;

interface Done {
  /** The module of what was liked, shared, commented or saved. */
  label?: string;
  id?: Id;
  seen: Id;
  instance?: ModuleInstance;
  award?: ShownAward;
}

/** What somebody's deed opens; nothing for a label that the app does not know. */
export function openingOf(
  deed: keyof typeof deeds,
  { label = '', id, seen, instance = null, award }: Done,
): Opening | undefined {
  const labels: Labels = deeds[deed];
  const found = Object.hasOwn(labels, label) ? labels[label] : undefined;
  if (!found || id === undefined) return undefined;
  const [target, key, chosen] = found;
  return {
    target,
    key,
    id,
    seen,
    ...(chosen !== undefined && { instance: chosen === 'own' ? instance : chosen }),
    ...(target === 'badge' && { award }),
  };
}
