/*
 * Gathers a new poll and posts it. The fields write into one form state through change, while the
 * receivers live apart in useAudience, and the two meet only when the sending starts. Then the
 * requirements are checked, finished turns both into the request, and a success shows a message
 * that is given leave. If something is lacking or the post fails, the form keeps what was entered.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import { usernameOf } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { AudienceForm } from '@/ui/audience/AudienceForm';
import { everyKind, useAudience } from '@/ui/audience/useAudience';
import { SelectMenuLabel } from '@/ui/fields/SelectMenuLabel';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { BodyField } from '@/ui/publishing/BodyField';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { MomentField } from '@/ui/publishing/MomentField';
import { PictureField } from '@/ui/publishing/PictureField';
import { atTime, onDay } from '@/ui/publishing/useSchedule';
import { useSending } from '@/ui/publishing/useSending';

import { QuestionsField } from '../components/QuestionsField';
import { finished, noEntries, type PollEntries, requirements } from '../pollForm';
import * as PollsActions from '../requests';

const PICTURE_SIZE = { width: 950, height: 500 };
/**
 * The ids are the values that the status of PollForm takes. The form starts with '' instead, so
 * the author has to choose one before the poll can be sent.
 */
const STATUSES = [
  { id: '1', label: 'Borrador' },
  { id: '2', label: 'Publicado' },
];

export function PollCreateScreen() {
  const { name_plural, name_singular } = useMenuNames(RouteNames.POLLS);
  const { postPollsCreate } = useActions(PollsActions);
  const leave = useWayBack();
  // The function itself is passed, so React calls it for the first state only, and the deadline
  // starts at the minute in which the page was opened.
  const [form, setForm] = useState(noEntries);
  // Merges into the newest state, so two changes made before the next render both survive.
  const change = (entries: Partial<PollEntries>) => setForm((now) => ({ ...now, ...entries }));
  const { deadline } = form;
  const audience = useAudience({ startKinds: everyKind, fewFreeGroups: true });

  const sending = useSending(async (signal) => {
    // Checked at the time of sending, because the deadline is compared with now. A page opened at
    // 10:15:40 starts with 10:15:00, which is already past, so an untouched deadline is refused.
    const needed = requirements(form, audience.chosen, name_singular);
    if (!isComplete(name_plural, [...needed, audience.requirement])) return;
    const answer = await postPollsCreate(finished(form, audience.chosen), signal);
    if (succeeded(answer, name_plural)) showAlert(name_plural, 'Se ha creado correctamente', leave);
  });

  // The status menu hands over a list, and an empty one leaves the status as it was. A picked day
  // or time is worked into the deadline of the current render.
  return (
    <FormPage
      title={`Nueva ${name_singular}`}
      done="Hecho"
      onDone={sending.start}
      sending={sending}
    >
      <TextInputLabel
        label={`Título de la ${name_singular}`}
        changeValue={(name) => change({ name })}
      />
      <PictureField
        label="Imagen de portada"
        picture={form.cover_image}
        box={PICTURE_SIZE}
        onPick={(cover_image) => change({ cover_image })}
      />
      <BodyField
        caption="Descripción"
        autoCorrect={false}
        value={form.body}
        onChangeText={(body) => change({ body })}
      />
      <AudienceForm audience={audience} nameOf={usernameOf} />
      <MomentField
        caption="Fecha de recepción"
        picksFromNow
        moment={deadline}
        onPickDay={(day) => change({ deadline: onDay(deadline, day) })}
        onPickTime={(time) => change({ deadline: atTime(deadline, time) })}
      />
      <SelectMenuLabel
        label="Status"
        placeholder="Seleccione un estado"
        items={STATUSES}
        onChange={([chosen]) => chosen && change({ status: chosen.id })}
      />
      <QuestionsField questions={form.questions} onChange={(questions) => change({ questions })} />
    </FormPage>
  );
}
