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
export function useOfferUpdate(form: PublicationForm) {
  const { putWorkOffersCreate } = useActions(WorkOffersActions);
  const { addPictures, removePictures } = useActions(PictureActions);
  // The author can change the moment of publication between two tries; the offer is then saved again.
  const savedFor = useRef<string>(undefined);

  return async (id: Id, record: WorkOfferRecord, signal: AbortSignal) => {
    const save = async () =>
      savedFor.current === record.publication_date ||
      (await putWorkOffersCreate(id, record, signal)).status === 'success';
    const toAdd = form.media.filter(isNew).filter((picture) => !form.added.has(picture));
    const toRemove = form.mediaDelete.filter((picture) => !form.removed.has(picture));

    const [isSaved, added, removed] = await Promise.all([
      save(),
      addPictures(id, toAdd),
      removePictures(toRemove),
    ]);
    if (isSaved) savedFor.current = record.publication_date;
    for (const [picture, uploaded] of added) form.added.set(picture, uploaded);
    for (const picture of removed) form.removed.add(picture);
    return {
      isSaved,
      arePicturesAdded: added.size === toAdd.length,
      arePicturesRemoved: removed.length === toRemove.length,
    };
  };
}
