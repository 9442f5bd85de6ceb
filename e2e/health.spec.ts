/*
 * Browser tests for the daily health questionnaire, the reminder, the rector's view of who can
 * attend, and the code for the gate. The helpers at the top lead from signing in to the screen a
 * test starts on. The tests fail, delay or lose answers of the school, or change its data behind
 * the app's back, and then compare the requests it received with what the user was told. Some move
 * the page's clock and send an app-state event, as if the app had been left open until another
 * day.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  expect,
  hardwareBack,
  openPush,
  showCode,
  signIn,
  test,
} from './app.ts';

const HEALTH = '/es/api/v1/polls_covid/';
const ANSWERS = `${HEALTH}answers/`;
const QUESTIONS = `${HEALTH}questions/`;
const REMINDER = `${HEALTH}reminder/crud/`;
const PROFILE = '/es/api/v1/accounts/profile/';

/**
 * 24 × 60 × 60 × 1000 milliseconds.
 */
const DAY = 86_400_000;

/**
 * Waits for the button of the questionnaire at the end, so that a test can go on as soon as this
 * returns.
 */
const openHealth = async (page: Page, username: string) => {
  await signIn(page, username);
  await button(page, 'Trámites').click();
  await button(page, 'Reporte de salud').click();
  await expect(button(page, 'Encuesta')).toBeVisible();
};

/**
 * Goes on from there through the two steps that come before the cards of the people, one of whom
 * the caller has to choose.
 */
const openPeople = async (page: Page, username: string) => {
  await openHealth(page, username);
  await button(page, 'Encuesta').click();
  await button(page, 'Siguiente').click();
  await button(page, 'Si').click();
};

/** Sends the questionnaire; its button drops a press that comes within 300 ms of another. */
const send = async (page: Page, label: string, clickCount = 1) => {
  await page.waitForTimeout(300);
  // The pause above separates this press from an earlier one. With a clickCount of 2 both presses
  // fall within the 300 ms, so the second is the one to be dropped.
  await button(page, label).click({ clickCount });
};

const card = (page: Page, name: string) => page.getByRole('button', { name });
const tick = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });
/**
 * “SI” and “NO” come under many questions, so the answer is looked for within the group of its
 * question. Part of the question's text is enough to find the group.
 */
const choose = (page: Page, question: string, answer: string) =>
  page.getByRole('group', { name: question }).getByRole('checkbox', { name: answer }).click();

