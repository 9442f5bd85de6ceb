import type { ReactNode } from 'react';

import { download_document } from '@/core/server/download';

import { NavbarInternal } from '../frame/NavbarInternal';
import { PageModal } from '../windows/PageModal';

interface Props {
  title: string;
  /**
   * The button that saves the file onto the device, and what is said when it is there; without it the
   * file can only be seen.
   */
  save?: string | null;
  saved: string;
  address: string;
  visible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** Lets the user see the window close. The file is saved wherever the user goes meanwhile. */
const CLOSING = 1000;

/** Shows a file in a window of its own, from which it can be saved. */
export function FileWindow({ title, save, saved, address, visible, onClose, children }: Props) {
  const download = () => {
    onClose();
    setTimeout(() => void download_document({ uri: address }, null, '', saved), CLOSING);
  };
  return (
    <PageModal label={title} visible={visible} onClose={onClose}>
      <NavbarInternal
        title={title}
        onPressLeft={onClose}
        item_right={save}
        onPressRight={download}
      />
      {children}
    </PageModal>
  );
}
