/*
 * Shows the camera once the user has allowed it, and gives the owner controls through `ref`. An
 * effect asks for the permissions and stores the answers; until the camera is allowed nothing is
 * drawn, and a refusal ends in `onMissing`. Pictures and videos come back as addresses of files.
 */
import { Camera, CameraView } from 'expo-camera';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { type Permission, PermissionsAndroid, Platform, StyleSheet } from 'react-native';

export interface CameraControls {
  /**
   * This and `recordVideo` reject when there is no camera view yet, so wait for `onReady`.
   */
  takePicture: () => Promise<string>;
  /** Gives the video when it has been stopped. */
  recordVideo: () => Promise<string>;
  stopVideo: () => void;
}

export interface LiveCameraProps {
  ref?: Ref<CameraControls>;
  /** Videos are recorded with sound if the user allows it. */
  video?: boolean;
  front?: boolean;
  onReady?: () => void;
  /** There is no camera, or the user does not allow it. */
  onMissing?: () => void;
  /** Gets the text of a QR code again and again, for as long as the camera sees it. */
  onCode?: (code: string) => void;
}

const { CAMERA, RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS;

/**
 * Anything but a plain grant counts as a no, including a refusal for good.
 */
async function askOnAndroid(permission: Permission, title: string, message: string) {
  const reason = { title, message, buttonPositive: 'Aceptar', buttonNegative: 'Cancelar' };
  const answer = await PermissionsAndroid.request(permission, reason);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

const askForCamera = async () =>
  Platform.OS === 'android'
    ? askOnAndroid(
        CAMERA,
        'Permiso para usar la cámara',
        'Necesitamos tu permiso para usar la cámara',
      )
    : (await Camera.requestCameraPermissionsAsync()).granted;

const askForSound = async () =>
  Platform.OS === 'android'
    ? askOnAndroid(
        RECORD_AUDIO,
        'Permiso para grabar sonido',
        'Necesitamos tu permiso para usar el micrófono',
      )
    : (await Camera.requestMicrophonePermissionsAsync()).granted;

/** What the camera sees. Nothing is shown until the user has allowed it. */
export function LiveCamera({
  ref,
  video = false,
  front = false,
  onReady,
  onMissing,
  onCode,
}: LiveCameraProps) {
  const view = useRef<CameraView>(null);
  const [allowed, setAllowed] = useState({ camera: false, sound: false });

  // Calls the latest `onMissing` without making it a dependency, so a new callback does not ask
  // the user again.
  const tellMissing = useEffectEvent(() => onMissing?.());
  useEffect(() => {
    // The user may answer after the component has gone or `video` has changed; such an answer is
    // dropped.
    let shown = true;
    const ask = async () => {
      const camera = await askForCamera();
      // The microphone comes second, and only for videos with an allowed camera. Its refusal is no
      // failure: the video is then recorded mute.
      const sound = camera && video && (await askForSound());
      if (!shown) return;
      setAllowed({ camera, sound });
      if (!camera) tellMissing();
    };
    void ask();
    return () => {
      shown = false;
    };
  }, [video]);

  useImperativeHandle(ref, () => {
    // `taken` is undefined when the view is not mounted, because `?.` skips the call, or when the
    // camera gave nothing.
    const addressOf = (taken?: { uri: string }) => {
      if (!taken) throw new Error('The camera is not ready');
      return taken.uri;
    };
    // The methods look up `view.current` when they are called, so this object can be made once,
    // before the view exists.
    return {
      takePicture: async () => addressOf(await view.current?.takePictureAsync()),
      recordVideo: async () => addressOf(await view.current?.recordAsync()),
      stopVideo: () => view.current?.stopRecording(),
    };
  }, []);

  if (!allowed.camera) return null;
  return (
    <CameraView
      ref={view}
      style={StyleSheet.absoluteFill}
      facing={front ? 'front' : 'back'}
      mode={video ? 'video' : 'picture'}
      flash={video ? 'on' : 'off'}
      videoQuality="480p"
      mute={!allowed.sound}
      onCameraReady={onReady}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
    />
  );
}
