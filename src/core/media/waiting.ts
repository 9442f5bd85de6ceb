import type { MediaFile } from '@/platform/gallery';

import { dayjs } from '../dates';
import type { Take } from '../server/answers';
import { uploadOf } from '../server/files';
import type { Id } from '../server/http';
import type { OnProgress } from '../server/progress';
import { request } from '../server/request';
import type { Operation } from '../store/actionTypes';
import { sameId } from '../store/lists';

import type { NewMedia } from './types';

interface WithWaiting {
  /** The files that wait for their upload. */
  album_media_new: NewMedia[];
}

// Files can be left from before the app's last start.
let lastKey = Date.now();

export const newMedia = (file: MediaFile, album?: Id): NewMedia => ({
  ...file,
  key: ++lastKey,
  album,
});

/** Of the files that wait, those for one album; one from an earlier release goes with any. */
export const waitingFor = (files: NewMedia[], album: Id) =>
  files.filter((file) => file.album === undefined || sameId(file.album, album));

/** Adds a file to an album of those that lie under the path. */
export const addMediaRequest = <Data>(operation: Operation, path: string, take: Take<Data>) =>
  request(
    operation,
    (
      album: Id,
      { key, uri, description = '' }: NewMedia,
      signal?: AbortSignal,
      onProgress?: OnProgress,
    ) => ({
      post: `${path}${album}/media/`,
      signal,
      onProgress,
      form: [
        ['description', description],
        ['publication_date', dayjs().format('YYYY-MM-DD HH:mm')],
        ['post_on_facebook', false],
        ['post_on_twitter', false],
        ['sent_notification', false],
        ['file', uploadOf(uri)],
      ],
      take,
      context: { album, key },
    }),
  );

export const changeWaiting = <State extends WithWaiting>(
  state: State,
  change: (files: NewMedia[]) => NewMedia[],
): State => ({ ...state, album_media_new: change(state.album_media_new) });

export const mediaAdded = <State extends WithWaiting>(
  state: State,
  { media }: { media: NewMedia },
) => changeWaiting(state, (files) => [...files, media]);

export const mediaRemoved = <State extends WithWaiting>(state: State, { key }: { key: number }) =>
  changeWaiting(state, (files) => files.filter((file) => file.key !== key));

export const mediaUpdated = <State extends WithWaiting>(
  state: State,
  { key, change }: { key: number; change: Partial<NewMedia> },
) =>
  changeWaiting(state, (files) =>
    files.map((file) => (file.key === key ? { ...file, ...change } : file)),
  );
