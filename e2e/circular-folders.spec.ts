/*
 * Follows circulars into nested folders: who files them, who finds them, and what the way back
 * shows after quick taps, late answers and notifications. A test walks the board as one user and,
 * where a second reader matters, opens another browser page with its own sign-in. Failures and
 * delays are set on the school server before the tap that meets them. The checks lean on screen
 * headings and on the counts a folder shows of its contents.
 */
import type { Page } from '@playwright/test';

import {
  button,
  chooseOption,
  closeAlert,
  enter,
  expect,
  hardwareBack,
  openApp,
  openPush,
  signIn,
  test,
} from './app.ts';

const FOLDERS = '/es/api/v2/notes/mailshot_folders/';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * Matches a button that starts with the title as a whole word and has 'Ver más' further on. The
 * title goes into a pattern, so it must hold no characters with a meaning there.
 */
const folder = (page: Page, name: string) => button(page, new RegExp(`^${name}\\b.*Ver más`));

async function openBoard(page: Page) {
  await button(page, /^Circulares/).click();
  await expect(heading(page, 'Circulares')).toBeVisible();
}

test('a rector files a circular in a folder of a folder, where a parent finds it', async ({
  page,
  browser,
  school,
}) => {
  await signIn(page, 'rectora');
  await openBoard(page);
  await button(page, 'Crear circular').click();
  await button(page, 'Crear Carpeta').click();
  await page.getByLabel('Título de la carpeta').fill('Excursiones del año');
  await button(page, '¿Deseas filtrar el contenido?').click();
  await button(page, /^Para:/).click();
  await page.getByRole('checkbox', { name: 'Laura Gómez Duque' }).click();
  await button(page, 'SIGUIENTE').click();
  school.answerNext('POST', FOLDERS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Error al crear carpeta');
  // The failed attempt left the form as it was. The double tap that follows must make one folder,
  // which the count of titles below confirms.
  await button(page, 'Hecho').dblclick();
  await folder(page, 'Excursiones del año').click();
  // The heading cuts the 19 characters of the title to its first 12, 'Excursiones ', and adds
  // three dots.
  await expect(heading(page, 'Excursiones ...')).toBeVisible();

  await chooseOption(page, 'Agregar carpeta');
  await page.getByLabel('Título de la carpeta').fill('Junio');
  await button(page, 'Hecho').click();
  await folder(page, 'Junio').click();
  await expect(heading(page, 'Junio')).toBeVisible();
  // What is added now belongs to the inner folder.
  await chooseOption(page, 'Agregar Circular');
  await page.getByLabel('Agrega un título').fill('Salida al páramo');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Circular creada exitosamente');
  await expect(heading(page, 'Junio')).toBeVisible();
  await expect(button(page, 'Salida al páramo')).toBeVisible();
  await button(page, 'Volver').click();
  await expect(folder(page, 'Junio')).toContainText('Circular(s): 1');
  await button(page, 'Volver').click();
  await expect(folder(page, 'Excursiones del año')).toContainText('carpeta(s): 1');
  const made = school.school.mailshotFolders.filter(({ title }) => /Excursiones/.test(title));
  expect(made).toHaveLength(1);

  const reader = await browser.newPage();
  await openApp(reader);
  await enter(reader);
  await openBoard(reader);
  await folder(reader, 'Excursiones del año').click();
  await folder(reader, 'Junio').click();
  await expect(button(reader, 'Más opciones')).toBeHidden();
  await button(reader, 'Salida al páramo').click();
  await expect(heading(reader, 'Salida al páramo')).toBeVisible();
  await hardwareBack(reader);
  await expect(heading(reader, 'Junio')).toBeVisible();
  await hardwareBack(reader);
  await expect(heading(reader, 'Excursiones ...')).toBeVisible();
  await hardwareBack(reader);
  await expect(heading(reader, 'Circulares')).toBeVisible();
  await reader.close();
});

test('quick taps in a folder skip no page, and a notification opens another folder', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openBoard(page);
  await folder(page, 'Salidas pedagógicas').dblclick();
  await expect(folder(page, 'Febrero')).toBeVisible();
  // What comes now moves the buttons no more.
  await expect(button(page, 'Salida pedagógica 1')).toBeVisible();
  // The first of these buttons belongs to the subfolders. Two quick taps must load one page: were
  // a page passed over, Junio would be missing.
  await button(page, 'Cargar Más').first().dblclick();
  await expect(folder(page, 'Junio')).toBeVisible();
  await button(page, 'Cargar Más').first().click();
  await expect(folder(page, 'Noviembre')).toBeVisible();
  await expect(button(page, 'Salida pedagógica 1')).toBeVisible();

  // The pages of the outer folder are still on their way when the inner one opens.
  const subfolders = '/es/api/v2/notes/mailshot_folders2/';
  // Both the held answer and the wait for the dropped request have to be in place before the
  // refresh below, which sends the request.
  const release = school.holdNext('GET', subfolders);
  const dropped = page.waitForEvent('requestfailed', (request) =>
    request.url().includes(subfolders),
  );
  await button(page, 'Actualizar').last().click();
  await folder(page, 'Febrero').click();
  // Opening the inner folder aborts the refresh of the outer one, which Playwright reports as a
  // failed request. The answer is released after that, and nothing of the outer folder may then
  // show up in the inner.
  await dropped;
  release();
  await expect(button(page, 'Salida al planetario')).toBeVisible();
  await expect(button(page, 'Salida pedagógica 1')).toBeHidden();
  await expect(folder(page, 'Febrero')).toBeHidden();

  const push = (id: number) => openPush(page, { route: 'mailshot.folder', instance: 1, id });
  // The notification takes the place of both open folders, so one step back leads to the board and
  // not to Febrero.
  await push(5202);
  await expect(heading(page, 'Rectoría')).toBeVisible();
  await expect(page.getByText('No hay contenido disponible')).toBeVisible();
  await button(page, 'Volver').click();
  await expect(heading(page, 'Circulares')).toBeVisible();
});

