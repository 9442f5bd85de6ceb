/*
 * Draws one invitation event as a card, turning its dates, hours and picture into what the card
 * shows.
 */
import { StyleSheet, View } from 'react-native';

import { dateText, hoursText } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { CardEvent } from '@/ui/cards/CardEvent';

import type { InvitationEvent } from '../requests';

/**
 * It stands outside the component, so the card is given the same function at every render.
 */
const open = (event_id: InvitationEvent['id']) =>
  navigateTo(RouteNames.EVENTS_INVITATION_ASSISTANCE_LIST, { event_id });

/** An event in the list; it opens who was admitted to it. */
export function InvitationRow({ invitation }: { invitation: InvitationEvent }) {
  // The default name replaces only `undefined`, not `null`. The day, the weekday and the date all
  // come from `start`; `end` serves only the hours, so an event of several days appears under its
  // first one.
  const { id, name = '', start, end, image, color, viewed, programmed } = invitation;
  return (
    <View style={styles.row}>
      <CardEvent
        id={id}
        title={name}
        day={dateText(start, 'DD')}
        day_week={dateText(start, 'dddd')}
        date={dateText(start, 'DD [de] MMMM [del] YYYY')}
        time={hoursText(start, end, (time) => dateText(time, 'hh:mm a'))}
        banner={pictureOf(image)}
        bg_number={color}
        viewed={viewed}
        programmed={programmed}
        module_name="Invitaciones QR"
        selectEvent={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 15 } });
