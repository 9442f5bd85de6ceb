/*
 * Edits profiles as a rector, a teacher and a mother, and covers passwords, children's photos, the
 * vaccination certificate and the entry code. Several tests change the school's records before
 * signing in, since the app reads them from then on, and afterwards compare the same records or
 * the recorded requests with what was entered. Answers are refused, held or dropped to show that
 * forms keep their contents and that saved data serves without a connection. Pushes that open
 * another page midway check that unfinished work neither gets lost nor pulls the user back.
 */
import type { Page } from '@playwright/test';

import type { SchoolServer } from '../school-server/records.ts';

import {
  asked,
  button,
  closeAlert,
  expect,
  hardwareBack,
  openApp,
  openPush,
  pickPictures,
  signIn,
  test,
} from './app.ts';
import { keptStore } from './device.ts';

const ACCOUNTS = '/es/api/v1/accounts/';

/**
 * Returns the server's own record and not a copy, so a test can set the scene through it and later
 * read what a save has changed. An unknown name gives undefined and fails at the first use.
 */
const accountOf = ({ school }: SchoolServer, name: string) =>
  school.accounts.find(({ profile }) => profile.username === name)!;

const openProfile = (page: Page) => page.getByRole('tab', { name: /^Perfil/ }).click();

/**
 * Counts PUT requests alone. The child's photo goes out as a PATCH and would not appear here.
 */
const saves = ({ requests }: SchoolServer) => requests.filter(({ method }) => method === 'PUT');

/** The parts of the last saved profile by their names. */
const savedParts = (school: SchoolServer) =>
  Object.fromEntries(
    (saves(school).at(-1)!.body as { name: string; value?: string; type?: string }[]).map(
      ({ name, value, type }) => [name, value ?? type],
    ),
  );

test('a rector edits her profile, and nothing is lost when the school refuses it', async ({
  page,
  school,
}) => {
  const { id, profile } = accountOf(school, 'rectora').profile;
  profile.linkedin = 'https://linkedin.example/in/mariana';
  await signIn(page, 'rectora');
  await openProfile(page);
  await button(page, 'Editar Perfil').click();

  await page.getByLabel('Teléfono').fill('3110000000');
  await expect(page.getByLabel('Linkedin')).toHaveValue('@mariana');
  await page.getByLabel('Twitter').fill('@rectora');
  await pickPictures(page, 'Cambiar foto de perfil', 'yo.png');
  await button(page, 'Agregar Franja De Horario').click();
  // The new time slot has no day yet, so saving is refused. Ticking 'Lunes' gives the [1] expected
  // in the saved schedule.
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Debes escoger por lo menos un día de la semana');
  await page.getByRole('checkbox', { name: 'Lunes' }).click();

  const path = `${ACCOUNTS}profile/${id}/`;
  // The school's English text has to reach the user as the Spanish message below, not as it came.
  const refusal = ['username or password zunda are incorrect'];
  school.answerNext('PUT', path, { status: 400, body: refusal });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Usuario o Contraseña Zunda son incorrectos');
  await expect(page.getByLabel('Teléfono')).toHaveValue('3110000000');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Perfil modificado correctamente');

  await expect(page.getByText('Teléfono: 3110000000')).toBeVisible();
  expect(savedParts(school)).toMatchObject({
    'profile.linkedin': 'https://linkedin.example/in/mariana',
    'profile.twitter': 'rectora',
    'profile.pinterest': '',
    'profile.avatar': 'image/png',
    'profile.scheduleAttention': expect.stringMatching(/"avaliability_days":\[1\]/),
  });
  // A profile saved without a password change must not send that part at all.
  expect(savedParts(school)).not.toHaveProperty('password');
});

