/*
 * Checks the notepad under good and bad conditions: writing, starring, editing, searching and
 * deleting notes, while loads are slow, answers fail or get lost, and the session is refused. Each
 * test signs in, passes through openNotes and then finds notes by the start of their button's
 * name. Answers are queued or held on the school before the step that asks for them, and one test
 * adds a record behind the app's back. What is watched throughout is whether the list and a
 * half-written note keep their content when the server does not play along.
 */
import type { Page } from '@playwright/test';

import {
  button,
  chooseOption,
  closeAlert,
  expect,
  hardwareBack,
  openLastModule,
  signIn,
  signInForm,
  test,
} from './app.ts';

const NOTES = '/es/api/v1/notes/notepad/';
const SOCIAL = '/es/api/v1/social/';

async function openNotes(page: Page) {
  await openLastModule(page, /^Vida escolar/);
  await button(page, 'Notas').click();
  await expect(page.getByRole('heading', { name: 'Notas' })).toBeVisible();
}

/**
 * The title goes into the pattern as it is, so signs with a meaning in a regular expression would
 * have to be escaped. As only the start counts, 'Cumpleaños' also finds 'Cumpleaños de Sofía'.
 */
const row = (page: Page, title: string) => button(page, new RegExp(`^${title}`));

test('a user writes a note, changes it, stars it and deletes it', async ({ page, school }) => {
  await signIn(page);
  // The list is so slow that it comes without the note that is written meanwhile.
  const release = school.holdNext('GET', NOTES, { status: 200, body: [] });
  // Opening the notes sends the list request that is held, so the hold has to be in place before
  // this.
  await openNotes(page);
  await button(page, /^Crear/).click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Titulo es requerido');
  await page.getByLabel('Agrega un título').fill('Cumpleaños');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Descripción es requerida');
  await page.getByPlaceholder('Empieza a escribir...').fill('Comprar la torta el jueves.');
  school.answerNext('POST', NOTES, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // Two quick presses must save one note. If there were two, the row looked for next would match
  // twice and the check would fail.
  await button(page, 'Hecho').dblclick();
  // Four dots are right: the note's own full stop and three that the list puts behind its excerpt.
  await expect(row(page, 'Cumpleaños')).toContainText('Comprar la torta el jueves....');
  // Now the empty list arrives late. The click on the row that follows works only if it has not
  // wiped out the new note.
  release();

  await row(page, 'Cumpleaños').click();
  const star = page.getByRole('switch', { name: 'Destacar' }).last();
  school.answerNext('POST', SOCIAL, { status: 500, body: {} });
  await star.click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(star).not.toBeChecked();
  await star.click();
  await expect(star).toBeChecked();

  await chooseOption(page, 'Modificar');
  await page.getByLabel('Agrega un título').fill('Cumpleaños de Sofía');
  // A pattern is used because the test does not know which id the school gave the note.
  school.answerNext('PUT', /notepad/, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'No se ha podido modificar la nota');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Nota ha sido modificado correctamente');
  await expect(page.getByRole('switch', { name: 'Destacar' }).first()).toBeChecked();

  const other = page.getByRole('checkbox', { name: 'Seleccionar Útiles que faltan' });
  await row(page, 'Cumpleaños de Sofía').hover();
  // The button stays down until the tick boxes show. A quick release would be a plain click, which
  // opens a note. The pressed note is selected by this, so one more tick makes two.
  await page.mouse.down();
  await expect(other).toBeVisible();
  await page.mouse.up();
  await other.click();
  // A success status with an empty body must count as a failure here. The selection has to survive
  // it, as the second attempt ticks nothing again.
  school.answerNext('DELETE', NOTES, { status: 200, body: {} });
  await button(page, 'Eliminar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Eliminar').click();
  await expect(button(page, 'Eliminar')).toBeHidden();
  await expect(row(page, 'Cumpleaños')).toBeHidden();
  await expect(row(page, 'Útiles')).toBeHidden();
  await expect(row(page, 'Teléfono de la ruta')).toBeVisible();
});

test('a search looks at the notes that are there, and a failed load keeps them', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openNotes(page);
  await button(page, 'Buscar').click();
  // The word is not in the title 'Ideas', so this also shows that the search looks further than
  // titles.
  await page.getByRole('searchbox').fill('volcan');
  await expect(row(page, 'Ideas')).toBeVisible();
  await expect(row(page, 'Teléfono')).toBeHidden();
  await button(page, 'Cerrar búsqueda').click();

  school.answerNext('GET', NOTES, { status: 500, body: {} });
  await button(page, 'Actualizar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(row(page, 'Teléfono')).toBeVisible();

  // The digits in the pattern keep this answer for a single note and away from the list. An empty
  // object is no note, so the app has to offer another try.
  school.answerNext('GET', /notepad\/\d+/, { status: 200, body: {} });
  await row(page, 'Teléfono').click();
  await button(page, 'Reintentar').last().click();
  await expect(page.getByRole('heading', { name: 'Teléfono de la ruta' })).toBeVisible();
});

test('a note that is written beside a search, or elsewhere, is in the list', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openNotes(page);
  await button(page, 'Buscar').click();
  await page.getByRole('searchbox').fill('torta');
  await expect(page.getByText('No hay contenido disponible')).toBeVisible();
  await button(page, /^Crear/).click();
  await page.getByLabel('Agrega un título').fill('Cumpleaños');
  // This text lacks the searched word 'torta', yet the new note has to be in view after saving.
  await page.getByPlaceholder('Empieza a escribir...').fill('Comprar el regalo.');
  await button(page, 'Hecho').click();
  await expect(row(page, 'Cumpleaños')).toBeVisible();

  await hardwareBack(page);
  const [note] = school.school.notes;
  // Written straight into the school's records, so the app can learn of it only by loading the
  // list again when the notes are reopened.
  school.school.notes.push({ ...note!, id: 9999, title: 'Reunión de padres' });
  await button(page, 'Notas').click();
  await expect(row(page, 'Reunión de padres')).toBeVisible();
});

test('a note whose answer is lost can have been saved, and the list shows it', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openNotes(page);
  await button(page, /^Crear/).click();
  await page.getByLabel('Agrega un título').fill('Cumpleaños');
  await page.getByPlaceholder('Empieza a escribir...').fill('Comprar la torta.');
  school.answerNext('POST', NOTES, { lost: true });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await expect(page.getByLabel('Agrega un título')).toHaveValue('Cumpleaños');
  await hardwareBack(page);
  // The school did save the note although its answer was lost. Going back has to show it, and
  // exactly once.
  await expect(row(page, 'Cumpleaños')).toHaveCount(1);
});

test('who is no longer known to the school is told so, and can sign in again', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openNotes(page);
  // Refused twice, so that one silent repeat of the request would not hide the refusal.
  school.answerNext('GET', NOTES, { status: 401, body: {}, times: 2 });
  await button(page, 'Actualizar').click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Tu sesión ha expirado');
  await alert.getByRole('button', { name: 'Cerrar' }).click();
  // Nothing ends unasked.
  await expect(button(page, 'Reintentar')).toBeVisible();
  await button(page, 'Iniciar sesión').click();
  await expect(signInForm(page)).toBeVisible();
});
