import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import type { MediaItem } from '@/core/media/types';
import { cdn } from '@/core/server/addresses';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { MiddleLayer } from '@/ui/media/MiddleLayer';
import { TurnedMedia } from '@/ui/media/TurnedMedia';
import { useMediaLoad } from '@/ui/media/useMediaLoad';

/** How the user has turned a photo or video, and whether he has started it. */
export interface Pose {
  /** Quarter turns, clockwise; the number may grow without end. */
  turns: number;
  playing: boolean;
}

interface Props {
  media: MediaItem;
  pose: Pose;
  /** A video waits as long as another page is shown. */
  inView: boolean;
  onTap: () => void;
  onZoom: (isLarger: boolean) => void;
}

/** A photo or video on its page of the viewer. */
export function PosedMedia({ media: { file, video_image }, pose, inView, ...gestures }: Props) {
  const load = useMediaLoad();
  const isFocused = useIsFocused();
  return (
    <View style={GlobalStyles.container}>
      <TurnedMedia
        {...gestures}
        {...pose}
        address={cdn(file) ?? ''}
        still={video_image && cdn(video_image)}
        paused={!inView || !isFocused}
        load={load}
      />
      <MiddleLayer>{load.notice}</MiddleLayer>
    </View>
  );
}
