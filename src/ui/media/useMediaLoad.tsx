import { useState } from 'react';

import { ConnectionErrorView } from '../base/ConnectionErrorView';

/** How the loading of a picture or video stands; one that failed can be tried again. */
export function useMediaLoad() {
  const [{ attempt, state }, setLoad] = useState({ attempt: 0, state: 'loading' });
  const end = (how: 'ready' | 'failed') => () => setLoad({ attempt, state: how });
  return {
    /** Goes into the `key` of what loads. */
    attempt,
    onReady: end('ready'),
    onFail: end('failed'),
    /** Stands over it until it is there. */
    notice: state !== 'ready' && (
      <ConnectionErrorView
        loading={state === 'loading'}
        show={state === 'failed'}
        action={() => setLoad({ attempt: attempt + 1, state: 'loading' })}
      />
    ),
  };
}

export type MediaLoad = ReturnType<typeof useMediaLoad>;
