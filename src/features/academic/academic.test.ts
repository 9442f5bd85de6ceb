/*
 * Checks how roll calls and grades become rows for the screen and submissions for the platform,
 * and what the slice holds after each kind of answer. The pure helpers are called directly. The
 * other tests dispatch steps on a store from `withSlice`, named `zunda` because the steps read
 * their state there. `serving` replaces `fetch`, so it has to be called before the request it
 * answers; its status 0 makes the request fail as a lost connection does.
 */
import { serving } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { gradedItems, shownGrade, submissionsOf, withGrades } from './grades';
import * as Actions from './requests';
import { absencesIn, keptAbsences, rollCallOf } from './rollCall';
import { zunda } from './slice';

const absence = (Fecha: string) => ({ Tipo: 3, Observacion: 'Ruta', Cantidad: 2, Fecha });
/**
 * Without further arguments `Inasistencia` is an empty list, a student with no absence.
 */
const student = (CodigoMatricula: number, ...Inasistencia: ReturnType<typeof absence>[]) => ({
  CodigoMatricula,
  NombreEstudiante: 'ANA',
  Inasistencia,
});

test('a roll call begins with what the platform knows, and tells it only of the day that it is for', () => {
  // The day has slashes while the absences have hyphens and sometimes a time, and they must still
  // match. Students 2 and 5 are absent on the 4th; 3 and 4 only on the 5th, so they begin as
  // present.
  const rows = rollCallOf(
    [
      student(1),
      student(2, absence('2025-03-04'), absence('2025-03-05')),
      student(3, absence('2025-03-05T00:00:00')),
      student(5, absence('2025-03-04T00:00:00Z')),
      student(4, absence('2025-03-05')),
    ],
    '2025/03/04',
  );
  expect(rows[0]).toMatchObject({ Asistio: true, TipoInasistencia: 0, Cantidad: 0 });
  expect(rows[1]).toMatchObject({ Asistio: false, TipoInasistencia: 3, Observaciones: 'Ruta' });
  // Student 4 has no absence on this day, yet an observation alone is enough for the row to be
  // sent. Students 1 and 3 have neither and are left out.
  rows[4]!.Observaciones = 'Cita médica';
  expect(
    absencesIn(rows, 'CN07').map((one) => [one.CodigoMatricula, one.CodigoAsignatura]),
  ).toEqual([
    [2, 'CN07'],
    [5, 'CN07'],
    [4, 'CN07'],
  ]);
});

// The last column lists the students whose absence is kept. With status 0 the platform may have
// noted it, so it is kept as after a success; with 400 it is not.
test.each([
  ['has noted', { body: { result: 'OK' } }, [1]],
  ['can have noted', { status: 0 }, [1]],
  ['has refused', { status: 400 }, []],
])('an absence that the platform %s, and a student ticked as present', async (_, answer, kept) => {
  const { dispatch, slice } = withSlice(zunda, 'zunda');
  dispatch(Actions.setAbsencesToday(rollCallOf([student(1), student(2)], '2025/03/04')));
  serving(() => answer);
  // Only these copies are marked absent. The slice still has both students as present, so what it
  // keeps afterwards comes from the submission, which is for student 1 alone.
  const absent = slice().absences_today.map((row) => ({ ...row, Asistio: false }));
  await dispatch(Actions.submitAbsence(absencesIn(absent, 'CN07')[0]!));
  expect(keptAbsences(slice().absences_today).map((row) => row.CodigoMatricula)).toEqual(kept);
});

// Decimals beyond the wanted number are dropped: 4,55 with one gives 4,5, not 4,6, and keeps its
// comma. With 0 the point goes too, and without a number the text stays whole.
test.each([
  ['4.50', 1, '4.5'],
  ['100.00', 0, '100'],
  ['10.00', 1, '10.0'],
  ['4,55', 1, '4,5'],
  ['4.50', undefined, '4.50'],
])('a grade of %s with %s decimals shows as %s', (grade, decimals, shown) => {
  expect(shownGrade(grade, decimals)).toBe(shown);
});

/**
 * One student, 7, whose items are named by position: the third grade is always `Tarea 2`, even
 * when the second is not graded.
 */
const division = (id: number, ...grades: string[]) => ({
  id,
  name: 'Saber',
  students: [
    {
      CodigoMat: 7,
      EscalaCalPar: '3.80',
      CalPar: grades.map((EscalaDet, index) => ({ NombreDet: `Tarea ${index}`, EscalaDet })),
    },
  ],
});

