import { useRef, useState } from 'react';

import { useBusy } from '@/ui/hooks/useBusy';
import { useStable } from '@/ui/hooks/useStable';
import { useVoiceRecorder, type VoiceNote } from '@/ui/messages/useVoiceRecorder';

/** How a recording ended: it is sent at once, offered to the user, or dropped. */
export type Ending = 'send' | 'offer' | 'limit' | 'drop';

const LIMIT = '02:00';

/** How long the user is told how to finish, in milliseconds. */
const HINT = 5000;

/** Records a voice note for the composer, between two taps. */
export function useVoiceNote(onEnd: (note: VoiceNote, ending: Ending) => void) {
  const { record, stop } = useVoiceRecorder();
  const [isRecording, setIsRecording] = useState(false);
  const [time, setTime] = useState('');
  const [showsHint, setShowsHint] = useState(false);
  const hint = useRef<ReturnType<typeof setTimeout>>(undefined);

  const [finishing, end] = useBusy(async (ending: Ending) => {
    setIsRecording(false);
    clearTimeout(hint.current);
    setShowsHint(false);
    const note = await stop();
    setTime('');
    if (note && ending !== 'drop') onEnd(note, ending);
  });

  const showTime = useStable((now: string) => {
    setTime(now);
    if (now >= LIMIT) void end('limit');
  });

  const start = () => {
    setTime('');
    setIsRecording(true);
    setShowsHint(true);
    hint.current = setTimeout(() => setShowsHint(false), HINT);
    record(showTime);
  };

  return { isRecording, finishing, time, showsHint, start, end };
}
