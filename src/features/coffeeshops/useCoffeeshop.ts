import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { succeeded } from '@/core/alerts';
import { CoffeeshopPermissions } from '@/core/constants';
import type { Id } from '@/core/http';
import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';
import { useOpenItem } from '@/ui/publications/useOpenItem';
import { useMay } from '@/ui/useMay';

import * as CoffeeshopsActions from './requests';
import type { OpenCoffeeshop, StateWithCoffeeshops } from './slice';

/** The menu of a detail, and its marks. `reload_index` loads the list that opened it. */
export function useCoffeeshop(id: Id | undefined, name_plural: string, reload_index?: () => void) {
  const { getCoffeeshopsDetail, likeCoffeeShops, postInteractionSocialCoffeshops } =
    useActions(CoffeeshopsActions);
  const { item: menu, loading } = useOpenItem({
    id,
    held: useSelector((state: StateWithCoffeeshops) => state.coffeeshops.coffeeshop),
    load: getCoffeeshopsDetail,
    receiver: 'coffeeshop',
  });
  useEffect(() => {
    if (id === undefined) navigateToBack();
  }, [id]);
  return {
    menu,
    loading,
    /** Tells whether it worked. */
    like: async () => {
      if (menu.id === undefined || !succeeded(await likeCoffeeShops(menu.id), name_plural))
        return false;
      reload_index?.();
      return true;
    },
    highlight: async () => {
      if (menu.id === undefined) return;
      const answer = await postInteractionSocialCoffeshops(menu.id, 'HIGHLIGHTED');
      if (succeeded(answer, name_plural)) reload_index?.();
    },
  };
}

/** What those who may change a menu can do with it. */
export function useEditing(menu: OpenCoffeeshop) {
  const { id } = menu;
  const mayEdit = useMay(CoffeeshopPermissions.CAN_EDIT_COFFEESHOPS);
  if (!mayEdit || id === undefined) return [];
  return [
    { title: 'Editar', onPress: () => navigateTo(RouteNames.COFFEESHOPS_EDIT, { id, menu }) },
  ];
}
