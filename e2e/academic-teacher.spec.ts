/*
 * Follows a teacher through the roll call and the grades, and then a user whom the platform does
 * not let in. The helpers lead from the home to the platform and on to a subject; each test is one
 * long session, so later steps rely on what earlier ones left on the screen and on the server.
 * Failures are prepared right before the press that should meet them. `school.requests` is emptied
 * before a save whose requests are counted.
 */
import type { Page } from '@playwright/test';

import { asked, button, closeAlert, expect, hardwareBack, openPush, signIn, test } from './app.ts';

const PLATFORM = '/es/api/v1/zunda/consume_api_zunda/';
/**
 * Signing in to the platform has an address of its own, so a reply prepared for it does not touch
 * the calls that go through PLATFORM.
 */
const SIGN_IN = '/academic/api/Security/Autenticar';

async function openPlatform(page: Page) {
  await button(page, /^Calificaciones/).click();
}

/**
 * A subject can have a card for each group, hence `first()`. Where the group matters the pattern
 * names it, as in `/Ciencias Naturales.*Grupo 1/`.
 */
async function openSubject(page: Page, name: RegExp) {
  await button(page, 'Asignación Académica').click();
  await page.getByRole('button', { name }).first().click();
}

/**
 * The field is a pattern because its label goes on with the chosen value. The choice is exact, so
 * that '3' could not also match a longer name containing it.
 */
async function choose(page: Page, field: RegExp, choice: string) {
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('radio', { name: choice, exact: true }).click();
}

