import { useState } from 'react';

import type { MediaFile } from '@/platform/gallery';
import type { VoiceNote } from '@/ui/messages/useVoiceRecorder';

import type { ChatFile } from './types';

interface Attached {
  files: ChatFile[];
  /** Only a voice note has a length, as "mm:ss". */
  audio_time?: string;
}

const nothing: Attached = { files: [] };

const fromGallery = ({ uri, size, mime, filename }: MediaFile): ChatFile => ({
  uri,
  size,
  type: mime,
  filename,
});

/** A message that is being written, with its text and what is attached. */
export function useDraft(text = '') {
  const [body, setBody] = useState(text);
  const [attached, setAttached] = useState(nothing);
  const attach = (files: ChatFile[]) => setAttached({ files });
  const detach = () => setAttached(nothing);
  return {
    body,
    setBody,
    ...attached,
    isEmpty: !body.trim() && attached.files.length === 0,
    attach,
    /** Takes pictures and videos of the camera or the gallery. */
    attachMedia: (taken: MediaFile | MediaFile[]) => attach([taken].flat().map(fromGallery)),
    attachNote: ({ uri, length }: VoiceNote) =>
      setAttached({ files: [{ uri }], audio_time: length }),
    detach,
    clear() {
      setBody('');
      detach();
    },
  };
}

export type DraftMessage = ReturnType<typeof useDraft>;
