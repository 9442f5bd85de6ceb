/*
 * Shows the certificate that the profile in the store holds, or asks for the profile while there
 * is none. The store alone decides between the two: as soon as a record appears there, the
 * certificate takes the place of the waiting page. The certificate itself is either viewed or
 * edited; saving belongs to the second state, and closing the notice after a save leads back to
 * the first.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { cdn } from '@/core/server/addresses';
import type { VaccineRecord } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { CachedImage } from '@/ui/base/CachedImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { Standstill } from '@/ui/base/Standstill';
import { FileWindow } from '@/ui/files/FileWindow';
import { PdfWindow } from '@/ui/files/PdfWindow';
import { useLoad } from '@/ui/hooks/useLoad';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { useFormBack } from '@/ui/publishing/useFormBack';

import { CertificateFile, isPdf } from '../components/CertificateFile';
import { CertificatePage } from '../components/CertificatePage';
import * as CertificateRequests from '../requests';
import { useCertificateSaving } from '../useCertificateSaving';

const HEADING = 'Foto de Vacunación';

/** The user's vaccination certificate, which can be replaced. */
export function VaccinationScreen() {
  const record = useSelector(({ user }: CoreState) => user.profile.vaccine_covid);
  return record ? <Certificate record={record} /> : <AwaitedCertificate />;
}

/** After the first upload the profile may still be on its way. */
function AwaitedCertificate() {
  const { getProfile } = useActions();
  // Any status but 'fail' counts as loaded. If the profile then still has no record, the page says
  // that there is no content; after a failure it offers to load again. useCallback hands useLoad
  // the same function for as long as getProfile stays the same.
  const load = useCallback(async () => (await getProfile()).status !== 'fail', [getProfile]);
  const { loading, failed, reload } = useLoad(load);
  return (
    <CertificatePage heading={HEADING} onBack={useWayBack()}>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {!loading && !failed && <NoContent />}
    </CertificatePage>
  );
}

function Certificate({ record }: { record: VaccineRecord }) {
  const { putCertificate } = useActions(CertificateRequests);
  // The button at the foot turns this on, and closing the notice of a successful save turns it off
  // again. It also decides which of the two buttons stands at the foot.
  const [edit, setEdit] = useState(false);
  const [shows, setShows] = useState(false);
  // The save button is not disabled when no new file is chosen. file can then be undefined, and
  // putCertificate leaves the photo part out of the request.
  const { photo, setPhoto, sending, isSaved, closeSaved } = useCertificateSaving((signal, file) =>
    putCertificate(record, file, signal),
  );
  // While viewing there is no input to lose, so going back gets no conditions. While editing,
  // useFormBack is told of the form and of a sending that may be under way.
  const goBack = useFormBack(edit ? { sending, holdsForm: true } : {});
  const closeModalCustom = () => {
    closeSaved();
    setEdit(false);
  };

  // A record can lack a photo. The address is then empty and the view button is not drawn, and as
  // that button is the only thing that sets shows to true, the window stays closed.
  const address = record.photo ? cdn(record.photo) : '';
  // Both windows take these same props. isPdf(address) chooses the window as well as the wording
  // of the button, so 'Ver Pdf' opens the PDF window and 'Ver Foto' the one with the picture.
  const file = { address, visible: shows, onClose: () => setShows(false) };
  return (
    <CertificatePage
      heading={HEADING}
      onBack={goBack}
      isSaved={isSaved}
      onSeen={closeModalCustom}
      foot={
        edit ? (
          <PillButton label="GUARDAR INFORMACIÓN" busy={sending.busy} onPress={sending.start} />
        ) : (
          <PillButton label="EDITAR INFORMACIÓN" onPress={() => setEdit(true)} />
        )
      }
    >
      {edit && (
        <Standstill value={sending.busy}>
          <CertificateFile
            pictureFirst
            picture="Cambiar Foto"
            pdf="Cambiar pdf"
            photo={photo}
            onPick={setPhoto}
          />
        </Standstill>
      )}
      {!edit && Boolean(address) && (
        <PillButton
          outlined
          label={isPdf(address) ? 'Ver Pdf' : 'Ver Foto'}
          icon="eye"
          onPress={() => setShows(true)}
        />
      )}
      {isPdf(address) ? (
        <PdfWindow {...file} />
      ) : (
        <FileWindow
          {...file}
          title="Vista Adjunto"
          save="Descargar Adjunto"
          saved="Este adjunto fue descargado en su celular para su previsualización"
        >
          <CachedImage source={{ uri: address }} resizeMode="contain" style={styles.picture} />
        </FileWindow>
      )}
    </CertificatePage>
  );
}

/**
 * The picture fills the window, and the minimum height keeps it visible where the parent gives it
 * no height of its own.
 */
const styles = StyleSheet.create({ picture: { flex: 1, minHeight: 280 } });