test('a mother answers for her child, once a day', async ({ page, school }) => {
  await openPeople(page, 'mama');
  await expect(card(page, 'Laura')).toBeHidden();
  school.answerNext('GET', QUESTIONS, { status: 503, body: {} });
  await card(page, 'Sofía Ruiz').click();
  await expect(button(page, 'Reintentar')).toBeVisible();
  // Without the questions nothing can be complete. The press must end in the alert and not in an
  // empty questionnaire sent to the school.
  await send(page, 'Enviar Encuesta');
  await closeAlert(page, 'Debes completar todas las respuestas');
  await button(page, 'Reintentar').click();

  await choose(page, '¿Presentas hoy algún síntoma?', 'SI');
  // A notification for the questionnaire arrives while it is being filled in. Sofía must still be
  // the one it is about, and the answer given so far must still count in the next check.
  await openPush(page, { route: 'polls_covid' });
  await expect(page.getByText('Sofía Ruiz Gómez').filter({ visible: true })).toBeVisible();
  await send(page, 'Enviar Encuesta');
  await closeAlert(page, 'Debes seleccionar al menos un síntoma');
  await tick(page, 'Tos').click();
  await choose(page, 'contacto con alguien', 'NO');
  await choose(page, '¿Vives con alguien', 'NO');
  await send(page, 'Enviar Encuesta');
  await closeAlert(page, 'Debes completar todas las respuestas');
  await choose(page, '¿La familia prefiere', 'NO');
  // The refusals come in turn: a missing symptom, a missing answer, and then the declaration. None
  // of them sends anything, which the count of requests further down confirms.
  await send(page, 'Enviar Encuesta');
  await closeAlert(page, 'Debes aceptar que has leido');
  await tick(page, /^Declaro/).click();

  // The answer stays open until fail() is called, so that the refresh happens while the
  // questionnaire is on its way. Neither the refresh nor the error may clear what was ticked.
  const fail = school.holdNext('POST', ANSWERS, { status: 500, body: {} });
  await send(page, 'Enviar Encuesta');
  await button(page, 'Actualizar').click();
  fail();
  await closeAlert(page, 'Parece que hay un error');
  await expect(tick(page, 'Tos')).toBeChecked();
  const release = school.holdNext('POST', ANSWERS);
  await send(page, 'Enviar Encuesta', 2);
  // One request comes from the failed try and one from the double press. The poll stops as soon as
  // there are two; the second count, after the outcome has appeared, would catch a late third.
  await expect.poll(() => school.requests.filter(asked(ANSWERS)).length).toBe(2);
  // Who has answered stays known, although the profile cannot be loaded just now.
  school.answerNext('GET', PROFILE, { status: 503, body: {} });
  release();
  const outcome = page.getByRole('dialog', { name: 'No puede asistir:' });
  await expect(outcome).toContainText('debe quedarse en casa y consultar al médico');
  const sent = school.requests.filter(asked(ANSWERS));
  expect(sent).toHaveLength(2);
  const yesOrNo = (question: number, answer: boolean) => ({ question, type: 'Boolean', answer });
  // sent[0] is the try that failed, sent[1] the one that was accepted. A symptom that was not
  // ticked goes out as false and is not left out, and `son` says for which child the answers are.
  expect(sent[1]?.body).toEqual({
    answers: [
      yesOrNo(9002, false),
      yesOrNo(9003, true),
      ...[9004, 9005, 9006, 9010].map((question) => yesOrNo(question, false)),
    ],
    son: 104,
  });
  await outcome.getByRole('button', { name: 'Cerrar' }).click();

  await expect(card(page, 'Sofía Ruiz')).toContainText('No Puede Asistir');
  await card(page, 'Sofía Ruiz').click();
  await closeAlert(page, 'Ya llenaste la encuesta y debes volver mañana');

  // This window runs over midnight: its end is earlier in the day than its start.
  school.school.healthWindows.push({ start: '22:00:00', end: '02:00:00' });
  await button(page, 'Actualizar').click();
  // The new window counts once the refresh has finished. A press on the card before that would
  // still be judged by the old ones.
  await expect(button(page, 'Actualizar')).toHaveAttribute('aria-busy', 'false');
  await card(page, 'Mateo Ruiz').click();
  await closeAlert(page, 'en el horario configurado: 22:00:00 - 02:00:00');

  // The app stays open over night.
  school.school.healthPolls.length = 0;
  // The page now takes it to be a day later, while its timers go on running. The event on the next
  // line tells it that the app is in front again, and the card must then show the new day.
  await page.clock.setFixedTime(Date.now() + DAY);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(card(page, 'Sofía Ruiz')).toContainText('Hoy no se ha diligenciado');
});

test('yesterday’s answers are not offered for today', async ({ page }) => {
  await openPeople(page, 'mama');
  await card(page, 'Sofía Ruiz').click();
  await tick(page, /^Declaro/).click();
  await page.clock.setFixedTime(Date.now() + DAY);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  // The declaration was given for the day before, so it has to be given again.
  await expect(tick(page, /^Declaro/)).not.toBeChecked();
});

