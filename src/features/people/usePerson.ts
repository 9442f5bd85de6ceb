/*
 * Loads a member and then that member's awards, unless the page was opened with the member already
 * given. The id for the awards comes from the person, so with only a user_id the second question
 * waits for the first answer. Both questions go through reported, which raises an alert on a
 * failure and still hands the outcome on to useAnswer.
 */
import { useCallback } from 'react';

import { showAlert } from '@/core/alerts';
import type { ParamsOf } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { nothingAsked, useAnswer } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useMounted } from '@/ui/hooks/useMounted';
import { useStable } from '@/ui/hooks/useStable';

import * as PeopleActions from './requests';

type PersonParams = ParamsOf<typeof RouteNames.DIRECTORY_DETAIL>;

/** A member of the school with the awards, and what the school calls the two. */
export function usePerson({ user, user_id }: PersonParams) {
  const { getPerson, getUserBadges } = useActions(PeopleActions);
  const { name_plural: title } = useModuleNames(RouteNames.DIRECTORY);
  const awardNames = useModuleNames(RouteNames.AWARDS);

  const mounted = useMounted();
  const report = useStable(() => {
    // Until the names have come the usual text does.
    const name = awardNames.name_singular.toLowerCase();
    // An answer can come after the page has gone, and then no alert is raised.
    if (mounted.current) showAlert(title, name ? `Error al cargar ${name}` : undefined);
  });
  const reported = useCallback(
    async <Body>(question: Promise<Outcome<Body>>) => {
      const answer = await question;
      if (answer.status !== 'success') report();
      return answer;
    },
    [report],
  );

  const askPerson = useCallback(
    () => reported(getPerson(user_id!)),
    [getPerson, reported, user_id],
  );
  // A given user wins even when a user_id came too, and nothing is asked about the person then.
  const asked = useAnswer(user || user_id === undefined ? nothingAsked : askPerson);
  const person = user ?? asked.data;
  const id = person?.user_id;
  const askAwards = useCallback(() => reported(getUserBadges(id!)), [getUserBadges, id, reported]);
  const { data: awards = [], reload } = useAnswer(id === undefined ? nothingAsked : askAwards);

  return {
    person,
    loading: asked.loading && !person,
    failed: asked.failed && !person,
    retry: asked.reload,
    awards,
    // Without a person there is no id, so there would be no awards to ask for.
    reloadAwards: async () => {
      if (person) await reload();
    },
    title,
    awardsTitle: awardNames.name_plural,
  };
}
