/*
 * Puts a camera button in the message field that opens the capture page in a modal. What is taken
 * there goes to the draft, and only attachMedia is needed of it.
 */
import { useState } from 'react';

import { fits } from '@/core/media/limit';
import { MediaCapture } from '@/ui/media/MediaCapture';
import { FieldButton } from '@/ui/messages/FieldButton';
import { PageModal } from '@/ui/windows/PageModal';

import type { DraftMessage } from '../useDraft';

interface Props {
  draft: Pick<DraftMessage, 'attachMedia'>;
  onlyPictures?: boolean;
}

/** Takes pictures and videos for a message, or picks them from the gallery. */
export function CameraButton({ draft, onlyPictures }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <FieldButton label="Cámara" icon="camera" onPress={() => setIsOpen(true)} />
      <PageModal label="Cámara" visible={isOpen} onClose={close}>
        <MediaCapture
          global_quality
          multi
          only_images={onlyPictures}
          addMedia={(media) => {
            // Media can come singly or as a list: [a] stays [a], and [[a, b]] becomes [a, b]. The
            // check covers them together, so either all are attached or none.
            if (fits([media].flat())) draft.attachMedia(media);
          }}
          close={close}
        />
      </PageModal>
    </>
  );
}
