/*
 * Gathers a title, a description and any number of files, and uploads them in one request. Media
 * from the capture window and documents from the picker go into separate lists, which ChosenFiles
 * shows and can shorten. Sending checks the title and then the files, follows the upload's
 * progress, and returns to the board once the user has dismissed the success alert.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { fits } from '@/core/media/limit';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { pickDocument } from '@/platform/documentPicker';
import type { MediaFile } from '@/platform/gallery';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { MediaCapture } from '@/ui/media/MediaCapture';
import { FieldCaption } from '@/ui/publishing/FieldCaption';
import { FormPage } from '@/ui/publishing/FormPage';
import { usePick } from '@/ui/publishing/usePick';
import { useSending } from '@/ui/publishing/useSending';
import { PageModal } from '@/ui/windows/PageModal';

import { ChosenFiles } from '../components/ChosenFiles';
import { KindCard } from '../components/KindCard';
import * as ContentsActions from '../requests';

/** Adds files to the library, under one title. */
export function ContentUploadScreen() {
  const { name_singular } = useModuleNames(RouteNames.CONTENTS);
  const { postContentsCreate } = useActions(ContentsActions);
  const backToBoard = useBackToBoard();
  // One object for both texts; each field changes its own part through an updater, so the other is
  // kept.
  const [texts, setTexts] = useState({ title: '', description: '' });
  const [files, setFiles] = useState<ContentsActions.ContentForm['archives_and_documents']>({
    archives: [],
    documents: [],
  });
  const [capturing, setCapturing] = useState(false);
  const [percent, setPercent] = useState(0);

  const addMedia = (media: MediaFile | MediaFile[]) => {
    // Accepts one item or several: x becomes [x], and [x, y] stays [x, y].
    const added = [media].flat();
    // The check sees only the new batch, which is added whole or not at all. Files chosen earlier
    // stay either way.
    if (fits(added)) setFiles((now) => ({ ...now, archives: [...now.archives, ...added] }));
  };
  // Adds one document per pick, behind those already chosen.
  const pickFile = usePick(
    () => pickDocument('any'),
    (file) => setFiles((now) => ({ ...now, documents: [...now.documents, file] })),
  );

  const sending = useSending(async (signal) => {
    // Each check returns at once, so the user gets one message at a time; an empty description is
    // let through.
    if (!texts.title) return showAlert(name_singular, 'Escribe un título');
    if (files.archives.length + files.documents.length === 0)
      return showAlert(name_singular, 'Selecciona un archivo');
    // Starts again from zero, or a second try would first show where the last one ended.
    setPercent(0);
    const form = { ...texts, archives_and_documents: files };
    // The share runs from 0 to 1 and is rounded down: 0.756 shows as 75, and 100 appears only when
    // everything has been sent.
    const answer = await postContentsCreate(form, signal, (share) =>
      setPercent(Math.floor(share * 100)),
    );
    // After a failure nothing is cleared, so the same texts and files can be sent again.
    if (succeeded(answer, name_singular))
      showAlert(name_singular, 'Archivo subido correctamente', backToBoard);
  });

  return (
    <FormPage
      title="Nuevo contenido"
      done="Hecho"
      onDone={sending.start}
      sending={sending}
      percent={percent}
    >
      <TextInputLabel
        label="Título"
        changeValue={(title) => setTexts((now) => ({ ...now, title }))}
      />
      <TextInputLabel
        label="Descripción"
        changeValue={(description) => setTexts((now) => ({ ...now, description }))}
      />
      <FieldCaption>Selecciona los contenidos</FieldCaption>
      <KindCard
        kind="image"
        title="Fotos o videos"
        line="Sube fotos o videos"
        onPress={() => setCapturing(true)}
      />
      <KindCard
        kind="pdf"
        title="Archivo(PDF)"
        line="Agregar un documento pdf de tu biblioteca***"
        onPress={pickFile}
      />
      <ChosenFiles files={files} change={setFiles} />
      <PageModal label="Fotos o videos" visible={capturing} onClose={() => setCapturing(false)}>
        <MediaCapture global_quality multi addMedia={addMedia} close={() => setCapturing(false)} />
      </PageModal>
    </FormPage>
  );
}
