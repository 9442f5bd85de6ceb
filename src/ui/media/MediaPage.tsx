import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isVideo } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { VideoFrame } from '@/platform/VideoFrame';
import { useWindowSize } from '@/platform/window';
import { ZoomArea } from '@/platform/ZoomArea';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome5 } from '../base/icons';
import { Tap } from '../base/Tap';

import { MediaFrame } from './MediaFrame';
import { Turned } from './Turned';
import { useMediaLoad } from './useMediaLoad';

interface Props {
  /** The full address of a picture or video, or a file of the device. */
  address: string;
  /** What can be done with it, at the end of the top bar. */
  actions?: ReactNode;
  /** Offers no way to turn it. */
  fixed?: boolean;
}

interface ControlProps {
  label: string;
  icon: string;
  size?: number;
  onPress: () => void;
}

const Control = ({ label, icon, size = 25, onPress }: ControlProps) => (
  <Tap label={label} onPress={onPress} style={styles.control}>
    <FontAwesome5 name={icon} size={size} color={ThemeColors.white} />
  </Tap>
);

/** A picture or video on the whole screen, which the user can enlarge, turn and play. */
export function MediaPage({ address, actions, fixed = false }: Props) {
  const { width, height } = useWindowSize();
  const [turns, setTurns] = useState(0);
  const [playing, setPlaying] = useState(false);
  const { attempt, notice, onReady, onFail } = useMediaLoad();
  const watchesVideo = isVideo(address);
  return (
    <MediaFrame
      actions={actions}
      middle={
        notice ||
        (watchesVideo && !playing && (
          <Control
            label="Reproducir"
            icon="play-circle"
            size={70}
            onPress={() => setPlaying(true)}
          />
        ))
      }
      foot={
        <View style={[styles.foot, { height: height > width ? 100 : 50 }]}>
          {!fixed && (
            <Control label="Girar a la izquierda" icon="undo" onPress={() => setTurns(turns - 1)} />
          )}
          {playing && (
            <Control
              label="Detener"
              icon="pause-circle"
              size={35}
              onPress={() => setPlaying(false)}
            />
          )}
          {!fixed && (
            <Control label="Girar a la derecha" icon="redo" onPress={() => setTurns(turns + 1)} />
          )}
        </View>
      }
    >
      {(toggleControls) => (
        <ZoomArea onTap={toggleControls} style={GlobalStyles.container}>
          <Turned turns={turns}>
            {watchesVideo ? (
              <VideoFrame
                key={`${attempt} ${playing}`}
                address={address}
                plays={playing}
                onReady={onReady}
                onFail={onFail}
                style={GlobalStyles.container}
              />
            ) : (
              <CachedImage
                key={attempt}
                source={{ uri: address }}
                resizeMode="contain"
                onLoad={onReady}
                onError={onFail}
                style={GlobalStyles.container}
              />
            )}
          </Turned>
        </ZoomArea>
      )}
    </MediaFrame>
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 30 },
  control: { ...GlobalStyles.xy_center, minWidth: 50, minHeight: 50 },
});
