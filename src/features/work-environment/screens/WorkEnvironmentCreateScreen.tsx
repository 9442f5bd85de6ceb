/*
 * Gathers the first part of a new survey in a single draft and passes it to the questions step
 * through navigation; nothing is posted from here. The fields take their values from the draft and
 * report back through change, which merges the given entries into it. The limit hour and the
 * reminder are shown according to flags in that same draft. The days of the week are loaded once
 * and serve two rows: the days of a daily survey and those of the reminder.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { PillButton } from '@/ui/base/PillButton';
import { TickRow } from '@/ui/fields/TickRow';
import { WeekDays } from '@/ui/fields/WeekDays';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { BodyField } from '@/ui/publishing/BodyField';
import { DayField } from '@/ui/publishing/DayField';
import { FieldCaption } from '@/ui/publishing/FieldCaption';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { TimeField } from '@/ui/publishing/TimeField';

import { SurveyTypeField } from '../components/SurveyTypeField';
import { TermsField } from '../components/TermsField';
import { newDraft, type WorkEnvironmentDraft } from '../draft';
import * as WorkEnvironmentActions from '../requests';

const { WORK_ENVIROEMNT, WORK_ENVIROEMNT_CREATE_QUESTIONS } = RouteNames;

/** The first step of a new survey: what it is called, and when it is answered. */
export function WorkEnvironmentCreateScreen() {
  const { name_plural } = useModuleNames(WORK_ENVIROEMNT);
  const { getReminderDays } = useActions(WorkEnvironmentActions);
  // The rest holds loading, failed and reload. Both rows of days share this one load, so a reload
  // started from either serves the two.
  const { data: days = [], ...loadingDays } = useAnswer(getReminderDays);
  // newDraft is passed, not called: React runs it for the first render only, so the default times
  // stay at the moment the screen opened.
  const [form, setForm] = useState(newDraft);
  // Merges into the latest state rather than the rendered form, so two changes made before the
  // next render are both kept. An array such as week_days is replaced as a whole, not merged.
  const change = (entries: Partial<WorkEnvironmentDraft>) =>
    setForm((now) => ({ ...now, ...entries }));

  // Compares with null instead of testing for truth, because type_poll 0 is a valid choice, the
  // single survey.
  const goOn = () => {
    const complete = isComplete(name_plural, [
      [form.title !== '', 'El titulo de la encuestas es requerido'],
      [form.term_and_condition_id !== null, 'Debes seleccionar un terminos y condiciones'],
      [form.type_poll !== null, 'Debes seleccionar un tipo de encuesta'],
    ]);
    // The draft goes on as it stands, including reminder days ticked before the reminder was
    // switched off; reminderForm returns undefined for those, since it looks at create_remainder
    // first.
    if (complete) navigateTo(WORK_ENVIROEMNT_CREATE_QUESTIONS, { form });
  };

  // A plain function that returns elements, not a component: a component defined in here would be
  // a new type on each render, and React would mount its WeekDays afresh every time. The row names
  // the draft field that is both read and written, so ticking in one row leaves the other alone.
  const weekDays = (row: 'week_days' | 'week_days_diary') => (
    <View>
      <ConnectionErrorView
        loading={loadingDays.loading}
        show={loadingDays.failed}
        action={loadingDays.reload}
      />
      <WeekDays days={days} ticked={form[row]} onChange={(ticked) => change({ [row]: ticked })} />
    </View>
  );

  // Hiding a section does not clear its fields. If the limit is set to 18:00, unticked and ticked
  // again, 18:00 is still there, because the value lives in the draft and not in the TimeField.
  // The days passed to SurveyTypeField likewise stay in the draft when another type is chosen.
  return (
    <FormPage title={name_plural}>
      <BodyField
        caption="Nueva Encuesta"
        placeholder="Titulo de la encuesta"
        autoCapitalize="sentences"
        multiline={false}
        value={form.title}
        onChangeText={(title) => change({ title })}
      />
      <TermsField
        chosen={form.term_and_condition_id}
        onChange={(term_and_condition_id) => change({ term_and_condition_id })}
      />
      <SurveyTypeField chosen={form.type_poll} onChange={(type_poll) => change({ type_poll })}>
        {weekDays('week_days_diary')}
      </SurveyTypeField>
      <DayField
        label="Disponible Desde"
        day={form.start_date}
        onPick={(start_date) => change({ start_date })}
      />
      <TimeField
        label="Hora"
        time={form.since_time}
        onPick={(since_time) => change({ since_time })}
      />
      <DayField
        label="Disponible Hasta"
        day={form.end_date}
        onPick={(end_date) => change({ end_date })}
      />
      <TickRow
        label="Hora Limite"
        checked={form.limit_hour}
        onPress={() => change({ limit_hour: !form.limit_hour })}
      />
      {form.limit_hour && (
        <TimeField
          label="Hora"
          time={form.hour_limit}
          onPick={(hour_limit) => change({ hour_limit })}
        />
      )}
      <TickRow
        label="Crear Recordatorio"
        checked={form.create_remainder}
        onPress={() => change({ create_remainder: !form.create_remainder })}
      />
      {form.create_remainder && (
        <>
          <View>
            <FieldCaption>Repetir</FieldCaption>
            {weekDays('week_days')}
          </View>
          <TimeField
            label="Hora"
            time={form.hour_remainder}
            onPick={(hour_remainder) => change({ hour_remainder })}
          />
          <BodyField
            caption="Mensaje del recordatorio"
            autoCapitalize="sentences"
            short
            value={form.message_text}
            onChangeText={(message_text) => change({ message_text })}
          />
        </>
      )}
      <PillButton label="SIGUIENTE" onPress={goOn} />
    </FormPage>
  );
}
