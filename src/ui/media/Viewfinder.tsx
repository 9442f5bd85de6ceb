/*
 * Shows the live camera with one round button whose meaning follows the mode: take a picture, or
 * start and stop a video. The parent keeps the camera ref and the recording flag, and a press only
 * calls back to it. The one state held here is whether the camera has reported itself ready, which
 * decides if a picture can be taken yet.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { type CameraControls, LiveCamera } from '@/platform/LiveCamera';

import { GlobalStyles } from '../base/GlobalStyles';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';

interface Props {
  camera: Ref<CameraControls>;
  /** Records videos; give each mode a `key` of its own. */
  video: boolean;
  front?: boolean;
  /**
   * Chooses between the two video callbacks: false gives GRABAR with `onRecord`, true gives PARAR
   * with `onStop`. In picture mode it has no effect.
   */
  recording: boolean;
  onTake: () => void;
  onRecord: () => void;
  onStop: () => void;
  /** A control beside the button. */
  children?: ReactNode;
}

/** What the camera sees, with the button that takes it. */
export function Viewfinder(props: Props) {
  const { camera, video, front, recording, onTake, onRecord, onStop, children } = props;
  // Set once by `onReady` and not taken back while mounted, so a fresh wait needs a new mount.
  // Only picture mode waits for it; in video mode the button is there from the start.
  const [ready, setReady] = useState(false);
  return (
    <View style={styles.camera}>
      <LiveCamera ref={camera} video={video} front={front} onReady={() => setReady(true)} />
      {!video && !ready ? (
        <View style={styles.waiting}>
          <Spinner color={ThemeColors.grayDark2} />
          <Text style={[styles.dark, GlobalStyles.fw_bold]}>Waiting</Text>
          <Text style={[styles.dark, GlobalStyles.text_center]}>
            Permite el uso de la cámara, o elige en la galería.
          </Text>
        </View>
      ) : (
        <View style={styles.controls}>
          {children && <View style={styles.balance} />}
          {video ? (
            <Shutter
              label={recording ? 'PARAR' : 'GRABAR'}
              onPress={recording ? onStop : onRecord}
            />
          ) : (
            <Shutter label="TOMAR" onPress={onTake} />
          )}
          {children}
        </View>
      )}
    </View>
  );
}

const Shutter = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Tap onPress={onPress} style={styles.shutter}>
    <Text style={[styles.dark, GlobalStyles.fw_bold]}>{label}</Text>
  </Tap>
);

/**
 * The shutter's radius of 40 is half its side of 80, which makes it a circle. `balance` is an
 * empty box of 50 opposite the extra control, so that a control of that width leaves the shutter
 * in the middle of the row.
 */
const styles = StyleSheet.create({
  camera: { height: 400, backgroundColor: ThemeColors.grayDark1 },
  waiting: {
    ...StyleSheet.absoluteFill,
    ...GlobalStyles.xy_center,
    gap: 10,
    padding: 20,
    backgroundColor: '#C8E6C9',
  },
  controls: {
    ...GlobalStyles.xy_center,
    position: 'absolute',
    bottom: 15,
    left: 0,
    right: 0,
    flexDirection: 'row',
    gap: 30,
  },
  balance: { width: 50 },
  shutter: {
    ...GlobalStyles.xy_center,
    width: 80,
    height: 80,
    borderRadius: 40,
    backgroundColor: ThemeColors.white,
  },
  dark: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