test('the staff of a company change their password by its rules, and once', async ({
  page,
  school,
}) => {
  const account = accountOf(school, 'profesor');
  // Has to be set before signing in, so that the app loads the teacher with this school.
  account.profile.member[0]!.headquarters.school.id = 35;
  await signIn(page, 'profesor');
  await openProfile(page);
  await button(page, 'Editar Perfil').click();
  // Changed before the password step, so that the single save at the end has to carry both. The
  // job title arrives in the record as bio.
  await page.getByLabel('Cargo').fill('Jefe de ciencias');
  await button(page, 'Cambiar contraseña').click();

  // The exact name is needed because the labels of the two new password fields contain the same
  // word.
  const current = page.getByRole('textbox', { name: 'Contraseña', exact: true });
  await current.fill('otra');
  await button(page, 'CONTINUAR').click();
  await closeAlert(page, 'Contraseña incorrecta');
  await current.fill('profesor123');
  await button(page, 'CONTINUAR').click();

  const [wanted, again] = ['Nueva Contraseña', 'Confirmar Nueva Contraseña'].map((label) =>
    page.getByLabel(label, { exact: true }),
  );
  await button(page, 'Políticas de contraseña').first().click();
  await expect(page.getByText('- Incluye mínimo dos (2) números.')).toBeVisible();
  // A click lands in the middle of an element by default. The position moves it to the top left
  // corner.
  await button(page, 'Cerrar políticas de contraseña').click({ position: { x: 5, y: 5 } });
  // The confirmation stays empty for all three, so the first two also show that the rules are
  // checked before the comparison. 'Ciencia#2027' has 12 characters and fails on the sign alone,
  // 'corta' has 5, and the last keeps the rules but differs from the empty field.
  for (const [password, answer] of [
    ['Ciencia#2027', 'Los caracteres # ; + ( ) no pueden ir en la contraseña'],
    ['corta', 'La contraseña debe ser mínimo de diez (10) caracteres.'],
    ['Ciencias.2027*', 'Las contraseñas no coinciden'],
  ] as const) {
    await wanted!.fill(password);
    await button(page, 'Hecho').click();
    await closeAlert(page, answer);
  }
  await again!.fill('Ciencias.2027*');
  await button(page, 'Hecho').dblclick();
  await closeAlert(page, 'Perfil modificado correctamente');
  // One PUT in all: the refused attempts sent none, and the double press sent one.
  expect(saves(school)).toHaveLength(1);
  expect(account.password).toBe('Ciencias.2027*');
  expect(account.profile.bio).toBe('Jefe de ciencias');

  await button(page, 'Editar Perfil').click();
  await button(page, 'Cambiar contraseña').click();
  await closeAlert(page, 'Ya cambiaste la contraseña, vuelve a intentarlo en 24 horas');
});

