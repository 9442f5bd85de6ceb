import type { MediaFile } from '@/platform/gallery';

import type { PublicationItem } from '../publications/types';
import type { Id } from '../server/http';

/** An album of the gallery, or a yearbook. */
export interface AlbumItem extends PublicationItem {
  name?: string;
  cover_image?: string | null;
  photos_in_album?: number;
}

/** A photo or video of an album or a yearbook. */
export interface MediaItem {
  id: Id;
  /** Where the school's server has it. */
  file?: string;
  /** A still picture of a video. */
  video_image?: string;
  description?: string;
  /** Its address outside the app. */
  url?: string;
  liked?: boolean;
  highlighted?: boolean;
  created_date?: string;
}

/** A person on a photo. The place is in percent of the window, from the photo's upper left corner. */
export interface MediaTag {
  id: Id;
  name: string;
  locationX: number;
  locationY: number;
}

/** A file that waits for its upload. */
export interface NewMedia extends MediaFile {
  /** Tells it from the others, wherever it stands in the list. */
  key: number;
  /** The album for which it was chosen. */
  album?: Id;
  description?: string;
  /** The people who are still to be marked on it. */
  tags?: MediaTag[];
  /** Its id on the server, once it is stored there. */
  media_id?: Id;
  /** The server can have it, or its people, although no answer came. */
  unsure?: boolean;
}
