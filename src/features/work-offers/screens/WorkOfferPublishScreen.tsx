/*
 * Takes the finished form from the route, adds the schedule and the fixed publishing options, and
 * sends it as a new offer or as an update. A null id in the form decides for creating. A new offer
 * leads on to the page for its pictures, while an update leads back to the detail it was started
 * from. If the offer itself cannot be saved, the author stays here and can try again.
 */
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { sameText } from '@/core/text';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { PublishStep } from '@/ui/publishing/PublishStep';
import { useSchedule } from '@/ui/publishing/useSchedule';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { reportPictures } from '../pictures';
import * as WorkOffersActions from '../requests';
import type { WorkOfferRecord } from '../requests';
import { useOfferUpdate } from '../useOfferUpdate';

const { WORKOFFERS, WORKOFFERS_CREATE_IMAGEN, WORKOFFERS_CREATE_PUBLISH } = RouteNames;
const { RECTOR } = AppConstants.GLOBAL_GROUPS;

/**
 * Lives outside the component, so the same object is handed to useSendOnce each time this screen
 * is opened.
 */
const lastOffer = { isLost: false };

/** Sends an offer: a rector's appears at once or when he wants, any other goes to the review. */
export function WorkOfferPublishScreen() {
  const { form } = useParams(WORKOFFERS_CREATE_PUBLISH);
  const { name_plural } = useMenuNames(WORKOFFERS);
  const work_offer_instance = useSelector(({ user }: CoreState) => user.work_offer_instance);
  const isRector = useSelector(({ user }: CoreState) =>
    user.member?.roles?.some(({ name }) => name === RECTOR),
  );
  const { postWorkOffersCreate, getWorkOffers, getWorkOffersDetail } =
    useActions(WorkOffersActions);
  const author = useSelector(({ user }: CoreState) => user.profile.id);
  const isStillHere = useStillHere();
  const backToBoard = useBackToBoard();
  /** An offer is edited from its detail, below the two pages of the form. */
  const backToOffer = useBackToBoard(2);
  const updateOffer = useOfferUpdate(form);
  // Only a rector's form brings its own schedule; for anyone else it starts from null and the step
  // is fixed.
  const schedule = useSchedule(isRector ? form.scheduled : null);

  const sendOnce = useSendOnce(lastOffer);
  // Besides the POST, sendOnce gets a way to recognise the offer on the first page of the board:
  // the same author and the same title.
  const create = async (record: WorkOfferRecord, signal: AbortSignal) => {
    const answer = await sendOnce({
      send: () => postWorkOffersCreate(record, signal),
      ask: () => getWorkOffers(1, '', work_offer_instance),
      find: ({ results }) =>
        results.some(
          ({ created_by, title }) =>
            sameId(created_by?.id, author) && sameText(title, record.title),
        ),
    });
    if (!succeeded(answer, name_plural)) return;
    // Has to be read before backToBoard, which itself leaves this screen. An author who went
    // elsewhere during the sending is not pulled to the pictures.
    const stays = isStillHere();
    // Whoever came back to the form would publish the offer a second time.
    backToBoard();
    if (stays) navigateTo(WORKOFFERS_CREATE_IMAGEN, { id: answer.data.id });
  };

  // The offer is saved first, then its detail is loaded again, and only then are the pictures
  // judged. Each wait is followed by a look at the signal, so an aborted try neither alerts nor
  // navigates. When new pictures fail, the author stays here for another try.
  const update = async (id: Id, record: WorkOfferRecord, signal: AbortSignal) => {
    const { saved, added, arePicturesRemoved } = await updateOffer(id, record, signal);
    if (signal.aborted) return;
    if (!succeeded(saved, name_plural)) return;
    // The detail below shows what was saved, also when the author gives up on the pictures.
    await getWorkOffersDetail(id, signal);
    if (signal.aborted) return;
    if (!reportPictures(added)) return;
    backToOffer();
    // Pictures that could not be removed do not hold the author back: he returns to the offer and
    // is told there.
    if (!arePicturesRemoved) showAlert(name_plural);
  };

  const sending = useSending((signal) => {
    // Later entries win: the schedule replaces the form's own values, and the fixed options below
    // replace both.
    const record = {
      ...form,
      ...schedule.values,
      post_on_facebook: true,
      post_on_twitter: false,
      sent_notification: true,
      work_offer_instance,
    };
    return form.id === null ? create(record, signal) : update(form.id, record, signal);
  });

  return (
    <PublishStep
      schedule={schedule}
      label={isRector ? 'Guardar y publicar' : 'Guardar y enviar a revisión'}
      fixed={!isRector}
      picksFromNow
      sending={sending}
    />
  );
}
