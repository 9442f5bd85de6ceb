import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import { withoutNulls } from '@/core/server/http';
import { createSocketClient } from '@/core/server/socket';
import type { CoreState } from '@/core/store/store';

import type { LiveMessage } from './types';

/** What the school sends to the members of a chat. */
export type SocketFrame =
  | {
      type:
        'WS_INCOMMING_MESSAGE' | 'WS_RECEIVED_MESSAGE' | 'WS_VIEWED_MESSAGE' | 'WS_DELETE_MESSAGE';
      data: LiveMessage;
    }
  | { type: 'WS_CONFIMATION_MESSAGE'; temp_id: string }
  | { type: 'WS_NEW_GROUP' };

const WITHOUT_MESSAGE = ['WS_CONFIMATION_MESSAGE', 'WS_NEW_GROUP'];

/** A frame that the app can read; others count as never sent. */
function frameIn(text: string): SocketFrame | undefined {
  try {
    const frame = withoutNulls(JSON.parse(text));
    const isWhole = WITHOUT_MESSAGE.includes(frame?.type) || frame?.data?.id != null;
    return isWhole ? frame : undefined;
  } catch {
    return undefined;
  }
}

interface Listeners {
  onFrame: (frame: SocketFrame) => void;
  /** The connection is back; what came meanwhile has to be asked for. */
  onReturn: () => void;
}

/** Keeps a connection to the live chat for as long as the screen is there. */
export function useLiveChat(listeners: Listeners) {
  const { getState } = useStore<CoreState>();
  const hear = useEffectEvent(({ data }: { data: string }) => {
    const frame = frameIn(data);
    if (frame) listeners.onFrame(frame);
    return frame?.type;
  });
  const comeBack = useEffectEvent(listeners.onReturn);
  useEffect(() => {
    const { school, user } = getState();
    const client = createSocketClient();
    client.init(school.id, user.profile.id, user.token);
    client.onMessage((message) => {
      if (hear(message) === 'WS_NEW_GROUP') client.greetAgain();
    });
    client.onReturn(() => comeBack());
    return () => client.close();
  }, [getState]);
}
