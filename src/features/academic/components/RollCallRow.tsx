/*
 * Shows one student's record with a field for hours, a tick for attendance and, once unfolded, the
 * kinds of absence and a note. The record belongs to the parent: each edit goes out through
 * `onChange` with the student's enrolment code and just the changed fields, and comes back as a
 * new `row`. Only the folding is kept here. Attendance and kind of absence are changed together,
 * so that they do not contradict each other.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Input } from '@/ui/base/Input';
import { Tap } from '@/ui/base/Tap';
import { Card } from '@/ui/cards/Card';
import { TickIcon, TickRow } from '@/ui/fields/TickRow';

import { ABSENCES, ABSENT, ATTENDED } from '../rollCall';
import { shortName } from '../shortName';
import type { ZundaRollCallRecord } from '../types';

import { LabelRow } from './LabelRow';

/**
 * Limits the visible name only; the accessibility labels carry it in full.
 */
const LONGEST_NAME = 22;

interface Props {
  /**
   * `memo` compares props by identity, so an edit must arrive as a new object; a record changed in
   * place would leave the row as it was.
   */
  row: ZundaRollCallRecord;
  /**
   * The parent has to merge `changed` into the record. This function and `onOpen` should keep
   * their identity between renders, or `memo` saves nothing and an edit to one student renders the
   * whole list again.
   */
  onChange: (student: Id, changed: Partial<ZundaRollCallRecord>) => void;
  onOpen: (row: ZundaRollCallRecord) => void;
}

/** A student in the roll call; it unfolds to say more about an absence. */
export const RollCallRow = memo(function RollCallRow({ row, onChange, onOpen }: Props) {
  // Lasts as long as the row stays mounted and is no part of the record.
  const [isOpen, setOpen] = useState(false);
  // `||` also replaces an empty name, so the fallback stands in the labels as well as in the
  // visible text.
  const name = row.NombreEstudiante || 'Nombre del Estudiante';
  // Unticking a present student sends `Asistio: false` with `ABSENT`, and ticking sends `true`
  // with `ATTENDED`. Choosing a kind of absence sends that type with `Asistio: false`, which also
  // unlocks the hours. Hours go out as the typed text, hence the `String` around `Cantidad` on the
  // way in.
  const change = (changed: Partial<ZundaRollCallRecord>) => onChange(row.CodigoMatricula, changed);
  return (
    <Card styles={styles.card}>
      <View style={styles.line}>
        <Tap
          label={`${name}: más sobre la inasistencia`}
          state={{ expanded: isOpen }}
          onPress={() => setOpen(!isOpen)}
          style={styles.fold}
        >
          <FontAwesome
            name={isOpen ? 'chevron-down' : 'chevron-right'}
            size={14}
            color={ThemeColors.grayDark7}
          />
        </Tap>
        <Tap label={name} onPress={() => onOpen(row)} style={styles.student}>
          <Text style={styles.name}>{shortName(name, LONGEST_NAME)}</Text>
        </Tap>
        <Input
          value={String(row.Cantidad)}
          onChangeText={(Cantidad) => change({ Cantidad })}
          editable={!row.Asistio}
          placeholder="4"
          placeholderTextColor={ThemeColors.grayDark7}
          accessibilityLabel={`${name}: horas`}
          inputMode="numeric"
          style={[styles.hours, row.Asistio && styles.locked]}
        />
        <Tap
          label={`${name}: asistió`}
          role="checkbox"
          state={{ checked: row.Asistio }}
          onPress={() =>
            change({
              Asistio: !row.Asistio,
              TipoInasistencia: row.Asistio ? ABSENT : ATTENDED,
            })
          }
          style={styles.attended}
        >
          <TickIcon checked={row.Asistio} />
        </Tap>
      </View>
      {isOpen && (
        <View style={styles.details}>
          {ABSENCES.map(({ type, label }) => (
            <TickRow
              key={type}
              label={label}
              checked={row.TipoInasistencia === type}
              onPress={() => change({ TipoInasistencia: type, Asistio: false })}
            />
          ))}
          <LabelRow label="Observaciones" />
          <Input
            multiline
            numberOfLines={4}
            value={row.Observaciones}
            onChangeText={(Observaciones) => change({ Observaciones })}
            placeholder="El estudiante no se presento a clase por..."
            placeholderTextColor={ThemeColors.grayDark7}
            accessibilityLabel={`${name}: observaciones`}
            style={styles.note}
          />
        </View>
      )}
    </Card>
  );
});

/**
 * Has to be defined before `styles`, which spreads it as it is built.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

/**
 * Where styles are spread, the later key wins: `name` takes its size from `fz_12` and not from the
 * `fz_14` in `text`. `locked` likewise comes after `hours` in the field's style list, so its
 * colours replace those of an editable field.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 8, paddingHorizontal: 5 },
  line: { flexDirection: 'row', alignItems: 'center' },
  fold: { ...GlobalStyles.xy_center, width: 44, height: 44 },
  student: { flex: 1, justifyContent: 'center', minHeight: 44 },
  name: { ...text, ...GlobalStyles.fz_12, ...GlobalStyles.fw_medium },
  hours: {
    ...text,
    ...GlobalStyles.text_center,
    width: 50,
    height: 44,
    paddingVertical: 0,
    borderBottomWidth: 1,
    borderColor: ThemeColors.outline,
  },
  locked: { borderColor: ThemeColors.transparent, color: ThemeColors.grayDark7 },
  attended: { ...GlobalStyles.xy_center, width: 50, height: 44 },
  details: { paddingHorizontal: 15, paddingBottom: 10 },
  note: {
    ...text,
    minHeight: 90,
    padding: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: ThemeColors.outline,
    textAlignVertical: 'top',
  },
});