test('a teacher calls the roll, and hears when an absence was not noted', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  await openPlatform(page);
  await expect(page.getByText('Institución Educativa')).toBeVisible();
  await expect(button(page, 'Mis Hijos')).toBeHidden();
  // The platform knows the teacher by another username than the school does, and the app signs in
  // there without asking for anything.
  const signedIn = school.requests.find(asked(SIGN_IN))!;
  expect(signedIn.body).toEqual({ Usuario: 'acardenas', Clave: 'acardenas-2025' });

  await button(page, 'Asignación Académica').click();
  await page.getByPlaceholder('Buscar').fill('labor');
  await expect(page.getByRole('button', { name: /Laboratorio/ }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: /Ciencias Naturales/ })).toBeHidden();
  await page.getByPlaceholder('Buscar').fill('ciencias');
  await page
    .getByRole('button', { name: /Ciencias Naturales/ })
    .first()
    .click();
  await button(page, 'Inasistencia').click();

  const attended = (name: string) => page.getByRole('checkbox', { name: `${name}: asistió` });
  const hours = (name: string) => page.getByLabel(`${name}: horas`);
  // Tomás is already noted as absent when the list opens. Sofía is present, and her hours stay
  // locked until the click below takes her mark away.
  await expect(attended('IBARRA LEÓN TOMÁS')).not.toBeChecked();
  await expect(hours('RUIZ GÓMEZ SOFÍA')).not.toBeEditable();
  const search = page.getByPlaceholder('Nombre del Estudiante');
  await search.fill('sofía');
  await expect(attended('IBARRA LEÓN TOMÁS')).toBeHidden();
  await attended('RUIZ GÓMEZ SOFÍA').click();
  await hours('RUIZ GÓMEZ SOFÍA').fill('2');
  await button(page, 'RUIZ GÓMEZ SOFÍA: más sobre la inasistencia').click();
  await page.getByRole('checkbox', { name: 'Llegada tarde' }).click();
  await page.getByLabel('RUIZ GÓMEZ SOFÍA: observaciones').fill('Tráfico');

  school.answerNext('POST', PLATFORM, { status: 500, body: {} });
  await button(page, 'Guardar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(hours('RUIZ GÓMEZ SOFÍA')).toHaveValue('2');
  // Emptied so that the posts of the failed attempt do not count. Tomás and Sofía are both absent
  // now, which makes two posts, and the double press must not make them four.
  school.requests.length = 0;
  await button(page, 'Guardar').dblclick();
  await closeAlert(page, 'Llamado a lista satisfactorio');
  const posted = school.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);
  expect(posted).toHaveLength(2);
  expect(posted).toContainEqual({
    CodigoMatricula: 20250104,
    CodigoAsignatura: 'CN07',
    TipoInasistencia: 3,
    FechaInasistencia: expect.stringMatching(/^\d{4}\/\d\d\/\d\d$/),
    Cantidad: '2',
    Observaciones: 'Tráfico',
    url_api: '/api/Inasistencia/IngresarInasistencias',
  });

  // The platform takes nothing back.
  await search.fill('');
  // Marking Tomás as present would mean removing an absence that the platform already holds. The
  // app says so and names him; the search was cleared to bring him back into the list.
  await attended('IBARRA LEÓN TOMÁS').click();
  await button(page, 'Guardar').click();
  await closeAlert(page, 'no borra las inasistencias ya registradas. Revisa: IBARRA LEÓN TOMÁS');

  // A day that could not be loaded is not shown either.
  const start = page.getByRole('button', { name: /^Fecha de Inicio/ });
  // Kept to show that a failed load leaves the former date in the field, not the one just picked.
  const before = await start.textContent();
  const pickStart = async (day: string) => {
    await start.click();
    await page.getByLabel('Fecha', { exact: true }).fill(day);
    await button(page, 'Aceptar').click();
  };
  await pickStart('2999-01-01');
  await closeAlert(page, 'La fecha de inicio no puede ser mayor a la fecha actual');
  school.answerNext('GET', PLATFORM, { status: 500, body: {} });
  await pickStart('2020-02-03');
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(start).toHaveText(before!);
  // The prepared failure was for one answer, so the same day loads now. The field shows the day
  // first: 2020-02-03 reads 03/02/2020.
  await pickStart('2020-02-03');
  await expect(start).toHaveText(/03\/02\/2020/);

  await button(page, 'HENAO GIL SAMUEL').click();
  await expect(page.getByText('Llegó tarde la ruta 4')).toBeVisible();
  await page.getByRole('button', { name: /^Fecha de Fin/ }).click();
  // Ending the range on this day leaves out the late arrival seen just before, so the list is
  // empty.
  await page.getByLabel('Fecha', { exact: true }).fill('2020-02-03');
  await button(page, 'Aceptar').click();
  await expect(page.getByText('El estudiante no tiene Inasistencias')).toBeVisible();

  // Left open until the next day, the roll call begins anew.
  await button(page, 'Volver').click();
  await expect(start).toHaveText(/03\/02\/2020/);
  // 86,400,000 milliseconds are one day. Only the clock of the page moves, not that of the test.
  await page.clock.setFixedTime(Date.now() + 86_400_000);
  // Worked out inside the page, so that it follows the page's moved clock and time zone; en-GB
  // writes the date as the field does, day first.
  const tomorrow = await page.evaluate(() => new Date().toLocaleDateString('en-GB'));
  // Imitates the return of the app to the foreground, which is when it notices the new day. Sofía
  // is present again below, as her absence belonged to the day before.
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(start).toContainText(tomorrow);
  await expect(attended('RUIZ GÓMEZ SOFÍA')).toBeChecked();
});

