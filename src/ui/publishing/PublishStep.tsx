import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';
import { ScreenDateTimePicker } from '../fields/ScreenDateTimePicker';
import { TickIcon } from '../fields/TickRow';
import { NavbarInternal } from '../frame/NavbarInternal';

import { ChoiceRow } from './ChoiceRow';
import { useFormBack } from './useFormBack';
import type { Schedule } from './useSchedule';
import type { Sending } from './useSending';

interface Props {
  /** The state, from `useSchedule`. */
  schedule: Schedule;
  label?: string;
  /** The author may not choose another moment. */
  fixed?: boolean;
  /** The pickers open at the present moment, not at the chosen one. */
  picksFromNow?: boolean;
  /** How the publication is sent, from `useSending`. */
  sending: Sending;
}

/** The last step of a publication: the author decides when it appears, and sends it. */
export function PublishStep({
  schedule,
  label = 'Guardar y publicar',
  fixed = false,
  picksFromNow = false,
  sending,
}: Props) {
  const { atOnce, moment } = schedule;
  const [picking, setPicking] = useState<'date' | 'time'>();

  const pickerOf = (mode: 'date' | 'time', store: (picked: Date) => void) => (
    <ScreenDateTimePicker
      mode={mode}
      value={picksFromNow ? new Date() : moment.toDate()}
      visible={picking === mode}
      onConfirm={(picked) => {
        store(picked);
        setPicking(undefined);
      }}
      onCancel={() => setPicking(undefined)}
    />
  );

  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <NavbarInternal
        title="Publicar"
        onPressLeft={useFormBack({ sending })}
        item_right="Hecho"
        onPressRight={sending.start}
        loading={sending.busy}
      />
      <View style={styles.content}>
        <ChoiceRow
          role="checkbox"
          checked={atOnce}
          disabled={fixed}
          onPress={schedule.toggle}
          text={label}
          icon={<TickIcon checked={atOnce} />}
        />
        {!atOnce && (
          <View>
            <Tap onPress={() => setPicking('date')} style={styles.caption}>
              <Text style={styles.captionText}>Programar publicación </Text>
            </Tap>
            <View style={styles.moment}>
              <ChoiceRow
                text={moment.format('YYYY-MM-DD')}
                icon={<FontAwesome name="calendar" size={18} color={ThemeColors.green} />}
                onPress={() => setPicking('date')}
                style={GlobalStyles.container}
              />
              <ChoiceRow
                text={moment.format('hh:mm a')}
                icon={<FontAwesome name="clock-o" size={20} color={ThemeColors.green} />}
                onPress={() => setPicking('time')}
                style={GlobalStyles.container}
              />
            </View>
          </View>
        )}
      </View>
      {pickerOf('date', schedule.setDay)}
      {pickerOf('time', schedule.setTime)}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, padding: 20 },
  caption: { minHeight: 44, justifyContent: 'center' },
  captionText: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.accent },
  moment: { flexDirection: 'row', gap: 10 },
});
