/*
 * Shows who has opened a circular and, to its author, who has confirmed reading it, and offers a
 * reader the button to confirm. The sending of that confirmation lives with the parent, which
 * passes `confirming` and `confirm`; whether the user has already read it is worked out here from
 * the `read` list and the profile id in the store. Both lists are drawn by `People`, which opens
 * the full list on a tap when there are more people than it names.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';

import type { OpenMailshot } from '../requests';

interface Props {
  mailshot: OpenMailshot;
  isAuthor: boolean;
  /** Tells the author that the user has read it. */
  confirming: boolean;
  confirm: () => void;
}

/** Who has seen a circular and who has read it; a reader can say so here. */
export function Receipts({ mailshot, isAuthor, confirming, confirm }: Props) {
  const { id, mark_as_read, read, read_last_3, viewed, viewed_last_3 } = mailshot;
  const me = useSelector(({ user }: CoreState) => user.profile.id);
  // There are three outcomes: true, false, and undefined when the circular came without a `read`
  // list. The button tests for exactly false, so the undefined case shows neither the button nor
  // "Leído", while an empty list gives false and shows the button.
  const hasRead = read?.some((reader) => sameId(reader.id, me));
  const openList = (type: 'viewed' | 'read', title: string) =>
    navigateTo(RouteNames.MAILSHOTS_OTHERS, { mailshot: id, type, title });
  return (
    <View style={styles.receipts}>
      {mark_as_read && hasRead === false && (
        <PillButton label="Marcar circular como leído" busy={confirming} onPress={confirm} />
      )}
      {mark_as_read && hasRead && <Text style={[styles.text, styles.done]}>Leído</Text>}
      {viewed_last_3 && (
        <People
          title="Visto por"
          last={viewed_last_3}
          count={viewed?.length}
          onPress={() => openList('viewed', 'Visto por')}
        />
      )}
      {isAuthor && mark_as_read && read_last_3 && (
        <People
          title="Leído por"
          last={read_last_3}
          count={read?.length}
          onPress={() => openList('read', 'Leído por')}
        />
      )}
    </View>
  );
}

/** How many people are named; a tap shows the others. */
const NAMED = 3;

interface PeopleProps {
  title: string;
  last: { name: string }[];
  count?: number;
  onPress: () => void;
}

function People({ title, last, count = 0, onPress }: PeopleProps) {
  const names = `${title}: ${last.map(({ name }) => name).join(', ')}`;
  // With a count of 5 the line ends in " y 2 más" and can be tapped; with 3 or fewer, or without a
  // count, it is plain text. The remainder is taken from `NAMED` and not from `last.length`, so
  // the two have to agree.
  if (count <= NAMED) return <Text style={styles.text}>{names}</Text>;
  return (
    <Tap onPress={onPress} style={styles.line}>
      <Text style={styles.text}>
        {names}
        <Text style={styles.more}>{` y ${count - NAMED} más`}</Text>
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  receipts: { gap: 10, marginTop: 10 },
  line: { justifyContent: 'center', minHeight: 44 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
  done: { ...GlobalStyles.fw_bold, ...GlobalStyles.text_center },
  more: { color: ThemeColors.accent },
});
