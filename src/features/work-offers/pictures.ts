import { showAlert } from '@/core/alerts';
import { recordOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { uploadOf } from '@/core/server/files';
import type { Id } from '@/core/server/http';
import { deleteAt, lookUp } from '@/core/server/request';
import type { Step } from '@/core/store/store';
import type { MediaFile } from '@/platform/gallery';

// The server keeps offers as news.
const MEDIA = `${APIRoutes.NEWS}media/`;

interface Upload {
  /** 0 for a refused picture. */
  status?: number;
  id?: Id;
}

/** Gives the server's record of the picture; nothing when it was not taken. */
const addPicture =
  (offer: Id, { uri }: MediaFile, signal?: AbortSignal): Step<Promise<Upload | undefined>> =>
  async (dispatch) => {
    const form = [
      ['news', offer],
      ['file', uploadOf(uri)],
    ] as const;
    const answer = await dispatch(lookUp(MEDIA, { take: recordOf<Upload>, form, signal }));
    return answer.status !== 'success' || answer.data.status === 0 ? undefined : answer.data;
  };

/** Adds pictures to an offer and gives those that the server has taken, each with its id there. */
export const addPictures =
  (
    offer: Id,
    pictures: MediaFile[],
    signal?: AbortSignal,
  ): Step<Promise<Map<MediaFile, Id | undefined>>> =>
  async (dispatch) => {
    const taken = new Map<MediaFile, Id | undefined>();
    const add = async (picture: MediaFile) => {
      const upload = await dispatch(addPicture(offer, picture, signal));
      if (upload) taken.set(picture, upload.id);
    };
    await Promise.all(pictures.map(add));
    return taken;
  };

/** Removes pictures of offers and gives the ids of those that are gone. */
export const removePictures =
  (pictures: Id[]): Step<Promise<Id[]>> =>
  async (dispatch) => {
    const remove = (picture: Id) => dispatch(deleteAt(`${MEDIA}${picture}/`));
    const gone = await Promise.all(pictures.map(remove));
    return pictures.filter((_, index) => gone[index]!.status === 'success');
  };

export const reportRefusedPictures = () =>
  showAlert('Agregar Imagenes', 'Se produjo un error, por favor intentalo mas tarde.');
