import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { isVideo } from '@/core/server/files';
import { VideoFrame } from '@/platform/VideoFrame';
import { useWindowSize } from '@/platform/window';
import { ZoomArea } from '@/platform/ZoomArea';

import { Backdrop } from '../base/Backdrop';
import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';

import { MiddleLayer } from './MiddleLayer';
import { useMediaLoad } from './useMediaLoad';

interface Props {
  /** The full address of a picture or video. */
  address: string;
  /** A video plays as long as the user sees it. */
  inView?: boolean;
  /** A tap beside the controls of a video, or on a picture. */
  onTap: () => void;
  /** The user enlarged the picture, or made it fit again. */
  onZoom?: (isLarger: boolean) => void;
}

/** A picture that can be enlarged, or a video with the controls of the device's player. */
export function MediaView({ address, inView = true, onTap, onZoom }: Props) {
  const { width, height } = useWindowSize();
  const { attempt, notice, onReady, onFail } = useMediaLoad();
  const isFocused = useIsFocused();
  return (
    <View style={GlobalStyles.container}>
      {isVideo(address) ? (
        <View style={[styles.video, height > width && styles.upright]}>
          <Backdrop clear label="Mostrar u ocultar los controles" onPress={onTap} />
          <VideoFrame
            key={attempt}
            controls
            address={address}
            plays={inView && isFocused}
            onReady={onReady}
            onFail={onFail}
            style={GlobalStyles.container}
          />
        </View>
      ) : (
        <ZoomArea onTap={onTap} onZoom={onZoom} style={GlobalStyles.container}>
          <CachedImage
            key={attempt}
            source={{ uri: address }}
            resizeMode="contain"
            onLoad={onReady}
            onError={onFail}
            style={styles.picture}
          />
        </ZoomArea>
      )}
      <MiddleLayer>{notice}</MiddleLayer>
    </View>
  );
}

const styles = StyleSheet.create({
  // The bars stand above and below, so that they cover no control of the player.
  video: { flex: 1, paddingVertical: 50 },
  upright: { paddingBottom: 175 },
  picture: { flex: 1, alignSelf: 'stretch' },
});
