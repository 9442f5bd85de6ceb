/*
 * Shows a form in which a circular's title and date can be edited while its body is only
 * displayed. A local copy of the two values takes the edits, and sending merges it into the
 * circular and puts the result to the server. The way back to the board is handed to the success
 * message, so a failed answer leaves the form open.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { dayjs } from '@/core/dates';
import type { ModuleDisplayName } from '@/core/school/types';
import { useActions } from '@/core/store/actions';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { FormPage } from '@/ui/publishing/FormPage';
import { HeadingFields, MOMENT } from '@/ui/publishing/HeadingFields';
import { useSending } from '@/ui/publishing/useSending';

import * as MailshotsActions from '../requests';
import type { OpenMailshot } from '../requests';

interface Props {
  mailshot: OpenMailshot;
  names: ModuleDisplayName;
}

/** Changes the title and the date of a circular; the rest stays as it was sent. */
export function MailshotEditing({ mailshot, names: { name_plural, name_singular } }: Props) {
  const { putMailshotsUpdate } = useActions(MailshotsActions);
  const backToBoard = useBackToBoard();
  const { id, title = '', body = '', date, created_date } = mailshot;
  // An empty or null date falls back to the creation date. The state holds it as text in the
  // `MOMENT` format, and it is sent in that form.
  const [heading, setHeading] = useState(() => ({
    title,
    date: dayjs(date || created_date).format(MOMENT),
  }));

  const sending = useSending(async (signal) => {
    // `heading` has to be spread after `mailshot`, or the old title and date would win. Spreading
    // the whole circular carries along the audience it came with, and `body` is named again so
    // that a missing one goes out as an empty string.
    const answer = await putMailshotsUpdate(id, { ...mailshot, ...heading, body }, signal);
    const failed = `No se ha podido modificar la ${name_singular.toLowerCase()}`;
    if (succeeded(answer, name_plural, failed))
      showAlert(name_plural, `${name_singular} ha sido modificado correctamente`, backToBoard);
  });

  return (
    <FormPage title={name_plural} done="Hecho" onDone={sending.start} sending={sending}>
      <HeadingFields heading={heading} change={setHeading} />
      <PublicationBody item={{ title, body }} />
    </FormPage>
  );
}
