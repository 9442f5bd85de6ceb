/*
 * Turns an entry of what another member did into a tile: a picture or initials, a sentence in
 * parts, and what a tap opens. tileOf picks the describer by the entry's model. For likes,
 * comments and shares a helper first finds the content and the label of its module, and openingOf
 * looks that label up in the table of the deed. Labels must therefore be spelled as in that table,
 * or the tile opens nothing.
 */
import { fullName, initials } from '@/core/person';
import type { Id } from '@/core/server/http';
import { nobodysPicture } from '@/ui/base/CachedImage';

import type { Content, EntryOf, GrantedAward, Kind, Member } from './activity';
import { type Opening, openingOf, type ShownAward } from './openings';

/** A part of a sentence: plain text, or the name of somebody or of something. */
export type Part = string | { person: string } | { content: string };

interface Tile {
  /** Its address, or one of the app's own; without one the initials stand there. */
  picture?: string | number | null;
  /**
   * Empty when there is no person, or when a picture is sure to be there.
   */
  initials: string;
  /**
   * The parts follow one another without added spaces, so the plain texts bring their own.
   */
  sentence: Part[];
  /** Nothing for a module that the app does not know. */
  opening?: Opening;
}

/**
 * Begins with a space because it follows straight after a name or title.
 */
const MORE = ' clic aquí para ver más información.';

const named = (person?: Member) => ({ person: fullName(person) });
/**
 * Reads title alone, so content that has a name instead must be given a title first, as album
 * does.
 */
const titled = (content?: Content) => ({ content: content?.title ?? '' });

const picturing = (person?: Member) => ({
  picture: person?.profile?.avatar,
  initials: person ? initials(person) : '',
});

/** "el reconocimiento", in the school's words. */
const awardWords = ({ menu = [] }: GrantedAward) =>
  `${menu[0]?.complement_title ?? ''} ${menu[0]?.singular_title ?? ''}`.trim();

/**
 * The spread comes first so that the id of the grant replaces one that the badge itself may carry.
 * Number turns an id such as "12" into 12. Without an id there is no award to show.
 */
const awardOf = (
  { badge, created_badge }: GrantedAward,
  userbadge_id?: Id,
): ShownAward | undefined =>
  userbadge_id === undefined
    ? undefined
    : { ...badge, userbadge_id: Number(userbadge_id), created_badge };

/** What an entry is about, with the label of its module. */
interface Subject {
  /**
   * Left out when nothing was found; a like then gets no tile, while a comment or share keeps its
   * sentence with an empty title.
   */
  content?: Content;
  label?: string;
  award?: ShownAward;
}

/**
 * Copies the name into title for the sentence and leaves the entry itself unchanged.
 */
const album = (content: Content): Subject => ({
  content: { ...content, title: content.name },
  label: 'Galería',
});

/** Tells classifieds from news, which the server keeps together. */
type LabelOfNews = (menu?: string) => string;

/**
 * The first content present wins: news, menu, album, then the first grant in pk.
 */
function likedIn(entry: EntryOf<'likes'>, labelOfNews: LabelOfNews): Subject {
  if (entry.new) return { content: entry.new, label: labelOfNews(entry.menu) };
  if (entry.coffeeshop) return { content: entry.coffeeshop, label: 'Bienestar' };
  if (entry.album) return album(entry.album);
  const [granted] = entry.pk ?? [];
  // No content makes the describer return undefined, which fits the entries that isOrphan picks
  // out.
  if (!granted) return {};
  const { badge, userbadge_id } = granted;
  // The id is that of the grant, not of the kind of award, and the label is whatever menu the
  // entry names.
  return {
    content: { id: userbadge_id, title: badge?.name },
    label: entry.menu,
    award: awardOf(granted, userbadge_id),
  };
}

function commentedIn(entry: EntryOf<'comment'>, labelOfNews: LabelOfNews): Subject {
  if (entry.news) return { content: entry.news, label: labelOfNews(entry.menu) };
  // The comment table knows 'Eventos' but the share table does not; there the same module is
  // 'Eventos e Invitaciones'.
  if (entry.event) return { content: entry.event, label: 'Eventos' };
  if (entry.album) return album(entry.album);
  return { content: entry.coffee_shop, label: entry.menu };
}

function sharedIn(entry: EntryOf<'share'>, labelOfNews: LabelOfNews): Subject {
  if (entry.new) return { content: entry.new, label: labelOfNews(entry.menu) };
  if (entry.event) return { content: entry.event, label: 'Eventos e Invitaciones' };
  if (entry.coffeeshop) return { content: entry.coffeeshop, label: 'Bienestar' };
  if (entry.album) return album(entry.album);
  // With neither a note nor other content the id is undefined, so openingOf gives nothing whatever
  // the menu says.
  return { content: entry.note, label: entry.note ? 'Circulares' : entry.menu };
}

/**
 * Builds its opening without openingOf, as no label is involved; the key passed in keeps the two
 * kinds apart when they are reported as seen.
 */
const classified = (
  { id, created_by }: EntryOf<'Clasificados' | 'Clasificados2'>,
  key: string,
) => ({
  ...picturing(created_by),
  sentence: [named(created_by), ' ha publicado un clasificado, clic aquí ver de que se trata.'],
  opening: { target: 'classified', key, id, seen: id } as const,
});

type Describe<Each extends Kind> = (
  entry: EntryOf<Each>,
  labelOfNews: LabelOfNews,
) => Tile | undefined;

/**
 * The mapped type asks for a describer for each Kind, so a new kind does not compile until it has
 * one here.
 */
