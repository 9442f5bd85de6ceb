import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import BlobUtil from 'react-native-blob-util';

import { dialog } from './dialog';
import { wait } from './wait';

const TITLE = 'Descarga';

/** The system shows nothing over a page that is still closing, nor a file just written. */
const CLOSING = 100;
const WRITTEN = 500;

const fetchInto = (address: string, file: File) =>
  File.downloadFileAsync(address, file, { idempotent: true });

const agrees = () =>
  new Promise<boolean>((resolve) =>
    dialog(TITLE, 'Seguro desea guardar el archivo', [
      { text: 'No', onPress: () => resolve(false) },
      { text: 'Si', onPress: () => resolve(true) },
    ]),
  );

async function savePicture(address: string, name: string) {
  if (!(await agrees()) || !(await requestPermissionsAsync(true)).granted) return;
  const picture = await fetchInto(address, new File(Paths.cache, name));
  await Asset.create(picture.uri);
  dialog(TITLE, 'El archivo fue guardado con exito', [{ text: 'Cerrar' }]);
}

async function saveDocument(address: string, name: string) {
  const { uri } = await fetchInto(address, new File(Paths.document, name));
  await wait(WRITTEN);
  try {
    await BlobUtil.ios.openDocument(decodeURIComponent(uri.replace('file://', '')));
  } catch {
    dialog('', 'ERROR TO DOWNLAOD', [{ text: 'Cerrar' }]);
  }
}

/** Pictures go to the photo library; other files are kept and shown in the system's preview. */
export async function saveFile(address: string, name: string) {
  await wait(CLOSING);
  await (/\.(jpe?g|png)$/.test(address) ? savePicture : saveDocument)(address, name);
  return false;
}
