/*
 * Draws the camera window: viewfinder, hint, gallery button, mode tabs and close button.
 * `useMediaCapture` does the work and tells through `recording` and `working` how it stands; the
 * component itself holds only the mode and the side of the camera. While a recording runs, the
 * gallery and the tabs are disabled, because changing the mode would mount a new viewfinder in the
 * middle of it.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';

import { type MediaCaptureProps, useMediaCapture } from './useMediaCapture';
import { Viewfinder } from './Viewfinder';

interface Props extends MediaCaptureProps {
  /** Starts with the front camera and lets the user switch. */
  changeCamera?: boolean;
  /**
   * Lets the parent open the gallery itself, without a press on GALERIA.
   */
  onRef?: Ref<Pick<ReturnType<typeof useMediaCapture>, '_openPickerDocument'>>;
}

/** Takes photos and videos, or picks them from the gallery, inside a window of the parent. */
export function MediaCapture({ changeCamera = false, onRef, ...props }: Props) {
  // `props` no longer holds `changeCamera` and `onRef`, so the hook gets only its own settings.
  // `working` puts a spinner in place of the hint.
  const { camera, recording, working, ...capture } = useMediaCapture(props);
  const { takePicture, startRecording, stopRecording, _openPickerDocument } = capture;
  // Starts in photo mode. With `only_images` the VIDEO tab is not drawn, so nothing here can
  // switch it on.
  const [video, setVideo] = useState(false);
  // `changeCamera` gives only the first value; a later change of the prop does not turn the
  // camera. Video mode passes `front` as false but leaves this state alone, so the user's choice
  // holds again on returning to FOTO.
  const [front, setFront] = useState(changeCamera);

  // Without a dependency list the handle is renewed after each render, so the parent calls the
  // newest function.
  useImperativeHandle(onRef, () => ({ _openPickerDocument }));

  return (
    <View style={styles.page}>
      <Viewfinder
        key={video ? 'video' : 'photo'}
        camera={camera}
        video={video}
        front={!video && front}
        recording={recording}
        onTake={takePicture}
        onRecord={startRecording}
        onStop={stopRecording}
      >
        {changeCamera && !video && (
          <Tap label="Cambiar de cámara" onPress={() => setFront(!front)} style={styles.side}>
            <FontAwesome name="refresh" size={30} color={ThemeColors.white} />
          </Tap>
        )}
      </Viewfinder>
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
          <Mode label="FOTO" active={!video} disabled={recording} onPress={() => setVideo(false)} />
          {!props.only_images && (
            <Mode
              label="VIDEO"
              active={video}
              disabled={recording}
              onPress={() => setVideo(true)}
            />
          )}
        </View>
      </View>
      <Tap label={GLOBAL_STRS.CLOSE} onPress={props.close} style={styles.close}>
        <Text style={[styles.text, GlobalStyles.fz_18]}>X</Text>
      </Tap>
    </View>
  );
}

interface ModeProps {
  label: string;
  /**
   * Sets its own mode instead of toggling, so pressing the active tab changes nothing.
   */
  onPress: () => void;
  active: boolean;
  disabled: boolean;
}

/**
 * The role and the selected state tell a screen reader what the background and bold text show to
 * the eye.
 */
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

/**
 * The radii are half the heights: 25 of 50 makes the close button a circle, 22 of 44 gives the
 * tabs round ends. The automatic top margin pushes the close button to the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.black },
  side: { ...GlobalStyles.xy_center, width: 50, height: 50 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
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
