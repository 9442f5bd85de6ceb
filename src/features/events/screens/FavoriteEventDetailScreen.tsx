/*
 * Shows one event opened from the favorites, with its cover, facts, steps, text, tags, links and
 * comments. The exported screen reads the route's parameters and hands them to an inner component
 * keyed by the event's id. That component gets the event and its actions from `useEvent`, which
 * also decides through `leave` how the page is left. The page menu is built from the loaded event
 * and handed over to those who may edit it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { EventPermissions } from '@/core/constants';
import { navigateTo, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { useActions } from '@/core/store/actions';
import { CachedImage } from '@/ui/base/CachedImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { TagChips } from '@/ui/fields/TagChips';
import { useMay } from '@/ui/hooks/useMay';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { useTextSize } from '@/ui/publications/useTextSize';

import { EventFacts } from '../components/EventFacts';
import { FavoriteEventSteps } from '../components/FavoriteEventSteps';
import { FlatComments } from '../components/FlatComments';
import { InvitedWindow } from '../components/InvitedWindow';
import { MeetingLinks } from '../components/MeetingLinks';
import * as EventsActions from '../requests';
import { useEvent } from '../useEvent';

const { EVENTS, EVENTS_CREATE, FAVORITES_EVENTS_DETAIL } = RouteNames;

/** One event as the favorites show it. */
export function FavoriteEventDetailScreen() {
  const opened = useParams(FAVORITES_EVENTS_DETAIL);
  // The key ties the state to one event: if the route is given another `event_id`, React mounts a
  // new `EventDetail`, so an open guest window or a running deletion is not carried over to the
  // next event.
  return <EventDetail key={String(opened.event_id)} {...opened} />;
}

function EventDetail({ event_id }: ParamsOf<typeof FAVORITES_EVENTS_DETAIL>) {
  const names = useModuleNames(EVENTS);
  const { name_plural } = names;
  const { extra, textSizeButtons } = useTextSize();
  const { getHomeRecent } = useActions(EventsActions);
  const close = useWayBack();
  // `useEvent` calls this on going back, after a successful deletion and once the user has been
  // told that the event is gone. The recent items of the home page are therefore asked for again
  // in all three cases.
  const leave = () => {
    // Not awaited, so the screen closes at once and a slow or failing request cannot hold the user
    // here.
    void getHomeRecent();
    close();
  };
  // With `onlyPrivate` the guests are asked for just when the event is private, which matches the
  // condition for the menu entry "Ver invitados" below.
  const { event, isHost, loading, reload, deleting, remove, goBack } = useEvent(event_id, {
    names,
    leave,
    onlyPrivate: true,
  });
  const { id } = event;
  // The hook stands before the `||` on purpose: with `isHost` first it would be skipped for hosts,
  // and React needs the same hooks on each render.
  const mayEdit = useMay(EventPermissions.CAN_EDIT_ALL_EVENTS) || isHost;
  const [showsInvited, setShowsInvited] = useState(false);
  // Without an id there is nothing to edit or delete, so the menu stays empty until the event has
  // come.
  const options =
    id === undefined
      ? []
      : [
          {
            title: 'Editar',
            // `id` is set again because `event` is a partial type; the check above has narrowed
            // this constant, not the property within `event`.
            onPress: () => navigateTo(EVENTS_CREATE, { event: { ...event, id } }),
          },
          { title: 'Eliminar', onPress: remove },
          ...(event.private
            ? [{ title: 'Ver invitados', onPress: () => setShowsInvited(true) }]
            : []),
        ];

  // The content waits for both the end of loading and an id, so neither a half-loaded event nor an
  // empty one is drawn. `Boolean` around the number of tags matters: a bare 0 would be rendered as
  // text outside a text element, which React Native rejects.
  return (
    <DetailPage
      title={name_plural}
      onBack={goBack}
      controls={textSizeButtons}
      options={mayEdit ? options : []}
      busy={deleting}
    >
      <KeyboardScroll>
        <ConnectionErrorView loading={loading} />
        {!loading && id !== undefined && (
          <>
            <CachedImage
              source={pictureOf(event.cover_image)}
              resizeMode="stretch"
              style={styles.cover}
            />
            <View style={styles.content}>
              <EventFacts event={event} extra={extra} />
              <FavoriteEventSteps event={event} names={names} isHost={isHost} reload={reload} />
              <PublicationBody item={event} rendered="event" />
              {Boolean(event.tags?.length) && <TagChips tags={event.tags!} />}
              <MeetingLinks event={event} />
              {event_id !== undefined && <FlatComments id={event_id} name_plural={name_plural} />}
            </View>
          </>
        )}
      </KeyboardScroll>
      <InvitedWindow event={{}} visible={showsInvited} onClose={() => setShowsInvited(false)} />
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  cover: { height: 100 },
  content: { gap: 10, padding: 15 },
});
