import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { LiveCamera } from '@/platform/LiveCamera';

import { GlobalStyles } from '../base/GlobalStyles';
import { MaterialIcons } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';

import { type MediaCaptureProps, useMediaCapture } from './useMediaCapture';

interface Props extends MediaCaptureProps {
  /** Starts with the front camera and lets the user switch. */
  changeCamera?: boolean;
  onRef?: Ref<Pick<ReturnType<typeof useMediaCapture>, '_openPickerDocument'>>;
}

/** Takes photos and videos, or picks them from the gallery, inside a window of the parent. */
export function MediaCapture({ changeCamera = false, onRef, ...props }: Props) {
  const { camera, recording, working, ...capture } = useMediaCapture(props);
  const { takePicture, startRecording, stopRecording, _openPickerDocument } = capture;
  const [video, setVideo] = useState(false);
  const [front, setFront] = useState(changeCamera);
  const [ready, setReady] = useState(false);

  useImperativeHandle(onRef, () => ({ _openPickerDocument }));

  const show = (videoMode: boolean) => {
    if (videoMode === video) return;
    setReady(false);
    setVideo(videoMode);
  };

  return (
    <View style={styles.page}>
      <View style={styles.camera}>
        <LiveCamera
          key={video ? 'video' : 'photo'}
          ref={camera}
          video={video}
          front={!video && front}
          onReady={() => setReady(true)}
        />
        {!video && !ready && (
          <View style={styles.waiting}>
            <Spinner color={ThemeColors.grayDark2} />
            <Text style={[styles.dark, GlobalStyles.fw_bold]}>Waiting</Text>
            <Text style={[styles.dark, GlobalStyles.text_center]}>
              Permite el uso de la cámara, o elige en la galería.
            </Text>
          </View>
        )}
        {(video || ready) && (
          <View style={styles.controls}>
            {changeCamera && !video && <View style={styles.side} />}
            {video ? (
              <Shutter
                label={recording ? 'PARAR' : 'GRABAR'}
                onPress={recording ? stopRecording : startRecording}
              />
            ) : (
              <Shutter label="TOMAR" onPress={takePicture} />
            )}
            {changeCamera && !video && (
              <Tap label="Cambiar de cámara" onPress={() => setFront(!front)} style={styles.side}>
                <MaterialIcons name="flip-camera-ios" size={30} color={ThemeColors.white} />
              </Tap>
            )}
          </View>
        )}
      </View>
      {working ? (
        <Spinner color={ThemeColors.white} style={styles.hint} />
      ) : (
        <Text style={[styles.text, styles.hint]}>
          {video ? 'Presiona para grabar video' : 'Toca para tomar foto'}
        </Text>
      )}
      <View style={styles.modes}>
        <Tap disabled={recording} onPress={_openPickerDocument} style={styles.mode}>
          <Text style={styles.text}>GALERIA</Text>
        </Tap>
        <View accessibilityRole="tablist" style={GlobalStyles.fd_row}>
          <Mode label="FOTO" active={!video} disabled={recording} onPress={() => show(false)} />
          {!props.only_images && (
            <Mode label="VIDEO" active={video} disabled={recording} onPress={() => show(true)} />
          )}
        </View>
      </View>
      <Tap label={GLOBAL_STRS.CLOSE} onPress={props.close} style={styles.close}>
        <Text style={[styles.text, GlobalStyles.fz_18]}>X</Text>
      </Tap>
    </View>
  );
}

interface ButtonProps {
  label: string;
  onPress: () => void;
}

const Shutter = ({ label, onPress }: ButtonProps) => (
  <Tap onPress={onPress} style={styles.shutter}>
    <Text style={[styles.dark, GlobalStyles.fw_bold]}>{label}</Text>
  </Tap>
);

interface ModeProps extends ButtonProps {
  active: boolean;
  disabled: boolean;
}

const Mode = ({ label, active, disabled, onPress }: ModeProps) => (
  <Tap
    role="tab"
    state={{ selected: active }}
    disabled={disabled}
    onPress={onPress}
    style={[styles.mode, active && styles.active]}
  >
    <Text style={[styles.text, active && GlobalStyles.fw_bold]}>{label}</Text>
  </Tap>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.black },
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
  side: { ...GlobalStyles.xy_center, width: 50, height: 50 },
  shutter: {
    ...GlobalStyles.xy_center,
    width: 80,
    height: 80,
    borderRadius: 40,
    backgroundColor: ThemeColors.white,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
  dark: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  hint: { ...GlobalStyles.text_center, marginVertical: 15 },
  modes: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  mode: { ...GlobalStyles.xy_center, minWidth: 80, minHeight: 44, borderRadius: 22 },
  active: { backgroundColor: ThemeColors.white30 },
  close: {
    ...GlobalStyles.xy_center,
    alignSelf: 'center',
    width: 50,
    height: 50,
    marginTop: 'auto',
    marginBottom: 20,
    borderWidth: 1,
    borderColor: ThemeColors.white,
    borderRadius: 25,
  },
});
