/*
 * Calls the roll of the group that the store holds as selected, loading its students page by page.
 * Only the ids of absent students are kept, so those of a later page come in as present without
 * further work. Saving posts one entry for each loaded student, and sendOnce gets a query on the
 * groups to tell whether today's roll is already there. After a success the user is back at the
 * groups; a new day clears the absences and starts again from the first page.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { askFirst, confirm, showAlert, succeeded, tellAlreadyHas } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { once, sameId } from '@/core/store/lists';
import { toggled } from '@/core/store/selector';
import type { CoreState } from '@/core/store/store';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { PillButton } from '@/ui/base/PillButton';
import { PickRow } from '@/ui/cards/PickRow';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { FormPage } from '@/ui/publishing/FormPage';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { HealthLine } from '../components/HealthLine';
import { TodayCard } from '../components/TodayCard';
import * as AttendanceActions from '../requests';
import type { AttendanceStudent } from '../requests';
import type { StateWithAttendances } from '../slice';

/** Calls the roll of a group: everybody is present but those whom the teacher unticks. */
export function AttendanceStudentsScreen() {
  const { name_singular } = useModuleNames(RouteNames.ATTENDANCES_GROUPS);
  const { getGroups, getStudents, getHealthModule, postAttendanceStudents } =
    useActions(AttendanceActions);
  const backToGroups = useBackToBoard();
  // Null until a group has been chosen, which is why the query below tests for it.
  const group = useSelector(({ attendances }: StateWithAttendances) => attendances.group_selected);
  const title = useSelector(
    ({ groups }: CoreState) => groups.data.find(({ id }) => sameId(id, group))?.name,
  );
  // Until this answer is there, or when the module is off, the rows show no health line.
  const { data: health } = useAnswer(getHealthModule);

  // Gives undefined both when no group is selected and when the request fails, so usePages sees
  // one sign for having no page. The search text plays no part here.
  const ask: AskPage<AttendanceStudent> = async (_search, page) => {
    const answer = group !== null && (await getStudents(group, page));
    return answer && answer.status === 'success' ? answer.data : undefined;
  };
  const pages = usePages(ask, { autoload: true });
  // Pages can overlap when the list shifts between two requests. Pages with 3, 5 and then 5, 8
  // give 3, 5, 8, so no student is sent or counted twice.
  const students = once(pages.items, ({ id }) => id);
  const [absent, setAbsent] = useState<Id[]>([]);
  // A roll that was left half called stays open, and must not pass for the next day's.
  useNewDay(() => {
    setAbsent([]);
    void pages.loadFirst();
  });
  // Built anew at each render from the loaded students. With 3, 5 and 8 loaded and 5 absent, the
  // entries are true, false, true; two are present and the card shows 2/3.
  const roll = students.map(({ id }) => ({ id, attend: !absent.includes(id) }));
  const present = roll.filter(({ attend }) => attend).length;

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    // A roll counts as already taken when the fresh list of groups has this group with
    // attendance_today set. The user is then told so and led back to the groups.
    const answer = await sendOnce({
      send: () => postAttendanceStudents(group!, { students: roll }, signal),
      ask: () => getGroups(true),
      find: ({ groups }) =>
        groups.find(({ id, attendance_today }) => sameId(id, group) && attendance_today),
      ifFound: () =>
        tellAlreadyHas(name_singular, 'la asistencia de hoy de este grupo', backToGroups),
    });
    const refusal = 'En este momento no se pudo guardar la asistencia';
    // After a failure the page stays as it was, with the unticked names kept for another attempt.
    if (!succeeded(answer, name_singular, refusal)) return;
    // The page closes first and the message follows, so the alert needs no way back of its own.
    backToGroups();
    showAlert(name_singular, 'Se guardo la asistencia exitosamente');
  });
  const save = () => {
    // The roll holds only the students loaded so far. With pages still to come, those on them
    // would be missing from it, so the user has to agree before it is sent.
    if (!pages.hasMore) return sending.start();
    return confirm(
      name_singular,
      'Faltan estudiantes por cargar. No quedarán en la lista, que hoy no se puede volver a abrir. ¿Quieres guardarla así?',
      sending.start,
    );
  };
  const close = useWayBack();
  // Unticked names are the only work that can be lost here; without them the page closes at once.
  const leave = () =>
    absent.length === 0
      ? close()
      : askFirst(
          name_singular,
          'Si sales, se pierde lo que aún no se haya guardado. ¿Quieres salir?',
          close,
        );

  // The button rests while a page is loading, since the roll would change under it, and when the
  // first page failed, since there is nobody to send. A later page that failed does not block it:
  // the students already loaded can still be saved.
  return (
    <FormPage
      title={title ?? ''}
      sending={sending}
      leave={leave}
      foot={
        <PillButton
          label="Hecho"
          busy={sending.busy}
          disabled={sending.busy || pages.loading || (pages.failed && pages.page === 1)}
          onPress={save}
          style={GlobalStyles.my_10}
        />
      }
    >
      <TodayCard
        pattern="DD MMMM [del] YYYY"
        count={present ? `${present}/${students.length}` : '0'}
      />
      <View>
        {students.map((student) => (
          <View key={student.id} style={GlobalStyles.hr_xs}>
            <PickRow
              name={fullName(student)}
              picture={student.profile?.avatar}
              marks={health?.covid_module_enable && <HealthLine state={student.covid_poll} />}
              checked={!absent.includes(student.id)}
              disabled={sending.busy}
              onPress={() => setAbsent((ids) => toggled(ids, student.id))}
            />
          </View>
        ))}
        <PagesFoot pages={pages} more="Cargar más" />
      </View>
    </FormPage>
  );
}
