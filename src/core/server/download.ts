import { Platform } from 'react-native';

import { saveFile } from '@/platform/download';

import { showAlert } from '../alerts';

const TITLE = 'Descarga';

function lastSegment(address: string) {
  const segment = address.split(/[?#]/)[0]?.split(/[/\\]/).pop() ?? '';
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

/** A name that every device can store, and that stays in its folder. */
const storable = (name: string) => name.replace(/^\.+|[/\\:*?"<>|#%]/g, '_');

/**
 * Saves a file of a server onto the device. The two messages are shown where the file goes to the
 * downloads folder: when it is there, and before it is fetched. Android knows a file's kind without
 * the extension.
 */
export async function download_document(
  { uri }: { uri: string },
  file_name?: string | null,
  extension = '',
  success_message = 'El archivo fue descargado Exitosamente',
  start_message?: string,
) {
  const ending = extension && Platform.OS !== 'android' ? `.${extension}` : '';
  const name = storable((file_name || lastSegment(uri) || 'documento') + ending);
  const begin = () => {
    if (start_message) showAlert(TITLE, start_message);
  };
  try {
    if (await saveFile(uri, name, begin)) showAlert(TITLE, success_message);
  } catch (reason) {
    console.warn(`A file could not be saved: ${reason}`);
    showAlert(TITLE);
  }
}
