import { type ReactNode, useState } from 'react';

import { isVideo } from '@/core/server/files';

import { MediaButton, MediaButtons, MediaFrame } from './MediaFrame';
import { TurnedMedia } from './TurnedMedia';
import { useMediaLoad } from './useMediaLoad';

interface Props {
  /** The full address of a picture or video, or a file of the device. */
  address: string;
  /** What can be done with it, at the end of the top bar. */
  actions?: ReactNode;
}

/** A picture or video on the whole screen, which the user can enlarge, turn and play. */
export function MediaPage({ address, actions }: Props) {
  const [turns, setTurns] = useState(0);
  const [playing, setPlaying] = useState(false);
  const load = useMediaLoad();
  const watchesVideo = isVideo(address);
  return (
    <MediaFrame
      actions={actions}
      middle={
        load.notice ||
        (watchesVideo && !playing && (
          <MediaButton
            label="Reproducir"
            icon="play-circle"
            size={70}
            onPress={() => setPlaying(true)}
          />
        ))
      }
      foot={
        <MediaButtons>
          <MediaButton
            label="Girar a la izquierda"
            icon="undo"
            onPress={() => setTurns(turns - 1)}
          />
          {playing && (
            <MediaButton
              label="Detener"
              icon="pause-circle"
              size={35}
              onPress={() => setPlaying(false)}
            />
          )}
          <MediaButton
            label="Girar a la derecha"
            glyph="redo"
            onPress={() => setTurns(turns + 1)}
          />
        </MediaButtons>
      }
    >
      {(toggleControls) => (
        <TurnedMedia
          address={address}
          turns={turns}
          playing={playing}
          load={load}
          onTap={toggleControls}
        />
      )}
    </MediaFrame>
  );
}
