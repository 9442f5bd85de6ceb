import { dataOf, listOf, recordOf, type Take } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id, PageEnvelope } from '@/core/server/http';
import { lookUp } from '@/core/server/request';
import type { TopicLikers } from '@/ui/comments/TopicLikes';

const { STATE } = APIRoutes;

/** Somebody with a birthday or a work anniversary. */
export interface Celebrant {
  id: Id;
  first_name?: string;
  last_name?: string;
  bio?: string;
  profile?: { avatar?: string | null; birth_date?: string | null; bio?: string };
  date_admission?: string | null;
  /** The years at the school that an anniversary counts. */
  year_count?: number;
}

interface CelebrantsPage extends PageEnvelope<Celebrant> {
  /** What the server calls the month that was asked for. */
  Month?: string;
}

const REFUSALS: unknown[] = [0, false, '0', ''];

const isRefused = (answer: unknown) =>
  REFUSALS.includes(recordOf<{ status?: unknown }>(answer)?.status);

const celebrantsOf: Take<CelebrantsPage> = (answer) => {
  const page = dataOf(recordOf<Partial<CelebrantsPage>>)(answer);
  const results = listOf<Celebrant>(page?.results ?? []);
  return page && results && { count: 0, pageCurrent: 1, hasNextPage: false, ...page, results };
};

const accepted: Take<CelebrantsPage> = (answer) =>
  isRefused(answer) ? undefined : celebrantsOf(answer);

const nobody: CelebrantsPage = { results: [], count: 0, pageCurrent: 1, hasNextPage: false };

/** Who celebrates today; the server refuses the question on a day on which nobody does. */
export const getToday = (path: string) =>
  lookUp(`${STATE}${path}`, {
    take: (answer) => (isRefused(answer) ? nobody : celebrantsOf(answer)),
  });

interface Question {
  path: string;
  /** The server's list counts whatever status stands beside it. */
  anyStatus?: boolean;
}

export const getCelebrants = ({ path, anyStatus }: Question, page: number, signal: AbortSignal) =>
  lookUp(`${STATE}${path}?page=${page}`, { take: anyStatus ? celebrantsOf : accepted, signal });

interface Likes extends TopicLikers {
  user_birth_date?: Celebrant[];
  user_aniversary?: Celebrant[];
  year_count?: number;
}

/** Somebody's celebration, and who likes it; the server gives both as the likes. */
export const getCelebration = (like: 'birth_date_like' | 'aniversary_like', id: Id) =>
  lookUp(`${STATE}${like}/${id}/`, {
    take: (answer) => {
      const found = listOf<Likes>(answer);
      if (!found) return undefined;
      const { user_birth_date, user_aniversary, year_count, ...likers } = found[0] ?? {};
      const person = (user_birth_date ?? user_aniversary)?.[0];
      return {
        likers,
        person: person && { ...person, year_count: year_count ?? person.year_count },
      };
    },
  });