test('only graded items count, with a comma or a point, and no other text is sent', () => {
  const divisions = [
    division(1, '3.00', '-1.00', '4,5', '4.00'),
    division(2, '-1.00'),
    division(3),
  ];
  expect(gradedItems(divisions[1]!.students[0]!.CalPar)).toEqual([]);
  // The mean is (3 + 4.5 + 4) / 3, as -1.00 marks an item without a grade and enters neither the
  // sum nor the count. Divisions 2 and 3 have nothing graded and give no submission. The text '7'
  // finds the student whose number is 7.
  expect(submissionsOf(divisions, '7')).toEqual([
    {
      idEvalucionParcial: 1,
      codigoMatricula: '7',
      notaEvaluacionParcial: 11.5 / 3,
      detalleNotas: { 'Tarea 0': '3.00', 'Tarea 2': '4.5', 'Tarea 3': '4.00' },
      name: 'Saber',
      notaEvaluacionParcialx: '3.80',
    },
  ]);
  // One text that is no number, empty or a word, stops the whole submission, even if another
  // division is in order.
  expect(submissionsOf([division(1, '4.0', '')], 7)).toBeUndefined();
  expect(submissionsOf([division(1, '4.0'), division(2, 'bien')], 7)).toBeUndefined();
});

test('what was typed goes out, and stands in the division that it was for', () => {
  const divisions = [division(1, '3.00', '-1.00'), division(2, '3.00')];
  // The key is the division's id, a space and the item's name, so the `Tarea 0` of division 2
  // keeps its 3.00.
  const [sent] = submissionsOf(divisions, 7, { '1 Tarea 0': '85.5' })!;
  expect(sent!.detalleNotas).toEqual({ 'Tarea 0': '85.5' });
  const grades = withGrades(divisions, sent!).map(({ students }) =>
    students![0]!.CalPar.map(({ EscalaDet }) => EscalaDet),
  );
  expect(grades).toEqual([['85.5', '-1.00'], ['3.00']]);
});

test('the grades of a period that is no longer chosen change nothing', async () => {
  const { dispatch, slice } = withSlice(zunda, 'zunda');
  // Lets the test decide when the grades of the first period arrive. `choosePeriod` has to resolve
  // without waiting for them, or the first `await` below would never end.
  let answerFirst = () => {};
  serving(async ({ address }) => {
    if (address.includes('evparconsecutivo=1')) await new Promise<void>((go) => (answerFirst = go));
    const id = address.endsWith('periodo=1') ? 1 : 2;
    return { body: { result: address.includes('evpar') ? [] : [{ EvaparConsecutivo: id }] } };
  });
  await dispatch(Actions.choosePeriod(1));
  await dispatch(Actions.choosePeriod(2));
  answerFirst();
  // Lets the late answer run through its promises before the state is read.
  await new Promise(process.nextTick);
  expect(slice().evaluation).toEqual({ periodo: 2 });
  expect(slice().evaluations_detail.map(({ id }) => id)).toEqual([2]);
});

test('grades whose answer was lost are asked for again, and stay when that fails too', async () => {
  const { dispatch, slice } = withSlice(zunda, 'zunda');
  const held = division(1, '3.00');
  dispatch(Actions.setEvaluations([{ EvaparConsecutivo: 1 }]));
  dispatch(Actions.setEvaluationsDetail([held]));
  const [sent] = submissionsOf([held], 7, { '1 Tarea 0': '4.5' })!;
  const gradeAfter = async (answer: object) => {
    // The submission loses its answer both times; `answer` goes to the request that follows it.
    serving(({ method }) => (method === 'POST' ? { status: 0 } : answer));
    expect(await dispatch(Actions.submitEvaluations(sent!))).toMatchObject({ cause: 'unsure' });
    await new Promise((go) => setTimeout(go));
    return slice().evaluations_detail[0]!.students![0]!.CalPar[0]!.EscalaDet;
  };
  // When the second request fails as well, the grade held before stays, not the 4.5 that was
  // typed. When it succeeds, the platform's 4.50 takes its place.
  expect(await gradeAfter({ status: 0 })).toBe('3.00');
  expect(await gradeAfter({ body: { result: division(1, '4.50').students } })).toBe('4.50');
});

test('a refusal of the platform is none of its lists, and leaves the roll call', async () => {
  const { dispatch, slice } = withSlice(zunda, 'zunda');
  dispatch(Actions.setAbsencesToday(rollCallOf([student(1)], '2025/03/04')));
  // The status is 200, so only the shape of `result`, an object where a list belongs, shows the
  // refusal.
  serving(() => ({ body: { result: { Message: 'Periodo cerrado' } } }));
  await dispatch(Actions.getAcademicAssignmentTeacher());
  await dispatch(Actions.getAbsences({ fechainicio: '2025/03/01', fechafinal: '2025/03/04' }));
  expect(slice()).toMatchObject({ assignments: [], absences_today: [{ CodigoMatricula: 1 }] });
  // The action that `deleteDataSession` dispatches; it empties the roll call that the refusal had
  // left alone.
  dispatch({ type: 'DELETE_DATA_SESSION' });
  expect(slice().absences_today).toEqual([]);
});
