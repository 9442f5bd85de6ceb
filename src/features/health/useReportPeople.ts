import { useActions } from '@/core/store/actions';
import { ownKey } from '@/core/store/lists';
import { useAskAnew } from '@/ui/hooks/useAskAnew';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { type AskPage, SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';

import * as HealthActions from './requests';
import type { HealthReportPerson } from './requests';

/** The people of a report, searched by name; `filters` narrow the list. */
export function useReportPeople(filters: string) {
  const { getReportPeople } = useActions(HealthActions);
  const ask: AskPage<HealthReportPerson> = async (search, page, signal) =>
    (await getReportPeople(search, filters, page, signal)).data;
  const pages = usePages(ask, { wait: SEARCH_PAUSE, autoload: true });
  useAskAnew(filters, pages.loadFirst);
  useNewDay(pages.loadFirst);
  return pages;
}

/** The lists need not tell anybody's id, nor have his identification, and names can be the same. */
export const keyOfPerson = (person: HealthReportPerson) =>
  String(person.id ?? (person.identification_id || ownKey(person)));
