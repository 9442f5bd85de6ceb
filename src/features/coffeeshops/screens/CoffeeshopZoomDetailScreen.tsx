import { navigateToBack, useParams } from '@/core/navigation';
import type { ModuleDisplayName } from '@/core/school/types';
import { useActions } from '@/core/store/actions';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { noNames } from '@/ui/hooks/useModuleNames';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationBody } from '@/ui/publications/PublicationBody';

import * as CoffeeshopsActions from '../requests';
import type { OpenCoffeeshop } from '../slice';
import { useEditOptions } from '../useEditOptions';

interface Opened {
  title: ModuleDisplayName;
  /** The menu of the detail below; the store can hold another one by now. */
  menu: OpenCoffeeshop;
}

/** The text of a menu alone. */
export function CoffeeshopZoomDetailScreen() {
  const { title: names = noNames, menu = {} } = useParams<Opened>();
  const options = useEditOptions(menu);

  const { getHomeRecent, getCoffeeshops } = useActions(CoffeeshopsActions);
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
