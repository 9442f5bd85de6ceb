import { showAlert } from '@/core/alerts';
import { APIRoutes } from '@/core/server/config';
import { uploadOf } from '@/core/server/files';
import type { Id } from '@/core/server/http';
import { deleteAt, lookUp } from '@/core/server/request';
import type { Step } from '@/core/store/store';
import type { MediaFile } from '@/platform/gallery';

// The server keeps offers as news.
const MEDIA = `${APIRoutes.NEWS}media/`;

const addPicture =
  (offer: Id, { uri }: MediaFile): Step<Promise<boolean>> =>
  async (dispatch) => {
    const form = [
      ['news', offer],
      ['file', uploadOf(uri)],
    ] as const;
    const answer = await dispatch(lookUp<{ status?: number }>(MEDIA, { form }));
    return !answer.isError && answer.data.status !== 0;
  };

/** Those for which the work succeeded, once all of it has ended. */
async function doneOf<Item>(items: Item[], work: (item: Item) => Promise<boolean>) {
  const done = await Promise.all(items.map(work));
  return items.filter((_, index) => done[index]);
}

/** Adds pictures to an offer and gives those that the server has taken. */
export const addPictures =
  (offer: Id, pictures: MediaFile[]): Step<Promise<MediaFile[]>> =>
  (dispatch) =>
    doneOf(pictures, (picture) => dispatch(addPicture(offer, picture)));

/** Removes pictures of offers and gives the ids of those that are gone. */
export const removePictures =
  (pictures: Id[]): Step<Promise<Id[]>> =>
  (dispatch) =>
    doneOf(pictures, (picture) => dispatch(deleteAt(`${MEDIA}${picture}/`)));

export const reportRefusedPictures = () =>
  showAlert('Agregar Imagenes', 'Se produjo un error, por favor intentalo mas tarde.');
