/*
 * Offers a button that opens a menu with the camera, the device's pictures and a way to cancel.
 * Both sources end in `add`, which turns the file's address into an upload and passes it to the
 * parent. The chosen photo is not kept here: the parent holds it and changes the label.
 */
import { useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { AppConstants } from '@/core/constants';
import { uploadOf } from '@/core/server/files';
import { type MediaFile, pickMedia } from '@/platform/gallery';
import type { LocalFile } from '@/platform/upload';
import { PillButton } from '@/ui/base/PillButton';
import { MediaCapture } from '@/ui/media/MediaCapture';
import { PopoverMenu } from '@/ui/menu/PopoverMenu';
import { deviceSource, sourceOf } from '@/ui/publishing/FileSources';
import { usePick } from '@/ui/publishing/usePick';
import { PageModal } from '@/ui/windows/PageModal';

interface Props {
  label: string;
  disabled: boolean;
  onPick: (file: LocalFile) => void;
  /** Tells that a photo is being chosen and made ready, and that this is over. */
  onPicking: (isPicking: boolean) => void;
}

const { width, height } = AppConstants.IMAGE_DEFAULT_SIZE;
const SIZE = { box: { width, height }, quality: 1 };

/** A status can bring one picture; a newly chosen one takes the place of the last. */
export function StatusPhoto({ label, disabled, onPick, onPicking }: Props) {
  // The menu is anchored to this view. `collapsable={false}` keeps React Native from flattening it
  // away on Android, where there would then be nothing to measure.
  const button = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [capturing, setCapturing] = useState(false);
  // The camera may give one item or a list; `[media].flat()` makes a list of either, and of
  // several the last one stays with a parent that keeps one.
  const add = ({ uri }: MediaFile) => onPick(uploadOf(uri));
  // At most one picture is asked for, hence the first entry; an empty list gives undefined.
  const pick = usePick(
    async () => (await pickMedia({ onlyPictures: true, most: 1 }, SIZE))[0],
    add,
    onPicking,
  );
  // The keyboard goes first, so that it does not cover the menu.
  const open = () => {
    Keyboard.dismiss();
    setOpen(true);
  };
  const close = () => setOpen(false);
  const closeCamera = () => setCapturing(false);

  return (
    <View ref={button} collapsable={false}>
      <PillButton outlined label={label} icon="paperclip" disabled={disabled} onPress={open} />
      <PopoverMenu
        visible={isOpen}
        anchor={button}
        items={[
          sourceOf('Camara', 'camera', () => setCapturing(true)),
          deviceSource('Fotos', 'image', pick),
          sourceOf('Cancelar', 'close', close),
        ]}
        onClose={close}
      />
      <PageModal label="Camara" visible={capturing} onClose={closeCamera}>
        <MediaCapture
          changeCamera
          only_images
          addMedia={(media) => [media].flat().forEach(add)}
          close={closeCamera}
        />
      </PageModal>
    </View>
  );
}
