/*
 * Answers birthdays and work anniversaries: who celebrates today, in the last seven days or in a
 * given month, with likes and comments for each. Both kinds behave alike, so answersOf builds the
 * same set of paths twice from the words and the date in kinds. celebrants does the choosing,
 * sorting and paging, and sent shapes each person. Likes and comments hang on a key made by
 * itemOf, one per kind and person, which does not include the year.
 */
import type { Profile } from '../../people/people.ts';
import { personOf, removeThread, toggleLike } from '../../tools/content.ts';
import type { Conversation } from '../../tools/conversations.ts';
import { day } from '../../tools/days.ts';
import {
  type Answers,
  type Ask,
  deleted,
  found,
  headquarter,
  json,
  page,
  token,
} from '../../tools/table.ts';
import {
  commentPage,
  isLiked,
  likersPage,
  likesBeside,
  postComment,
} from '../../tools/timeline.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/timeline/';
/**
 * People on one page of celebrants.
 */
const PAGE = 3;
const WEEK = 7;

/**
 * The order gives the month's number, as index + 1 is compared with the month of the date. The
 * first word becomes part of a path and has to stay as the app asks for it, "junary" included; the
 * second goes out as Month.
 */
const MONTHS = [
  ['junary', 'Enero'],
  ['february', 'Febrero'],
  ['march', 'Marzo'],
  ['april', 'Abril'],
  ['may', 'Mayo'],
  ['june', 'Junio'],
  ['july', 'Julio'],
  ['august', 'Agosto'],
  ['september', 'Septiembre'],
  ['october', 'Octubre'],
  ['november', 'Noviembre'],
  ['december', 'Diciembre'],
] as const;

/** The two kinds of celebrations, with the words that name them in paths and bodies. */
const kinds = [
  {
    word: 'birth_date',
    key: 'user_birthday',
    people: 'user_birth_date',
    today: 'user_birth_date_now',
    passed: 'date_seven_year',
    month: 'user_birth_date',
    // The birth date lies in the inner profile, unlike the date of admission, which lies on the
    // person itself.
    dateOf: ({ profile }: Profile) => profile.birth_date,
  },
  {
    word: 'aniversary',
    key: 'user_aniversary',
    people: 'user_aniversary',
    today: 'aniversary_current',
    passed: 'date_seven_days_aniversary',
    month: 'aniversary',
    // May be empty for somebody; celebrants then leaves them out.
    dateOf: ({ date_admission }: Profile) => date_admission,
  },
];

type Kind = (typeof kinds)[number];

/**
 * Subtracts calendar years and ignores month and day: somebody admitted on 2019-11-20 counts 6
 * from the first day of 2025.
 */
const yearsSince = (date: string) => Number(day().slice(0, 4)) - Number(date.slice(0, 4));

/**
 * year_count is reckoned from the date of admission for both kinds, and is left out when there is
 * none. The inner profile is cut to avatar and birth date.
 */
function sent(ask: Ask, person: Profile) {
  const { id, bio, date_admission, profile } = person;
  return {
    ...personOf(ask.school, id),
    bio,
    profile: { avatar: profile.avatar, birth_date: profile.birth_date },
    date_admission,
    ...(date_admission && { year_count: yearsSince(date_admission) }),
  };
}

/** A page of those who celebrate on a day that counts, which is given as "MM-DD". */
function celebrants(ask: Ask, { dateOf }: Kind, counts: (monthAndDay: string) => boolean) {
  // People without the date are dropped first, since the slice after it needs a text. Cutting five
  // characters turns "1985-03-09" into "03-09", so the year plays no part in choosing or in
  // sorting. The sort comes before paging, so that the order runs on from page to page.
  const people = ask.school.accounts
    .map(({ profile }) => profile)
    .filter((person) => dateOf(person) && counts(dateOf(person).slice(5)))
    .sort((one, other) => dateOf(one).slice(5).localeCompare(dateOf(other).slice(5)));
  const { results, ...rest } = page(people, ask.query, PAGE);
  return { ...rest, results: results.map((person) => sent(ask, person)) };
}

