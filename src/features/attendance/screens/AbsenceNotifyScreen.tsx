/*
 * Lists the students who are absent today, in one group or in all of them, lets the user take
 * names off and sends one notice for those who are left. The rows and the notice both come from
 * the same derived list: the server's answer minus the ids that were taken off. The query that
 * fills the page is also handed to sendOnce, with a test that tells from its answer whether a
 * notice has been taken. A new day empties the ids that were taken off and loads the list again.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId, without } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { PersonRow } from '@/ui/cards/PersonRow';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { FormPage } from '@/ui/publishing/FormPage';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import { TodayCard } from '../components/TodayCard';
import * as AttendanceActions from '../requests';

const TITLE = 'Notificar Inasistencia';

/** Tells the families of those who are absent today. */
export function AbsenceNotifyScreen() {
  const { group_id } = useParams(RouteNames.ABSENCE_OF_THE_ATTENDANCES);
  const { name_plural } = useModuleNames(RouteNames.ATTENDANCES_GROUPS);
  const module = name_plural || 'Asistencia';
  const { getAbsentStudents, postAdsenceAttendanceStudents } = useActions(AttendanceActions);
  const goBack = useWayBack();
  const group = useSelector(({ groups }: CoreState) =>
    groups.data.find(({ id }) => sameId(id, group_id)),
  );

  // Stays the same function until the group changes, so that useAnswer is not given a new question
  // at every render.
  const ask = useCallback(() => getAbsentStudents(group_id), [getAbsentStudents, group_id]);
  const { data, loading, failed, reload } = useAnswer(ask);
  // Ids the user took off, kept apart from the answer, so that a retry after a failed load does
  // not bring those names back.
  const [dropped, setDropped] = useState<Id[]>([]);
  // A student who was taken off yesterday can be absent again today, so the ids go together with
  // the old list.
  useNewDay(() => {
    setDropped([]);
    void reload();
  });
  // Empty until the first answer is there. With 4, 7 and 9 in the answer and 7 taken off, 4 and 9
  // remain.
  const students = without(data?.students ?? [], dropped);

  // An effect event sees the current module name, group and way back without being a dependency of
  // the effect, so a module name that changes later does not bring the alert up again.
  const tellNobodyIsAbsent = useEffectEvent(() =>
    showAlert(
      module,
      group_id === undefined
        ? 'No hay estudientes pendientes para notificar inasistencias'
        : 'Para este grupo no hubo inasistencias',
      goBack,
    ),
  );
  // Looks at the answer and not at the derived list: only an answer without students raises the
  // alert that leads back. Taking off the last name by hand leaves the user on the page, with the
  // text that stands in place of the rows.
  useEffect(() => {
    if (data?.students.length === 0) tellNobodyIsAbsent();
  }, [data]);

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    const absent = students.map(({ id }) => id);
    // One notice serves the students of all groups; it goes to the first one's.
    const receiver = group_id ?? students.find((student) => student.group)?.group!.id;
    // Without a group there is no path to post to. That happens when the page was opened for all
    // groups and no student left in the list carries one.
    if (receiver === undefined) return showAlert(module);
    // The test in find holds when none of the students sent is listed any more. If 4 and 9 were
    // sent and the list now has 4 and 12, removing the sent ones leaves one of two, so the notice
    // has not been taken. If it has only 12, one of one is left and it has.
    const answer = await sendOnce({
      send: () => postAdsenceAttendanceStudents(receiver, { students: absent }, signal),
      ask,
      // Whose families have been told is no longer listed.
      find: (untold) => without(untold.students, absent).length === untold.students.length,
    });
    // A failure ends here and keeps the page open with the same names, so the user can press the
    // button again.
    if (!succeeded(answer, module, 'Hubo un error al enviar la notificación')) return;
    showAlert(module, '¡Se ha enviado la notificación exitosamente!', goBack);
  });

  return (
    <FormPage title={group?.name ?? TITLE} sending={sending}>
      <TodayCard pattern="DD MMMM [de] YYYY" />
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={[styles.text, GlobalStyles.fw_bold]}>
          {TITLE}
        </Text>
        <Text style={styles.text}>
          El acudiente de los estudiantes serán notificados de la inasistencia
        </Text>
      </View>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {data && students.length === 0 && (
        <Text style={[styles.text, styles.everybody]}>
          Todos los estudiantes asistieron a clases el dìa de hoy
        </Text>
      )}
      <View>
        {students.map((student) => {
          const name = fullName(student);
          return (
            <View key={student.id} style={GlobalStyles.hr_xs}>
              <PersonRow
                name={
                  group_id === undefined && student.group ? `${name} / ${student.group.name}` : name
                }
                picture={student.profile?.avatar}
              >
                <Tap
                  label={`Quitar a ${name}`}
                  disabled={sending.busy}
                  onPress={() => setDropped((ids) => [...ids, student.id])}
                  style={styles.drop}
                >
                  <FontAwesome name="times-circle" size={22} color={ThemeColors.grayDark7} />
                </Tap>
              </PersonRow>
            </View>
          );
        })}
      </View>
      {students.length > 0 && (
        <PillButton label="Notificar" busy={sending.busy} onPress={sending.start} />
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 6 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 },
  everybody: { ...GlobalStyles.text_center, fontStyle: 'italic' },
  drop: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
