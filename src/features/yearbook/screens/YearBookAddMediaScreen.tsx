/*
 * Lets the user pick photos and videos for a yearbook, describe or tag them, and send them. Picked
 * files go straight to the store, and the list on the page is read back from there, so the screen
 * holds no copy of its own. Each change to a file names it by its key.
 */
import { emit } from '@/core/announcements';
import { AppConstants } from '@/core/constants';
import { waitingFor } from '@/core/media/waiting';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { GLOBAL_STRS } from '@/core/strings';
import { type MediaFile, pickMedia } from '@/platform/gallery';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useBusy } from '@/ui/hooks/useBusy';
import { AddTile, tellUndrawable } from '@/ui/media/NewMediaTile';
import { MOST } from '@/ui/media/useMediaCapture';
import { AddMediaPage } from '@/ui/publishing/AddMediaPage';
import { usePick } from '@/ui/publishing/usePick';

import * as YearbookActions from '../requests';
import { useWaitingFiles } from '../useWaitingFiles';

const { YEARBOOK, YEARBOOK_ADD_MEDIA, YEARBOOK_ADD_MEDIA_TAG } = RouteNames;

const TITLE = 'Anuario';

const { width, height } = AppConstants.IMAGE_DEFAULT_SIZE;

const askForMedia = () =>
  pickMedia({ onlyPictures: false, most: MOST }, { box: { width, height }, quality: 1 });

/** Adds photos and videos to a yearbook. */
export function YearBookAddMediaScreen() {
  const { album_id } = useParams(YEARBOOK_ADD_MEDIA);
  // The store can hold files that wait for other yearbooks too; only those for this one are shown
  // and sent.
  const files = waitingFor(useWaitingFiles(), album_id);
  const {
    postYearbookAlbumAddMediaExecute,
    setYearbooksMediaAdd,
    yearbookMediaUpdateDescription,
    yearbookMediaRemove,
  } = useActions(YearbookActions);
  const backToBoard = useBackToBoard();

  // The user is told about files that cannot be drawn, but they are added like the rest. Each is
  // stored with the album's id, by which the list above finds it.
  const pick = usePick(askForMedia, (added: MediaFile[]) => {
    tellUndrawable(added, TITLE);
    added.forEach((media) => setYearbooksMediaAdd(media, album_id));
  });
  // While the picking goes on, the tile is disabled and the page is told to wait, so a second
  // picking cannot be started from it.
  const [picking, startPicking] = useBusy(pick);

  // Both ways out pass through here, so the board hears of a change even when the user goes back
  // without finishing. The navigation comes first, the announcement after it.
  const leave = (goBack: () => void) => {
    goBack();
    emit('boardChanged', YEARBOOK);
  };

  // What the page passes to send follows the album's id unchanged, so its arguments must keep the
  // order of the request: files, signal, progress.
  return (
    <AddMediaPage
      title={TITLE}
      files={files}
      send={(...sent) => postYearbookAlbumAddMediaExecute(album_id, ...sent)}
      failure={GLOBAL_STRS.SERVER_ERROR}
      optional
      waits={picking}
      onBack={() => leave(navigateToBack)}
      onDone={() => leave(backToBoard)}
      onDescribe={({ key }, description) => yearbookMediaUpdateDescription(key, description)}
      onRemove={({ key }) => yearbookMediaRemove(key)}
      onTag={(media) => navigateTo(YEARBOOK_ADD_MEDIA_TAG, { media })}
    >
      {(disabled) => (
        <AddTile
          label="Agregar fotos / videos"
          disabled={disabled || picking}
          onPress={startPicking}
        />
      )}
    </AddMediaPage>
  );
}
