/*
 * Shows one file in a modal page under a bar with the title. The extension decides how: ".MP4"
 * goes to the video player and everything else to the PDF viewer, so a caller must open it for
 * those two kinds only. The stored path is turned into a full address by cdn before either gets
 * it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { cdn } from '@/core/server/addresses';
import { getExtUpper } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';
import { VideoFrame } from '@/platform/VideoFrame';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { PdfNativeViewer } from '@/ui/files/PdfNativeViewer';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useMediaLoad } from '@/ui/media/useMediaLoad';
import { PageModal } from '@/ui/windows/PageModal';

/**
 * The attempt number is the player's key, so a new attempt from useMediaLoad discards the old
 * player and mounts a fresh one. The notice from the same hook lies over the frame.
 */
function Video({ address }: { address: string }) {
  const { attempt, notice, onReady, onFail } = useMediaLoad();
  // Kept outside the player, so the choice survives a new attempt.
  const [fills, setFills] = useState(false);
  return (
    <View style={styles.video}>
      <View style={styles.frame}>
        <VideoFrame
          key={attempt}
          controls
          plays
          fills={fills}
          address={address}
          onReady={onReady}
          onFail={onFail}
          style={GlobalStyles.container}
        />
        <View style={styles.notice}>{notice}</View>
      </View>
      <Tap
        label="Llenar el marco"
        role="switch"
        state={{ checked: fills }}
        onPress={() => setFills(!fills)}
        style={styles.fill}
      >
        <FontAwesome name={fills ? 'compress' : 'expand'} size={20} color={ThemeColors.white} />
      </Tap>
    </View>
  );
}

/**
 * Visible and onClose are passed on to the modal together as the rest props; onClose also serves
 * the bar's left button.
 */
interface Props {
  title?: string;
  /** A PDF document or a video. */
  file: string;
  visible: boolean;
  onClose: () => void;
}

/** Shows a file of the library in a window of its own. */
export const ContentWindow = ({ title = '', file, ...window }: Props) => (
  <PageModal label={title} {...window}>
    <NavbarInternal title={title} onPressLeft={window.onClose} />
    {getExtUpper(file) === '.MP4' ? (
      <Video address={cdn(file)} />
    ) : (
      <PdfNativeViewer urlPdf={cdn(file)} />
    )}
  </PageModal>
);

/**
 * With box-none the notice's layer takes no touches itself: they reach the video controls beneath,
 * while anything pressable inside the notice still works.
 */
const styles = StyleSheet.create({
  video: { flex: 1, justifyContent: 'center', backgroundColor: ThemeColors.black },
  frame: { height: 300 },
  notice: { ...StyleSheet.absoluteFill, ...GlobalStyles.xy_center, pointerEvents: 'box-none' },
  fill: { ...GlobalStyles.xy_center, alignSelf: 'flex-end', width: 50, height: 50 },
});
