/*
 * Sends a saved item to the detail screen of its own kind, under routes that belong to the
 * favorites. The model decides the route and the parameter names. Two models need something in the
 * store first, which is why this is a step with dispatch and not a plain function.
 */
import { navigateTo } from '@/core/navigation';
import { previewAddItems } from '@/core/navigation/openings';
import { RouteNames as R } from '@/core/navigation/routeNames';
import { instanceNumber } from '@/core/session/instances';
import { setCoffeeshopInstance } from '@/core/session/requests';
import type { Step } from '@/core/store/store';

import type { Favorite } from './requests';

/** Opens the detail of what the user has saved, over the list. */
export const openFavorite =
  (item: Favorite): Step<void> =>
  (dispatch) => {
    const { id } = item;
    switch (item.model) {
      case 'album':
        return navigateTo(R.FAVORITES_GALLERY_ALBUM_INTERNAL, { id });
      case 'media':
        // The preview shows items from the store, so this one is added before navigating, as a
        // list of one; item_key 0 is its position there.
        dispatch(previewAddItems(id, [item]));
        return navigateTo(R.FAVORITES_GALLERY_PREVIEW, { id, item_key: 0 });
      case 'news':
        return navigateTo(R.FAVORITES_NEWS_DETAIL, { new_id: id });
      case 'mailshot':
        return navigateTo(R.FAVORITES_MAILSHOTS_DETAIL, { id });
      case 'note':
        return navigateTo(R.FAVORITES_NOTES_DETAIL, { id });
      case 'coffeeshop':
        // The instance is set before the screen opens, so that the detail works with the menu that
        // the item came from.
        dispatch(setCoffeeshopInstance(instanceNumber(item.instance)));
        return navigateTo(R.FAVORITES_COFFEESHOP_DETAIL, { id });
    }
  };
