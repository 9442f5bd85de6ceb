/*
 * Draws the form for the health questionnaire's one reminder: a switch and, while that is on, the
 * weekdays and the hour. Nothing is kept here, since `useReminder` owns the form. Each control
 * hands `change` just the field it alters, and the merged form comes back with the next render.
 * GUARDAR runs `sending.start`, which sends the whole form, so days and hour go along even while
 * the switch hides them.
 */
import { Text } from 'react-native';

import { today } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { PillButton } from '@/ui/base/PillButton';
import { profileTexts } from '@/ui/cards/profileTexts';
import { WeekDays } from '@/ui/fields/WeekDays';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { FieldCaption } from '@/ui/publishing/FieldCaption';
import { FormPage } from '@/ui/publishing/FormPage';
import { SwitchRow } from '@/ui/publishing/SwitchRow';
import { TimeField } from '@/ui/publishing/TimeField';

import { useReminder } from '../useReminder';

/** When the school reminds the user of the questionnaire. */
export function HealthReportReminderScreen() {
  const { name_plural } = useModuleNames(RouteNames.COVID_REPORT);
  // `load` gathers what is left: `loading`, `failed` and `reload`, which cover the request for the
  // days and the one for the reminder together, so one retry repeats both.
  const { days, form, change, isOpen, sending, ...load } = useReminder(name_plural);
  return (
    <FormPage title={name_plural} closes={false} sending={sending} isOpen={isOpen}>
      <Text accessibilityRole="header" style={profileTexts.name}>
        Configurar recordatorio
      </Text>
      <Text style={profileTexts.line}>
        Habilitar/Deshabilitar notificaciones que me recuerden realizar mi encuesta de salud.
      </Text>
      <SwitchRow
        text="Recordatorio"
        on={form.is_active}
        onPress={() => change({ is_active: !form.is_active })}
      />
      <ConnectionErrorView loading={load.loading} show={load.failed} action={load.reload} />
      {form.is_active && (
        <>
          <FieldCaption>Repetir</FieldCaption>
          <WeekDays
            days={days}
            ticked={form.days}
            onChange={(ticked) => change({ days: ticked })}
          />
          <TimeField
            label="Hora"
            pattern="HH:mm A"
            time={form.time}
            onPick={(time) => change({ time })}
          />
          <Text style={profileTexts.line}>{`Fecha de inicio del recordatorio: ${today()}`}</Text>
        </>
      )}
      <PillButton label="GUARDAR" busy={sending.busy} onPress={sending.start} />
    </FormPage>
  );
}