test('a teacher tells with whom he was in contact, and loses nobody', async ({ page, school }) => {
  await openPeople(page, 'profesor');
  await card(page, 'Andrés').click();
  await choose(page, '¿Presentas hoy algún síntoma?', 'SI');
  await tick(page, 'Fiebre').click();
  await choose(page, '¿Presentas hoy algún síntoma?', 'NO');
  // The symptom disappears with the “NO” and must not be sent either: the body expected below has
  // no symptom set to true.
  await expect(tick(page, 'Fiebre')).toBeHidden();
  await choose(page, 'contacto con alguien', 'SI');
  await choose(page, '¿Vives con alguien', 'NO');
  await choose(page, '¿Prefieres trabajar', 'NO');
  await choose(page, '¿Dónde trabajas hoy?', 'En una salida');
  await tick(page, /^Declaro/).click();
  // Queued before the questionnaire is sent on. Its effect shows at the second “Enviar Informe”;
  // the first one stops earlier, at the empty fields.
  school.answerNext('GET', QUESTIONS, { status: 500, body: {} });
  await send(page, 'Enviar Encuesta');
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Cuéntanos con quiénes estuviste.');
  await alert.getByRole('button', { name: 'Continuar' }).click();

  await send(page, 'Enviar Informe');
  await closeAlert(page, 'Todos los campos son obligatorios');
  await page.getByLabel('Nombre:').fill('Luz');
  await page.getByLabel('Parentesco:').fill('Hermana');
  // Without the question there is nothing that the people would answer.
  await send(page, 'Enviar Informe');
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(page.getByText('Escribe con quiénes')).toBeVisible();
  // The school takes the questionnaire, but its answer is lost.
  const { profile } = school.school.accounts.find((one) => one.profile.username === 'profesor')!;
  // With a 502 the app cannot know whether the answers were stored, so the alert says that they
  // may have been.
  school.answerNext('POST', ANSWERS, { status: 502, body: {} });
  await send(page, 'Enviar Informe');
  await closeAlert(page, 'Puede que ya se haya guardado');
  // Who cannot find out is asked, and not shut out.
  school.answerNext('GET', PROFILE, { status: 500, body: {} });
  await send(page, 'Enviar Informe');
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('¿Quieres enviarlo de todas formas?');
  await question.getByRole('button', { name: 'Cancel' }).click();
  // Puts the lost questionnaire into the school's data after all, as a copy of an existing one
  // with the teacher's id and the present time. The next press finds it and shows the outcome.
  school.school.healthPolls.unshift({
    ...school.school.healthPolls[0]!,
    user: profile.id,
    created_date: new Date().toISOString(),
  });
  await send(page, 'Enviar Informe');
  await expect(page.getByRole('dialog')).toContainText('mientras hablamos con tus contactos');

  const sent = school.requests.filter(asked(ANSWERS));
  // In spite of the repeated presses there is one request: the one whose answer was lost. A second
  // would have stored the questionnaire twice.
  expect(sent).toHaveLength(1);
  // Question 9011 comes twice, once with the plain yes and once with the people. The open question
  // that was not filled in goes out as null, and there is no `son`, since he answers for himself.
  expect(sent[0]?.body).toEqual({
    answers: [
      ...[9002, 9003, 9004].map((question) => ({ question, type: 'Boolean', answer: false })),
      { question: 9005, type: 'Boolean', answer: true },
      { question: 9006, type: 'Boolean', answer: false },
      { question: 9007, type: 'Boolean', answer: false },
      { question: 9008, type: 'Option_question', options: [{ option_answer: 9022 }] },
      { question: 9009, type: 'Open', answer: null },
      { question: 9011, type: 'Boolean', answer: true },
      {
        question: 9011,
        type: 'Contact_people',
        responses: [{ name: 'Luz', relationship: 'Hermana' }],
      },
    ],
  });
});

test('a rector has one reminder, whatever fails', async ({ page, school }) => {
  const reminder = `${HEALTH}my_reminder/`;
  await openHealth(page, 'rectora');
  // The menu asks for it too.
  await expect.poll(() => school.requests.some(asked(reminder))).toBe(true);
  school.answerNext('GET', reminder, { status: 500, body: {}, times: 2 });
  await button(page, 'Configurar recordatorio').click();
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Debe seleccionar al menos un día');
  await page.getByRole('switch', { name: 'Recordatorio' }).click();
  await tick(page, 'Viernes').click();
  await tick(page, 'Lunes').click();
  await button(page, /^Hora/).click();
  await page.getByRole('textbox', { name: 'Hora' }).fill('18:30');
  await button(page, 'Aceptar').click();
  await expect(page.getByText('18:30 PM')).toBeVisible();
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // As long as the app cannot find out whether there is a reminder, it must not create one, so no
  // request to save has gone out.
  expect(school.requests.filter(asked(REMINDER))).toEqual([]);

  const answer = school.holdNext('POST', REMINDER);
  // The answer is held back so that the second press falls into the time in which the first is
  // still being saved.
  await button(page, 'GUARDAR').dblclick();
  answer();
  await closeAlert(page, 'Recordatorio creado exitosamente');
  await tick(page, 'Lunes').click();
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Recordatorio modificado exitosamente');
  // toMatchObject also compares the length of an array, so this proves that neither the double
  // press nor the later change made a second reminder. Monday was ticked and then unticked, which
  // leaves one day, and 18:30 is stored with seconds.
  expect(school.school.healthReminders).toMatchObject([
    { days: [9035], hour: '18:30:00', is_active: true },
  ]);

  await button(page, 'Volver').click();
  await button(page, 'Configurar recordatorio').click();
  await expect(page.getByText('18:30 PM')).toBeVisible();
  await expect(tick(page, 'Viernes')).toBeChecked();
});