test('a mother sees her children, and gives one of them another photo', async ({
  page,
  school,
}) => {
  const { counters } = accountOf(school, 'mama');
  // This count is what the tab shows as '2 sin ver'. Opening the tab must clear it, so the plain
  // name is expected next.
  counters.find(({ model }) => model === 'accounts')!.dcount = 2;
  await signIn(page);
  await openProfile(page);
  await page.getByRole('tab', { name: 'Mis hijos 2 sin ver' }).click();
  await expect(page.getByRole('tab', { name: 'Mis hijos', exact: true })).toBeVisible();

  await button(page, 'Ver Perfil de Mateo Ruiz Gómez').click();
  await expect(button(page, 'Buen compañero')).toBeVisible();
  await pickPictures(page, 'Cambiar Foto Perfil', 'mateo.png');
  await expect(button(page, 'Guardar nueva foto')).toBeVisible();
  const sister = accountOf(school, 'estudiante').profile.id;
  // Opens the sister's page over the brother's while his new photo is still unsaved. After going
  // back, the photo must still be there and be saved under his id.
  await openPush(page, { route: 'awards.detail', id: 'x', id_student: sister });
  await expect(button(page, 'Lectura')).toBeVisible();
  await button(page, 'Volver').last().click();
  const { id, profile } = accountOf(school, 'mateo.ruiz').profile;
  school.answerNext('PATCH', `${ACCOUNTS}profile/${id}/`, { status: 500, body: {} });
  await button(page, 'Guardar nueva foto').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Guardar nueva foto').click();
  await closeAlert(page, 'Foto hijo modificado correctamente');
  // The address is read from the record after the save. It is compared with the end of src, as the
  // page may put a host in front.
  await expect(page.locator(`img[src$="${profile.avatar}"]`).last()).toBeVisible();

  await hardwareBack(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
});

test('a vaccination certificate is uploaded, seen and replaced', async ({ page, school }) => {
  await signIn(page);
  await openProfile(page);
  await button(page, 'Carné de Vacunación').click();
  await expect(button(page, 'GUARDAR')).toBeDisabled();
  await button(page, 'Cargar Foto').click();
  await pickPictures(page, 'GALERIA', 'carne.png');
  school.answerNext('POST', `${ACCOUNTS}user_vaccine/crud/`, { status: 500, body: {} });
  await button(page, 'GUARDAR').click();
  await closeAlert(page, 'Error al modificar');
  await button(page, 'GUARDAR').click();
  // A locator is looked up at each use, so the same one also finds the second dialog, after the
  // PDF is saved.
  const saved = page.getByRole('dialog').filter({ hasText: '¡Bien Hecho!' });
  await saved.getByRole('button', { name: 'Cerrar' }).click();
  await button(page, 'Ver Foto').click();
  await expect(page.getByRole('heading', { name: 'Vista Adjunto' })).toBeVisible();
  await page.keyboard.press('Escape');

  await button(page, 'EDITAR INFORMACIÓN').click();
  // The wait has to begin before the click, or the file chooser could open unnoticed.
  const [files] = await Promise.all([
    page.waitForEvent('filechooser'),
    button(page, 'Cambiar pdf').click(),
  ]);
  const buffer = Buffer.from('%PDF-1.4');
  // The extension is in capitals on purpose: the file must still be taken as a PDF and offered
  // under 'Ver Pdf'.
  await files.setFiles([{ name: 'carne.PDF', mimeType: 'application/pdf', buffer }]);
  await button(page, 'GUARDAR INFORMACIÓN').click();
  await saved.getByRole('button', { name: 'Cerrar' }).click();
  await expect(button(page, 'Ver Pdf')).toBeVisible();
  await button(page, 'Volver').last().click();
  await expect(button(page, 'Editar Perfil')).toBeVisible();
});

test('whoever has opened the profile gets in at the gate without a connection', async ({
  page,
  school,
}) => {
  const token = `${ACCOUNTS}generate_qr_token/`;
  await signIn(page);
  // Set up before the profile opens, and awaited to the end, because the picture has to be fully
  // loaded once before it can be shown without a connection.
  const code = page.waitForResponse(/qr_code/);
  await openProfile(page);
  await (await code).finished();
  school.answerNext('GET', token, { status: 503, body: {} });
  await button(page, 'Carné').click();
  await expect(page.getByText('Carné Oficial')).toBeVisible();
  // Opening the profile and then the card makes two token requests. The refusal of the later one
  // must not keep the card from showing.
  await expect.poll(() => school.requests.filter(asked(token)).length).toBe(2);

  // The token has to be in the device's store before the app is opened again, or the restart could
  // come before the write.
  await expect.poll(async () => (await keptStore(page)).user?.qr_token).toBeTruthy();
  school.answerNext('GET', /\/schools\//, { status: 503, body: {} });
  // The picture's requests are dropped, several times over in case the app tries again, so what
  // appears must come from the device.
  school.answerNext('GET', /qr_code/, { drop: true, times: 9 });
  await openApp(page);
  await button(page, 'Escanear código QR').click();
  const picture = page.getByAltText('Código QR de acceso');
  await expect(picture).toBeVisible();
  // An image that failed to load can still count as visible, but its natural width is 0. A width
  // of 600 shows that the picture was really decoded.
  await expect.poll(() => picture.evaluate((it: HTMLImageElement) => it.naturalWidth)).toBe(600);
});

test('a school that wants to know its people leads them from the chats to the editor', async ({
  page,
  school,
}) => {
  const { profile } = accountOf(school, 'mama');
  // The permission and the empty avatar together set the scene, and both must be in place before
  // signing in.
  profile.user_permissions.push({ codename: 'must_have_avatar' });
  profile.profile.avatar = '';
  await signIn(page);
  await button(page, /^Chats/).click();
  await button(page, 'Ir a perfil').click();
  await pickPictures(page, 'Cambiar foto de perfil', 'yo.png');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Perfil modificado correctamente');
  // Saving has to lead back to the chats, where the user was heading, and not to the profile.
  await expect(page.getByRole('heading', { name: 'Chats' })).toBeVisible();
});

test('whoever reads elsewhere that a certificate is saved stays there', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openProfile(page);
  await button(page, 'Carné de Vacunación').click();
  await button(page, 'Cargar Foto').click();
  await pickPictures(page, 'GALERIA', 'carne.png');
  // Keeps the upload pending while the user moves to the album. Releasing it once the album's
  // title is visible makes the success arrive on another page.
  const release = school.holdNext('POST', `${ACCOUNTS}user_vaccine/crud/`);
  await button(page, 'GUARDAR').click();
  const [album] = school.school.albums;
  await openPush(page, { route: 'gallery.album', id: album!.id });
  const title = page.getByRole('heading', { name: album!.title });
  await expect(title).toBeVisible();
  release();
  const saved = page.getByRole('dialog').filter({ hasText: '¡Bien Hecho!' });
  await saved.getByRole('button', { name: 'Cerrar' }).click();
  // The dialog must be gone before the title is checked again, since closing it is the step that
  // could have led away from the album.
  await expect(saved).toBeHidden();
  await expect(title).toBeVisible();
});
