/*
 * Shows the address from the route in a `LinkCard`, with an empty title when no name is given.
 */
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { LinkCard } from '@/ui/frame/LinkCard';

export function LinkDetailScreen() {
  const { url_link, name = '' } = useParams(RouteNames.LINKS_DETAIL);
  return <LinkCard title={name} address={url_link} onPressLeft={navigateToBack} />;
}