test('a rector follows who can attend, by group, by name and by day', async ({ page, school }) => {
  await openHealth(page, 'rectora');
  await button(page, 'Consulta').click();
  await expect(button(page, 'Más Info de Mariana Restrepo Ángel')).toBeVisible();
  await button(page, 'Cargar más').click();
  await expect(button(page, 'Más Info de Luciana Parra Ossa')).toBeVisible();
  await button(page, 'Filtrar').click();
  await tick(page, 'Séptimo A').click();
  await expect(button(page, 'Más Info de Mariana Restrepo Ángel')).toBeHidden();
  await expect(page.getByRole('img', { name: 'A conciencia' })).toHaveCount(1);
  // Exact, because otherwise any longer name that contains these words would be counted too.
  await expect(page.getByRole('img', { name: 'No Puede Asistir', exact: true })).toHaveCount(1);
  await page.getByLabel('Buscar personas').fill('samuel');
  await expect(page.getByRole('button', { name: /^Más Info/ })).toHaveCount(1);
  await button(page, 'Más Info de Samuel Henao Gil').click();
  await expect(page.getByText('Gloria Henao Cruz').first()).toBeVisible();
  await expect(page.getByText('No Puede Asistir')).toBeVisible();
  await hardwareBack(page);
  await expect(page.getByText('Acudiente: ')).toBeVisible();
  await hardwareBack(page);
  await button(page, 'Lector QR').click();
  const scanner = page.getByRole('heading', { name: 'Escanea el QR' });
  await expect(scanner).toBeVisible();
  // Gives the scanner the text of a code as if the camera had read it. The person is found by the
  // id in it.
  await showCode(page, '{"code":"qr-104","info":{"id":104}}');
  await expect(page.getByRole('heading', { name: 'Sofía Ruiz Gómez' })).toBeVisible();
  await button(page, 'Volver').click();
  await expect(scanner).toBeVisible();
  await button(page, 'Volver').click();
  await expect(page.getByLabel('Buscar personas')).toBeVisible();
  // The way back from the person leads over the scanner to the list, which has kept what was typed
  // into the search.
  await expect(page.getByLabel('Buscar personas')).toHaveValue('samuel');
  await button(page, 'Volver').click();

  await button(page, 'No pueden asistir').click();
  await expect(page.getByRole('button', { name: /^Más Info/ })).toHaveCount(1);
  school.answerNext('GET', `${HEALTH}students/`, { status: 500, body: {} });
  await button(page, /^Fecha/).click();
  await page.getByRole('textbox', { name: 'Fecha' }).fill('2030-01-01');
  await button(page, 'Aceptar').click();
  await button(page, 'Reintentar').click();
  await expect(page.getByRole('button', { name: /^Más Info/ })).toHaveCount(1);
  // The most recent request is the one from the retry. It must carry the new date and still ask
  // for those who cannot attend.
  const last = school.requests.findLast(asked(`${HEALTH}students/`));
  expect(last?.query).toMatchObject({ end_date: '2030-01-01', cannot_attend: 'True' });
  const newDay = { start_date: '2030-02-01', end_date: '2030-02-01' };
  // In the order in which they leave: the school can get them in another.
  const sent: URL[] = [];
  page.on('request', (request) => sent.push(new URL(request.url())));
  // Eight in the morning at -05:00 is 13:00 in UTC, so the date is 2030-02-01 in both. It has to
  // take the place of the day chosen before.
  await page.clock.setFixedTime('2030-02-01T08:00:00-05:00');
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect
    .poll(() => school.requests.filter(asked(`${HEALTH}students/`)).map(({ query }) => query))
    .toContainEqual(expect.objectContaining(newDay));
  // That a request for the new day has arrived is not enough. It must also be the last one to
  // leave, or an answer for the old day could follow and replace it.
  const newest = sent.findLast(({ pathname }) => pathname === `${HEALTH}students/`);
  expect(Object.fromEntries(newest!.searchParams)).toMatchObject(newDay);
});

test('the code for the gate is there without a connection', async ({ page, school }) => {
  await openHealth(page, 'estudiante');
  const code = page.getByRole('img', { name: 'Mi código QR' });
  await button(page, 'Mostrar QR').click();
  await expect(code).toBeVisible();
  const address = await code.getAttribute('src');
  await button(page, 'Volver').click();
  // The code has been shown once by now. When the school cannot give a new one, the image must
  // come from what was kept, and the equal address below shows that it is the same.
  school.answerNext('GET', '/es/api/v1/accounts/generate_qr_token/', { status: 503, body: {} });
  await button(page, 'Mostrar QR').click();
  await expect(code).toBeVisible();
  expect(await code.getAttribute('src')).toBe(address);
});
