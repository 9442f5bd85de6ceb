/*
 * Lets the user mark people on a photo and decides where the marks go. A photo that still waits
 * for its upload keeps them in the store, while one already in an album has them sent to the
 * server. The screen holds the chosen tags as state and shares them with useTagging, which stores
 * or sends them and puts back those that are left over.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { stillOf } from '@/core/media/stillOf';
import type { MediaTag } from '@/core/media/types';
import { navigateToBack, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { useActions } from '@/core/store/actions';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { TaggingPage } from '@/ui/media/TaggingPage';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { useSending } from '@/ui/publishing/useSending';

import * as GalleryActions from '../requests';
import * as UploadActions from '../upload';

/** Marks people on a photo: on one that waits for its upload, or on one of an album. */
export function GalleryMediaTagScreen() {
  const params = useParams(RouteNames.GALLERY_CREATE_MEDIA_TAG);
  // A waiting photo starts with the tags it already has. An album's photo starts with none, so
  // what is sent holds just the people added now.
  const [tags, setTags] = useState((!params.edit && params.media.tags) || []);
  const sending = useTagging(params, tags, setTags);
  const goBack = useFormBack({ sending, holdsForm: true });

  return (
    <TaggingPage
      source={params.edit ? pictureOf(stillOf(params.media)) : params.media}
      tags={tags}
      onChange={setTags}
      busy={sending.busy}
      onDone={sending.start}
      onBack={goBack}
    />
  );
}

/** Keeps the people with the photo, or sends them; those whom the server refuses stay. */
function useTagging(
  params: ParamsOf<typeof RouteNames.GALLERY_CREATE_MEDIA_TAG>,
  tags: MediaTag[],
  setTags: (tags: MediaTag[]) => void,
) {
  const { albumMediaUpdate } = useActions(GalleryActions);
  const { postGalleryMediaMultiAddTags } = useActions(UploadActions);
  const leave = useWayBack();

  return useSending(async (signal) => {
    if (!params.edit) {
      albumMediaUpdate(params.media.key, { tags });
      // Nothing is sent in this case, so the page can close at once.
      navigateToBack();
    } else if (tags.length > 0) {
      // What comes back as left replaces the selection even when the request fails: of five people
      // with two left over, those two stay on the screen and the next try sends only them. With no
      // one chosen, nothing is sent.
      const { left, end } = await postGalleryMediaMultiAddTags(params.media.id, tags, signal);
      setTags(left);
      // The page is left through the alert's callback, after the success has been shown.
      if (succeeded(end, 'Etiquetar Personas'))
        showAlert('Etiquetar Personas', 'Los usuarios fueron etiquetados con exito', leave);
    }
  });
}
