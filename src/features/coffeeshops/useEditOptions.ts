/*
 * Offers one edit action for an open menu, or an empty list when the permission or the id is
 * missing.
 */
import { CoffeeshopPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useMay } from '@/ui/hooks/useMay';

import type { OpenCoffeeshop } from './slice';

/** What the user may do to change a menu. */
export function useEditOptions(menu: OpenCoffeeshop) {
  const { id } = menu;
  const mayEdit = useMay(CoffeeshopPermissions.CAN_EDIT_COFFEESHOPS);
  if (!mayEdit || id === undefined) return [];
  return [
    {
      title: 'Editar',
      // The id goes in again after the spread because the check above has narrowed it to a defined
      // value.
      onPress: () => navigateTo(RouteNames.COFFEESHOPS_EDIT, { id, menu: { ...menu, id } }),
    },
  ];
}
