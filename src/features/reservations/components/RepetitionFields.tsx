/*
 * Draws the controls for repeating a booking: a tick for whether it repeats, a tick for each
 * offered kind, the caller's children and the day on which the repetition ends. It holds no state:
 * a press sends a partial change to onChange, and the new values come back as props. Kinds and
 * children need repeats to be true, and the end day needs a chosen kind as well.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TickRow } from '@/ui/fields/TickRow';
import { DayField } from '@/ui/publishing/DayField';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import type { Every } from '../booking';

export const EVERY: Record<Every, string> = {
  day: 'Cada dia',
  week: 'Cada semana',
  month: 'Mensual',
  year: 'Anual',
};

interface Props {
  repeats: boolean;
  /**
   * Undefined means that no kind is chosen; pressing the chosen one again sends undefined.
   */
  every?: Every;
  /** What the user can choose among. */
  kinds: Every[];
  end_date: string;
  /**
   * A call carries one field, so unticking repeats does not by itself clear every or end_date.
   */
  onChange: (change: { repeats?: boolean; every?: Every; end_date?: string }) => void;
  /** More to choose for the chosen kind. */
  children?: ReactNode;
}

/** Whether a booking repeats, how, and until when. */
export const RepetitionFields = ({
  repeats,
  every,
  kinds,
  end_date,
  onChange,
  children,
}: Props) => (
  <View style={styles.fields}>
    <View>
      <FieldCaption>¿Reunión recurrente?</FieldCaption>
      <TickRow label="Si" checked={repeats} onPress={() => onChange({ repeats: !repeats })} />
    </View>
    {repeats && (
      <View>
        <FieldCaption>Se repite</FieldCaption>
        {kinds.map((kind) => (
          <TickRow
            key={kind}
            label={EVERY[kind]}
            checked={every === kind}
            onPress={() => onChange({ every: every === kind ? undefined : kind })}
          />
        ))}
      </View>
    )}
    {repeats && children}
    {repeats && every && (
      <DayField
        label="Se termina el"
        day={end_date}
        pattern="dddd, DD MMM [de] YYYY"
        onPick={(day) => onChange({ end_date: day })}
      />
    )}
  </View>
);

const styles = StyleSheet.create({ fields: { gap: 12 } });
