import type { MediaTag, NewMedia } from '@/core/media/types';
import type { Id } from '@/core/server/http';
import { canBeSaved, endOf } from '@/core/server/outcomes';
import { type OnProgress, uploadMeter } from '@/core/server/progress';
import { failure, type Outcome, success } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import type { Step } from '@/core/store/store';

import { albumMediaUpdate, postGalleryAlbumAddMedia, postGalleryMediaAddTags } from './requests';

interface SentTags {
  /** Those whom the server did not take, as far as one knows. */
  left: MediaTag[];
  end: Outcome;
}

/** Marks people on a stored photo. */
export const postGalleryMediaMultiAddTags =
  (media: Id, tags: MediaTag[], signal?: AbortSignal): Step<Promise<SentTags>> =>
  async (dispatch) => {
    const answers = await Promise.all(
      tags.map((tag) => dispatch(postGalleryMediaAddTags(media, tag, signal))),
    );
    const left = tags.filter((_, index) => answers[index]!.status !== 'success');
    return { left, end: endOf(answers) };
  };

/** Stores a file with its people, as far as the server does not have them. */
const upload =
  (
    album: Id,
    media: NewMedia,
    signal?: AbortSignal,
    onProgress?: OnProgress,
  ): Step<Promise<Outcome>> =>
  async (dispatch) => {
    let { media_id } = media;
    if (media_id === undefined) {
      const answer = await dispatch(postGalleryAlbumAddMedia(album, media, signal, onProgress));
      if (answer.status !== 'success') return answer;
      media_id = answer.data.id;
    }
    return (await dispatch(postGalleryMediaMultiAddTags(media_id, media.tags ?? [], signal))).end;
  };

/**
 * Adds the files that wait in the store to an album, all at once. What the server has taken is not
 * sent again; the rest stays for the next try.
 */
export const postGalleryAlbumAddMediaExecute =
  (
    album: Id,
    files: NewMedia[],
    signal?: AbortSignal,
    onProgress?: OnProgress,
  ): Step<Promise<Outcome>> =>
  async (dispatch) => {
    dispatch({ type: ActionTypes.GALLERY_ALBUM_MEDIA_MULTI_UPLOAD_REQUEST });
    const unsent = files.filter(({ media_id }) => media_id === undefined);
    const meters = onProgress && uploadMeter(unsent, onProgress);
    const answers = await Promise.all(
      files.map((media) => dispatch(upload(album, media, signal, meters?.[unsent.indexOf(media)]))),
    );
    files.forEach(({ key }, index) =>
      dispatch(albumMediaUpdate(key, { unsure: canBeSaved(answers[index]!) })),
    );
    const end = endOf(answers);
    if (end.status === 'success') {
      const data = success([]);
      dispatch({ type: ActionTypes.GALLERY_ALBUM_MEDIA_MULTI_UPLOAD_REQUEST_SUCCESS, data });
    } else {
      const status = failure('refused files');
      dispatch({ type: ActionTypes.GALLERY_ALBUM_MEDIA_MULTI_UPLOAD_REQUEST_FAILURE, status });
    }
    return end;
  };
