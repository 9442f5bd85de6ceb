/*
 * Holds the form for writing a new link or changing an existing one. The record in the route
 * decides which: it fills the fields, chooses between `postLinks` and `putLinks`, and selects the
 * wording. Typed text lives in local state and the receivers in the audience hook; the two are
 * joined only when the form is sent. A successful answer leads to an alert that is given the way
 * back.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { receiversForm } from '@/core/audience';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useAudience } from '@/ui/audience/useAudience';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { useSending } from '@/ui/publishing/useSending';

import * as LinksActions from '../requests';
import type { LinkRecord } from '../requests';

/** Adds a link, or changes the one that it is opened with. */
export function LinkFormScreen() {
  const { link } = useParams(RouteNames.LINKS_CREATE);
  // Keyed by id, because the fields copy the record only when they are mounted. With the same
  // instance kept for another link, the old text would stay.
  return <LinkForm key={link?.id} item={link} />;
}

function LinkForm({ item }: { item?: LinkRecord }) {
  const { name_singular } = useModuleNames(RouteNames.LINKS);
  // Keeps the page title and the label of the address field from being blank when the module name
  // is empty.
  const name = name_singular || 'Enlace';
  const { postLinks, putLinks } = useActions(LinksActions);
  const leave = useWayBack();
  const [form, setForm] = useState({
    name: item?.name ?? '',
    link: item?.link ?? '',
    description: item?.description ?? '',
  });
  // Merges into the latest state rather than the rendered one, so two changes before the next
  // render do not undo each other.
  const change = (entries: Partial<typeof form>) => setForm((now) => ({ ...now, ...entries }));
  const audience = useAudience({ fewFreeGroups: true });

  const sending = useSending(async (signal) => {
    const newTitle = `${name_singular} Nuevo`;
    const newLink = `Nuevo ${name_singular.toLowerCase()}`;
    // Pairs each required value with the message for its absence. The description is not among
    // them and may stay empty.
    const isFilled = isComplete(newTitle, [
      [form.name, 'Nombre es requerido'],
      [form.link, newLink],
    ]);
    // Ends the run before a request is made, with the typed text untouched.
    if (!isFilled) return;

    // Takes out four parts of the chosen audience by name; `groups` is not part of the `LinkForm`
    // that the requests accept.
    const { receivers, routes_transport, groups_free_asociation, globals } = receiversForm(
      audience.chosen,
    );
    const record = { receivers, ...form, routes_transport, groups_free_asociation, globals };
    // The signal given by `useSending` goes into either request, so both can be aborted in the
    // same way.
    const answer = item ? await putLinks(item.id, record, signal) : await postLinks(record, signal);
    const [title, message] = item
      ? [`Modificar ${name_singular}`, `${name_singular} modificado correctamente`]
      : [newTitle, `${newLink} creado correctamente`];
    // `leave` is handed over on success only. After a failure the form stays open with its
    // contents, and the user can send again.
    if (succeeded(answer, title)) showAlert(title, message, leave);
  });

  return (
    <FormPage
      title={`${item ? 'Modificar' : 'Nuevo'} ${name}`}
      done="Hecho"
      onDone={sending.start}
      sending={sending}
    >
      <TextInputLabel
        label="Nombre"
        value={form.name}
        changeValue={(typed) => change({ name: typed })}
      />
      <TextInputLabel label={name} value={form.link} changeValue={(link) => change({ link })} />
      <TextInputLabel
        multiline
        label="Descripción"
        value={form.description}
        changeValue={(description) => change({ description })}
      />
      <AudienceSection audience={audience} withoutLevels collaboratorsChooseGroups />
    </FormPage>
  );
}
