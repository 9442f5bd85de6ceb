/*
 * Lets the user tick students of one group and gives them one or more awards in a single request.
 * The group id comes from the awards state and the award ids from the page's parameters, while the
 * loaded students and the ticks live in this screen's own state. The button of the form starts the
 * sending, which first checks the ticks, then posts, and on success hands the way back to the
 * closing alert.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import type { Person } from '@/core/common/slice';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { toggled } from '@/core/store/selector';
import type { CoreState } from '@/core/store/store';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { PickRow } from '@/ui/cards/PickRow';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useLoad } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { FormPage } from '@/ui/publishing/FormPage';
import { useSending } from '@/ui/publishing/useSending';

import * as AwardsActions from '../requests';
import type { StateWithAwards } from '../slice';
import { useGrantedAwards } from '../useGrantedAwards';

/** The students of a group that has just been loaded: another feature may hold those of its own. */
function useStudents(group: StateWithAwards['awards']['group_selected']) {
  const { getStudents } = useActions();
  const [students, setStudents] = useState<Person[]>([]);
  const load = useCallback(async () => {
    // With a null group the && yields false without asking the server, and the load then returns
    // false just as it does after an unsuccessful answer.
    const answer = group !== null && (await getStudents(group));
    if (!answer || answer.status !== 'success') return false;
    // The list is replaced only after a success, so a failed reload leaves the former students in
    // state; the page hides them while `failed` is set.
    setStudents(answer.data.results);
    return true;
  }, [getStudents, group]);
  return { students, ...useLoad(load) };
}

/** Gives the award to students of a group. */
export function AwardAssignStudentsScreen() {
  const { name_plural } = useModuleNames(RouteNames.AWARDS);
  const { postAwardsAssignStudent } = useActions(AwardsActions);
  const backToBoard = useBackToBoard();
  const { badges } = useGrantedAwards();
  const chosen = useSelector(({ awards }: StateWithAwards) => awards.group_selected);
  // useState keeps the value of the first render. If group_selected changes in the store while
  // this screen is mounted, the students, the title and the ticks still belong to the group it was
  // opened with.
  const [group] = useState(chosen);
  // The name is looked up among the loaded groups. It is undefined when none has this id, and the
  // page then gets an empty title.
  const title = useSelector(
    ({ groups }: CoreState) => groups.data.find(({ id }) => sameId(id, group))?.name,
  );
  const { students, loading, failed, reload } = useStudents(group);

  // Ids of the ticked students, which go to the server as `users`. Toggling works on the latest
  // list, so two quick taps don't overwrite each other.
  const [selected, setSelected] = useState<Id[]>([]);

  const sending = useSending(async (signal) => {
    if (selected.length === 0) return showAlert(name_plural, 'Se debe agregar un destinatario');
    const answer = await postAwardsAssignStudent({ users: selected, badges }, signal);
    // After a failure the function ends here and the ticks stay, so the same choice can be sent
    // again.
    if (!succeeded(answer, name_plural)) return;
    showAlert(name_plural, `Las ${name_plural} se han asignado correctamente`, backToBoard);
  });

  return (
    <FormPage
      title={title ?? ''}
      done="Hecho"
      onDone={sending.start}
      sending={sending}
      waits={loading}
    >
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {!loading && !failed && (
        <View>
          {students.map((student) => (
            <View key={student.id} style={GlobalStyles.hr_xs}>
              <PickRow
                name={fullName(student)}
                detail={student.email}
                picture={student.profile?.avatar}
                checked={selected.includes(student.id)}
                disabled={sending.busy}
                onPress={() => setSelected((ids) => toggled(ids, student.id))}
              />
            </View>
          ))}
          {students.length === 0 && <NoContent />}
        </View>
      )}
    </FormPage>
  );
}
