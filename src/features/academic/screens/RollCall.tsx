/*
 * Lets a teacher mark who is absent and send the absences of the day that is loaded. The rows live
 * in the store, where each change replaces them, and the request for absences is made anew when a
 * starting day is picked, when the rows are missing or when a new day begins. Saving works out the
 * absences from the rows, sends them side by side and adds a warning about those that the platform
 * keeps. The rows also carry the day, so the date shown and the lines below it stay together.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { dayjs, today } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { NoContent } from '@/ui/base/NoContent';
import { RoundedButton } from '@/ui/base/RoundedButton';
import { Spinner } from '@/ui/base/Spinner';
import { Card } from '@/ui/cards/Card';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMounted } from '@/ui/hooks/useMounted';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { useStable } from '@/ui/hooks/useStable';
import { useSending } from '@/ui/publishing/useSending';

import { LabelRow } from '../components/LabelRow';
import { PastDayField } from '../components/PastDayField';
import { RollCallRow } from '../components/RollCallRow';
import { SearchField } from '../components/SearchField';
import { SubjectHeaderCard } from '../components/SubjectHeaderCard';
import { Toolbar } from '../components/Toolbar';
import { refusalOf } from '../consume';
import * as ZundaActions from '../requests';
import { absencesIn, keptAbsences, PLATFORM_DAY } from '../rollCall';
import type { StateWithZunda } from '../slice';
import type { ZundaRollCallRecord } from '../types';
import { useStudentSearch } from '../useStudentSearch';

const TITLE = 'Inasistencia';

/** For those who are ticked as present after an absence was sent. */
function warningOf(kept: ZundaRollCallRecord[]) {
  // Without kept absences the joined names are an empty string, which is returned as it is. The
  // callers rely on its being falsy to leave the warning out.
  const names = kept.map(({ NombreEstudiante }) => NombreEstudiante).join(', ');
  return names && `La plataforma no borra las inasistencias ya registradas. Revisa: ${names}.`;
}

