import { useRef } from 'react';

import { asksToRepeat } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import { success } from '@/core/server/request';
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
    // Whoever does not send them again takes them as added.
    if (form.unsure.size > 0 && !(await asksToRepeat(PictureActions.PICTURES_TITLE)))
      form.unsure.forEach((picture) => form.added.set(picture, undefined));
    const save = async () =>
      savedFor.current === record.publication_date
        ? success(null)
        : putWorkOffersCreate(id, record, signal);
    const toAdd = form.media.filter(isNew).filter((picture) => !form.added.has(picture));
    const toRemove = form.mediaDelete.filter((picture) => !form.removed.has(picture));

    const [saved, added, removed] = await Promise.all([
      save(),
      addPictures(id, toAdd),
      removePictures(toRemove),
    ]);
    if (saved.status === 'success') savedFor.current = record.publication_date;
    for (const [picture, uploaded] of added.taken) form.added.set(picture, uploaded);
    form.unsure.clear();
    for (const picture of added.unsure) form.unsure.add(picture);
    for (const picture of removed) form.removed.add(picture);
    return {
      saved,
      added: added.end,
      arePicturesRemoved: removed.length === toRemove.length,
    };
  };
}
