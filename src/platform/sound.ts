import { type AudioPlayer, type AudioStatus, createAudioPlayer } from 'expo-audio';
import { File } from 'expo-file-system';

import { aacLength } from './aacLength';
import { playAloud } from './audioMode';

/** A loaded sound. */
export interface Sound {
  /** How long it plays, in seconds. */
  length: number;
  position: () => number;
  /** Goes on where it was paused; a sound that came to its end begins again. */
  play: (onEnd: () => void) => void;
  pause: () => void;
  close: () => void;
}

/** Runs for each report of the player until it returns true. */
function until(player: AudioPlayer, done: (status: AudioStatus) => boolean) {
  const reports = player.addListener('playbackStatusUpdate', (status) => {
    if (done(status)) reports.remove();
  });
  return reports;
}

const loaded = (player: AudioPlayer) =>
  new Promise<void>((resolve, reject) => {
    until(player, ({ isLoaded, error }) => {
      if (isLoaded) resolve();
      if (error) reject(new Error(error));
      return isLoaded || Boolean(error);
    });
    if (player.isLoaded) resolve();
  });

async function read(address: string) {
  if (address.startsWith('file:')) return new File(address).bytes();
  return new Uint8Array(await (await fetch(address)).arrayBuffer());
}

/** Loads a sound of the web or of the device; rejects when that fails. */
export async function openSound(address: string): Promise<Sound> {
  await playAloud();
  const player = createAudioPlayer(address);
  try {
    await loaded(player);
    // Android does not know how long a plain AAC file is.
    const length = player.duration || aacLength(await read(address));
    let ending: ReturnType<typeof until> | undefined;
    return {
      length,
      position: () => player.currentTime,
      play(onEnd) {
        ending?.remove();
        ending = until(player, ({ didJustFinish }) => {
          if (!didJustFinish) return false;
          player.pause();
          void player.seekTo(0).then(onEnd);
          return true;
        });
        player.play();
      },
      pause: () => player.pause(),
      close: () => player.remove(),
    };
  } catch (reason) {
    player.remove();
    throw reason;
  }
}
