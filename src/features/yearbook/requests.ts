/*
 * Holds the requests for yearbooks and the actions for the files that wait to be uploaded to them.
 * A picked file first enters the store through setYearbooksMediaAdd, can then be described or
 * removed by its key, and is sent with the others by postYearbookAlbumAddMediaExecute. After
 * sending, each file is marked by how its own upload ended.
 */
import { type AlbumDraft, draftParts } from '@/core/media/albumForm';
import type { AlbumItem, MediaItem, NewMedia } from '@/core/media/types';
import { addMediaRequest, newMedia } from '@/core/media/waiting';
import { RouteNames } from '@/core/navigation/routeNames';
import { interactionRequest, publicationsOf } from '@/core/publications/requests';
import { confirmation, itemOf, listOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { canBeSaved, endOf } from '@/core/server/outcomes';
import { type OnProgress, uploadMeter } from '@/core/server/progress';
import { type Outcome, request } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import type { Step } from '@/core/store/store';
import type { MediaFile } from '@/platform/gallery';

const { YEARBOOK } = APIRoutes;

export type Yearbook = AlbumItem;

export const getYearBooks = request('YEARBOOK', () => ({
  get: YEARBOOK,
  take: listOf<Yearbook>,
  latest: true,
}));

export const getYearBookDetail = request('YEARBOOK_DETAIL', (id: Id) => ({
  get: `${YEARBOOK}${id}`,
  take: itemOf<Yearbook>,
}));

/**
 * The page goes into the address, and the first one is asked for when none is given. The answer is
 * a page of media, so the yearbook it belongs to travels beside it as context.
 */
export const getYearBooksMedia = request('YEARBOOK_MEDIA', (yearbook: Id, page = 1) => ({
  get: `${YEARBOOK}${yearbook}/media/?page=${page}`,
  take: publicationsOf<MediaItem>,
  latest: true,
  context: { yearbook },
}));

/** For yearbooks; their photos and videos are marked by the viewer. */
export const postInteractionSocialYearbook = interactionRequest(
  'YEARBOOK_INTERACTION_SOCIAL',
  'album',
);

/** A yearbook as its author has written it, with its audience as JSON texts. */
export interface YearbookForm extends AlbumDraft {
  /**
   * The server's names differ from these for two of the four: globals is sent as globals_receiver
   * and routes_transport as routes_receiver. The other two keep their names.
   */
  globals: string;
  groups_receiver: string;
  routes_transport: string;
  groups_free_asociation_receiver: string;
}

export const postYearBookCreate = request(
  'YEARBOOK_NEW',
  (form: YearbookForm, signal?: AbortSignal) => ({
    post: YEARBOOK,
    changes: RouteNames.YEARBOOK,
    signal,
    form: [
      ...draftParts(form),
      ['globals_receiver', form.globals],
      ['groups_receiver', form.groups_receiver],
      ['routes_receiver', form.routes_transport],
      ['groups_free_asociation_receiver', form.groups_free_asociation_receiver],
    ],
    take: itemOf<Yearbook>,
  }),
);

/**
 * Sends a single file; the step below dispatches it once for each file.
 */
export const postGalleryAlbumAddMedia = addMediaRequest(
  'YEARBOOK_MEDIA_ADD',
  YEARBOOK,
  confirmation,
);

/** Adds files to a yearbook, all at once. Those that the server refuses go on waiting in the store. */
export const postYearbookAlbumAddMediaExecute =
  (
    yearbook: Id,
    files: NewMedia[],
    signal?: AbortSignal,
    onProgress?: OnProgress,
  ): Step<Promise<Outcome<unknown>>> =>
  async (dispatch) => {
    // One meter for each file, in the order of the files. Without onProgress there are none, and
    // each upload gets undefined instead.
    const meters = onProgress && uploadMeter(files, onProgress);
    // The uploads start together, and the answers come back in the order of the files, whichever
    // ends first. The code below relies on this when it pairs answers[place] with the file at the
    // same place.
    const answers = await Promise.all(
      files.map((media, place) =>
        dispatch(postGalleryAlbumAddMedia(yearbook, media, signal, meters?.[place])),
      ),
    );
    // Both true and false are sent, so that another try can also take back the mark of an earlier
    // one.
    files.forEach(({ key }, place) =>
      dispatch(yearbookMediaUpdate(key, { unsure: canBeSaved(answers[place]!) })),
    );
    // The caller gets one outcome for all the files; what became of a single file is told only by
    // the marks above.
    return endOf(answers);
  };

/**
 * newMedia ties the file to its yearbook. The later actions find it by its key and not by its uri,
 * which yearbookMediaFound can change.
 */
export const setYearbooksMediaAdd = (media: MediaFile, yearbook?: Id) => ({
  type: ActionTypes.YEARBOOK_SET_ALBUM_MEDIA_ADD,
  media: newMedia(media, yearbook),
});

/** Changes what is known of a file that waits for its upload. */
const yearbookMediaUpdate = (
  key: number,
  change: Partial<Pick<NewMedia, 'description' | 'unsure'>>,
) => ({ type: ActionTypes.YEARBOOK_MEDIA_UPDATE_DESCRIPTIONS, key, change });

/**
 * The change holds only the description, so what is known of the upload is not part of it.
 */
export const yearbookMediaUpdateDescription = (key: number, description: string) =>
  yearbookMediaUpdate(key, { description });

/** The device reads a file that waits since an earlier start of the app from another place. */
export const yearbookMediaFound = (key: number, uri: string) => ({
  type: ActionTypes.YEARBOOK_MEDIA_FOUND,
  key,
  change: { uri },
});

/**
 * Only takes the file out of those that wait; nothing is asked of the server.
 */
export const yearbookMediaRemove = (key: number) => ({
  type: ActionTypes.YEARBOOK_MEDIA_REMOVE,
  key,
});
