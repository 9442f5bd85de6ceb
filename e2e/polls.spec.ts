/*
 * Follows polls from both sides: a mother answers one, and a teacher writes one for the families.
 * Each step forward is first tried with something missing, so the alerts trace the order in which
 * the app checks its forms. Saves are then made to fail, hang or lose their answer, and the
 * recorded requests are counted to show that a retry keeps what was entered and that a double
 * press sends it once. The tests start from the list of polls and return to it, where the poll's
 * state is read.
 */
import type { Page } from '@playwright/test';

import {
  button,
  closeAlert,
  expect,
  hardwareBack,
  openLastModule,
  openPush,
  pickPicture,
  pollIsShown,
  signIn,
  test,
} from './app.ts';

/**
 * GET on this path lists the polls and POST creates one, so requests have to be told apart by
 * method too. Answers go to a path below it, such as 8001/answer-survey/.
 */
const POLLS = '/es/api/v1/polls/';
const TRIP = 8001;

async function openPolls(page: Page) {
  await openLastModule(page, /^Encuestas/);
  await expect(button(page, /^Salida pedagógica/)).toBeVisible();
}

/** Half past seven in the evening, on the last day of next year. */
async function pickDeadline(page: Page) {
  // The button is named by the value it shows, so it is found by the shape of a date, and the one
  // for the time by a shape like '08:00 am'.
  await button(page, /^\d{4}-\d\d-\d\d$/).click();
  // The year is worked out on each run, which keeps the deadline in the future. The time is
  // entered as 19:30 and shown as 07:30 pm.
  await page.getByLabel('Fecha', { exact: true }).fill(`${new Date().getFullYear() + 1}-12-31`);
  await button(page, 'Aceptar').click();
  await button(page, /^\d\d:\d\d [ap]m$/).click();
  await page.getByLabel('Hora', { exact: true }).fill('19:30');
  await button(page, 'Aceptar').click();
  await expect(button(page, '07:30 pm')).toBeVisible();
}

const choose = (page: Page, answer: string) => page.getByRole('radio', { name: answer }).click();

test('a mother answers a poll, and nothing is lost when that fails', async ({ page, school }) => {
  await signIn(page);
  await openPolls(page);
  await expect(page.getByText('Terminada')).toBeVisible();
  await button(page, /^Salida pedagógica/).click();
  await pollIsShown(page);
  await expect(page.getByText('1/3')).toBeVisible();
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Selecciona una respuesta');
  // Two choices in a row check that the second replaces the first. The later one is what must be
  // sent, as answer 8202.
  await choose(page, 'Museo de ciencias');
  await choose(page, 'Granja escolar');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
  // The first press moves on to the open question, and the second is refused there because its
  // field is still empty.
  await button(page, 'Siguiente').click();
  await button(page, 'Siguiente').click();
  await closeAlert(page, 'Ingresa una respuesta');
  await page.getByPlaceholder('Ingresa tu respuesta').fill('Cómo se ordeña');

  await button(page, 'Ver solo el texto').click();
  await expect(page.frameLocator('iframe').last().getByText('Queremos elegir')).toBeVisible();
  await button(page, 'Volver').last().click();
  await expect(page.getByPlaceholder('Ingresa tu respuesta')).toHaveValue('Cómo se ordeña');
  await button(page, 'Siguiente').click();
  await choose(page, 'No');

  const saving = `${POLLS}${TRIP}/answer-survey/`;
  // The request is held and gets its 500 when refuse() is called. In between, the save is pending,
  // and hardwareBack has to give false.
  const refuse = school.holdNext('POST', saving, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  expect(await hardwareBack(page)).toBe(false);
  refuse();
  await closeAlert(page, 'Ha ocurrido un error');
  // A double press may add just one request. With the refused one that makes two in all, the
  // length checked below.
  await button(page, 'Hecho').dblclick();
  await closeAlert(page, 'Gracias por participar, tu opinión es muy importante');
  const saved = school.requests.filter(({ path }) => path === saving);
  expect(saved).toHaveLength(2);
  // The retry must carry all three answers though none was entered again. Choices go out as ids,
  // the open answer as the text typed.
  expect(saved[1]!.body).toEqual({
    answers: [
      { question: 8100, type: 'Multiple', answer: 8202 },
      { question: 8101, type: 'Open', answer: 'Cómo se ordeña' },
      { question: 8102, type: 'Multiple', answer: 8221 },
    ],
  });
  await expect(page.getByText('Completada')).toBeVisible();
  await expect(button(page, /^Salida pedagógica/)).toBeDisabled();

  await openPush(page, { route: 'polls.detail', id: TRIP });
  await closeAlert(page, 'Esta encuesta no se encuentra disponible');
  await expect(page.getByText('Completada')).toBeVisible();

  // A success status with a page instead of a list must count as an error, and the list loaded
  // before has to stay on the screen.
  school.answerNext('GET', POLLS, { status: 200, body: '<html></html>' });
  await button(page, 'Actualizar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(page.getByText('Completada')).toBeVisible();
});

test('a poll whose answer was lost is complete all the same, and answered once', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openPolls(page);
  await button(page, /^Salida pedagógica/).click();
  await pollIsShown(page);
  await choose(page, 'Granja escolar');
  await button(page, 'Siguiente').click();
  await page.getByPlaceholder('Ingresa tu respuesta').fill('Cómo se ordeña');
  await button(page, 'Siguiente').click();
  await choose(page, 'No');
  const saving = `${POLLS}${TRIP}/answer-survey/`;
  // The answer to this save never reaches the app, which therefore cannot tell whether it was
  // stored and says that it may have been.
  school.answerNext('POST', saving, { lost: true });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await expect(page.getByRole('radio', { checked: true })).toBeVisible();
  // The answer is changed before the second try, to show that the first one counts. The app must
  // find that out without another POST, since a single one is expected at the end.
  await page.getByRole('radio', { checked: false }).first().click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'El colegio ya tiene tu respuesta. Solo cuenta lo primero que recibió');
  expect(school.requests.filter(({ path }) => path === saving)).toHaveLength(1);
  await expect(page.getByText('Completada')).toBeVisible();
  await expect(button(page, /^Salida pedagógica/)).toBeDisabled();
});

