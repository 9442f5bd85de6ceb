import { isVideo } from '../server/files';

import type { MediaItem } from './types';

/** A picture to show in its place: the photo itself, or a still one of a video. */
export const stillOf = ({ file = '', video_image }: MediaItem) =>
  isVideo(file) ? video_image : file;
