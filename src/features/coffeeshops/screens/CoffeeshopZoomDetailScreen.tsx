/*
 * Shows the body of one menu with the same edit options as the detail. The menu comes with the
 * route's parameters and not from the store, so another menu loaded there meanwhile doesn't change
 * this page.
 */
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationBody } from '@/ui/publications/PublicationBody';

import * as CoffeeshopsActions from '../requests';
import { useEditOptions } from '../useEditOptions';

/** The text of a menu alone. */
export function CoffeeshopZoomDetailScreen() {
  const { title: names, menu } = useParams(RouteNames.COFFEESHOPS_ZOOM_DETAIL);
  const options = useEditOptions(menu);

  const { getHomeRecent, getCoffeeshops } = useActions(CoffeeshopsActions);
  // Asks for the same two lists as the detail, without waiting for them. There is no reload_index
  // here, because the detail below keeps it and calls it when it is left itself.
  const goBack = () => {
    void getHomeRecent();
    void getCoffeeshops();
    navigateToBack();
  };
  useHardwareBack(goBack);

  return (
    <DetailPage title={names.name_plural} onBack={goBack} options={options}>
      <PublicationBody fills ownFonts item={menu} />
    </DetailPage>
  );
}