test('a teacher asks the families, who find the poll in their list', async ({ page, school }) => {
  await signIn(page, 'profesor');
  await openPolls(page);
  await expect(page.getByText('Dueño')).toHaveCount(2);
  await button(page, 'Crear encuesta').click();

  // Presses 'Hecho' and expects the message for the first rule still unmet. The calls below depend
  // on that order: title, deadline, status, a question, its fields, then a receiver.
  const refused = async (message: string) => {
    await button(page, 'Hecho').click();
    await closeAlert(page, message);
  };
  await refused('Escribe un título para la Encuesta');
  await page.getByLabel('Título de la Encuesta').fill('Biblioteca abierta');
  await refused('Fecha de recepcion de la Encuesta debe ser futura');
  await pickDeadline(page);
  await refused('Seleccione un estatus para la Encuesta');
  await button(page, /^Status/).click();
  await page.getByText('Publicado').click();
  await refused('Agrega como minimo una pregunta');
  await button(page, 'Agregar Pregunta').click();
  await refused('Todos los campos son requeridos');
  await page.getByLabel('Pregunta 1', { exact: true }).fill('¿Qué días vendrías?');
  for (const [index, day] of ['Lunes', 'Martes', 'Viernes'].entries()) {
    await button(page, 'Agregar respuesta').click();
    await page.getByRole('textbox', { name: `Respuesta ${index + 1}` }).fill(day);
  }
  // Takes out 'Martes', so 'Lunes' and 'Viernes' must be sent, in that order.
  await button(page, 'Quitar respuesta 2 de la pregunta 1').click();
  await button(page, 'Agregar Pregunta').click();
  await page.getByLabel('Pregunta 2', { exact: true }).fill('¿Qué libros faltan?');
  await refused('Se debe escoger como minimo un destinatario');
  await page.getByRole('checkbox', { name: 'Coro' }).click();
  // Nothing here clicks 'Padres', so its tick has to follow from choosing the group.
  await expect(page.getByRole('checkbox', { name: 'Padres', checked: true })).toBeVisible();
  await page.getByText('Agregar destinatario').click();
  await page.getByRole('checkbox', { name: /Laura Gómez/ }).click();
  await button(page, 'SIGUIENTE').click();
  await pickPicture(page, 'Imagen de portada');

  school.answerNext('POST', POLLS, { status: 500, body: {} });
  await refused('Ha ocurrido un error');
  await button(page, 'Hecho').dblclick();
  await closeAlert(page, 'Se ha creado correctamente');
  await expect(page.getByText('Dueño')).toHaveCount(3);

  const sent = school.requests.filter(({ method, path }) => method === 'POST' && path === POLLS);
  expect(sent).toHaveLength(2);
  // The form was recorded as a list of named parts. Turning it into an object lets the checks look
  // parts up by name, and the values are text, so the status is '2' and not 2.
  const values = Object.fromEntries(
    (sent[1]!.body as { name: string; value?: string }[]).map(({ name, value }) => [name, value]),
  );
  // The pattern is anchored at the end, so the time must be sent as entered, with no zone or
  // offset after the seconds.
  expect(values).toMatchObject({
    status: '2',
    receivers: '[103]',
    reception_date: expect.stringMatching(/-12-31T19:30:00$/),
  });
  // The questions travel as JSON inside one part. The type follows from the answers: two of them
  // make 'Multiple', none makes 'Open'.
  expect(JSON.parse(values.questions!)).toEqual([
    {
      body: '¿Qué días vendrías?',
      answers: [{ title: 'Lunes' }, { title: 'Viernes' }],
      question_type: 'Multiple',
    },
    { body: '¿Qué libros faltan?', answers: [], question_type: 'Open' },
  ]);
});
