import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';

import { useHardwareBack } from '../hooks/useHardwareBack';
import { useStable } from '../hooks/useStable';

const nothing: Id[] = [];

/** What the user ticks in a list, for another screen that shows the same items. */
export function useTicked(key: string) {
  const entry = useSelector(({ selector }: CoreState) =>
    selector.find(({ screen }) => screen === key),
  );
  const { selecting, selected } = entry ?? { selecting: false, selected: nothing };
  const { toggleSelected } = useActions();
  const toggle = useStable((id: Id) => toggleSelected(key, id));
  return { selecting, selected, toggle };
}

/** What the user ticks in a list. The store keeps it under the list's key. */
export function useSelection(key: string) {
  const { selecting, selected, toggle } = useTicked(key);
  const { configSelector } = useActions();
  const stop = useStable(() => configSelector(key, false));
  // The store can still hold an earlier choice.
  useEffect(() => stop(), [stop]);
  useHardwareBack(selecting ? stop : undefined);

  return {
    selecting,
    selected,
    stop,
    toggle,
    /** For a long press on an item: begins with it, or ends the choice that is under way. */
    begin: useStable((id: Id) => {
      configSelector(key, !selecting);
      if (!selecting) toggle(id);
    }),
  };
}
