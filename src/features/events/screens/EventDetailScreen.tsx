/*
 * Shows an event with its facts, answers, text, meeting links and comments. The outer component
 * reads the route's parameters and mounts the inner one under a key made from the event's id.
 * There `useEvent` supplies the event and the actions on it, permissions and the host's role
 * decide the menu, and `useItemComments` drives both the scroll view and the comment list. The
 * body stays empty until loading has ended and the event has an id.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { EventPermissions } from '@/core/constants';
import { navigateTo, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { APIRoutes } from '@/core/server/config';
import type { CoreState } from '@/core/store/store';
import { CachedImage } from '@/ui/base/CachedImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { MarkRow } from '@/ui/cards/MarkRow';
import { CommentsContent } from '@/ui/comments/CommentsContent';
import { TagChips } from '@/ui/fields/TagChips';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useWayBackWithRecents } from '@/ui/hooks/useWayBack';
import { DetailPage } from '@/ui/publications/DetailPage';
import { useItemComments } from '@/ui/publications/useItemComments';
import { useTextSize } from '@/ui/publications/useTextSize';

import { AttendingLine } from '../components/AttendingLine';
import { EventFacts } from '../components/EventFacts';
import { EventSteps } from '../components/EventSteps';
import { EventText } from '../components/EventText';
import { InvitedWindow } from '../components/InvitedWindow';
import { MeetingLinks } from '../components/MeetingLinks';
import { isOver } from '../moments';
import { useEvent } from '../useEvent';

const { EVENTS, EVENTS_CREATE, EVENTS_DETAIL, EVENTS_GUEST } = RouteNames;

/**
 * Kept outside the component so that each render passes the same object to `useItemComments`.
 */
const talk = { base: APIRoutes.EVENTS, comments: EVENTS };

/** One event in full; another one that is opened over it takes its place. */
export function EventDetailScreen() {
  const opened = useParams(EVENTS_DETAIL);
  // A changed key makes React drop the old detail with its state, such as an open window of
  // invited people, instead of carrying it over to the next event. `String` gives 12 and "12" the
  // same key, and a missing id becomes "undefined".
  return <EventDetail key={String(opened.event_id)} {...opened} />;
}

function EventDetail(opened: ParamsOf<typeof EVENTS_DETAIL>) {
  const { event_id, go_to_comment, comment, reload_index } = opened;
  const names = useMenuNames(EVENTS);
  const { name_plural, name_singular } = names;
  const { extra, textSizeButtons } = useTextSize();

  const leave = useWayBackWithRecents();
  // What is not named here gathers in `steps` and goes on to `EventSteps` as props, so taking a
  // name out of this list also hands that value to `EventSteps`. `leave` goes in and `goBack`
  // comes out: the page's back button uses `goBack`, not `leave` directly.
  const { event, isHost, loading, highlight, deleting, remove, goBack, ...steps } = useEvent(
    event_id,
    { names, reload_index, leave },
  );
  const { id } = event;
  const mayEdit = useMay(EventPermissions.CAN_EDIT_ALL_EVENTS);
  const mayShare = useMay(EventPermissions.SHARE_EVENT);
  const external_share = useMay(EventPermissions.can_share_outside_event);
  const [showsInvited, setShowsInvited] = useState(false);

  // Without an id there is nothing to edit, delete or list guests for, so the menu stays empty.
  // The check also narrows `id` for the callbacks below.
  const editing =
    id === undefined
      ? []
      : [
          {
            title: 'Editar',
            // Writes the id back over the spread because it has been checked here; the value is
            // the same, but the type no longer allows undefined, as the route's `event` requires.
            onPress: () => navigateTo(EVENTS_CREATE, { event: { ...event, id } }),
          },
          { title: 'Eliminar', onPress: remove },
          { title: 'Ver invitados', onPress: () => navigateTo(EVENTS_GUEST, { event_id: id }) },
        ];
  // Opens the window on this page, whereas the entry of the same name in `editing` leads to the
  // guests screen.
  const looking = [{ title: 'Ver invitados', onPress: () => setShowsInvited(true) }];
  // An event that was only left open by another screen is not the host's to change here.
  const isOwn = isHost && event_id !== undefined;
  // The permission to edit all events is enough by itself. A host without it gets `editing` if the
  // route named the event, say with `event_id` 12; if it named none, a private event gives
  // `looking` and one that is not private gives no menu. Other users get no menu either.
  const options = mayEdit || isOwn ? editing : isHost && event.private ? looking : [];

  // Comments are hidden when this value is truthy. If the member or the headquarters is missing,
  // it is undefined and the comments are shown.
  const hidesComments = useSelector(({ user }: CoreState) => user.member?.headquarters?.events);
  // The id from the route comes first because it is known from the first render, while the event's
  // own id may come later. An empty string stands in when there is neither.
  const { scroll, comments, focusCommentInput } = useItemComments({
    board: talk,
    id: event_id ?? id ?? '',
    name_plural,
    readable: !hidesComments,
    set_to_comments: go_to_comment,
    comment,
  });

  // When comments are hidden, the comment button loses its handler and `AttendingLine` disappears
  // as well, since both depend on `hidesComments`. Meeting links are left out once the event is
  // over. `InvitedWindow` stands outside the scroll view and is rendered even while the event
  // loads, so it must cope with an event that has no id yet.
  return (
    <DetailPage
      title={name_plural}
      onBack={goBack}
      controls={textSizeButtons}
      options={options}
      busy={deleting}
    >
      <KeyboardScroll {...scroll}>
        <ConnectionErrorView loading={loading} />
        {!loading && id !== undefined && (
          <>
            <CachedImage
              source={pictureOf(event.cover_image)}
              resizeMode="stretch"
              style={styles.cover}
            />
            <View style={styles.content}>
              <MarkRow
                onComment={hidesComments ? undefined : focusCommentInput}
                share={
                  mayShare && {
                    url: event.url,
                    share_url: `${APIRoutes.EVENTS}${id}/share/`,
                    module_name: name_plural,
                    message_share: `La ${name_singular} fue compartida`,
                    external_share,
                  }
                }
                highlighted={event.highlighted}
                onHighlight={highlight}
              />
              <EventFacts event={event} extra={extra} />
              <EventSteps event={event} names={names} isHost={isHost} {...steps} />
              <EventText event={event} title={names} />
              {Boolean(event.tags?.length) && <TagChips tags={event.tags!} />}
              {!isOver(event) && <MeetingLinks event={event} />}
              {!hidesComments && (
                <View>
                  <AttendingLine {...event} />
                  <CommentsContent {...comments} />
                </View>
              )}
            </View>
          </>
        )}
      </KeyboardScroll>
      <InvitedWindow event={event} visible={showsInvited} onClose={() => setShowsInvited(false)} />
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  cover: { height: 120 },
  content: { gap: 10, padding: 15 },
});
