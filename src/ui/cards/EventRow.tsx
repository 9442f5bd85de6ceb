/*
 * Connects one event of a list to CardEvent, adding sharing permissions and the headquarter's
 * setting for comments. The raw date and hours become display texts, and the meeting objects
 * become plain flags. Since the event is spread first, the formatted date replaces the raw one
 * under the same prop name.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { EventPermissions } from '@/core/constants';
import { dateText, hoursText } from '@/core/dates';
import type { PublicationItem } from '@/core/publications/types';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import type { CoreState } from '@/core/store/store';

import { useMay } from '../hooks/useMay';

import { CardEvent } from './CardEvent';

export interface ListedEvent extends PublicationItem {
  /** The first day, as "YYYY-MM-DD". */
  date?: string;
  start_time?: string;
  end_time?: string;
  location?: string;
  color?: string;
  cover_image?: string | null;
  programmed?: boolean;
  /** The meetings of an event that is online. */
  zoom_info?: object | null;
  google_calendar_info?: object | null;
  teams_info?: object | null;
}

interface Props {
  event: ListedEvent;
  module_name: string;
  open: (id: Id, toComments?: boolean) => void;
  highlight: (id: Id) => void;
}

/** An event in the list. */
export const EventRow = memo(function EventRow({ event, module_name, open, highlight }: Props) {
  // A true value withholds selectEventComment from the card. Without a member or a headquarter the
  // result is undefined, and the handler is passed.
  const hidesComments = useSelector(({ user }: CoreState) => user.member?.headquarters?.events);
  const share_event = useMay(EventPermissions.SHARE_EVENT);
  const external_share = useMay(EventPermissions.can_share_outside_event);
  // The raw date is taken out here because three texts are made from it: the day's number, the
  // weekday and the full date. The empty title stands in only for undefined, not for null.
  const { id, title = '', date, start_time, end_time, color } = event;
  return (
    <View style={styles.row}>
      <CardEvent
        {...event}
        title={title}
        day={dateText(date, 'DD')}
        day_week={dateText(date, 'dddd')}
        date={dateText(date, 'DD [de] MMMM [del] YYYY')}
        time={hoursText(start_time, end_time)}
        banner={pictureOf(event.cover_image)}
        bg_number={color}
        has_zoom={Boolean(event.zoom_info)}
        has_meet={Boolean(event.google_calendar_info)}
        has_teams={Boolean(event.teams_info)}
        share_event={share_event}
        external_share={external_share}
        module_name={module_name}
        selectEvent={open}
        selectEventComment={hidesComments ? undefined : open}
        highlightAction={() => highlight(id)}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingHorizontal: 15 } });
