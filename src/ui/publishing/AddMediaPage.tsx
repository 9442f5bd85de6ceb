import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { asksToRepeat, showAlert, succeeded } from '@/core/alerts';
import type { NewMedia } from '@/core/media/types';
import type { OnProgress } from '@/core/server/progress';
import type { Outcome } from '@/core/server/request';

import { KeyboardScroll } from '../base/KeyboardScroll';
import { Standstill } from '../base/Standstill';
import { InnerPage } from '../frame/InnerPage';
import { type NewMediaActions, NewMediaCell } from '../media/NewMediaCell';
import { mediaGrid } from '../media/NewMediaTile';

import { UploadMeter } from './UploadMeter';
import { useFormBack } from './useFormBack';
import { useSending } from './useSending';

interface Props extends NewMediaActions {
  /** The title of the alerts. */
  title: string;
  /** The files that wait for their upload. */
  files: NewMedia[];
  /** Sends them; afterwards only what the server refused still waits. */
  send: (
    files: NewMedia[],
    signal: AbortSignal,
    onProgress: OnProgress,
  ) => Promise<Outcome<unknown>>;
  /** Says that some were refused; by default the usual text. */
  failure?: string;
  /** Without files "Hecho" only leaves. */
  optional?: boolean;
  /** Some of the files are not ready yet. */
  waits?: boolean;
  /** By default it leads to the screen that opened the page. */
  onBack?: () => void;
  /** The user has read that all of them are stored. */
  onDone: () => void;
  /** The tile that adds files. */
  children: (disabled: boolean) => ReactNode;
}

/** The page on which photos and videos are added to an album; it shows how far their upload is. */
export function AddMediaPage({
  title,
  files,
  send,
  failure,
  optional = false,
  waits = false,
  onBack,
  onDone,
  children,
  ...actions
}: Props) {
  const [percent, setPercent] = useState(0);
  /** By their keys. */
  const [refused, setRefused] = useState<number[]>([]);

  const sending = useSending(async (signal) => {
    const unsure = files.filter((file) => file.unsure);
    const repeats = unsure.length === 0 || (await asksToRepeat(title));
    if (!repeats) unsure.forEach(actions.onRemove);
    const wanted = repeats ? files : files.filter((file) => !file.unsure);
    if ((optional || !repeats) && wanted.length === 0) return onDone();
    setPercent(0);
    const answer = await send(wanted, signal, (share) => setPercent(Math.floor(share * 100)));
    setRefused(files.map(({ key }) => key));
    if (succeeded(answer, title, failure))
      showAlert(title, 'Se ha agregado correctamente el contenido al album', onDone);
  });

  return (
    <InnerPage
      title="Agregar"
      onPressLeft={useFormBack({ sending, holdsForm: true, leave: onBack })}
      item_right="Hecho"
      onPressRight={sending.start}
      loading={sending.busy || waits}
    >
      {sending.busy && <UploadMeter percent={percent} />}
      <Standstill value={sending.busy}>
        <KeyboardScroll contentStyle={styles.content}>
          {files.map((media, index) => (
            <NewMediaCell
              {...actions}
              key={media.key}
              media={media}
              position={index + 1}
              isSending={sending.busy}
              wasRefused={!sending.busy && refused.includes(media.key)}
            />
          ))}
          {children(sending.busy)}
        </KeyboardScroll>
      </Standstill>
    </InnerPage>
  );
}

const styles = StyleSheet.create({ content: { ...mediaGrid.grid, padding: 15 } });
