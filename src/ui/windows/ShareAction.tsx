import { type ComponentType, useState } from 'react';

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

interface Props extends Shareable {
  /** Another form of the button. */
  Button?: ComponentType<{ onPress: () => void }>;
}

/** The button that shares an item, with its window. */
export function ShareAction({ url = '', Button = ShareButton, ...item }: Props) {
  const [visible_share, setSharing] = useState(false);
  return (
    <>
      <Button onPress={() => setSharing(true)} />
      {visible_share && (
        <ShareModal visible {...item} url_to_share={url} closeModal={() => setSharing(false)} />
      )}
    </>
  );
}
