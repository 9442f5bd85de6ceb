/*
 * Follows awards from their creation to the moment they are given, for a rector, a teacher and a
 * mother. An award can be given in two ways: from its own page, to students of a group or to other
 * users, or by a long press in the list, which leads straight to the groups. Both end in a post to
 * the same path, and the tests compare its body or the server's state with what the page showed.
 * Failed answers, double clicks and a push notification in between must not change who receives
 * what.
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
  pickPicture,
  signIn,
  test,
} from './app.ts';
import { longPress } from './device.ts';

/**
 * The list is read from and a new award is posted to the same path, so the method given to
 * answerNext decides which of the two fails.
 */
const AWARDS = '/es/api/v1/accounts/badges/';
const GRANT = '/es/api/v1/add-badges/';
const studentsOf = (group: number) => `/es/api/v1/headquarters/1/groups/${group}/student/`;

const openAwards = (page: Page) => openLastModule(page, /^Reconocimientos/);

/**
 * The button to create an award serves as the sign that the list is on screen again.
 */
const inList = (page: Page) => expect(button(page, 'Crear reconocimiento')).toBeVisible();

test('a rector creates an award and gives it to a student of a group', async ({ page, school }) => {
  await signIn(page, 'rectora');
  school.answerNext('GET', AWARDS, { status: 503, body: {} });
  await openAwards(page);
  await button(page, 'Reintentar').click();
  await expect(button(page, 'Lectura')).toBeVisible();

  await button(page, 'Crear reconocimiento').click();
  await page.getByLabel('Nombre de la Reconocimiento').fill('Gran artista');
  await page.getByLabel('Descripción').fill('Pinta la escuela de colores.');
  await pickPicture(page, 'Imagen de la Reconocimiento');
  school.answerNext('POST', AWARDS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // Nothing is filled in again after the error, so the form must have kept its texts and the
  // picture.
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Reconocimiento creada exitosamente');

  await button(page, 'Gran artista').click();
  await expect(page.getByText('Pinta la escuela de colores.')).toBeVisible();
  await button(page, 'Otorgar Reconocimiento').click();
  await expect(page.getByRole('heading', { name: 'Gran artista' })).toBeVisible();
  await button(page, 'Grupos Académicos').click();
  await button(page, 'Séptimo A').click();
  await expect(page.getByRole('checkbox', { name: 'Sofía Ruiz Gómez' })).toBeVisible();
  // The last close button is taken, as pages further down can have one of their own.
  await button(page, 'Cerrar').last().click();

  // The students of the other group must not stand under this one's name.
  school.answerNext('GET', studentsOf(35), { status: 500, body: {} });
  await button(page, 'Séptimo B').click();
  await expect(button(page, 'Reintentar')).toBeVisible();
  // Checked only once the retry button is there, when the request for Séptimo B has failed. Before
  // that, an empty page could just mean that it is still loading.
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await button(page, 'Reintentar').click();
  const student = page.getByRole('checkbox').first();
  await expect(student).toBeVisible();
  // Without a chosen student nothing may be sent; the page asks for a receiver.
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Se debe agregar un destinatario');
  await student.click();
  await expect(student).toBeChecked();

  school.answerNext('POST', GRANT, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(student).toBeChecked();
  // The error left the student ticked, so the same choice can be sent again. The double click must
  // give the award once.
  await button(page, 'Hecho').dblclick();
  await closeAlert(page, 'Las Reconocimientos se han asignado correctamente');
  await inList(page);

  // The award is looked up by name because the server numbered it when it was created.
  const award = school.school.awards.find(({ name }) => name === 'Gran artista')!;
  const { students } = school.school.groups[1]!.grades[0]!.groups[1]!;
  const granted = school.school.grantedAwards.filter((one) => one.award === award.id);
  // Exactly one grant may exist, for the first student of Séptimo B. A second entry would mean
  // that the failed attempt or the second click had counted too.
  expect(granted.map(({ user }) => user)).toEqual([students[0]]);
});

test('a rector gives an award to other people, and only to those whom the page names', async ({
  page,
  school,
}) => {
  await signIn(page, 'rectora');
  await openAwards(page);
  await button(page, 'Lectura').click();
  await button(page, 'Otorgar Reconocimiento').click();
  await button(page, 'Otros Usuarios').click();
  await button(page, 'Otorgar Insignia').click();
  await closeAlert(page, 'Se debe agregar un destinatario');

  await button(page, 'Agregar Destinatarios').click();
  await page.getByRole('checkbox', { name: 'Profesores' }).click();
  await button(page, 'Confirmar').click();
  // What is not confirmed does not count.
  await button(page, 'Profesores...').click();
  await page.getByRole('checkbox', { name: 'Directivos' }).click();
  await button(page, 'Cerrar').last().click();
  // The label still names the teachers alone, so the tick for Directivos was dropped when the
  // sheet was closed.
  await expect(button(page, 'Profesores...')).toBeVisible();

  await button(page, 'Profesores...').click();
  await button(page, /^Para:/).click();
  await page.getByLabel('Buscar usuarios').fill('Tomás');
  // His row moves up when the others go.
  await expect(page.getByRole('checkbox', { name: 'Felipe Arango Ríos' })).toBeHidden();
  await page.getByRole('checkbox', { name: 'Tomás Ibarra León' }).first().click();
  await button(page, 'SIGUIENTE').click();
  await expect(button(page, 'Tomás Ibarra León...')).toBeVisible();
  await page.getByLabel('Mensaje (Opcional)').fill('Por leer a los pequeños');

  school.answerNext('POST', GRANT, { status: 500, body: {} });
  await button(page, 'Otorgar Insignia').click();
  await closeAlert(page, 'surgio un error al asignar insignias');
  await button(page, 'Otorgar Insignia').click();
  await closeAlert(page, 'Las insignias se han asignado correctamente');
  await inList(page);
  const { id } = school.school.accounts.find(
    ({ profile }) => profile.first_name === 'Tomás',
  )!.profile;
  // The latest request is taken because the failed attempt was logged as well. The receivers hold
  // Tomás alone: choosing a person has replaced the teachers confirmed before, just as the label
  // says. 7003 is the award Lectura.
  expect(school.requests.findLast(asked(GRANT))?.body).toEqual({
    badges: [7003],
    receivers: [id],
    body: 'Por leer a los pequeños',
  });
});

test('a teacher begins with a long press on an award', async ({ page, school }) => {
  await signIn(page, 'profesor');
  await openAwards(page);
  const selection = page.getByRole('heading', { name: 'Seleccionar Reconocimientos' });
  // The long press starts a selection of awards in the list. From there the groups come directly,
  // without the award's page and its choice between groups and other users.
  await longPress(button(page, 'Lectura'), selection);
  await button(page, 'Siguiente').click();
  await button(page, 'Séptimo A').click();
  await page.getByRole('checkbox', { name: 'Sofía Ruiz Gómez' }).click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'se han asignado correctamente');
  expect(school.requests.find(asked(GRANT))?.body).toMatchObject({ badges: [7003] });
  // On this way one step back is needed before the list shows, whereas a grant from the award's
  // own page returns to it by itself.
  await button(page, 'Volver').click();
  await inList(page);
});

test('an award that somebody looks at meanwhile is not given in place of the first', async ({
  page,
  school,
}) => {
  await signIn(page, 'rectora');
  await openAwards(page);
  const selection = page.getByRole('heading', { name: 'Seleccionar Reconocimientos' });
  await longPress(button(page, 'Lectura'), selection);
  await button(page, 'Siguiente').click();
  await expect(button(page, 'Séptimo A')).toBeVisible();
  // The push opens award 7001 while 7003 is waiting to be given, and the next steps go as far as
  // the choice of receivers for it without giving it.
  await openPush(page, { route: 'Awards', id: 7001, id_student: 12 });
  await button(page, 'Otorgar Reconocimiento').click();
  await expect(button(page, 'Grupos Académicos')).toBeVisible();
  await hardwareBack(page);
  await button(page, 'Volver').last().click();
  await expect(page.getByText('No hay contenido disponible')).toBeVisible();
  await hardwareBack(page);

  // Opening the awards again leads back to the groups of the interrupted grant. What is sent from
  // here must still be 7003, not the award that was looked at last.
  await openAwards(page);
  await button(page, 'Séptimo A').click();
  await page.getByRole('checkbox', { name: 'Sofía Ruiz Gómez' }).click();
  await button(page, 'Hecho').click();
  await closeAlert(page, 'se han asignado correctamente');
  expect(school.requests.find(asked(GRANT))?.body).toMatchObject({ badges: [7003] });
});

test('a mother searches among the awards and can give none', async ({ page }) => {
  await signIn(page);
  await openAwards(page);
  await button(page, 'Buscar').click();
  // The search ignores accents: innovacion finds Innovación.
  await page.getByPlaceholder('Buscar...').fill('innovacion');
  await expect(button(page, 'Lectura')).toBeHidden();
  // The button is held for 800 milliseconds, like a long press. For somebody who can give no
  // awards this just opens the award and starts no selection.
  await button(page, 'Innovación').click({ delay: 800 });
  await expect(page.getByText('Encuentra caminos nuevos y los comparte.')).toBeVisible();
  await expect(button(page, /^Otorgar/)).toBeHidden();
  await button(page, 'Volver').last().click();
  // Coming back from the award must not clear the search.
  await expect(page.getByPlaceholder('Buscar...')).toHaveValue('innovacion');
});
