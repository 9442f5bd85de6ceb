/*
 * Lays out a booking as a title, a list of facts, its document and its contact buttons. The
 * booking itself gives day, hours and repetition; name, file and phone numbers come from the
 * reservation_data nested in it. The rules of the category then decide whether places, document
 * and contacts appear.
 */
import { shownDay, shownHours } from '../hours';
import type { MyReservation } from '../requests';

import { Attachment } from './Attachment';
import { ContactButtons } from './ContactButtons';
import { BookingTitle, Facts } from './Facts';
import { EVERY } from './RepetitionFields';

interface Props {
  reservation: MyReservation;
  /**
   * Adds the date on which the repetition ends.
   */
  isEditing: boolean;
}

/** What, when and how often, with the resource's document and contacts. */
export function BookingFacts({ reservation, isEditing }: Props) {
  const { id, reserved_day_current, start_hour, end_hour, reservation_number } = reservation;
  const { is_recurrent, every_day, end_reservation_date, reservation_data } = reservation;
  // Without reservation_data these are all undefined, so document and contacts are left out.
  const { name, pdf, number_to_places, number_to_call, number_to_whatsapp, category_data } =
    reservation_data ?? {};
  // The number of places needs both reservation_limit and a number_to_places other than 0.
  const { reservation_limit, contact_option } = category_data?.characteristics ?? {};
  return (
    <>
      <BookingTitle id={id} name={name} />
      <Facts
        facts={[
          ['Día:', shownDay(reserved_day_current)],
          [
            'Hora:',
            start_hour && end_hour && shownHours({ init_time: start_hour, end_time: end_hour }),
          ],
          ['No. Cupos:', Boolean(reservation_limit && number_to_places) && reservation_number],
          ['Se repite', is_recurrent && EVERY[every_day ? 'day' : 'week']],
          ['Se terminal el', isEditing && end_reservation_date],
        ]}
      />
      <Attachment resource={{ category_data, pdf_file: pdf }} text="Ver  Archivo.pdf" />
      {contact_option && <ContactButtons phone={number_to_call} whatsapp={number_to_whatsapp} />}
    </>
  );
}
