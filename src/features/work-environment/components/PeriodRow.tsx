/*
 * Pairs a fold button with the results of one period, which are mounted only while it is open, so
 * closing the row discards their state.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { dayjs } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { FoldButton } from '@/ui/publishing/FoldButton';

import { periodName } from '../results';

import { SurveyResults } from './SurveyResults';

interface Props {
  survey: Id;
  type_poll?: number;
  /** The period's first day. */
  date: string;
}

/** A period of a survey, which opens on its results. */
export function PeriodRow({ survey, type_poll, date }: Props) {
  // Each row has its own flag, so several periods can be open at once.
  const [open, setOpen] = useState(false);
  return (
    <View>
      <FoldButton label={periodName(type_poll, date)} open={open} onPress={() => setOpen(!open)} />
      {open && <SurveyResults survey={survey} day={dayjs(date).format('YYYY-MM-DD')} />}
    </View>
  );
}
