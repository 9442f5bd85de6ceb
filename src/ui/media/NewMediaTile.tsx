import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { staysFor } from '@/core/navigation/staysFor';
import { isVideo } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import type { MediaFile } from '@/platform/gallery';
import { VideoFrame } from '@/platform/VideoFrame';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';
import { PageModal } from '../windows/PageModal';

import { MediaCapture } from './MediaCapture';

interface TileProps {
  source: { uri: string };
  /** Lies over the picture. */
  children?: ReactNode;
}

/** A picture or video among those that a user adds; two stand side by side in `mediaGrid.grid`. */
export const MediaTile = ({ source, children }: TileProps) => (
  <View style={styles.tile}>
    {isVideo(source.uri) ? (
      <VideoFrame address={source.uri} style={StyleSheet.absoluteFill} />
    ) : (
      <CachedImage source={source} style={StyleSheet.absoluteFill} />
    )}
    {children}
  </View>
);

/** Not every device can draw these. */
export const isDrawable = ({ mime = '' }: MediaFile) => !/heic/i.test(mime);

/** Tells of each picture that not every device can draw. */
export function tellUndrawable(media: MediaFile[], title?: string) {
  for (const file of media)
    if (!isDrawable(file)) showAlert(title, 'Formato no admitido temporalmente');
}

interface AddProps {
  label: string;
  disabled?: boolean;
}

/** The last place of the grid. */
export const AddTile = ({ label, disabled, onPress }: AddProps & { onPress: () => void }) => (
  <Tap
    disabled={disabled}
    onPress={onPress}
    style={[mediaGrid.cell, styles.tile, styles.add, disabled && styles.disabled]}
  >
    <FontAwesome name="plus" size={30} color={ThemeColors.green} />
    <Text style={styles.text}>{label}</Text>
  </Tap>
);

interface Props extends AddProps {
  /** The title of the alert about a picture that not every device can draw. */
  title?: string;
  onlyPictures?: boolean;
  opensAtOnce?: boolean;
  onAdd: (media: MediaFile[]) => void;
}

/** Lets the screen come to rest first. */
const OPENING = 300;

/** Leads to the camera and the device's gallery. */
export function AddMediaTile({
  label,
  title,
  onlyPictures,
  opensAtOnce = false,
  disabled,
  onAdd,
}: Props) {
  const [capturing, setCapturing] = useState(false);
  const close = () => setCapturing(false);

  useEffect(() => {
    if (opensAtOnce) void staysFor(OPENING).then(setCapturing);
  }, [opensAtOnce]);

  const addMedia = (media: MediaFile | MediaFile[]) => {
    const added = [media].flat();
    tellUndrawable(added, title);
    onAdd(added);
  };

  return (
    <>
      <AddTile label={label} disabled={disabled} onPress={() => setCapturing(true)} />
      <PageModal label={label} visible={capturing} onClose={close}>
        <MediaCapture
          only_images={onlyPictures}
          global_quality
          multi
          addMedia={addMedia}
          close={close}
        />
      </PageModal>
    </>
  );
}

export const mediaGrid = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  // Two in a row.
  cell: { flexBasis: '40%', flexGrow: 1, maxWidth: '49%' },
});

const styles = StyleSheet.create({
  tile: {
    ...GlobalStyles.xy_center,
    height: 200,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: ThemeColors.grayLight4,
  },
  add: { gap: 8, borderWidth: 1, borderColor: ThemeColors.outline },
  disabled: { opacity: 0.5 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