test('a rector moves a circular into a folder', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openBoard(page);
  await button(page, 'Mapa de las entradas del colegio').click();
  await chooseOption(page, 'Agregar a carpeta');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Por favot seleccione una carpeta');
  await page.getByRole('checkbox', { name: 'Preescolar' }).click();
  // The boxes act as a single choice: ticking Rectoría clears Preescolar. The count of one further
  // down also shows that loading another page keeps the choice.
  await page.getByRole('checkbox', { name: 'Rectoría' }).click();
  await button(page, 'Cargar Más').last().click();
  await expect(page.getByRole('checkbox', { name: 'Transporte' })).toBeVisible();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  school.answerNext('POST', /added_folder_to_note/, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Error al modificar');
  await button(page, 'Hecho').click();

  await expect(folder(page, 'Rectoría')).toContainText('Circular(s): 1');
  await expect(button(page, 'Mapa de las entradas del colegio')).toBeHidden();
  await folder(page, 'Rectoría').click();
  await expect(button(page, 'Mapa de las entradas del colegio')).toBeVisible();
});

test('a folder still has its circulars when another one was opened over a form', async ({
  page,
  school,
}) => {
  const [first, other] = school.school.mailshotFolders;
  await signIn(page, 'rectora');
  await openBoard(page);
  await folder(page, first!.title).click();
  await chooseOption(page, 'Agregar Circular');
  // The form must be open before the notification arrives, or the other folder would not be laid
  // over it.
  await expect(button(page, 'Cerrar')).toBeVisible();
  await openPush(page, { route: 'mailshot.folder', id: other!.id, instance: 1 });
  await expect(heading(page, other!.title)).toBeVisible();
  await button(page, 'Volver').click();
  await button(page, 'Cerrar').click();
  // Two folders were open at once, and the lower one must have kept its own list while the upper
  // one loaded another.
  await expect(button(page, 'Salida pedagógica 1')).toBeVisible();
});
