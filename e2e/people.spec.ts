/*
 * Drives the app in a browser as a parent and as a new user, and checks the screen along with the
 * requests and records on the school's side. A failure is set up just before the step that will
 * meet it, so the order is strict: arrange the answer, act, close the alert, act again. The
 * repeated action then shows that nothing was lost. Most checks wait on the page, while checks of
 * plain server data do not retry and so come after a page check that proves the work is done.
 */
import type { Route } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  expect,
  openPush,
  pickPictures,
  signIn,
  signInForm,
  test,
} from './app.ts';

const STATUSES = '/es/api/v1/timeline/';

test('a parent sees who else likes a news item', async ({ page, school }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await button(page, 'Buscar').click();
  const other = page.getByText('Manual de convivencia actualizado');
  // The other item has to be seen first. Otherwise the wait for it to be hidden could pass before
  // the list has loaded, and would prove nothing about the search.
  await expect(other).toBeVisible();
  await page.getByPlaceholder('Buscar...').fill('feria de la ciencia');
  await other.waitFor({ state: 'hidden' });
  await button(page, 'Comentar').click();
  // Set just before the tap that asks for the likers, so that request gets the 503 and the one
  // sent by 'Reintentar' is answered normally.
  school.answerNext('GET', '/es/api/v1/others_likes/', { status: 503, body: {} });
  await button(page, /más$/).click();
  await button(page, 'Reintentar').click();
  await expect(page.getByText('Abuela de Samuel')).toBeVisible();
  expect(school.requests.find(asked('/others_likes/'))?.query).toMatchObject({ type: 'news' });
  await button(page, 'Volver').last().click();
  await expect(page.getByPlaceholder('Agregar un Comentario')).toBeVisible();
});

test('a parent talks about a status, and then posts and changes her own', async ({
  page,
  school,
}) => {
  // A function rather than a list, so that each poll below filters the requests received so far.
  // The path test is a prefix and covers ids such as 8001.
  const notices = () => school.requests.filter(({ path }) => path.includes('/notifications/80'));
  await signIn(page);
  await openPush(page, { route: 'status_like', id: 8001 });
  await expect(page.getByText('y 2 personas más.')).toBeVisible();
  const heart = page.getByRole('switch', { name: 'Me gusta' });
  // The refused like must leave the switch off. The second tap is accepted, and the count goes
  // from 2 to 3 other people.
  school.answerNext('POST', `${STATUSES}perfil_state_like/`, { status: 500, body: {} });
  await heart.click();
  await closeAlert(page, 'error al deshabilitar usuario');
  await expect(heart).not.toBeChecked();
  await heart.click();
  await expect(heart).toBeChecked();
  await expect(page.getByText('y 3 personas más.')).toBeVisible();
  // The notice may arrive after the switch has changed, hence the polling. Exactly one entry is
  // expected, so the refused like must not have sent a notice.
  await expect
    .poll(() => notices().map(({ body }) => body))
    .toEqual([{ modelslug: 'status_like' }]);
  await heart.click();
  await expect(heart).not.toBeChecked();

  const field = page.getByPlaceholder('Agregar un Comentario');
  await field.fill('¡Qué bonito!');
  school.answerNext('POST', `${STATUSES}perfil_comment/`, { status: 500, body: {} });
  await button(page, 'Publicar').click();
  await closeAlert(page, 'error al deshabilitar usuario');
  // The refused comment stays in the field, and is left there on purpose: the check after the
  // reply shows that the sheet, whose field has the same placeholder, does not touch this draft.
  await expect(field).toHaveValue('¡Qué bonito!');
  await button(page, 'Responder').first().click();
  const sheet = page.getByRole('dialog', { name: 'Responder' });
  await sheet.getByPlaceholder('Agregar un Comentario').fill('Igual que Sofía');
  await sheet.getByRole('button', { name: 'Publicar' }).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByText('Igual que Sofía')).toBeVisible();
  await expect(field).toHaveValue('¡Qué bonito!');
  await expect
    .poll(() => notices().at(-1)?.body)
    .toEqual({ modelslug: 'status_comment_response', pk_user: 113 });

  await button(page, 'Volver').last().click();
  await page.getByPlaceholder('Escribir...').fill('Hoy hay torta en la cafetería');
  await button(page, 'Adjuntar Imagen').click();
  await pickPictures(page, 'Fotos', 'torta.png');
  await expect(button(page, 'Imagen Adjuntada')).toBeVisible();
  // After this refusal neither text nor picture is entered again, so the second save has to work
  // from what the form kept.
  school.answerNext('POST', `${STATUSES}perfil_state/`, { status: 500, body: {} });
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Error al editar estado');
  // Holds back the reading of the current status, which keeps the save unfinished long enough to
  // see the dialog and the disabled button. Without release() the success message would not come.
  const release = school.holdNext('GET', `${STATUSES}perfil_state_current/`);
  await button(page, 'GUARDAR').click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await expect(button(page, 'GUARDAR')).toBeDisabled();
  release();
  await closeAlert(page, 'Tu Estado se ha guardado con éxito.');
  await expect(button(page, 'Ampliar imagen')).toBeVisible();

  await button(page, 'Editar').click();
  await expect(page.getByPlaceholder('Escribir...')).toHaveValue('Hoy hay torta en la cafetería');
  await page.getByPlaceholder('Escribir...').fill('Ya no hay torta');
  await button(page, 'GUARDAR').click();
  await button(page, 'CERRAR').click();
  await expect(page.getByText('Ya no hay torta')).toBeVisible();
  await button(page, 'Mis Estados').click();
  // The quotation marks belong to the expected text, so this matches the entry in the list and not
  // the unquoted text checked above.
  await expect(page.getByText('"Ya no hay torta"')).toBeVisible();
  await button(page, 'Ver más').click();
  await expect(page.getByText('"Semana 1 del año escolar."')).toBeVisible();
});

