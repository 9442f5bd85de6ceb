/*
 * Lets the user pick one item from the gallery and previews it inside a `FileField`, as a still
 * image or in a video frame, depending on the type that its address suggests.
 */
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/core/constants';
import { mimeType } from '@/core/server/files';
import { type MediaFile, pickMedia } from '@/platform/gallery';
import { VideoFrame } from '@/platform/VideoFrame';

import { CachedImage } from '../base/CachedImage';

import { FileField } from './FileField';
import { usePick } from './usePick';

interface Props {
  label: string;
  /** The chosen video, or the one that the server has. */
  video: { uri: string } | null;
  onPick: (video: MediaFile) => void;
}

const askForMedia = async () => {
  const wanted = { box: AppConstants.IMAGE_DEFAULT_SIZE.gallery, quality: 1 };
  // An empty list gives undefined here, which `usePick` takes as no choice, so the earlier video
  // stays.
  return (await pickMedia({ onlyPictures: false, most: 1 }, wanted))[0];
};

/** The gallery offers pictures here too. */
const isPicture = (address: string) => mimeType(address)?.startsWith('image/');

/**
 * When `mimeType` finds no type for the address, `isPicture` is undefined and the video frame is
 * used.
 */
export function VideoField({ label, video, onPick }: Props) {
  const pick = usePick(askForMedia, onPick);
  // The frame is keyed by its address, so choosing another video mounts a new frame instead of
  // updating the old one.
  return (
    <FileField label={label} change="Cambiar video" icon="upload" onPress={pick}>
      {video &&
        (isPicture(video.uri) ? (
          <CachedImage source={video} resizeMode="contain" style={styles.frame} />
        ) : (
          <VideoFrame key={video.uri} address={video.uri} style={styles.frame} />
        ))}
    </FileField>
  );
}

const styles = StyleSheet.create({ frame: { height: 200 } });