function answersOf(kind: Kind): Answers {
  const { word, key, people, today, passed, month } = kind;
  // The one place where the key for likes and comments is made; every answer below uses it, so
  // they all meet on the same item. For birthdays, 109 gives a key ending in "birth_date/109/", as
  // in the conversations further down.
  const itemOf = (id: unknown) => `${base}${word}/${id}/`;
  // Runs from yesterday back to seven days ago and leaves today out, which has its own path. On 10
  // March it gives "03-09" down to "03-03". Being a function, it is worked out at each request and
  // moves on with the date.
  const lastDays = () => Array.from({ length: WEEK }, (_, index) => day(-1 - index).slice(5));
  return {
    [`GET ${base}${today}/?page?`]: headquarter((ask) => ({
      data: celebrants(ask, kind, (date) => date === day().slice(5)),
    })),
    [`GET ${base}${passed}/?page`]: headquarter((ask) => ({
      data: celebrants(ask, kind, (date) => lastDays().includes(date)),
    })),
    ...Object.fromEntries(
      MONTHS.map(([name, Month], index) => [
        `GET ${base}${month}_${name}/?page`,
        headquarter((ask) => ({
          data: {
            ...celebrants(ask, kind, (date) => Number(date.slice(0, 2)) === index + 1),
            Month,
          },
        })),
      ]),
    ),
    [`GET ${base}${word}_like/:id/`]: headquarter((ask) => {
      // Looked up among the profiles, whose ids are the ones used in the paths; the accounts
      // around them are not searched.
      const person = sent(
        ask,
        found(
          ask.school.accounts.map(({ profile }) => profile),
          ask.params.id,
        ),
      );
      // The reply is a list with a single entry, and the person in it is again wrapped in a list.
      // year_count is repeated beside the likes and is undefined without a date of admission.
      return [
        {
          ...likesBeside(ask, itemOf(ask.params.id)),
          [people]: [person],
          year_count: person.year_count,
        },
      ];
    }),
    [`GET ${base}:id/${word}_like_current/`]: headquarter((ask) => ({
      status: isLiked(ask, itemOf(ask.params.id)),
    })),
    [`POST ${base}${word}_like/`]: headquarter(json(key), (ask) => {
      // The person's id comes in the body under the kind's own key, user_birthday or
      // user_aniversary. The same request both likes and takes the like back.
      toggleLike(ask, itemOf(ask.json[key]));
      return { status: 'success' };
    }),
    [`GET ${base}:id/${word}_like_detail/?page?`]: token((ask) =>
      likersPage(ask, itemOf(ask.params.id)),
    ),
    [`GET ${base}${word}_comment/:id/?page`]: headquarter((ask) =>
      commentPage(ask, itemOf(ask.params.id)),
    ),
    [`POST ${base}${word}_comment/`]: headquarter(json('comment', key, 'parent_comment?'), (ask) =>
      postComment(ask, itemOf(ask.json[key])),
    ),
    [`DELETE ${base}${word}_comment/:comment/`]: token(json(), ({ school, params }) => {
      // The comment is sought by its id alone, so the person celebrated is not needed in the path.
      removeThread(school, found(school.comments, params.comment).id);
      return deleted;
    }),
  };
}

/**
 * Merges the two sets into one table. The words of the kinds keep their paths apart, so neither
 * overwrites an answer of the other; a new kind needs words of its own for the same reason.
 */
export const answers: Answers = Object.assign({}, ...kinds.map(answersOf));

/** Camilo's birthday; people are numbered in the order in which the school knows them. */
export const conversations: Conversation[] = [
  {
    item: `${base}birth_date/109/`,
    comments: [
      ['beatriz.nunez', '¡Feliz cumpleaños, profe!'],
      ['camilo.ortiz', 'Mil gracias', 0],
      ['estudiante', 'Que lo pase muy bien.'],
      ['felipe.arango', '¿Habrá torta?'],
    ],
    likes: ['beatriz.nunez', 'felipe.arango', 'estudiante', 'gloria.henao'],
  },
];
