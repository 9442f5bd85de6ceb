import { useState } from 'react';
import { useStore } from 'react-redux';

import { navigateToBack, useParams } from '@/core/navigation';
import { personalLink } from '@/core/navigation/personalLink';
import { RouteNames } from '@/core/navigation/routeNames';
import type { CoreState } from '@/core/store/store';
import { LinkCard } from '@/ui/frame/LinkCard';

/** A web page that the school has put into the menus. */
export function ExternalLinkScreen() {
  const { url_link, title } = useParams(RouteNames.EXTERNAL_LINK);
  const { getState } = useStore<CoreState>();
  // The page stays as it was opened, also when the menus or the profile load anew.
  const [{ address, heading }] = useState(() => {
    const { user, menu_availables } = getState();
    const item = menu_availables.find(({ route }) => route === RouteNames.EXTERNAL_LINK);
    return { address: personalLink(url_link, user.profile), heading: title || item?.title || '' };
  });
  return <LinkCard title={heading} address={address} onPressLeft={navigateToBack} />;
}
