/*
 * Browser tests for the list of forms, the forms that open from it in an iframe, and the ways back
 * out. They run against a school whose data and answers the tests can change. A failure is queued
 * with answerNext before the step that meets it, so swapping those two lines would let the step
 * succeed. What the school has received, or what is left on the screen, then shows whether a form
 * was sent, kept or closed.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  expect,
  hardwareBack,
  openLastModule,
  openPush,
  signIn,
  test,
} from './app.ts';

const FORMS = '/es/api/v1/polls_forms/';

/**
 * Playwright takes a plain string as part of the name and ignores case, so the title is enough
 * even where the button says more.
 */
const row = (page: Page, title: string) => page.getByRole('button', { name: title });

test('a mother fills in a form of the school, which then leaves her list', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openLastModule(page, /^Trámites/);
  school.answerNext('GET', FORMS, { status: 500, body: {} });
  await button(page, 'Formularios').click();
  await button(page, 'Reintentar').click();
  await expect(page.getByText('No hay formularios por realizar')).toBeHidden();

  school.answerNext('GET', /validate_list/, { status: 500, body: {} });
  await row(page, 'Alergias').click();
  await closeAlert(page, 'Ha ocurrido un error');
  school.answerNext('GET', `${FORMS}8101/`, { status: 500, body: {} });
  // The double click must open a single form: a frame locator is strict, and a second iframe would
  // make the filling below fail.
  await row(page, 'Alergias').dblclick();
  await button(page, 'Reintentar').click();
  const form = page.frameLocator('iframe');
  await form.getByLabel('¿Qué alergias tiene?').fill('Maní');
  await form.getByLabel('¿Qué medicamentos toma?').fill('Ninguno');
  await form.getByRole('button', { name: 'Enviar' }).click();
  await expect(form.getByText('Recibimos tus respuestas')).toBeVisible();
  await button(page, 'Volver').click();
  await expect(row(page, 'Actualización de datos')).toBeVisible();
  await expect(row(page, 'Alergias')).toBeHidden();
  expect(school.requests.filter(asked('/8101/validate/'))).toHaveLength(1);

  // She has filled in this one elsewhere.
  school.school.sentForms.add('103 8100');
  // The list was loaded before that, so the row can still be pressed and the refusal comes as an
  // alert.
  await row(page, 'Actualización de datos').click();
  await closeAlert(page, 'Ya realizaste este formulario');

  await button(page, 'Cargar más').click();
  await expect(row(page, 'Préstamo de casilleros')).toBeVisible();
});

test('the hardware back button leaves a half written form as it is, and closes one that was sent', async ({
  page,
}) => {
  await signIn(page);
  await openLastModule(page, /^Trámites/);
  await button(page, 'Formularios').click();
  await row(page, 'Talla del uniforme').click();
  const form = page.frameLocator('iframe');
  await form.getByLabel('Talla').fill('12');
  await hardwareBack(page);
  await button(page, 'Formularios').click();
  // Nothing has been sent yet, so the 12 can be there only if the half written form outlasted the
  // way out and back.
  await expect(form.getByLabel('Talla')).toHaveValue('12');
  await form.getByRole('button', { name: 'Enviar' }).click();
  await expect(form.getByText('Recibimos tus respuestas')).toBeVisible();
  await hardwareBack(page);
  await expect(row(page, 'Actualización de datos')).toBeVisible();
  await expect(row(page, 'Talla del uniforme')).toBeHidden();
});

test('a notification opens a form over the list, and over another form', async ({
  page,
  school,
}) => {
  await signIn(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  await openPush(page, { route: 'PollsForms', id: 8106 });
  await expect(page.frameLocator('iframe').getByText('Talla del uniforme')).toBeVisible();
  await openPush(page, { route: 'PollsForms', id: 8109 });
  // The first form still lies underneath; nth=-1 picks the last iframe, since a locator that
  // matched both would fail.
  await expect(page.frameLocator('iframe >> nth=-1').getByText('Escuela de padres')).toBeVisible();
  // A check that fails must not hold the form open: one iframe is left after the press.
  school.answerNext('GET', /validate/, { status: 500, body: {} });
  await button(page, 'Volver').click();
  await expect(page.locator('iframe')).toHaveCount(1);
  await expect(page.frameLocator('iframe').getByText('Talla del uniforme')).toBeVisible();
  await button(page, 'Volver').click();
  await expect(row(page, 'Escuela de padres')).toBeVisible();
  await hardwareBack(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
});
