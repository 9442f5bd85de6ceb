import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { DetailPage } from '@/ui/publications/DetailPage';
import { RenderedPage } from '@/ui/publications/PublicationBody';

import type { StateWithPolls } from '../slice';
import { usePoll } from '../usePoll';

/** The text of the selected poll alone, for reading it closely. */
export function PollZoomAnswerScreen() {
  const selected = useSelector(({ polls }: StateWithPolls) => polls.selected);
  const { poll, loading, name_plural, leave } = usePoll(selected);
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
