/*
 * Plays voice notes one at a time and tells React what to show. The player lives outside the
 * render in a closure whose current note is the shared state: play replaces it, pause needs its
 * sound, and close clears it. Loading takes time, so play checks afterwards whether its note is
 * still the current one.
 */
import { useEffect, useMemo, useState } from 'react';

import { minutesAndSeconds } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { openSound, type Sound } from '@/platform/sound';

/** The voice note that plays, or was paused. */
export interface PlayingNote {
  id: Id;
  paused: boolean;
  /** What is left of it, as "mm:ss". */
  time: string;
}

interface Current {
  id: Id;
  sound?: Sound;
  timer?: ReturnType<typeof setInterval>;
}

const SECOND = 1000;

function createPlayer(show: (note?: PlayingNote) => void) {
  let current: Current | undefined;

  // Needs a loaded sound; the callers make sure of that before they come here.
  const showTime = ({ id, sound }: Current, paused = false) =>
    show({ id, paused, time: minutesAndSeconds(sound!.length - sound!.position()) });

  const close = () => {
    clearInterval(current?.timer);
    current?.sound?.close();
    current = undefined;
  };

  // Starts and resumes alike. The old interval is cleared first, since otherwise two would tick
  // for the same note.
  const run = (note: Current) => {
    clearInterval(note.timer);
    note.timer = setInterval(() => showTime(note), SECOND);
    showTime(note);
    note.sound!.play(() => {
      clearInterval(note.timer);
      show(undefined);
    });
  };

  return {
    async play(message: Id | undefined, address: string) {
      // A message without an id is known by its address.
      const id = message ?? address;
      if (current?.id === id) {
        // While the note still loads, pressing it again does nothing; once loaded, the open sound
        // is used again.
        if (current.sound) run(current);
        return;
      }
      close();
      show(undefined);
      const note: Current = { id };
      current = note;
      try {
        note.sound = await openSound(address);
      } catch (reason) {
        console.warn(`A voice note could not be played: ${reason}`);
        if (current === note) current = undefined;
        return;
      }
      // If another note was chosen or the player was closed during loading, the late sound is
      // closed without being played.
      if (current === note) run(note);
      else note.sound.close();
    },
    pause() {
      if (!current?.sound) return;
      clearInterval(current.timer);
      current.sound.pause();
      showTime(current, true);
    },
    close,
  };
}

/** Plays the voice notes of a conversation, one at a time. */
export function useNotePlayer() {
  const [note, setNote] = useState<PlayingNote>();
  const player = useMemo(() => createPlayer(setNote), []);
  useEffect(() => player.close, [player]);
  return { note, player };
}
