import type { Sound } from './sound';

const happens = (player: HTMLMediaElement, event: string) =>
  new Promise<void>((resolve, reject) => {
    player.addEventListener(event, () => resolve(), { once: true });
    player.addEventListener('error', () => reject(new Error(player.error!.message)), {
      once: true,
    });
  });

/** Recordings of a browser do not say how long they are until they have been wound to the end. */
async function lengthOf(player: HTMLMediaElement) {
  if (player.duration === Infinity) {
    player.currentTime = Number.MAX_SAFE_INTEGER;
    while (player.duration === Infinity) await happens(player, 'durationchange');
    player.currentTime = 0;
  }
  return player.duration;
}

export async function openSound(address: string): Promise<Sound> {
  const player = new Audio(address);
  player.preload = 'metadata';
  await happens(player, 'loadedmetadata');
  return {
    length: await lengthOf(player),
    position: () => player.currentTime,
    play(onEnd) {
      player.onended = onEnd;
      // Also a pause that comes before the first sound ends here.
      player.play().catch((reason) => console.warn(`The sound did not play: ${reason}`));
    },
    pause: () => player.pause(),
    close() {
      player.pause();
      player.removeAttribute('src');
      player.load();
    },
  };
}