/** The teacher says who of the group is there, and notes the absences. */
export function RollCall() {
  const { getAbsences, setAbsencesToday, setStudentSelected, submitAbsence } =
    useActions(ZundaActions);
  const rows = useSelector(({ zunda }: StateWithZunda) => zunda.absences_today);
  const { CodigoAsignatura, CodigoGrupo } = useSelector(
    ({ zunda }: StateWithZunda) => zunda.assignment_selected,
  );
  const { text, search, shown } = useStudentSearch(
    rows,
    ({ NombreEstudiante }) => NombreEstudiante,
  );
  const mounted = useMounted();
  const [isOpen, setOpen] = useState(false);
  const [failed, setFailed] = useState(false);
  // The absences go to the day with which the lines were loaded, so that is the one to show.
  const [first] = rows;
  // A picked day is not held in state: the field shows it once the loaded rows carry it. Without
  // rows the day is today.
  const start = first ? dayjs(first.FechaInasistencia).format('YYYY-MM-DD') : today();

  // Asks for the span from the picked day up to now, so a day last week brings a week of absences
  // and today just the one day.
  const [loading, begin] = useBusy(async (day: string) => {
    const answer = await getAbsences({
      codigoasignatura: CodigoAsignatura,
      codigoGrupo: CodigoGrupo,
      fechainicio: dayjs(day).format(PLATFORM_DAY),
      fechafinal: dayjs().format(PLATFORM_DAY),
    });
    setFailed(answer.status === 'fail');
    // The answer can come after the page is closed, and then no message about it may appear over
    // another page.
    if (mounted.current) succeeded(answer, TITLE, refusalOf(answer));
  });

  // The subject's page has asked already, but its answer may be late or have failed.
  const loadMissing = useEffectEvent(() => {
    // Rows that are already there are kept, which spares a second request and leaves the marks in
    // them untouched.
    if (!first) void begin(start);
  });
  // Runs on mounting only; rows that become empty later do not start a request through this
  // effect.
  useEffect(() => loadMissing(), []);
  // Today's absences must not go to the day on which the page was opened.
  useNewDay(
    () => {
      // The old rows go first, since they carry the old day. If they stayed and the new request
      // failed, the page would still show that day and send its absences to it.
      setAbsencesToday([]);
      void begin(today());
    },
    { mayFinish: true },
  );

  const sending = useSending(async (signal) => {
    const absences = absencesIn(rows, CodigoAsignatura!);
    const warning = warningOf(keptAbsences(rows));
    // With nothing to send, the warning about kept absences goes before the plain text that there
    // are none, as the user may have tried to take one back.
    if (absences.length === 0)
      return showAlert(TITLE, warning || 'No hay inasistencias el dìa de hoy');
    // One request for each absence, all at once: if one of five is refused, the other four have
    // still been sent.
    const answers = await Promise.all(absences.map((one) => submitAbsence(one, signal)));
    const refused = answers.find(({ status }) => status === 'fail');
    if (refused) succeeded(refused, TITLE, refusalOf(refused));
    else if (answers.every(({ status }) => status === 'success')) {
      // The page counts as saved only when each answer is a success. After a refusal the changes
      // stay open and the first refusal found is shown.
      setOpen(false);
      showAlert(TITLE, ['Llamado a lista satisfactorio', warning].filter(Boolean).join('. '));
    }
  });

  const change = useStable((student: Id, changed: Partial<ZundaRollCallRecord>) => {
    // Any touch counts as unsaved work, even one that puts a row back to what it was, because the
    // rows are not compared with the loaded ones.
    setOpen(true);
    // Only the row of this student is copied, with the changed fields laid over it; the other rows
    // keep their objects. A change of one field leaves the rest of that row as it was.
    setAbsencesToday(
      rows.map((row) => (row.CodigoMatricula === student ? { ...row, ...changed } : row)),
    );
  });
  const open = useCallback(
    (row: ZundaRollCallRecord) => {
      // The next page gets no route parameters, so the row must be in the store before it opens.
      setStudentSelected(row);
      navigateTo(RouteNames.ZUNDA_TEACHER_ABSENCE_STUDENT);
    },
    [setStudentSelected],
  );

  // Loading and sending both hide the rows and the button, so no mark can be changed and no second
  // sending started from them meanwhile.
  const busy = loading || sending.busy;
  // The error and the empty text depend on the loaded rows and not on the search: a search without
  // a match leaves the list blank. When a load fails while rows are still there, they stay, and
  // the alert alone tells of it.
  return (
    <View style={styles.page}>
      <KeyboardScroll contentStyle={styles.content}>
        <Toolbar label={TITLE} sending={sending} isOpen={isOpen} />
        <Card>
          <SubjectHeaderCard />
          <PastDayField label="Fecha de Inicio" day={start} disabled={busy} onPick={begin} />
          <LabelRow label="Buscar" />
          <SearchField placeholder="Nombre del Estudiante" text={text} onChange={search} />
        </Card>
        <LabelRow label="Estudiante" end={'Horas\u00A0\u00A0\u00A0\u00A0\u00A0Asistencia'} />
        {busy && <LabelRow label="Cargando..." />}
        {!busy &&
          shown.map((row) => (
            <RollCallRow key={row.CodigoMatricula} row={row} onChange={change} onOpen={open} />
          ))}
        {!busy && !first && failed && <ConnectionErrorView show action={() => void begin(start)} />}
        {!busy && !first && !failed && <NoContent text="No hay estudiantes" />}
      </KeyboardScroll>
      <View style={styles.foot}>
        {busy ? (
          <Spinner size="large" />
        ) : (
          <RoundedButton label="Guardar" handleClick={sending.start} />
        )}
      </View>
    </View>
  );
}

/**
 * The foot lies outside the scrolling part, so the button stays in view however long the group is,
 * and its least height keeps room for the spinner that takes the button's place.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.grayLight1 },
  content: { paddingHorizontal: 15, paddingBottom: 20 },
  foot: { justifyContent: 'center', minHeight: 70, paddingHorizontal: 15 },
});
