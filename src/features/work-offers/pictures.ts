import { succeeded } from '@/core/alerts';
import { recordOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { uploadOf } from '@/core/server/files';
import type { Id } from '@/core/server/http';
import { canBeSaved, endOf } from '@/core/server/outcomes';
import { deleteAt, failure, lookUp, type Outcome } from '@/core/server/request';
import type { Step } from '@/core/store/store';
import type { MediaFile } from '@/platform/gallery';

// The server keeps offers as news.
const MEDIA = `${APIRoutes.NEWS}media/`;

export const PICTURES_TITLE = 'Agregar Imagenes';

interface Upload {
  /** 0 for a refused picture. */
  status?: number;
  id?: Id;
}

const addPicture =
  (offer: Id, { uri }: MediaFile, signal?: AbortSignal): Step<Promise<Outcome<Upload>>> =>
  async (dispatch) => {
    const form = [
      ['news', offer],
      ['file', uploadOf(uri)],
    ] as const;
    const answer = await dispatch(lookUp(MEDIA, { take: recordOf<Upload>, form, signal }));
    return answer.data?.status === 0 ? failure(answer.data) : answer;
  };

/** What has become of the new pictures of an offer. */
interface SentPictures {
  /** Those that the server has taken, each with its id there. */
  taken: Map<MediaFile, Id | undefined>;
  /** Those of which nobody knows whether the server has them. */
  unsure: MediaFile[];
  /** How all of them ended together. */
  end: Outcome;
}

export const addPictures =
  (offer: Id, pictures: MediaFile[], signal?: AbortSignal): Step<Promise<SentPictures>> =>
  async (dispatch) => {
    const answers = await Promise.all(
      pictures.map((picture) => dispatch(addPicture(offer, picture, signal))),
    );
    const taken: SentPictures['taken'] = new Map();
    answers.forEach(({ status, data }, index) => {
      if (status === 'success') taken.set(pictures[index]!, data.id);
    });
    const unsure = pictures.filter((_, index) => canBeSaved(answers[index]!));
    return { taken, unsure, end: endOf(answers) };
  };

/** Removes pictures of offers and gives the ids of those that are gone. */
export const removePictures =
  (pictures: Id[]): Step<Promise<Id[]>> =>
  async (dispatch) => {
    const remove = (picture: Id) => dispatch(deleteAt(`${MEDIA}${picture}/`));
    const gone = await Promise.all(pictures.map(remove));
    return pictures.filter((_, index) => gone[index]!.status === 'success');
  };

export const reportPictures = (end: Outcome) =>
  succeeded(end, PICTURES_TITLE, 'Se produjo un error, por favor intentalo mas tarde.');
