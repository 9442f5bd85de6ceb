/*
 * Shows a caption, a camera and a line of status, and hands each code that the camera finds to
 * onRead through useBusy. When the camera reports that it is missing, a notice with a retry button
 * takes its place in view, and a retry mounts a fresh camera.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { LiveCamera } from '@/platform/LiveCamera';

import { GlobalStyles } from '../base/GlobalStyles';
import { PillButton } from '../base/PillButton';
import { useBusy } from '../hooks/useBusy';

interface Props {
  caption: string;
  /** The camera's height. */
  height?: number;
  /** Takes one code at a time: the next one is read when this has ended. */
  onRead: (code: string) => Promise<void>;
}

/** Reads QR codes with the camera, which is on only while the user sees this. */
export function QrScanner({ caption, height = 400, onRead }: Props) {
  // Losing focus unmounts the camera instead of just hiding it.
  const isSeen = useIsFocused();
  const [reading, read] = useBusy(onRead);
  const [attempt, setAttempt] = useState(1);
  // The attempt that found no camera. It starts at 0 and attempt at 1, so no notice shows at
  // first. If attempt 1 fails, both are 1 and the notice appears; a retry makes attempt 2, which
  // hides the notice and, as the camera's key, mounts it anew.
  const [missing, setMissing] = useState(0);
  return (
    <View style={styles.page}>
      <Text style={[styles.text, styles.caption]}>{caption}</Text>
      <View style={[styles.camera, { height }]}>
        {isSeen && (
          <LiveCamera
            key={attempt}
            onMissing={() => setMissing(attempt)}
            onCode={(code) => void read(code)}
          />
        )}
        {missing === attempt && (
          <View style={styles.missing}>
            <Text style={[styles.text, styles.light]}>
              Permite el uso de la cámara en los ajustes para escanear códigos.
            </Text>
            <PillButton label="Reintentar" onPress={() => setAttempt(attempt + 1)} />
          </View>
        )}
      </View>
      <Text accessibilityLiveRegion="polite" style={[styles.text, GlobalStyles.fw_bold]}>
        {reading ? 'Analizando QR' : ''}
      </Text>
    </View>
  );
}

/**
 * The dark ground of the camera box also carries the white text of the notice.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 15, paddingVertical: 15 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
  caption: { maxWidth: 200 },
  camera: {
    width: '95%',
    maxWidth: 600,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: ThemeColors.grayDark1,
  },
  missing: { flex: 1, justifyContent: 'center', gap: 15, padding: 25 },
  light: { color: ThemeColors.white },
});
