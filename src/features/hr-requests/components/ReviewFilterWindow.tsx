/*
 * Offers the request types and states by which the review list can be narrowed. Both choices
 * belong to the parent: each press reports a new value through `onCategories` or `onState`, and
 * only which list is unfolded is kept here. Both lists are drawn by `Choices`, which is mounted
 * only while its list is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { PillButton } from '@/ui/base/PillButton';
import { TickRow } from '@/ui/fields/TickRow';
import { useAnswer } from '@/ui/hooks/useLoad';
import { FoldButton } from '@/ui/publishing/FoldButton';
import { SheetWindow } from '@/ui/windows/SheetWindow';

import * as RequestActions from '../requests';

interface Props {
  visible: boolean;
  /** In the order in which they were chosen. */
  categories: Id[];
  /**
   * At most one state can be chosen, unlike the categories; undefined means any state. Pressing
   * the chosen one again clears it.
   */
  state?: Id;
  onCategories: (categories: Id[]) => void;
  onState: (state?: Id) => void;
  onFilter: () => void;
  /**
   * Closing does not undo anything, because every tick has already reached the parent by then.
   */
  onClose: () => void;
}

/** Narrows the list of everybody's requests; what is chosen counts from its next load on. */
export function ReviewFilterWindow({
  visible,
  categories,
  state,
  onCategories,
  onState,
  onFilter,
  onClose,
}: Props) {
  const { getRequestsType, getRequestsState } = useActions(RequestActions);
  const [open, setOpen] = useState<'types' | 'states'>();
  // At most one list is open. With "types" open, pressing "states" switches to it, and pressing
  // "states" again leaves both folded.
  const toggle = (list: typeof open) => setOpen(open === list ? undefined : list);
  // Ticks and removal both go through `sameId`, so they agree on what is chosen. With categories
  // [3, 5], pressing 3 gives [5]; pressing it again gives [5, 3], since a new choice goes to the
  // end.
  const isChosen = (id: Id) => categories.some((one) => sameId(one, id));

  return (
    <SheetWindow title="Filtrar solicitudes" visible={visible} onClose={onClose}>
      <View style={styles.filter}>
        <FoldButton
          label="Tipo de solicitud"
          open={open === 'types'}
          onPress={() => toggle('types')}
        />
        {open === 'types' && (
          <Choices
            ask={getRequestsType}
            isChosen={isChosen}
            onPress={(id) =>
              onCategories(
                isChosen(id) ? categories.filter((one) => !sameId(one, id)) : [...categories, id],
              )
            }
          />
        )}
        <FoldButton label="Estado" open={open === 'states'} onPress={() => toggle('states')} />
        {open === 'states' && (
          <Choices
            ask={getRequestsState}
            isChosen={(id) => sameId(state, id)}
            onPress={(id) => onState(sameId(state, id) ? undefined : id)}
          />
        )}
        <PillButton label="FILTRAR" onPress={onFilter} />
      </View>
    </SheetWindow>
  );
}

interface ChoicesProps {
  /**
   * Typed from the first parameter of `useAnswer`, so that whatever lookup is passed must yield
   * items with an id and a name.
   */
  ask: Parameters<typeof useAnswer<{ id: Id; name: string }[]>>[0];
  isChosen: (id: Id) => boolean;
  onPress: (id: Id) => void;
}

function Choices({ ask, isChosen, onPress }: ChoicesProps) {
  // The empty default lets the rows be mapped while there is no answer yet or the lookup has
  // failed.
  const { data = [], loading, failed, reload } = useAnswer(ask);
  return (
    <View>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {data.map(({ id, name }) => (
        <TickRow key={id} label={name} checked={isChosen(id)} onPress={() => onPress(id)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ filter: { gap: 12, paddingBottom: 10 } });
