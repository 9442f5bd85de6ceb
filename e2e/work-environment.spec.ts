/*
 * Follows workplace surveys from both sides: a teacher who answers them, and a rector who creates
 * them and reads the results. Failures are forced at nearly every step that talks to the school,
 * to show that a retry resumes there and keeps what was entered. Besides the screen, the tests
 * compare the requests sent and the records held in `school.school`, and change those records to
 * let time pass.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  expect,
  openLastModule,
  openPush,
  signIn,
  test,
} from './app.ts';

const SURVEYS = '/es/api/v1/working_environment/';
/**
 * The base path ends in a slash, so the parts are appended without one.
 */
const ANSWERS = `${SURVEYS}answers/`;
const REMINDER = `${SURVEYS}reminder/crud/`;
const WEEK = '¿Cómo estuvo tu semana?';

const openSurveys = async (page: Page, username: string) => {
  await signIn(page, username);
  await openLastModule(page, /^Clima laboral/);
  await expect(button(page, WEEK)).toBeVisible();
};
const survey = (page: Page, name: string) => button(page, name);
/**
 * Exact names, as a substring match would let a short label such as "Bien" or "Acuerdo" also fit
 * longer ones that contain it.
 */
const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

test('a teacher answers a survey once he has accepted its terms', async ({ page, school }) => {
  await openSurveys(page, 'profesor');
  // Just the questions fail, so the terms can still be accepted. Sending must nevertheless be
  // refused, as an empty set of answers would otherwise pass for a complete one.
  school.answerNext('GET', `${SURVEYS}questions/`, { status: 503, body: {} });
  await survey(page, WEEK).click();
  await expect(button(page, 'Reintentar')).toBeVisible();

  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'Nos has aceptado los términos y condiciones');
  await button(page, 'Acepto los términos y condiciones').click();
  // Accepting inside the terms ticks the box on the form, with no separate click on it.
  await button(page, 'ACEPTO TyC').click();
  await expect(tick(page, 'Acepto los términos y condiciones')).toBeChecked();
  // Nothing was answered, as nothing could be asked.
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'Ha ocurrido un error');

  await button(page, 'Reintentar').click();
  await radio(page, 'Regular').click();
  await radio(page, 'Bien').click();
  // "Bien" has replaced "Regular", so one radio is left checked.
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
  // One character over the limit: of 151, the counter shows 150.
  await page.getByPlaceholder('Opcional').fill('x'.repeat(151));
  await expect(page.getByText('150/150')).toBeVisible();
  await page.getByPlaceholder('Opcional').fill('');
  // The optional text is empty again, but the refusal is due to the open question, which is
  // answered next. The request later holds two answers and nothing for the empty text.
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'Debes de responder todas las pregunta para guardar');

  await page.getByLabel('Respuesta: ¿Qué podemos mejorar?').fill('El café');
  school.answerNext('POST', ANSWERS, { status: 500, body: {} });
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(radio(page, 'Bien')).toBeChecked();
  // Held so that both clicks of the double click fall while the first request is under way. With
  // the failed attempt before, three clicks may leave two requests.
  const release = school.holdNext('POST', ANSWERS);
  await button(page, 'SIGUIENTE').dblclick();
  release();
  await closeAlert(page, 'Se ha guardado exitosamente la encuesta');
  const sent = school.requests.filter(asked(ANSWERS));
  expect(sent).toHaveLength(2);
  // A choice travels as a number and an open answer as its text, each with its own type.
  expect(sent[1]?.body).toEqual({
    answers: [
      { question: 73210, answer: 4, type: 'multichoice' },
      { question: 73211, answer: 'El café', type: 'open' },
    ],
  });

  // The list comes anew.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // A survey just answered is closed until its next date, from the list as well as from a
  // notification.
  await survey(page, WEEK).click();
  await closeAlert(page, 'Podras llenar de nuevo la encuesta el ');
  await openPush(page, { route: 'working_environment', id: 7321 });
  await closeAlert(page, 'Podras llenar de nuevo la encuesta el ');
  await expect(button(page, 'SIGUIENTE')).toBeHidden();
  // This entry shows up only after more is loaded, which matters below, where its absence tells
  // that the list has started again.
  await button(page, 'Cargar Más').click();
  await expect(survey(page, 'Bienestar: encuesta mensual')).toBeVisible();

  // The app stays open until the next survey is due.
  school.school.surveys.find(({ name }) => name === WEEK)!.answers.length = 0;
  // Seven days of 86,400,000 ms each. The fixed time holds in the page alone, which is why the
  // stored answers were emptied by hand to make the survey due.
  await page.clock.setFixedTime(Date.now() + 7 * 86_400_000);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(survey(page, 'Bienestar: encuesta mensual')).toBeHidden();
  // The same press that brought up the alert before now opens the survey.
  await survey(page, WEEK).click();
  await expect(page.getByRole('heading', { name: WEEK })).toBeVisible();
});

