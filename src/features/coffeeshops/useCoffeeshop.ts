/*
 * Loads one menu for a detail screen and hands out its two marks. The id, the menu held in the
 * store and the loader go into `useOpenItem`, and what it gives back becomes `menu`, `loading` and
 * the two actions.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { navigateToBack } from '@/core/navigation';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useOpenItem } from '@/ui/publications/useOpenItem';

import * as CoffeeshopsActions from './requests';
import type { StateWithCoffeeshops } from './slice';

/** The menu of a detail, and its marks. `reload_index` loads the list that opened it. */
export function useCoffeeshop(id: Id | undefined, name_plural: string, reload_index?: () => void) {
  const { getCoffeeshopsDetail, likeCoffeeShops, postInteractionSocialCoffeshops } =
    useActions(CoffeeshopsActions);
  const { item, loading, mark } = useOpenItem({
    id,
    held: useSelector((state: StateWithCoffeeshops) => state.coffeeshops.coffeeshop),
    load: getCoffeeshopsDetail,
    receiver: 'coffeeshop',
    name_plural,
    onMarked: reload_index,
  });
  useEffect(() => {
    // A missing id leaves nothing to open, so the user is taken back; the effect runs again when
    // the id changes.
    if (id === undefined) navigateToBack();
  }, [id]);
  return {
    menu: item,
    loading,
    like: () => mark(likeCoffeeShops),
    highlight: () => mark((marked) => postInteractionSocialCoffeshops(marked, 'HIGHLIGHTED')),
  };
}
