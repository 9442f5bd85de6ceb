/*
 * Collects a heading, an attachment, a body and an audience for a new circular and posts them as
 * one form. Each part is kept in its own state and they are merged only when "Hecho" starts the
 * sending. The audience has to be complete before anything is posted. On success a message
 * appears, and the function that leaves the form is handed to it.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { receiversForm } from '@/core/audience';
import { AppConstants } from '@/core/constants';
import { dayjs } from '@/core/dates';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { currentInstance } from '@/core/session/instances';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import type { LocalFile } from '@/platform/upload';
import { useAudience } from '@/ui/audience/useAudience';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { AttachmentField } from '@/ui/publishing/AttachmentField';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { BodyField } from '@/ui/publishing/BodyField';
import { FormPage } from '@/ui/publishing/FormPage';
import { HeadingFields, MOMENT } from '@/ui/publishing/HeadingFields';
import { isComplete } from '@/ui/publishing/isComplete';
import { useSending } from '@/ui/publishing/useSending';

import * as MailshotsActions from '../requests';
import { useFormEnd } from '../useFormEnd';

const { MAILSHOTS, MAILSHOTS_CREATE } = RouteNames;

/** Writes a circular; one that is opened for another folder begins anew. */
export function MailshotCreateScreen() {
  const opened = useParams(MAILSHOTS_CREATE);
  // Without a folder the key is the string "undefined", which is as stable as an id. A change of
  // folder changes the key and so discards all that was typed.
  return <MailshotForm key={String(opened.id)} {...opened} />;
}

function MailshotForm({ id: folder }: ParamsOf<typeof MAILSHOTS_CREATE>) {
  const { name_plural, name_singular } = useMenuNames(MAILSHOTS);
  // `ModuleInstance` uses null for no particular instance, so undefined is turned into null here
  // to fit the form's type.
  const instance = useSelector(({ user }: CoreState) => currentInstance(user, MAILSHOTS) ?? null);
  const { postMailshotsNew } = useActions(MailshotsActions);
  const leave = useFormEnd(folder);

  // The initializer runs once per mount, so the proposed date is the time at which the form was
  // opened and does not move on while the user writes.
  const [heading, setHeading] = useState(() => ({ title: '', date: dayjs().format(MOMENT) }));
  const [body, setBody] = useState('');
  const [document, setDocument] = useState<LocalFile | null>(null);
  const audience = useAudience();

  const sending = useSending(async (signal) => {
    // Returning here ends the attempt before any request is made; the fields keep their values
    // because nothing resets them.
    if (!isComplete(name_plural, [audience.requirement])) return;
    // `folder_note` is undefined when the circular is written outside a folder. `document` stays
    // null until a file is picked. The date in `heading` is already text, so it needs no
    // formatting here.
    const form = {
      ...heading,
      ...receiversForm(audience.chosen),
      body,
      document,
      folder_note: folder,
      mailshot_instance: instance,
    };
    if (succeeded(await postMailshotsNew(form, signal), name_plural))
      showAlert(name_plural, `${name_singular} creada exitosamente`, leave);
  });

  return (
    <FormPage title={name_plural} done="Hecho" onDone={sending.start} sending={sending}>
      <HeadingFields heading={heading} change={setHeading} />
      <AttachmentField
        file={document}
        box={AppConstants.IMAGE_DEFAULT_SIZE}
        hint="Solo se permiten archivos en formato png y pdf con un peso máximo de 10 MB."
        onPick={setDocument}
      />
      <BodyField
        caption={name_singular}
        placeholder="Empieza a escribir..."
        autoCapitalize="sentences"
        value={body}
        onChangeText={setBody}
      />
      <AudienceSection withoutUsers audience={audience} />
    </FormPage>
  );
}
