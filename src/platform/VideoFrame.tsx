import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  address: string;
  style?: StyleProp<ViewStyle>;
  /** Plays it from its beginning; a new `key` begins anew. */
  plays?: boolean;
  onReady?: () => void;
  onFail?: () => void;
}

/** A video without controls: its beginning as a still picture, or the running video. */
export function VideoFrame({ address, style, plays = false, onReady, onFail }: Props) {
  const player = useVideoPlayer(address, (created) => {
    created.muted = !plays;
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay') onReady?.();
    if (status === 'error') onFail?.();
  });
  // In the browser only a player that is on the page can play.
  useEffect(() => {
    if (plays) player.play();
  }, [player, plays]);
  return (
    // A press belongs to what the frame stands in, not to the player.
    <View style={[style, { pointerEvents: 'none' }]}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="contain"
        playsInline
        style={{ width: '100%', height: '100%' }}
      />
    </View>
  );
}
