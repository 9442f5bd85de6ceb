import { useRef } from 'react';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';

import { isNew, type PublicationForm } from './offerForm';
import * as PictureActions from './pictures';
import * as WorkOffersActions from './requests';
import type { WorkOfferRecord } from './requests';

/**
 * Saves an edited offer together with its pictures, and tells how each went. Another try repeats
 * only what has failed.
 */
export function useOfferUpdate({ media, mediaDelete, sent }: PublicationForm) {
  const { putWorkOffersCreate } = useActions(WorkOffersActions);
  const { addPictures, removePictures } = useActions(PictureActions);
  // The author can change the moment of publication between two tries; the offer is then saved again.
  const savedFor = useRef<string>(undefined);

  return async (id: Id, record: WorkOfferRecord, signal: AbortSignal) => {
    const save = async () =>
      savedFor.current === record.publication_date ||
      (await putWorkOffersCreate(id, record, signal)).status === 'success';
    const toAdd = media.filter(isNew).filter((picture) => !sent.has(picture));
    const toRemove = mediaDelete.filter((picture) => !sent.has(picture));

    const [isSaved, added, removed] = await Promise.all([
      save(),
      addPictures(id, toAdd),
      removePictures(toRemove),
    ]);
    if (isSaved) savedFor.current = record.publication_date;
    for (const done of [...added, ...removed]) sent.add(done);
    return {
      isSaved,
      arePicturesAdded: added.length === toAdd.length,
      arePicturesRemoved: removed.length === toRemove.length,
    };
  };
}
