import { File } from 'expo-file-system';
import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Platform } from 'react-native';

import type { Size } from './pictureSize';

export interface PickedFile {
  uri: string;
  mime: string;
  filename: string;
}

export interface Choice {
  onlyPictures: boolean;
  /** How many can be picked at once. */
  most: number;
  /** Lets the user choose the part of the picture that has this shape. */
  shape?: Size;
}

export const fileSize = async (address: string) => new File(address).size;

/** Opens the device's gallery; empty when the user picks nothing. */
export async function chooseMedia({ onlyPictures, most, shape }: Choice): Promise<PickedFile[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: onlyPictures ? ['images'] : ['images', 'videos'],
    allowsMultipleSelection: most > 1,
    selectionLimit: most,
    orderedSelection: true,
    // An iPhone only cuts squares.
    allowsEditing: shape && (Platform.OS === 'android' || shape.width === shape.height),
    aspect: shape && [shape.width, shape.height],
    // The others on the school's server can show these formats.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  return (assets ?? []).map(({ uri, mimeType, type, fileName }) => ({
    uri,
    mime: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
    filename: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
  }));
}
