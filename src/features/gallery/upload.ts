import type { MediaTag, NewMedia } from '@/core/media/types';
import type { Id } from '@/core/server/http';
import { type OnProgress, uploadMeter } from '@/core/server/progress';
import { failure, hasLeft, type Outcome, success } from '@/core/server/request';
import { sessionOf } from '@/core/session/slice';
import { ActionTypes } from '@/core/store/actionTypes';
import type { Step } from '@/core/store/store';

import { postGalleryAlbumAddMedia, postGalleryMediaAddTags } from './requests';

/** Marks people on a stored photo, and gives those whom the server did not take. */
export const postGalleryMediaMultiAddTags =
  (media: Id, tags: MediaTag[], signal?: AbortSignal): Step<Promise<MediaTag[]>> =>
  async (dispatch) => {
    const answers = await Promise.all(
      tags.map((tag) => dispatch(postGalleryMediaAddTags(media, tag, signal))),
    );
    return tags.filter((_, index) => answers[index]!.status !== 'success');
  };

const upload =
  (
    album: Id,
    media: NewMedia,
    signal?: AbortSignal,
    onProgress?: OnProgress,
  ): Step<Promise<boolean>> =>
  async (dispatch) => {
    let { media_id } = media;
    if (media_id === undefined) {
      const answer = await dispatch(postGalleryAlbumAddMedia(album, media, signal, onProgress));
      if (answer.status !== 'success') return false;
      media_id = answer.data.id;
    }
    const refused = await dispatch(
      postGalleryMediaMultiAddTags(media_id, media.tags ?? [], signal),
    );
    return refused.length === 0;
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
  ): Step<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const session = sessionOf(getState());
    dispatch({ type: ActionTypes.GALLERY_ALBUM_MEDIA_MULTI_UPLOAD_REQUEST });
    const unsent = files.filter(({ media_id }) => media_id === undefined);
    const meters = onProgress && uploadMeter(unsent, onProgress);
    const ended = await Promise.all(
      files.map((media) => dispatch(upload(album, media, signal, meters?.[unsent.indexOf(media)]))),
    );
    if (ended.every(Boolean)) {
      const data = success([]);
      dispatch({ type: ActionTypes.GALLERY_ALBUM_MEDIA_MULTI_UPLOAD_REQUEST_SUCCESS, data });
      return data;
    }
    const status = failure('refused files');
    dispatch({ type: ActionTypes.GALLERY_ALBUM_MEDIA_MULTI_UPLOAD_REQUEST_FAILURE, status });
    return signal?.aborted || hasLeft(session, sessionOf(getState())) ? { status: 'late' } : status;
  };
