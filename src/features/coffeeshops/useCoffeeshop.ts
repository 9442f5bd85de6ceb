import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { CoffeeshopPermissions } from '@/core/constants';
import type { Id } from '@/core/http';
import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';
import { useOpenItem } from '@/ui/publications/useOpenItem';
import { useMay } from '@/ui/useMay';

import * as CoffeeshopsActions from './requests';
import type { OpenCoffeeshop, StateWithCoffeeshops } from './slice';

/** The menu of a detail, and its marks. `reload_index` loads the list that opened it. */
export function useCoffeeshop(id: Id | undefined, reload_index?: () => void) {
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
    like: async () => {
      if (menu.id === undefined) return;
      const { status } = await likeCoffeeShops(menu.id);
      if (status === 'success') reload_index?.();
    },
    highlight: async () => {
      if (menu.id === undefined) return;
      const { status } = await postInteractionSocialCoffeshops(menu.id, 'HIGHLIGHTED');
      if (status === 'success') reload_index?.();
    },
  };
}

/** What those who may change the open menu can do with it. */
export function useEditing({ id }: OpenCoffeeshop) {
  const mayEdit = useMay(CoffeeshopPermissions.CAN_EDIT_COFFEESHOPS);
  if (!mayEdit || id === undefined) return [];
  return [{ title: 'Editar', onPress: () => navigateTo(RouteNames.COFFEESHOPS_EDIT, { id }) }];
}
