import { isVideo } from '@/core/server/files';
import { VideoFrame } from '@/platform/VideoFrame';
import { ZoomArea } from '@/platform/ZoomArea';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';

import { Turned } from './Turned';
import type { MediaLoad } from './useMediaLoad';

interface Props {
  /** The full address of a picture or video, or a file of the device. */
  address: string;
  /** Stands for a video that was not started; without it the video's own beginning does. */
  still?: string;
  /** Quarter turns, clockwise. */
  turns: number;
  /** The user has started the video. */
  playing: boolean;
  /** Holds the started video for a while. */
  paused?: boolean;
  load: MediaLoad;
  onTap: () => void;
  onZoom?: (isLarger: boolean) => void;
}

/** A picture, or a video without controls of its own, that can be enlarged and turned. */
export function TurnedMedia({
  address,
  still,
  turns,
  playing,
  paused = false,
  load: { attempt, onReady, onFail },
  onTap,
  onZoom,
}: Props) {
  const picture = isVideo(address) ? !playing && still : address;
  return (
    <ZoomArea onTap={onTap} onZoom={onZoom} style={GlobalStyles.container}>
      <Turned turns={turns}>
        {picture ? (
          <CachedImage
            key={attempt}
            source={{ uri: picture }}
            resizeMode="contain"
            onLoad={onReady}
            onError={onFail}
            style={GlobalStyles.container}
          />
        ) : (
          <VideoFrame
            key={`${attempt} ${playing}`}
            address={address}
            plays={playing && !paused}
            onReady={onReady}
            onFail={onFail}
            style={GlobalStyles.container}
          />
        )}
      </Turned>
    </ZoomArea>
  );
}
