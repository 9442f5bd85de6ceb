/*
 * Keeps the files behind the waiting uploads in step with the store's list. On mount it looks up
 * each listed file and corrects the address if it has changed. Afterwards it compares every new
 * list with the previous one, keeps files that were added and drops those that are gone.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';

import type { NewMedia } from '@/core/media/types';
import { useActions } from '@/core/store/actions';
import { keptFiles } from '@/platform/keptFiles';

import * as YearbookActions from './requests';
import type { StateWithYearbooks } from './slice';

const nameOf = ({ key }: NewMedia) => `yearbook ${key}`;

const report = (reason: unknown) => console.warn(`A file could not be kept: ${reason}`);

const missingIn = (files: NewMedia[]) => (file: NewMedia) =>
  !files.some(({ key }) => key === file.key);

/** The files that wait for their upload, also those from an earlier start of the app. */
export function useWaitingFiles() {
  const files = useSelector(({ yearbooks }: StateWithYearbooks) => yearbooks.album_media_new);
  const { yearbookMediaFound } = useActions(YearbookActions);
  // Starts with the list found on mount, so files already waiting then are looked up but not kept
  // a second time.
  const before = useRef(files);

  const find = async (file: NewMedia) => {
    const uri = await keptFiles.find(nameOf(file), file.uri);
    if (uri !== file.uri) yearbookMediaFound(file.key, uri);
  };
  const findAll = useEffectEvent(() => files.forEach((file) => void find(file).catch(report)));
  useEffect(() => findAll(), []);

  useEffect(() => {
    // Compares by key, so a new description or a corrected address counts neither as added nor as
    // gone.
    const added = files.filter(missingIn(before.current));
    const gone = before.current.filter(missingIn(files));
    before.current = files;
    added.forEach((file) => void keptFiles.keep(nameOf(file), file.uri).catch(report));
    gone.forEach((file) => void keptFiles.drop(nameOf(file)).catch(report));
  }, [files]);

  return files;
}
