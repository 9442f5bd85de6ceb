import { showAlert } from '../alerts';
import { AppConstants } from '../constants';

const { media, media_message } = AppConstants.MAX_SIZE_FILES;

/** Tells the user when files are too large to be sent together. */
export function fits(files: { size?: number }[]) {
  const isFine = files.reduce((sum, { size = 0 }) => sum + size, 0) <= media;
  if (!isFine) showAlert('Tamaño Archivo', media_message);
  return isFine;
}
