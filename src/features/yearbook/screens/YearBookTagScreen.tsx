import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { TaggingPage } from '@/ui/media/TaggingPage';

/** Looks people up for a photo; the school's server does not keep them for yearbooks. */
export function YearBookTagScreen() {
  const { media } = useParams(RouteNames.YEARBOOK_ADD_MEDIA_TAG);
  return (
    <TaggingPage
      source={media}
      tags={[]}
      onChange={() => {}}
      onDone={navigateToBack}
      onBack={navigateToBack}
    />
  );
}