test('a parent looks a teacher up, likes an award of his and writes to him', async ({ page }) => {
  await signIn(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  // What the school calls an award, which the message names, comes first.
  const named = page.waitForResponse(/key_module=Awards/);
  // The directory's list, which can load behind the person, asks at the same path.
  const refuse = async (question: Route) => {
    await (await named).finished();
    // The page calls another origin, so without this header the browser would hide the 503 from
    // the app and report a network failure instead.
    const headers = { 'access-control-allow-origin': '*' };
    await question.fulfill({ status: 503, headers, json: {} });
  };
  // Matching the end of the query singles out person 102, which a path alone could not do. With
  // times: 1 the retry goes through to the server.
  await page.route(/\/directory\/\?user_id=102$/, refuse, { times: 1 });
  await openPush(page, { route: 'directory.detail', id: 102 });
  await closeAlert(page, 'Error al cargar reconocimiento');
  await button(page, 'Reintentar').click();
  await expect(page.getByText('Fecha de Cumpleaños: febrero 14')).toBeVisible();

  await page.getByRole('tab', { name: 'Reconocimientos' }).click();
  await button(page, 'Innovación').click();
  await expect(page.getByText('Mensaje: Por el laboratorio al aire libre.')).toBeVisible();
  const heart = page.getByRole('switch', { name: 'Me gusta' });
  await heart.last().click();
  await expect(page.getByText('y 2 más')).toBeVisible();
  await button(page, /más$/).click();
  await expect(page.getByText('Mamá de Sofía y Mateo', { exact: true })).toBeVisible();
  await button(page, 'Volver').last().click();
  await button(page, 'Ver todos los comentarios').click();
  await expect(page.getByText('Tomás no habla de otra cosa.')).toBeVisible();
  await button(page, 'Volver').last().click();
  // The locator is looked up again here, so this reads the switch after the visits to the likers
  // and the comments: the like must survive both.
  await expect(heart.last()).toBeChecked();

  await page.getByRole('tab', { name: 'Mi Perfil' }).click();
  await button(page, 'Chat').click();
  await expect(page.getByRole('heading', { name: 'Andrés Cárdenas Mejía' })).toBeVisible();
});

test('a new user says what interests her', async ({ page, school }) => {
  const mama = school.school.accounts.find(({ profile }) => profile.username === 'mama')!;
  // Changed before signing in, so that the app meets a user without a last login. The preset
  // interest 51 is the one that must show as ticked.
  mama.profile.last_login = null;
  school.school.interests.set(mama.profile.id, [51]);
  await signIn(page);
  await expect(signInForm(page)).toBeHidden();
  await expect(page.getByRole('heading', { name: '¿Cuales son tus intereses?' })).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Ajedrez' })).toBeChecked();
  await page.getByRole('checkbox', { name: 'Coro' }).click();
  await button(page, 'Cargar más').click();
  await page.getByRole('checkbox', { name: 'Teatro' }).click();
  await button(page, 'Siguiente').click();
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  // The old choice stays and the two new ones follow it: [51] becomes [51, 57, 62], although one
  // of them was on the list only after 'Cargar más'. The home page was awaited first because this
  // check does not retry.
  expect(school.school.interests.get(mama.profile.id)).toEqual([51, 57, 62]);
  expect(mama.profile.last_login).toBeTruthy();
});