test('a teacher enters grades, which belong to the subject on the screen', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  await openPlatform(page);
  await openSubject(page, /Ciencias Naturales.*Grupo 1/);
  await button(page, 'Evaluaciones').click();
  await choose(page, /^Periodo/, '3');
  await choose(page, /^Divisiones/, 'Saber');
  await button(page, /RUIZ GÓMEZ SOFÍA/).click();

  const grade = page.getByLabel('Saber, Evaluación escrita: nota');
  await expect(page.getByLabel('Saber, Exposición: nota')).toBeHidden();
  await expect(grade).toHaveValue(/^\d\.\d$/);
  // The grade as the server has it, needed later to show that a refused one was not kept.
  const before = await grade.inputValue();
  // The grades of all parts are sent together.
  await expect(page.getByLabel(/^Hacer, .*: nota$/).first()).toBeVisible();
  await expect(page.getByLabel(/^Ser, .*: nota$/).first()).toBeVisible();
  await grade.fill('bien');
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Escribe cada nota como un número');
  // It keeps more decimals than the platform shows.
  await grade.fill('4,55');
  await expect(grade).toHaveValue('4,55');
  // The comma is accepted as a decimal sign: '4,5' is sent as the number 4.5 and, in the details,
  // as the text '4.5', and the list then shows 4.50.
  await grade.fill('4,5');
  // Nobody leaves before the platform has answered, nor finds a refused grade again.
  const refusal = { status: 200, body: { result: { Message: 'El período está cerrado.' } } };
  // One answer for each of the three parts.
  const refuse = school.holdNext('POST', PLATFORM, { ...refusal, times: 3 });
  // While the answers are held, the save button is gone and going back has no effect, so the grade
  // is still on the screen.
  await button(page, 'GUARDAR').click();
  await expect(button(page, 'GUARDAR')).toBeHidden();
  await button(page, 'Volver').click();
  await expect(grade).toHaveValue('4,5');
  refuse();
  await closeAlert(page, 'El período está cerrado.');
  await expect(grade).toHaveValue('4,5');
  // Once the refusal is known, leaving works, and opening the student again shows the server's
  // grade instead of the 4,5 that was typed.
  await button(page, 'Volver').click();
  await button(page, /RUIZ GÓMEZ SOFÍA/).click();
  await expect(grade).toHaveValue(before);
  await grade.fill('4,5');
  school.requests.length = 0;
  await button(page, 'GUARDAR').click();
  await expect(button(page, 'GUARDAR')).toBeVisible();
  // One post for each part: Saber, Hacer and Ser. The check after it looks for the one with the
  // changed grade, in whatever order they came.
  await expect.poll(() => school.requests.length).toBe(3);
  await expect
    .poll(() => school.requests.map(({ body }) => body))
    .toContainEqual(
      expect.objectContaining({
        codigoMatricula: 20250104,
        notaEvaluacionParcial: 4.5,
        detalleNotas: { 'Evaluación escrita': '4.5' },
      }),
    );

  await button(page, 'Volver').click();
  await expect(button(page, /RUIZ GÓMEZ SOFÍA/)).toContainText('4.50');

  // Another subject begins without a period, and without the students of this one.
  for (let screen = 0; screen < 2; screen += 1) await button(page, 'Volver').click();
  await page.getByRole('button', { name: /Laboratorio/ }).click();
  await button(page, 'Evaluaciones').click();
  await expect(page.getByText('No hay estudiantes')).toBeVisible();
  await expect(button(page, 'Periodo')).toBeVisible();

  // The hardware back button stays within the platform, and works again outside.
  await hardwareBack(page);
  await expect(button(page, 'Periodo')).toBeVisible();
  // The push leads to a voting screen outside the platform, where going back has to close the
  // screen.
  await openPush(page, { route: 'vote', id: 8300 });
  await expect(button(page, 'SIGUIENTE')).toBeVisible();
  await hardwareBack(page);
  await expect(button(page, 'SIGUIENTE')).toBeHidden();
});

test('who cannot enter the platform learns why', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openPlatform(page);
  await closeAlert(page, 'Usuario no tiene rol asignado');
  // The user reads the app's own words about the credentials, not the 'No' of the server.
  school.answerNext('POST', SIGN_IN, { status: 500, body: { Message: 'No' } });
  await button(page, 'Reingresar').click();
  await closeAlert(page, 'Credenciales de acceso incorrectas');
  await button(page, 'Ir a Perfil').click();
  await expect(button(page, 'Editar Perfil')).toBeVisible();
});
