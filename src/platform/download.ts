import { PermissionsAndroid } from 'react-native';
import BlobUtil from 'react-native-blob-util';

const { GRANTED, NEVER_ASK_AGAIN } = PermissionsAndroid.RESULTS;

/** Newer systems have no such permission any more and answer that it is not to be asked for. */
async function mayWrite() {
  const answer = await PermissionsAndroid.request(
    PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE!,
    {
      title: 'APP necesita escribir en tu dispositivo',
      message: 'Así puede guardar el archivo en la carpeta de descargas.',
      buttonNeutral: 'Preguntar mas tarde',
      buttonNegative: 'Cancelar',
      buttonPositive: 'OK',
    },
  );
  return answer === GRANTED || answer === NEVER_ASK_AGAIN;
}

/**
 * Has the system's download manager fetch the file; rejects when that fails. Resolves with true when
 * the file lies in the downloads folder, and with false when the user refused or has been shown the
 * file.
 */
export async function saveFile(address: string, name: string, onStart: () => void) {
  if (!(await mayWrite())) return false;
  onStart();
  await BlobUtil.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      description: 'Download',
      // The public folder; "DownloadDir" is the app's own.
      path: `${BlobUtil.fs.dirs.LegacyDownloadDir}/${name}`,
    },
  }).fetch('GET', address);
  return true;
}
