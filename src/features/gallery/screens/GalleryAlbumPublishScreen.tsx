import { succeeded } from '@/core/alerts';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { PublishStep } from '@/ui/publishing/PublishStep';
import { useSchedule } from '@/ui/publishing/useSchedule';
import { useSending } from '@/ui/publishing/useSending';

import * as GalleryActions from '../requests';

/** Creates an album, which appears at once or when its author wants, and leads to its photos. */
export function GalleryAlbumPublishScreen() {
  const { form } = useParams(RouteNames.GALLERY_CREATE_ALBUM_PUBLISH);
  const isStillHere = useStillHere();
  const { postGalleryAlbumCreate } = useActions(GalleryActions);
  const backToBoard = useBackToBoard();
  const schedule = useSchedule();

  const sending = useSending(async (signal) => {
    const record = { ...form, ...schedule.datedValues };
    const answer = await postGalleryAlbumCreate(record, signal);
    if (!succeeded(answer, 'Nuevo Álbum')) return;
    const stays = isStillHere();
    // Whoever came back to the form would create the album a second time.
    backToBoard();
    if (stays)
      navigateTo(RouteNames.GALLERY_CREATE_ALBUM_MEDIA, {
        album_id: answer.data.id,
        navigate_init: true,
      });
  });

  return <PublishStep schedule={schedule} picksFromNow sending={sending} />;
}
