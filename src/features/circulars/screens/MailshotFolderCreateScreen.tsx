/*
 * Collects a name, a publication moment and an audience for a new folder and posts them together.
 * The schedule and the audience live in their own hooks, and the form is put together only when it
 * is sent. An incomplete audience stops the sending before any request. Success leaves the form at
 * once, without a message in between.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { receiversForm } from '@/core/audience';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { currentInstance } from '@/core/session/instances';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useAudience } from '@/ui/audience/useAudience';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { FormPage } from '@/ui/publishing/FormPage';
import { MOMENT } from '@/ui/publishing/HeadingFields';
import { isComplete } from '@/ui/publishing/isComplete';
import { MomentField } from '@/ui/publishing/MomentField';
import { useSchedule } from '@/ui/publishing/useSchedule';
import { useSending } from '@/ui/publishing/useSending';

import * as MailshotsActions from '../requests';
import { useFormEnd } from '../useFormEnd';

const { MAILSHOTS, MAILSHOTS_CREATE_FOLDER } = RouteNames;

/** Adds a folder to the module; one that is opened for another folder begins anew. */
export function MailshotFolderCreateScreen() {
  const opened = useParams(MAILSHOTS_CREATE_FOLDER);
  // As `pk` is part of the key, opening the form for a different parent folder drops the name,
  // moment and audience entered before.
  return <FolderForm key={String(opened.pk)} {...opened} />;
}

function FolderForm({ pk }: ParamsOf<typeof MAILSHOTS_CREATE_FOLDER>) {
  const { name_plural } = useMenuNames(MAILSHOTS);
  // Null stands for no particular instance; `FolderForm` in the requests accepts null but not
  // undefined.
  const mailshot_instance = useSelector(
    ({ user }: CoreState) => currentInstance(user, MAILSHOTS) ?? null,
  );
  const { postMailshotFolder } = useActions(MailshotsActions);
  const leave = useFormEnd(pk);

  const [name, setName] = useState('');
  // The day and the time are picked separately but end up in one `moment`, which stays a date
  // object until the form is sent.
  const { moment, setDay, setTime } = useSchedule();
  const audience = useAudience();

  const sending = useSending(async (signal) => {
    if (!isComplete(name_plural, [audience.requirement])) return;
    // Unlike a circular's form, this one keeps the individual `receivers` that `receiversForm`
    // yields, because the folder request sends them too. That is why the audience section below is
    // not given `withoutUsers`.
    const form = {
      ...receiversForm(audience.chosen),
      name,
      publication_date: moment.format(MOMENT),
      mailshot_instance,
    };
    // `pk` goes beside the form and not in it: the request puts it into the address as `?folder=`,
    // and leaves that out when it is undefined.
    const answer = await postMailshotFolder(form, pk, signal);
    if (succeeded(answer, name_plural, 'Error al crear carpeta')) leave();
  });

  return (
    <FormPage title={name_plural} done="Hecho" onDone={sending.start} sending={sending}>
      <TextInputLabel label="Título de la carpeta" changeValue={setName} />
      <MomentField picksFromNow moment={moment} onPickDay={setDay} onPickTime={setTime} />
      <AudienceSection title="Seleccionar destinatarios" audience={audience} />
    </FormPage>
  );
}
