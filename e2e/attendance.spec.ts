/*
 * Plays a teacher who calls the roll of a group and then tells the families of the absent, with a
 * scripted school server behind the app. A test signs in, opens the list of groups, marks students
 * and saves, then checks both what the page shows and what the server was asked. Through the
 * school fixture it makes chosen requests fail, hang or lose their answer, and writes rolls
 * straight into the server's state. The group list ties the steps together: a called roll closes
 * the group's button, a sent notice closes its bell.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  expect,
  hardwareBack,
  openLastModule,
  sendAnyway,
  signIn,
  test,
} from './app.ts';

/**
 * Group 34 is Séptimo A and 35 is Séptimo B. The student, roll and notice paths are fixed to 34,
 * while the absentees are read from one path for all groups, even when the bell of a single group
 * is pressed.
 */
const GROUPS = '/es/api/v1/possible-receivers/';
const STUDENTS = '/es/api/v1/headquarters/1/groups/34/student/';
const ROLL = '/es/api/v1/headquarters/1/groups/34/attendance/';
const NOTICE = '/es/api/v1/headquarters/1/groups/34/absence/';
const ABSENT = '/es/api/v1/headquarters/all_groups/students_absence/';

const bell = (page: Page, group: string) =>
  page.getByRole('checkbox', { name: `Avisar ausencias de ${group}` });

const student = (page: Page, name: string) => page.getByRole('checkbox', { name });

async function openAttendance(page: Page) {
  await signIn(page, 'profesor');
  await openLastModule(page, /^Vida escolar/);
  await button(page, 'Asistencia').click();
}

test('a teacher calls the roll of a group with two pages, and tells the families once', async ({
  page,
  school,
}) => {
  school.answerNext('GET', GROUPS, { status: 503, body: {} });
  await openAttendance(page);
  await button(page, 'Reintentar').click();
  // A group without students cannot be opened, and the bell of a group whose roll is still to be
  // called only explains what has to come first.
  await expect(button(page, 'Cuarto A 0 Estudiante(s)')).toBeDisabled();
  await bell(page, 'Séptimo A').click();
  const notYet = page.getByRole('alertdialog');
  await expect(notYet).toContainText('Para notificar inasistencia primero llamar a lista');
  await notYet.getByRole('button', { name: 'Ok' }).click();

  await button(page, 'Séptimo A').click();
  await expect(page.getByText('10/10')).toBeVisible();
  // Students come ticked, so a click marks an absence: 10/10 becomes 8/10 after two. The second
  // page brings one more ticked student, which makes 9/11.
  await student(page, 'Tomás Ibarra León').click();
  await student(page, 'Valeria Arango Díaz').click();
  // Neither a page that fails nor one that comes changes what was marked.
  school.answerNext('GET', STUDENTS, { status: 500, body: {} });
  await button(page, 'Cargar más').click();
  await expect(page.getByText('8/10')).toBeVisible();
  await button(page, 'Reintentar').click();
  await expect(page.getByText('9/11')).toBeVisible();
  await expect(student(page, 'Gabriela Luna Acosta')).toBeChecked();
  await expect(student(page, 'Tomás Ibarra León')).not.toBeChecked();

  school.answerNext('POST', ROLL, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'En este momento no se pudo guardar la asistencia');
  await expect(page.getByText('9/11')).toBeVisible();
  // The double click must send a single roll. Together with the attempt that failed that makes two
  // requests, and the second of them is the one examined below.
  await button(page, 'Hecho').dblclick();
  await closeAlert(page, 'Se guardo la asistencia exitosamente');
  const rolls = school.requests.filter(asked(ROLL));
  expect(rolls).toHaveLength(2);
  const called = (rolls[1]!.body as { students: { id: number; attend: boolean }[] }).students;
  expect(called).toHaveLength(11);
  // 117 is Tomás and 118 is Valeria. The roll names all eleven students, also those of the page
  // that was loaded later, and not just the absent.
  expect(called.filter(({ attend }) => !attend).map(({ id }) => id)).toEqual([117, 118]);

  // The roll is called once a day.
  await expect(button(page, 'Séptimo A')).toBeDisabled();
  // The status says success but the body is no JSON. Taken for an empty list it would claim that
  // everybody attended, so the page has to offer a retry instead.
  school.answerNext('GET', ABSENT, { status: 200, body: '<html>Mantenimiento</html>' });
  await bell(page, 'Séptimo A').click();
  await expect(page.getByText('Todos los estudiantes asistieron')).toBeHidden();
  await button(page, 'Reintentar').click();
  await button(page, 'Quitar a Valeria Arango Díaz').click();
  school.answerNext('POST', NOTICE, { status: 500, body: {} });
  await button(page, 'Notificar').click();
  await closeAlert(page, 'Hubo un error al enviar la notificación');
  // Holding the answer back keeps the first request pending while the second click lands, so the
  // click meets a page that is still sending. The notices are then two: the one that failed and
  // this one.
  const release = school.holdNext('POST', NOTICE);
  await button(page, 'Notificar').dblclick();
  release();
  await closeAlert(page, '¡Se ha enviado la notificación exitosamente!');
  await expect(bell(page, 'Séptimo A')).toBeDisabled();
  expect(school.requests.filter(asked(NOTICE)).map(({ body }) => body)).toEqual([
    { students: [117] },
    { students: [117] },
  ]);
});

