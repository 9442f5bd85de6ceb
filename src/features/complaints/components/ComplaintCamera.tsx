/*
 * Lets the user take a photo, record a video or pick a PDF, and puts the result into the complaint
 * form as its file. Both camera paths run through `take`, which awaits the shot, starts a copy to
 * the gallery, attaches the file and closes the camera. Picking a PDF attaches the file but leaves
 * the camera open. The mode and the open flag live in the form, while the recording flag is kept
 * here.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { uploadOf } from '@/core/server/files';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { pickDocument } from '@/platform/documentPicker';
import { resizedPicture } from '@/platform/gallery';
import type { CameraControls } from '@/platform/LiveCamera';
import { saveToGallery } from '@/platform/saveToGallery';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { useBusy } from '@/ui/hooks/useBusy';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useMounted } from '@/ui/hooks/useMounted';
import { Viewfinder } from '@/ui/media/Viewfinder';
import { usePick } from '@/ui/publishing/usePick';

import type { WrittenComplaint } from '../useComplaintForm';

const PICTURE = { box: AppConstants.IMAGE_DEFAULT_SIZE.gallery, quality: 0.5 };

/** Takes the photo or the video that goes with a complaint, in the form's place. */
export function ComplaintCamera({ form }: { form: WrittenComplaint }) {
  const { entries, change, setCamera } = form;
  const { video } = form.camera;
  // Null until the viewfinder fills it; a shot before that throws inside `take` and ends in its
  // alert.
  const camera = useRef<CameraControls>(null);
  const mounted = useMounted();
  const [recording, setRecording] = useState(false);
  // Keeps the chosen mode, so the camera opens in it next time.
  const close = () => setCamera({ open: false, video });
  useHardwareBack(close);

  const [, take] = useBusy(async (shoot: () => Promise<string>) => {
    try {
      const uri = await shoot();
      // The user may have left while the shot was being taken; the form is then left as it was.
      if (!mounted.current) return;
      // Not awaited: a failed copy to the gallery is just logged, and the complaint still gets its
      // file.
      saveToGallery(uri).catch((reason) => console.warn(`It was not saved: ${reason}`));
      change({ file: uploadOf(uri) });
      close();
    } catch (reason) {
      console.warn(`Nothing could be taken: ${reason}`);
      if (mounted.current) showAlert('Camara');
    }
  });
  // The photo is resized before it is attached; a video goes in as it was recorded.
  const takePicture = async () =>
    (await resizedPicture(await camera.current!.takePicture(), PICTURE)).uri;
  const record = async () => {
    setRecording(true);
    try {
      // `return await` holds the flag until the recording settles; a bare return would run
      // `finally` at once.
      return await camera.current!.recordVideo();
    } finally {
      // Runs after a failure too; otherwise the mode buttons would stay disabled.
      setRecording(false);
    }
  };
  const pickPdf = usePick(
    () => pickDocument('pdf'),
    (file) => change({ file }),
  );

  return (
    <View style={styles.page}>
      <Viewfinder
        key={video ? 'video' : 'photo'}
        camera={camera}
        video={video}
        recording={recording}
        onTake={() => void take(takePicture)}
        onRecord={() => void take(record)}
        onStop={() => camera.current?.stopVideo()}
      />
      <View style={styles.modes}>
        <Mode label="Galeria" disabled={recording} onPress={() => void pickPdf()} />
        {[false, true].map((mode) => (
          <Mode
            key={String(mode)}
            label={mode ? 'Video' : 'Foto'}
            selected={mode === video}
            disabled={recording}
            onPress={() => setCamera({ open: true, video: mode })}
          />
        ))}
      </View>
      {entries.file && <Text style={[styles.text, GlobalStyles.text_center]}>Adjuntado</Text>}
      <PillButton outlined label={GLOBAL_STRS.CLOSE} onPress={close} />
    </View>
  );
}

interface ModeProps {
  label: string;
  /**
   * Left out by the gallery button, which is an action and not a mode.
   */
  selected?: boolean;
  disabled: boolean;
  onPress: () => void;
}

const Mode = ({ label, selected, disabled, onPress }: ModeProps) => (
  <Tap
    state={{ selected }}
    disabled={disabled}
    onPress={onPress}
    style={[styles.mode, selected && styles.selected]}
  >
    <Text style={[styles.text, selected && GlobalStyles.fw_bold]}>{label}</Text>
  </Tap>
);

const styles = StyleSheet.create({
  page: { gap: 16 },
  modes: { flexDirection: 'row', justifyContent: 'space-around' },
  mode: {
    ...GlobalStyles.xy_center,
    minWidth: 80,
    minHeight: 44,
    borderBottomWidth: 2,
    borderColor: ThemeColors.transparent,
  },
  selected: { borderColor: ThemeColors.accent },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