const describe: { [Each in Kind]: Describe<Each> } = {
  // Without a grant the sentence has an empty name and the id is undefined, so the tile stays but
  // opens nothing.
  like: ({ id: seen, interactor, pk: [granted] = [], menu: label }) => ({
    ...picturing(interactor),
    sentence: [
      'A ',
      named(interactor),
      ' le gustó el contenido ',
      granted?.badge?.name ?? '',
      MORE,
    ],
    opening: openingOf('like', {
      label,
      id: granted?.badge?.id,
      seen,
      award: granted && awardOf(granted, granted.userbadge_id),
    }),
  }),
  likes: (entry, labelOfNews) => {
    const { content, label, award } = likedIn(entry, labelOfNews);
    if (!content) return undefined;
    const { id: seen, user, interactor } = entry;
    // Set after picturing and replaces its picture. For an award without a user it is the
    // interactor's cover image, otherwise the user's avatar; with neither user nor award it is
    // undefined, and the interactor's initials remain.
    const picture = award && !user ? interactor?.profile?.cover_image : user?.profile?.avatar;
    return {
      ...picturing(user ?? interactor),
      picture,
      sentence: ['A ', named(user ?? interactor), ' le gustó el contenido ', titled(content), MORE],
      opening: openingOf('like', { ...content, label, seen, award }),
    };
  },
  // What is reported as seen is pk when there is one: with id 5 and pk 9 the server hears 9.
  comment: (entry, labelOfNews) => {
    const { content, label } = commentedIn(entry, labelOfNews);
    return {
      ...picturing(entry.created_by),
      sentence: [named(entry.created_by), ' comentó el contenido ', titled(content), MORE],
      opening: openingOf('comment', { ...content, label, seen: entry.pk ?? entry.id }),
    };
  },
  estados: ({ id, user }) => ({
    ...picturing(user),
    sentence: [
      named(user),
      ' actualizó el estado de su perfil clic aquí para comentar y darle like.',
    ],
    opening: { target: 'status', key: 'perfil_status', id, seen: id },
  }),
  Clasificados: (entry) => classified(entry, 'news_workoffers1'),
  Clasificados2: (entry) => classified(entry, 'news_workoffers2'),
  badges: (entry) => {
    const { user, badge, userbadge_id: id, created_badge = [], created_by } = entry;
    // The first grant in created_badge names the granter; the entry's own created_by counts only
    // when that list is empty or missing.
    const granter = created_badge.length ? created_badge[0]!.created_by : created_by;
    // Without a userbadge_id this is undefined, and the tile then has no opening.
    const award = awardOf(entry, id);
    return {
      ...picturing(user),
      picture: user?.profile?.avatar || user?.profile?.cover_image,
      sentence: [
        named(granter ?? undefined),
        ` le ha otorgado ${awardWords(entry)} de `,
        { content: badge?.name ?? '' },
        ' a ',
        named(user),
      ],
      opening: award && {
        target: 'badge',
        key: 'user_badges',
        id: award.userbadge_id,
        seen: award.userbadge_id,
        award,
      },
    };
  },
  likes_badges: ({ id: seen, user, user_badge: granted = {} }) => {
    // The id on the badge goes before that on the grant: 7 and 3 give 7. If both are missing, the
    // tile opens nothing.
    const id = granted.badge?.userbadge_id ?? granted.userbadge_id;
    return {
      ...picturing(user),
      sentence: [
        'A ',
        named(user),
        ` le gustó ${awardWords(granted)} otorgado a `,
        named(granted.user),
        ', clic para ver a quien más le gusto.',
      ],
      opening: openingOf('like', { label: 'likes_badges', id, seen, award: awardOf(granted, id) }),
    };
  },
  share: (entry, labelOfNews) => {
    const { content, label } = sharedIn(entry, labelOfNews);
    return {
      ...picturing(entry.user_sharing),
      sentence: [named(entry.user_sharing), ' compartió el contenido ', titled(content), MORE],
      opening: openingOf('share', { ...content, label, seen: entry.id }),
    };
  },
  // A missing or empty pk becomes an empty grant, so the sentence is still built, but without an
  // id there is no opening.
  comment_badges: ({ id: seen, comment_user, pk: [granted = {}] = [] }) => {
    const { userbadge_id: id, user } = granted;
    return {
      ...picturing(comment_user),
      sentence: [
        named(comment_user),
        ` comentó ${awardWords(granted)} otorgado a `,
        named(user),
        ', clic para ver más información.',
      ],
      opening: openingOf('comment', {
        label: 'comment_badges',
        id,
        seen,
        award: awardOf(granted, id),
      }),
    };
  },
  save: ({ id: seen, interactor, user, pk: [saved] = [], menu }) => {
    // Here the interactor goes before the user, the reverse of the order for likes. An empty
    // avatar also falls back to nobodysPicture, so initials are not needed.
    const person = interactor ?? user;
    return {
      initials: '',
      picture: person?.profile?.avatar || nobodysPicture,
      sentence: [
        named(person),
        ' guardó el contenido ',
        { content: saved?.name ?? saved?.title ?? '' },
        MORE,
      ],
      opening: openingOf('save', { ...saved, label: saved?.model ?? menu, seen }),
    };
  },
};

/** How an entry is shown. `offers` is what the school's menu calls the classifieds. */
export function tileOf<Each extends Kind>(entry: EntryOf<Each>, offers?: string) {
  // The check for undefined matters: with no offers and no menu the two would be equal, and news
  // would be labelled as classifieds.
  const labelOfNews: LabelOfNews = (menu) =>
    offers !== undefined && menu === offers ? 'Clasificados' : 'Noticias';
  // The cast is needed because TypeScript does not link the describer found by model to the
  // entry's type. A model without a describer would throw here; rowsOf passes on only the kinds it
  // lists.
  return (describe[entry.model] as Describe<Each>)(entry, labelOfNews);
}
