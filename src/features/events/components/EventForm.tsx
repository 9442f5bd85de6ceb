/*
 * Holds the entries of an event in one state object, for a new event as for an edited one. The
 * fields report to `change`, which merges their part into the rest, while the audience is kept
 * apart by `useAudience`. Nothing is sent from here: once entries and audience are complete,
 * `goOn` passes the finished form on to the next step through the navigation.
 */
import { useState } from 'react';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useAudience } from '@/ui/audience/useAudience';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { BodyField } from '@/ui/publishing/BodyField';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { MomentField } from '@/ui/publishing/MomentField';
import { PictureField } from '@/ui/publishing/PictureField';
import { atTime, onDay } from '@/ui/publishing/useSchedule';

import { entriesOf, type EventEntries, finished, requirements } from '../eventForm';
import { withStartDay, withStartTime } from '../eventTimes';
import type { EventItem } from '../requests';

import { ColorField } from './ColorField';
import { MeetingSwitches } from './MeetingSwitches';

/**
 * It stays outside the component, so the picture field gets the same object at every render.
 */
const PICTURE_SIZE = { width: 950, height: 280 };

interface Props {
  /** The event that is edited; none for a new one. */
  event?: EventItem;
}

/** Names the entry that a field replaces as soon as somebody types into it. */
const withKept = (label: string, kept: string) => (kept ? `${label}: ${kept}` : label);

/** Writes an event and hands it to the step that publishes it. */
export function EventForm({ event }: Props) {
  const { name_plural, name_singular } = useMenuNames(RouteNames.EVENTS);
  // Lower case suits the middle of a phrase, as after "Crear"; the title for editing uses the name
  // as it is set.
  const name = name_singular.toLowerCase();
  // `entriesOf` runs only at mount. A later change of `event` does not refill the form, and so
  // does not overwrite what was typed.
  const [form, setForm] = useState(() => entriesOf(event));
  // Merges into the latest state and not into the `form` of this render, so two changes made
  // before the next render both count if they touch different entries.
  const change = (entries: Partial<EventEntries>) => setForm((now) => ({ ...now, ...entries }));
  const audience = useAudience();

  const goOn = () => {
    // The audience adds its requirement to those of the entries, so that one check covers both.
    // Until it passes there is no navigation, and the form stays as it is.
    if (isComplete(name_plural, [...requirements(form, name), audience.requirement]))
      navigateTo(RouteNames.EVENTS_CREATE_PUBLISH, {
        form: finished(form, audience.chosen),
        update: Boolean(event),
      });
  };

  // Place and tags have no `value`, only a placeholder with the entry that is kept: an untouched
  // field leaves it alone, and the first typing replaces it. A new start goes through helpers that
  // take the whole form and return the entries to merge, while a new end touches `end` alone.
  // Picking a cover sets `cover_image_add` in the same change as the picture.
  return (
    <FormPage
      title={event ? `Modificar ${name_singular}` : `Crear ${name}`}
      done="Siguiente"
      onDone={goOn}
    >
      <TextInputLabel
        label={`Título del  ${name}`}
        value={form.title}
        changeValue={(title) => change({ title })}
      />
      <MeetingSwitches name_plural={name_plural} meetings={form} onChange={change} />
      <MomentField
        caption="Fecha / Hora Inicio"
        moment={form.start}
        onPickDay={(day) => change(withStartDay(form, day))}
        onPickTime={(time) => change(withStartTime(form, time))}
      />
      <MomentField
        caption="Fecha / Hora Final"
        moment={form.end}
        onPickDay={(day) => change({ end: onDay(form.end, day) })}
        onPickTime={(time) => change({ end: atTime(form.end, time) })}
      />
      <TextInputLabel
        label="Lugar"
        placeholder={withKept('Lugar', form.location)}
        // The old place's point on the map would lead to the wrong spot.
        changeValue={(location) => change({ location, latitude: '', longitude: '' })}
      />
      <PictureField
        label="Imagen de portada"
        picture={form.cover_image}
        box={PICTURE_SIZE}
        onPick={(cover_image) => change({ cover_image, cover_image_add: true })}
      />
      <TextInputLabel
        label="Etiquetas"
        placeholder={withKept('Etiquetas', form.tags)}
        changeValue={(tags) => change({ tags })}
      />
      <ColorField color={form.color} onChange={(color) => change({ color })} />
      <BodyField
        caption="Texto"
        value={form.body}
        onChangeText={(body) => change({ body })}
        autoCorrect={false}
      />
      <AudienceSection
        audience={audience}
        label="Escoge a quien deseas invitar al evento"
        multi={false}
        collaboratorsChooseGroups
      />
    </FormPage>
  );
}
