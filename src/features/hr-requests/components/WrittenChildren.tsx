/*
 * Edits the form's `written` list, one block of name and birth date for each child. The entries
 * have no id, so their position identifies them for rendering, editing and removal. Each edit goes
 * through `change` with a function that builds a new list from the current one.
 */
import { StyleSheet, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { BodyField } from '@/ui/publishing/BodyField';
import { DayField } from '@/ui/publishing/DayField';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import type { WrittenChild } from '../requestForm';
import type { FieldProps } from '../useRequestForm';

/** Children whom the school does not know; the user writes down who they are. */
export function WrittenChildren({ label, form: { written }, change }: FieldProps) {
  // Merges only the given fields into the entry at `place`, so picking a date keeps the name. A
  // `place` outside the list changes nothing.
  const update = (place: number, child: Partial<WrittenChild>) =>
    change((now) => ({
      written: now.written.map((one, index) => (index === place ? { ...one, ...child } : one)),
    }));
  // The first child has no remove button, so the list, which starts with one entry, never becomes
  // empty here. That first entry starts with a null date, while added ones start with an empty
  // string; both are sent as they are.
  return (
    <View style={styles.children}>
      <FieldCaption>{label}</FieldCaption>
      {written.map(({ full_name, date_birth }, index) => (
        <View key={index} style={styles.child}>
          <BodyField
            multiline={false}
            caption="Nombre y Apellido"
            autoCapitalize="words"
            value={full_name}
            onChangeText={(name) => update(index, { full_name: name })}
          />
          <DayField
            label="Fecha nacimiento"
            placeholder="DD/MM/AAAA"
            day={date_birth ?? ''}
            onPick={(day) => update(index, { date_birth: day })}
          />
          {index > 0 && (
            <PillButton
              outlined
              icon="minus"
              label="Quitar"
              color={ThemeColors.red_2}
              onPress={() =>
                change((now) => ({ written: now.written.filter((_, place) => place !== index) }))
              }
            />
          )}
        </View>
      ))}
      <PillButton
        outlined
        icon="plus"
        label="Agregar"
        onPress={() =>
          change((now) => ({ written: [...now.written, { full_name: '', date_birth: '' }] }))
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  children: { gap: 12 },
  child: { ...GlobalStyles.hr_xs, gap: 12, paddingBottom: 16 },
});
