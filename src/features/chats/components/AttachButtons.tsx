import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppConstants } from '@/core/constants';
import { staysFor } from '@/core/navigation/staysFor';
import { ThemeColors } from '@/core/themeColors';
import { pickDocument } from '@/platform/documentPicker';
import { pickMedia } from '@/platform/gallery';
import { fileSize } from '@/platform/mediaPicker';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { MediaCapture } from '@/ui/media/MediaCapture';
import { PopoverMenu } from '@/ui/menu/PopoverMenu';
import { usePick } from '@/ui/publishing/usePick';
import { PageModal } from '@/ui/windows/PageModal';

import { type DraftMessage, fits } from '../useDraft';

const { IMAGE_DEFAULT_SIZE, COMPRESSION_QUALITY } = AppConstants;
const { width, height } = IMAGE_DEFAULT_SIZE;
const MOST = 20;

/** An iPhone closes what opens over a menu that is still closing. */
const CLOSING = 300;

const pickFromGallery = async () => {
  const wanted = { box: { width, height }, quality: COMPRESSION_QUALITY.image };
  const files = await pickMedia({ onlyPictures: false, most: MOST }, wanted);
  return files.length ? files : undefined;
};

const pickFile = async () => {
  const file = await pickDocument('any');
  return file && { ...file, size: await fileSize(file.uri) };
};

interface ButtonProps {
  label: string;
  icon: ComponentProps<typeof FontAwesome>['name'];
  onPress: () => void;
}

const Button = ({ label, icon, onPress }: ButtonProps) => (
  <Tap label={label} onPress={onPress} style={styles.button}>
    <FontAwesome name={icon} size={20} color={ThemeColors.grayDark7} />
  </Tap>
);

/** Add pictures, videos and files to a message. */
export function AttachButtons({ attach, attachMedia }: DraftMessage) {
  const [open, setOpen] = useState<'menu' | 'camera'>();
  const close = () => setOpen(undefined);
  const clip = useRef<View>(null);

  const pickPictures = usePick(pickFromGallery, attachMedia);
  const pickAny = usePick(pickFile, (file) => {
    if (fits([file])) attach([file]);
  });
  const afterMenu = (pick: () => Promise<void>) => async () => {
    if (await staysFor(CLOSING)) await pick();
  };

  return (
    <>
      <Button label="Cámara" icon="camera" onPress={() => setOpen('camera')} />
      <View ref={clip} collapsable={false}>
        <Button label="Adjuntar" icon="paperclip" onPress={() => setOpen('menu')} />
      </View>
      <PopoverMenu
        visible={open === 'menu'}
        anchor={clip}
        items={[
          { title: 'Fotos o Videos', onPress: afterMenu(pickPictures) },
          { title: 'Archivos', onPress: afterMenu(pickAny) },
          { title: 'Cancelar', onPress: close },
        ]}
        onClose={close}
      />
      <PageModal label="Cámara" visible={open === 'camera'} onClose={close}>
        <MediaCapture
          global_quality
          multi
          addMedia={(media) => {
            if (fits([media].flat())) attachMedia(media);
          }}
          close={close}
        />
      </PageModal>
    </>
  );
}

const styles = StyleSheet.create({
  button: { ...GlobalStyles.xy_center, width: 40, height: 44 },
});
