/*
 * Draws a voice note as one row that starts or pauses it, and finds out its length by opening the
 * sound once for each address. It keeps no playing state of its own: playing and paused decide the
 * icon, the label and which handler a press calls.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { minutesAndSeconds } from '@/core/dates';
import { openSound } from '@/platform/sound';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

interface Props {
  address: string;
  color: string;
  playing?: boolean;
  paused?: boolean;
  /** Shown while the note plays. */
  time?: string;
  onPlay: () => void;
  onPause: () => void;
}

/** How long the note is; empty until that is known. */
function useLength(address: string) {
  const [length, setLength] = useState('');

  useEffect(() => {
    // The cleanup sets this to false, so a sound that opens after unmounting, or after the address
    // has changed, cannot set an outdated length.
    let shown = true;
    openSound(address).then(
      (sound) => {
        if (shown) setLength(minutesAndSeconds(sound.length));
        // The sound was opened only to read its length, so it is closed even when nobody waits for
        // the result.
        sound.close();
      },
      (reason) => console.warn(`A voice note could not be loaded: ${reason}`),
    );
    return () => {
      shown = false;
    };
  }, [address]);

  return length;
}

/** A voice note with its button. The parent plays it. */
export function VoiceNote({ address, color, playing, paused, time, onPlay, onPause }: Props) {
  const length = useLength(address);
  // A paused note still counts as playing: the row then offers play again but keeps showing the
  // time left instead of the full length.
  const runs = playing && !paused;
  return (
    <Tap
      label={`${runs ? 'Pausar' : 'Escuchar'} nota de voz ${length}`.trim()}
      onPress={runs ? onPause : onPlay}
      style={styles.note}
    >
      <FontAwesome name="file-audio-o" size={22} color={color} />
      <FontAwesome name={runs ? 'pause' : 'play'} size={20} color={color} style={styles.button} />
      <Text style={[styles.time, { color }]}>{playing ? time : length}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  button: { ...GlobalStyles.text_center, width: 20 },
  time: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, minWidth: 45 },
});
