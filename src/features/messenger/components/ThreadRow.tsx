/*
 * Shows one thread as a row of the list, with the picture and name of its receiver, or as a group
 * when `onlyReceiver` finds none. The row holds no state: whether it is selected comes from the
 * list, and presses go back to it. Being memoized, it is drawn again only when a property or the
 * user's id changes.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { fullName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { textCapitalize } from '@/core/text';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { MessengerSingle } from '@/ui/messages/MessengerSingle';

import { type MessengerThread, onlyReceiver } from '../types';

interface Props {
  thread: MessengerThread;
  selected: boolean;
  /**
   * Takes the thread as its argument, so that one function can serve all rows; a closure made per
   * row would be new each time and undo the memo.
   */
  onPress: (thread: MessengerThread) => void;
  onLongPress: () => void;
}

/** A thread in the list; a long press selects it. */
export const ThreadRow = memo(function ThreadRow({
  thread,
  selected,
  onPress,
  onLongPress,
}: Props) {
  const me = useSelector(({ user }: CoreState) => user.profile.id);
  // Without a single receiver the row has no person to show: the name becomes "Grupo" and `group`
  // is set.
  const receiver = onlyReceiver(thread);
  return (
    <View style={GlobalStyles.border_bottom}>
      <MessengerSingle
        id={thread.id}
        avatar={pictureOf(receiver?.profile?.avatar)}
        name={receiver ? textCapitalize(fullName(receiver)) : 'Grupo'}
        last_msg={thread.last_message ?? ''}
        date={thread.created_date}
        required_response={thread.required_response}
        has_response={thread.has_response}
        viewed={thread.viewed}
        selected={selected}
        me={sameId(thread.user_send?.id, me)}
        group={!receiver}
        onPress={() => onPress(thread)}
        ModalOption={onLongPress}
      />
    </View>
  );
});
