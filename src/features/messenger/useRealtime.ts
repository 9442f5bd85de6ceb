import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';

import type { Id } from '@/core/server/http';
import type { CoreState } from '@/core/store/store';
import { watchRealtime } from '@/platform/realtime';

/**
 * Tells of the changes at a place of the school's realtime database, and once at the start; without
 * a place, or at a school that has no such database, nothing.
 */
export function useRealtime(place: Id | undefined, onChange: () => void) {
  const database = useSelector(({ school }: CoreState) => school.database_url);
  const school = useSelector(({ school: { id } }: CoreState) => id);
  const hear = useEffectEvent(onChange);
  useEffect(() => {
    if (!database || place === undefined) return;
    return watchRealtime(database, `/schools/${school}/${place}`, () => hear());
  }, [database, place, school]);
}
