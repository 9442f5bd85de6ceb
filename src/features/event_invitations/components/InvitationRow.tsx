import { StyleSheet, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { CardEvent } from '@/ui/cards/CardEvent';

import type { InvitationEvent } from '../requests';

const open = (event_id: InvitationEvent['id']) =>
  navigateTo(RouteNames.EVENTS_INVITATION_ASSISTANCE_LIST, { event_id });

/** An event in the list; it opens who was admitted to it. */
export function InvitationRow({ invitation }: { invitation: InvitationEvent }) {
  const { id, name = '', start, end, image, color, viewed, programmed } = invitation;
  const begins = dayjs(start);
  const times = [begins, ...(end ? [dayjs(end)] : [])];
  return (
    <View style={styles.row}>
      <CardEvent
        id={id}
        title={name}
        day={begins.format('DD')}
        day_week={begins.format('dddd')}
        date={begins.format('DD [de] MMMM [del] YYYY')}
        time={times.map((time) => time.format('hh:mm a')).join(' - ')}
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
