/*
 * Shows the text of a single poll on a page of its own. The poll_id from the route goes to
 * usePoll, which loads the poll and supplies the title and the way back. The body waits for
 * poll.id, because the store holds an object without an id until the poll has come.
 */
import { StyleSheet, View } from 'react-native';

import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { DetailPage } from '@/ui/publications/DetailPage';
import { RenderedPage } from '@/ui/publications/PublicationBody';

import { usePoll } from '../usePoll';

/** The text of a poll alone, for reading it closely. */
export function PollZoomAnswerScreen() {
  const { poll_id } = useParams(RouteNames.POLLS_ZOOM_DETAIL);
  const { poll, loading, name_plural, leave } = usePoll(poll_id);
  return (
    <DetailPage title={name_plural} onBack={leave}>
      <ConnectionErrorView loading={loading} />
      {poll.id !== undefined && (
        <View style={styles.page}>
          <RenderedPage fills id={poll.id} type="polls" title={poll.name ?? ''} />
        </View>
      )}
    </DetailPage>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 10, paddingHorizontal: 20 } });
