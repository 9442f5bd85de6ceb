/*
 * Collects the entries, the target and the audience of a new notification and passes them on as
 * one finished draft. Nothing is sent from here: goOn checks the requirements and navigates to the
 * publish step with the draft as a parameter. The entries, the target and the audience are held
 * apart and meet only in goOn, where the first and the last are checked and all three are joined.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { everyKind, useAudience } from '@/ui/audience/useAudience';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { TickRow } from '@/ui/fields/TickRow';
import { AttachmentField } from '@/ui/publishing/AttachmentField';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { BodyField } from '@/ui/publishing/BodyField';
import { FieldCaption } from '@/ui/publishing/FieldCaption';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';

import { TargetField } from '../components/TargetField';
import {
  finished,
  noEntries,
  noTarget,
  type NotificationEntries,
  requirements,
} from '../notificationForm';

/** Writes a notification and hands it to the step that sends it. */
export function NotificationCreateScreen() {
  // Starts from the shared empty entries, which are never altered, because change builds a new
  // object each time.
  const [form, setForm] = useState(noEntries);
  // Merges into the latest state rather than into the form of this render, so two changes in quick
  // succession do not undo each other.
  const change = (entries: Partial<NotificationEntries>) =>
    setForm((now) => ({ ...now, ...entries }));
  // No requirement asks for a target. Left alone, it is written as {} and the notification opens
  // nothing.
  const [target, setTarget] = useState(noTarget);
  const audience = useAudience({ startKinds: everyKind });

  const goOn = () => {
    // "Para todos" reaches the members of every group, whatever is ticked beside it.
    const reach = form.all_destiners ? [] : [audience.requirement];
    if (isComplete('Notificación', [...requirements(form, audience.chosen), ...reach]))
      navigateTo(RouteNames.NOTIFICATIONS_CREATE_PUBLISH, {
        form: finished(form, target, audience.chosen),
      });
  };

  return (
    <FormPage title="Notificación" done="Siguiente" onDone={goOn}>
      <TextInputLabel label="Título" changeValue={(title) => change({ title })} />
      <BodyField
        caption="Mensaje"
        autoCapitalize="sentences"
        value={form.body}
        onChangeText={(body) => change({ body })}
      />
      <AttachmentField file={form.file} onPick={(file) => change({ file })} />
      <TargetField choice={target} onChange={setTarget} />
      <View>
        <FieldCaption>Enviar:</FieldCaption>
        <TickRow
          label="Enviar mensaje"
          checked={form.send_message_check}
          onPress={() => change({ send_message_check: !form.send_message_check })}
        />
        <TickRow
          label="Para todos"
          checked={form.all_destiners}
          onPress={() => change({ all_destiners: !form.all_destiners })}
        />
      </View>
      <Text style={styles.or}>Ó</Text>
      <AudienceSection
        label="Escoge a quien deseas enviar la notificación"
        audience={audience}
        multi={false}
        openToAll
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  or: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
});
