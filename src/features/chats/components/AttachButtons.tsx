/*
 * Offers the ways to attach something to a message: a camera button, and a paperclip whose menu
 * leads to the gallery or to the files. A choice in the menu first waits for the menu to close,
 * then opens the picker, and what is picked goes to the draft through attach or attachMedia.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { AppConstants } from '@/core/constants';
import { fits } from '@/core/media/limit';
import { staysFor } from '@/core/navigation/staysFor';
import { pickDocument } from '@/platform/documentPicker';
import { pickMedia } from '@/platform/gallery';
import { fileSize } from '@/platform/mediaPicker';
import { useBusy } from '@/ui/hooks/useBusy';
import { PopoverMenu } from '@/ui/menu/PopoverMenu';
import { FieldButton } from '@/ui/messages/FieldButton';
import { usePick } from '@/ui/publishing/usePick';

import type { DraftMessage } from '../useDraft';

import { CameraButton } from './CameraButton';

const { IMAGE_DEFAULT_SIZE, COMPRESSION_QUALITY } = AppConstants;
const { width, height } = IMAGE_DEFAULT_SIZE;
const MOST = 20;

/** An iPhone closes what opens over a menu that is still closing. */
const CLOSING = 300;

const pickFromGallery = async () => {
  const wanted = { box: { width, height }, quality: COMPRESSION_QUALITY.image };
  // An empty selection becomes undefined, so both pick functions report "nothing chosen" in the
  // same way.
  const files = await pickMedia({ onlyPictures: false, most: MOST }, wanted);
  return files.length ? files : undefined;
};

const pickFile = async () => {
  const file = await pickDocument('any');
  // The size is read from the picked file and added, because the check with fits comes before
  // attaching. If nothing was picked, no size is asked for.
  return file && { ...file, size: await fileSize(file.uri) };
};

/** Add pictures, videos and files to a message. */
export function AttachButtons({ attach, attachMedia }: DraftMessage) {
  const [showsMenu, setShowsMenu] = useState(false);
  const close = () => setShowsMenu(false);
  // Anchors the menu to the paperclip. The view around the button is marked as not collapsable,
  // since Android may otherwise drop a plain wrapper and leave nothing to measure.
  const clip = useRef<View>(null);

  const pickPictures = usePick(pickFromGallery, attachMedia);
  const pickAny = usePick(pickFile, (file) => {
    if (fits([file])) attach([file]);
  });
  // Busy from the tap on the menu until the picker is done, the wait included. The picker opens
  // only if staysFor answers yes after the pause.
  const [picking, afterMenu] = useBusy(async (pick: () => Promise<void>) => {
    if (await staysFor(CLOSING)) await pick();
  });

  return (
    <>
      <CameraButton draft={{ attachMedia }} />
      <View ref={clip} collapsable={false}>
        <FieldButton
          label="Adjuntar"
          icon="paperclip"
          busy={picking}
          onPress={() => setShowsMenu(true)}
        />
      </View>
      <PopoverMenu
        visible={showsMenu}
        anchor={clip}
        items={[
          { title: 'Fotos o Videos', onPress: () => afterMenu(pickPictures) },
          { title: 'Archivos', onPress: () => afterMenu(pickAny) },
          { title: 'Cancelar', onPress: close },
        ]}
        onClose={close}
      />
    </>
  );
}
