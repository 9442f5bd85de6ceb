/*
 * Lays out the editable fields of an appointment request: subject, slot, the caller's extra
 * fields, place, detail and the optional meeting ticks. The form lives with the caller, and each
 * field writes back through one state setter. The Meet tick depends on a permission and the Zoom
 * tick on the school's data; a hidden tick leaves its form value as it was.
 */
import type { Dispatch, ReactNode, SetStateAction } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { EventPermissions } from '@/core/constants';
import type { CoreState } from '@/core/store/store';
import { TickRow } from '@/ui/fields/TickRow';
import { useMay } from '@/ui/hooks/useMay';
import { BodyField } from '@/ui/publishing/BodyField';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import { Heading } from './AppointmentFacts';
import { PlaceField } from './PlaceField';
import type { AppointmentForm } from './requests';
import { SlotField } from './SlotField';

interface Props {
  form: AppointmentForm;
  /**
   * Must accept an updater function as a state setter does, since the changes below are all
   * computed from the latest form.
   */
  onChange: Dispatch<SetStateAction<AppointmentForm>>;
  /** What else can be said about the hours. */
  children: ReactNode;
}

/** What an appointment is to be about, when and where. */
export function RequestFields({ form, onChange, children }: Props) {
  const mayMeet = useMay(EventPermissions.CAN_CREATE_GOOGLE_MEET);
  // Reduced to a boolean inside the selector, so the fields render again only when its presence
  // changes, not its content.
  const hasZoom = useSelector(({ school }: CoreState) => Boolean(school.zoom_jwt));
  const { subject, slot, place, place_detail, create_meet, create_zoom } = form;
  // Merges into the form as it is at that moment, not as last rendered. With subject "A" set and
  // then a new slot, both survive. The place field needs the same, as its coordinates can arrive
  // after other fields were edited.
  const change = (entries: Partial<AppointmentForm>) => onChange((now) => ({ ...now, ...entries }));
  return (
    <>
      <Heading>Detalles de la Cita</Heading>
      <BodyField
        multiline={false}
        autoCorrect={false}
        caption="Asunto:"
        autoCapitalize="sentences"
        value={subject}
        onChangeText={(text) => change({ subject: text })}
      />
      <View>
        <FieldCaption>Fecha y Hora:</FieldCaption>
        <SlotField slot={slot} onChange={(changed) => change({ slot: changed })} />
      </View>
      {children}
      <PlaceField
        place={place}
        onChange={(choose) => onChange((now) => ({ ...now, place: choose(now.place) }))}
      />
      <BodyField
        multiline={false}
        autoCorrect={false}
        caption="Detalles de la cita:"
        autoCapitalize="sentences"
        value={place_detail}
        onChangeText={(text) => change({ place_detail: text })}
      />
      {mayMeet && (
        <TickRow
          label="Meet"
          checked={create_meet}
          onPress={() => change({ create_meet: !create_meet })}
        />
      )}
      {hasZoom && (
        <TickRow
          label="Zoom"
          checked={create_zoom}
          onPress={() => change({ create_zoom: !create_zoom })}
        />
      )}
    </>
  );
}
