import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  address: string;
  style?: StyleProp<ViewStyle>;
  /** Plays it from where it stands; a new `key` begins anew. */
  plays?: boolean;
  /** Shows the player's own controls. */
  controls?: boolean;
  /** Fills its place and cuts what stands out, instead of showing all of the picture. */
  fills?: boolean;
  onReady?: () => void;
  onFail?: () => void;
}

/** A video: its beginning as a still picture, or the running one. */
export function VideoFrame({
  address,
  style,
  plays = false,
  controls = false,
  fills = false,
  onReady,
  onFail,
}: Props) {
  const player = useVideoPlayer(address, (created) => {
    created.muted = !plays && !controls;
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay') onReady?.();
    if (status === 'error') onFail?.();
  });
  // In the browser only a player that is on the page can play.
  useEffect(() => {
    if (plays) player.play();
    else player.pause();
  }, [player, plays]);
  return (
    // Without controls a press belongs to what the frame stands in, not to the player.
    <View style={[style, { pointerEvents: controls ? 'auto' : 'none' }]}>
      <VideoView
        player={player}
        nativeControls={controls}
        contentFit={fills ? 'cover' : 'contain'}
        playsInline
        // Android would cut a hole into the app for each video, also where others lie over it.
        surfaceType="textureView"
        style={{ width: '100%', height: '100%' }}
      />
    </View>
  );
}
