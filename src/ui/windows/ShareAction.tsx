import { useState } from 'react';

import { ShareButton } from '../cards/MarkButtons';

import { ShareModal } from './ShareModal';

export interface Shareable {
  /** The item's address for people outside the app. */
  url?: string;
  /** The path that receives a share. */
  share_url: string;
  /** Title and text of the confirmation. */
  module_name: string;
  message_share: string;
  external_share?: boolean;
}

/** The button that shares an item, with its window. */
export function ShareAction({ url = '', ...item }: Shareable) {
  const [visible_share, setSharing] = useState(false);
  return (
    <>
      <ShareButton onPress={() => setSharing(true)} />
      {visible_share && (
        <ShareModal visible {...item} url_to_share={url} closeModal={() => setSharing(false)} />
      )}
    </>
  );
}
