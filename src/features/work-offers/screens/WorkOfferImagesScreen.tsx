/*
 * Lets the author pick pictures for a new offer and uploads them, as the last step of creating it.
 * The offer's id comes from the route or, failing that, from a search on the board. After each try
 * the pictures that the server took leave the list and the others stay for the next one. The
 * screen goes back to the board once a try has gone well as a whole, or when the author skips the
 * step.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { asksToRepeat, showAlert } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { currentInstance } from '@/core/session/instances';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import type { MediaFile } from '@/platform/gallery';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { Standstill } from '@/ui/base/Standstill';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useLoad } from '@/ui/hooks/useLoad';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { useSending } from '@/ui/publishing/useSending';

import { PictureGrid } from '../components/PictureGrid';
import * as PictureActions from '../pictures';
import * as WorkOffersActions from '../requests';

/** Adds pictures to an offer that has just been created. */
export function WorkOfferImagesScreen() {
  const { id } = useParams(RouteNames.WORKOFFERS_CREATE_IMAGEN);
  const { offer, loading } = useCreatedOffer(id);
  const { addPictures } = useActions(PictureActions);
  const [images, setImages] = useState<MediaFile[]>([]);
  /** Those of which nobody knows whether the school has them. */
  const [unsure, setUnsure] = useState<MediaFile[]>([]);
  const backToBoard = useBackToBoard();

  const sending = useSending(async (signal) => {
    if (offer === undefined) return showAlert(PictureActions.PICTURES_TITLE);
    // The author is asked only when an earlier try left pictures in doubt. With A, B and C in the
    // list and B in doubt, a yes sends all three and a no sends A and C.
    const repeats = unsure.length === 0 || (await asksToRepeat(PictureActions.PICTURES_TITLE));
    const wanted = repeats ? images : images.filter((image) => !unsure.includes(image));
    const sent = await addPictures(offer, wanted, signal);
    // Starts from wanted and not from images, so a doubtful picture that was not to be repeated
    // leaves the list too. If A is taken and C fails, only C remains. Pictures are matched by
    // object identity, so they must not be copied between tries.
    setImages(wanted.filter((image) => !sent.taken.has(image)));
    setUnsure(sent.unsure);
    if (PictureActions.reportPictures(sent.end)) backToBoard();
  });

  // The offer exists by now, so leaving leads to the board and not back into the form that created
  // it.
  const goBack = useFormBack({ sending, holdsForm: true, leave: backToBoard });

  return (
    <InnerPage
      title="Agregar"
      onPressLeft={goBack}
      item_right={images.length ? 'Hecho' : 'Omitir'}
      onPressRight={images.length ? sending.start : backToBoard}
      loading={loading || sending.busy}
    >
      <Standstill value={sending.busy}>
        <KeyboardScroll contentStyle={styles.content}>
          <PictureGrid
            pictures={images}
            // One that came now would not be sent any more.
            onAdd={sending.busy ? undefined : (added) => setImages((now) => [...now, ...added])}
          />
        </KeyboardScroll>
      </Standstill>
    </InnerPage>
  );
}

/** A server that did not tell the new offer's id has it on the board: as the newest one of its author. */
function useCreatedOffer(id: Id | undefined) {
  const author = useSelector(({ user }: CoreState) => user.profile.id);
  const instance = useSelector(
    ({ user }: CoreState) => currentInstance(user, RouteNames.WORKOFFERS) ?? null,
  );
  const { getWorkOffers } = useActions(WorkOffersActions);
  const [found, setFound] = useState<Id>();

  // With an id from the route there is nothing to look up, and no request is made. Otherwise only
  // the first page of the board is searched.
  const load = useCallback(async () => {
    if (id !== undefined) return true;
    const answer = await getWorkOffers(1, '', instance);
    if (answer.status === 'success') {
      const own = answer.data.results.filter(({ created_by }) => sameId(created_by?.id, author));
      // Ids are compared as numbers: as text '9' would come after '10' and pass for the newer one.
      // If the page has no offer of this author, found stays undefined and sending ends in an
      // alert.
      setFound(own.sort((one, other) => Number(other.id) - Number(one.id))[0]?.id);
    } else if (answer.status === 'fail') {
      showAlert();
    }
    return answer.status === 'success';
  }, [author, getWorkOffers, id, instance]);
  const { loading } = useLoad(load);
  return { offer: id ?? found, loading };
}

const styles = StyleSheet.create({ content: { padding: 15 } });
