/*
 * Lists the people admitted to one event, with the time of each admission where it is known, and
 * leads to the scanner for the same event. The id comes from the route's params. The event's name
 * is looked up in the store, while the attendance is asked from the server and held by this page
 * alone. Pulling down and the retry after a failure both repeat that same request.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { dayjs } from '@/core/dates';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { Refreshable } from '@/ui/base/Refreshable';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useWayBack } from '@/ui/hooks/useWayBack';

import * as InvitationActions from '../requests';
import type { StateWithInvitations } from '../slice';

/** Who was admitted to an event, and the way to the scanner that admits more. */
export function EventsInvitationAssistanceScreen() {
  const { event_id } = useParams(RouteNames.EVENTS_INVITATION_ASSISTANCE_LIST);
  const { getAssistance } = useActions(InvitationActions);
  const goBack = useWayBack();
  // Read from the list of events in the store, not from the answer about attendance. If the event
  // isn't in that list the name is undefined, and the heading shows just "Evento: ".
  const name = useSelector(
    ({ eventsInvitation }: StateWithInvitations) =>
      eventsInvitation.data.find(({ id }) => sameId(id, event_id))?.name,
  );
  // Stays the same function until the event changes, so a mere render doesn't hand `useAnswer` a
  // new question.
  const ask = useCallback(() => getAssistance(event_id), [event_id, getAssistance]);
  // `loading` counts below only while there is no `data`: during a refresh the rows already shown
  // stay in place instead of giving way to the loading view. The rows are keyed by index, as the
  // entries carry no id.
  const { data, loading, failed, reload } = useAnswer(ask);
  return (
    <InnerPage title="Eventos" onPressLeft={goBack}>
      <Refreshable onRefresh={reload} contentStyle={GlobalStyles.pxy_15}>
        <Text style={styles.title}>Evento: {name}</Text>
        <PillButton
          label="Ir a escanear QR"
          icon="qrcode"
          onPress={() => navigateTo(RouteNames.EVENTS_INVITATION_DETAIL, { event_id })}
        />
        <View style={styles.rows}>
          <ConnectionErrorView loading={loading && !data} show={failed} action={reload} />
          {data?.map(({ name: attendee, assisted_at }, index) => (
            <View key={index} style={styles.row}>
              <Text style={styles.name}>{attendee}</Text>
              {Boolean(assisted_at) && (
                <Text style={styles.moment}>{dayjs(assisted_at).format('YYYY-MM-DD HH:mm')}</Text>
              )}
            </View>
          ))}
        </View>
      </Refreshable>
    </InnerPage>
  );
}

/**
 * The font and colour shared by the texts of this page. It is spread first in each style, so what
 * follows wins: `moment` ends up with grayDark7 instead of grayDark2.
 */
const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  title: { ...text, ...GlobalStyles.fz_16, ...GlobalStyles.fw_bold, paddingVertical: 15 },
  rows: { paddingTop: 15 },
  row: { ...GlobalStyles.hr_xs, justifyContent: 'center', minHeight: 55, gap: 3 },
  name: { ...text, ...GlobalStyles.fz_14 },
  moment: { ...text, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
});