test('a notification opens its own survey, whatever was chosen before', async ({
  page,
  school,
}) => {
  await openSurveys(page, 'profesor');
  await survey(page, WEEK).click();
  await expect(page.getByRole('heading', { name: WEEK })).toBeVisible();

  // The retry must ask for 7322 again, and not fall back to the survey that was open when the
  // notification came.
  school.answerNext('GET', `${SURVEYS}7322/`, { status: 500, body: {} });
  await openPush(page, { route: 'working_environment', id: 7322 });
  await button(page, 'Reintentar').click();
  await expect(page.getByRole('heading', { name: 'Sala de profesores' })).toBeVisible();
  await expect(page.getByText('La nueva sala de profesores me gusta.')).toBeVisible();
  await expect(page.getByRole('heading', { name: WEEK })).toBeHidden();
});

test('a rector creates a survey, and a reminder that fails costs no second one', async ({
  page,
  school,
}) => {
  await openSurveys(page, 'rectora');
  await button(page, 'Crear encuesta de clima').click();
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'El titulo de la encuestas es requerido');
  await page.getByLabel('Nueva Encuesta').fill('Comedor');
  await button(page, 'Terminos & Condiciones').click();
  await tick(page, 'Tratamiento de datos').click();
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'Debes seleccionar un tipo de encuesta');
  await radio(page, 'Unico').click();
  await tick(page, 'Crear Recordatorio').click();
  // Ticked Friday first and Monday second, while the stored reminder is compared with the days in
  // the order 7341, 7345.
  await tick(page, 'Viernes').click();
  await tick(page, 'Lunes').click();
  await page.getByLabel('Mensaje del recordatorio').fill('Cuéntanos');
  await button(page, 'SIGUIENTE').click();

  await page.getByRole('textbox', { name: 'Pregunta 1' }).fill('¿Te gusta el comedor?');
  await radio(page, 'Respuesta Multiple Opción').click();
  // A multiple choice question isn't complete until a set of options has been picked for it.
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'debes de seleccionar una opción');
  await tick(page, 'Acuerdo').click();
  await button(page, 'Agregar Pregunta').click();
  await button(page, 'Agregar Pregunta').click();
  await page.getByRole('textbox', { name: 'Pregunta 3' }).fill('¿Qué cambiarías?');
  // Three questions exist at this point and the second is blank. Removing it moves the third up
  // with its text, and `last()` then sets the type of that one.
  await button(page, 'Quitar pregunta 2').click();
  await radio(page, 'Respuesta Abierta').last().click();
  await button(page, 'SIGUIENTE').click();

  await tick(page, 'Profesores').click();
  // The lists of receivers move the button below them.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  school.answerNext('POST', SURVEYS, { status: 500, body: {} });
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // After the failed creation the receivers are still ticked, so the next press can send the same
  // survey.
  await expect(tick(page, 'Profesores')).toBeChecked();
  // Two failures use up the first attempt and the first retry, and the second retry gets through.
  // The survey itself is stored by then, so a retry may repeat the reminder only.
  school.answerNext('POST', REMINDER, { status: 500, body: {}, times: 2 });
  await button(page, 'SIGUIENTE').click();
  await button(page, 'Reintentar').click();
  await button(page, 'Reintentar').click();
  await closeAlert(page, 'Encuesta creada exitosamente');
  await expect(survey(page, 'Comedor')).toBeVisible();

  const made = school.school.surveys.filter(({ name }) => name === 'Comedor');
  // A retry that created the survey again would leave two of this name.
  expect(made).toHaveLength(1);
  expect(made[0]?.questions).toMatchObject([
    { question: '¿Te gusta el comedor?', type: 7302 },
    { question: '¿Qué cambiarías?', type: 7303 },
  ]);
  // The reminder must point to the survey that was stored before the failures.
  expect(school.school.surveyReminders).toMatchObject([
    { survey: made[0]?.id, days: [7341, 7345], message: 'Cuéntanos' },
  ]);
});

test('a rector sees the results of each week', async ({ page, school }) => {
  await openSurveys(page, 'rectora');
  await button(page, `Resultados: ${WEEK}`).click();
  const weeks = page.getByRole('button', { name: /^Semana del/ });
  await expect(weeks).toHaveCount(4);
  school.answerNext('GET', `${SURVEYS}results_poll/7321/`, { status: 500, body: {} });
  // Takes the third of four weeks, so results that belong to another week would not show the
  // expected comment.
  await weeks.nth(2).click();
  await button(page, 'Reintentar').click();
  await expect(page.getByText('Nada, fue una gran semana.')).toBeVisible();
  await expect(page.getByText('Cantidad de Usuarios:2')).toBeVisible();
  const chart = page.frameLocator('iframe');
  await expect(chart.locator('path')).toHaveCount(2);

  // The button's text starts with the date, and its first ten characters are reused as the start.
  // A range of that single day leaves one week of the four.
  const today = (await button(page, /^Hasta/).innerText()).slice(0, 10);
  await button(page, /^Desde/).click();
  await page.getByRole('textbox', { name: 'Fecha' }).fill(today);
  await button(page, 'Aceptar').click();
  await expect(weeks).toHaveCount(1);

  await openPush(page, { route: 'working_environment', id: 7322 });
  // The teacher's notification for 7322 opened the survey, but the rector gets an alert and stays
  // on the results she was reading.
  await closeAlert(page, 'Ya se ha finalizado la encuesta');
  await expect(page.getByRole('heading', { name: WEEK })).toBeVisible();
});
