/*
 * Lets the user pick a file and sends it as a new certificate. useCertificateSaving keeps the file
 * and the state of the sending, and sendOnce receives the request together with a way to tell from
 * the profile whether a record is there. When the user has seen the notice of success, the screen
 * gives way to the one that shows the record.
 */
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { PillButton } from '@/ui/base/PillButton';
import { Spinner } from '@/ui/base/Spinner';
import { Standstill } from '@/ui/base/Standstill';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { CertificateFile } from '../components/CertificateFile';
import { CertificatePage } from '../components/CertificatePage';
import * as CertificateRequests from '../requests';
import { useCertificateSaving } from '../useCertificateSaving';

/** Takes the user's first vaccination certificate. */
export function VaccinationCreateScreen() {
  const profile = useSelector(({ user }: CoreState) => user.profile.profile?.id);
  const { getProfile, getVaccines, postCertificate } = useActions(CertificateRequests);
  const { loading: loading_vaccines } = useAnswer(getVaccines);
  const sendOnce = useSendOnce();
  const { photo, setPhoto, sending, isSaved, closeSaved } = useCertificateSaving((signal, file) =>
    sendOnce({
      // The ! relies on the save button, which stays disabled until there is a photo. Another way
      // to start the sending would need a check of its own.
      send: () => postCertificate(profile, file!, signal),
      ask: getProfile,
      // This looks only at whether a record exists, not at what is in it. That can tell for a
      // first certificate, but it could not tell whether a replacement had arrived.
      find: ({ vaccine_covid }) => Boolean(vaccine_covid),
    }),
  );
  // holdsForm is true from the start, even before a file has been chosen.
  const goBack = useFormBack({ sending, holdsForm: true });
  const leave = useWayBack();
  const isStillHere = useStillHere();
  const closeModalCustom = () => {
    // This is asked before leave(), which takes the user off this screen and could change the
    // answer. If he had already gone elsewhere, the notice is closed but the record's screen is
    // not opened over his new place.
    const stays = isStillHere();
    closeSaved();
    leave();
    if (stays) navigateTo(RouteNames.PROFILE_VACCINE);
  };
  return (
    <CertificatePage
      heading="Vacuna"
      onBack={goBack}
      isSaved={isSaved}
      onSeen={closeModalCustom}
      foot={
        <PillButton
          label="GUARDAR"
          busy={sending.busy}
          disabled={!photo || sending.busy}
          onPress={sending.start}
        />
      }
    >
      {loading_vaccines && <Spinner />}
      <Standstill value={sending.busy}>
        <CertificateFile pdf="Cargar pdf" picture="Cargar Foto" photo={photo} onPick={setPhoto} />
      </Standstill>
    </CertificatePage>
  );
}