test('the families of all groups are told together, when all rolls have been called', async ({
  page,
  school,
}) => {
  // Only 34 has its roll, so the common notice is refused until 35 has one too.
  school.school.rolls.set(34, { absent: [104], notified: false });
  await openAttendance(page);
  await button(page, 'Notificar Inasistencia').click();
  const notYet = page.getByRole('alertdialog');
  await expect(notYet).toContainText('primero llamar asistencia de todos los grupos');
  await notYet.getByRole('button', { name: 'OK' }).click();

  school.school.rolls.set(35, { absent: [127], notified: false });
  await button(page, 'Actualizar').click();
  // The closed button shows that the refreshed list has arrived; pressing the notice earlier could
  // still meet the old one.
  await expect(button(page, 'Séptimo B')).toBeDisabled();
  await button(page, 'Notificar Inasistencia').click();
  await expect(page.getByText('Sofía Ruiz Gómez / Séptimo A')).toBeVisible();
  await button(page, 'Notificar').click();
  await closeAlert(page, '¡Se ha enviado la notificación exitosamente!');
  // One request carries the absentees of both groups, although its path names group 34.
  expect(school.requests.find(asked(NOTICE))?.body).toEqual({ students: [104, 127] });
  await expect(button(page, 'Notificar Inasistencia')).toBeDisabled();
});

test('a roll and a notice whose answers were lost are neither denied nor repeated', async ({
  page,
  school,
}) => {
  await openAttendance(page);
  await button(page, 'Séptimo A').click();
  await student(page, 'Tomás Ibarra León').click();
  await button(page, 'Cargar más').click();
  await expect(page.getByText('10/11')).toBeVisible();
  // The answer is lost but the roll has reached the school, so the page may only say that it was
  // perhaps saved.
  school.answerNext('POST', ROLL, { lost: true });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  // Even with a changed mark, the second attempt must find the roll that the school has and not
  // post another.
  await student(page, 'Tomás Ibarra León').click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'El colegio ya tiene la asistencia de hoy de este grupo.');
  await expect(button(page, 'Séptimo A')).toBeDisabled();

  await bell(page, 'Séptimo A').click();
  school.answerNext('POST', NOTICE, { lost: true });
  await button(page, 'Notificar').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await button(page, 'Notificar').click();
  // Pressing again after a lost notice raises a question first. Cancelling it sends nothing, and
  // the closed bell afterwards shows that the first notice did arrive.
  await sendAnyway(page, 'Cancel');
  await button(page, 'Cerrar').click();
  await expect(bell(page, 'Séptimo A')).toBeDisabled();
  // Only posts are counted, so reading the same paths does not disturb the numbers.
  const sent = school.requests.filter(({ method }) => method === 'POST');
  expect(sent.filter(asked(ROLL))).toHaveLength(1);
  expect(sent.filter(asked(NOTICE))).toHaveLength(1);
});

test('a roll that a colleague was faster to call is closed in the list', async ({
  page,
  school,
}) => {
  await openAttendance(page);
  await button(page, 'Séptimo A').click();
  await expect(page.getByText('10/10')).toBeVisible();
  // The colleague's roll has to appear after the form is open, since the group's button would
  // otherwise be disabled already.
  school.school.rolls.set(34, { absent: [], notified: false });
  await button(page, 'Cargar más').click();
  await expect(page.getByText('11/11')).toBeVisible();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'En este momento no se pudo guardar la asistencia');
  await button(page, 'Cerrar').click();
  await expect(button(page, 'Séptimo A')).toBeDisabled();
});

test('a roll that was begun is not left by mistake', async ({ page }) => {
  await openAttendance(page);
  await button(page, 'Séptimo A').click();
  const tomas = student(page, 'Tomás Ibarra León');
  await tomas.click();
  const question = page.getByRole('alertdialog');
  await button(page, 'Cerrar').click();
  await expect(question).toContainText('se pierde lo que aún no se haya guardado');
  // Cancelling keeps the mark. The back key of the device must raise the same question as the
  // button, and agreeing there drops the marks.
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(tomas).not.toBeChecked();
  await hardwareBack(page);
  await question.getByRole('button', { name: 'OK' }).click();
  await expect(button(page, 'Séptimo B')).toBeVisible();

  // Opened again the roll is fresh, and as nothing was changed, closing it asks nothing.
  await button(page, 'Séptimo A').click();
  await expect(tomas).toBeChecked();
  await button(page, 'Cerrar').click();
  await expect(button(page, 'Séptimo B')).toBeVisible();
});

test('a roll that was left half called begins anew on the next day', async ({ page }) => {
  await openAttendance(page);
  await button(page, 'Séptimo A').click();
  await student(page, 'Tomás Ibarra León').click();
  await expect(page.getByText('9/10')).toBeVisible();
  // 86,400,000 milliseconds are one day. The changed clock alone tells the page nothing; the event
  // plays the app's return to the foreground, upon which the marks of the day before are dropped
  // and 9/10 is 10/10 again.
  await page.clock.setFixedTime(Date.now() + 86_400_000);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(page.getByText('10/10')).toBeVisible();
  await expect(student(page, 'Tomás Ibarra León')).toBeChecked();
});
