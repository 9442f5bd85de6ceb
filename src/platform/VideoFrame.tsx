import { useVideoPlayer, VideoView } from 'expo-video';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  address: string;
  style?: StyleProp<ViewStyle>;
}

/** The beginning of a video, as a still picture. */
export function VideoFrame({ address, style }: Props) {
  const player = useVideoPlayer(address, (created) => {
    created.muted = true;
  });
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
