import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { VideoFrame } from '@/platform/VideoFrame';
import { useWindowSize } from '@/platform/window';

import { Backdrop } from '../base/Backdrop';
import { GlobalStyles } from '../base/GlobalStyles';

import { MediaFrame } from './MediaFrame';
import { useMediaLoad } from './useMediaLoad';

interface Props {
  /** The full address of the video. */
  address: string;
  /** What can be done with it, at the end of the top bar. */
  actions?: ReactNode;
  foot?: ReactNode;
}

/** A video on a page of its own, with the controls of the device's player. */
export function VideoPage({ address, actions, foot }: Props) {
  const { width, height } = useWindowSize();
  const { attempt, notice, onReady, onFail } = useMediaLoad();
  const isShown = useIsFocused();
  return (
    <MediaFrame actions={actions} middle={notice} foot={foot}>
      {(toggleControls) => (
        <View
          style={[
            GlobalStyles.container,
            { paddingTop: 50, paddingBottom: height > width ? 175 : 50 },
          ]}
        >
          <Backdrop clear label="Mostrar u ocultar los controles" onPress={toggleControls} />
          <VideoFrame
            key={attempt}
            controls
            address={address}
            plays={isShown}
            onReady={onReady}
            onFail={onFail}
            style={GlobalStyles.container}
          />
        </View>
      )}
    </MediaFrame>
  );
}
