/*
 * Drives the home screen in a browser against a simulated school whose state the tests read and
 * change. A test alters accounts, settings or planned answers first and then signs in or reloads,
 * because the page shows the new state after it has loaded again. Results are checked on screen
 * and in what the school recorded: requests, sockets and the device's kept store. Recorded values
 * that may arrive late are polled.
 */
import {
  asked,
  button,
  closeAlert,
  expect,
  hardwareBack,
  signIn,
  signInForm,
  test,
} from './app.ts';
import { keptStore } from './device.ts';

test('a user opens a module from the home and comes back', async ({ page, school }) => {
  await signIn(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  const events = button(page, 'Eventos 2 sin ver');
  await events.click();
  await expect(events).toBeHidden();
  const wayHome = page.getByRole('tab', { name: 'Inicio' });
  // Some layouts lead home by a tab, others by a back button. `first()` keeps the click valid when
  // both match, since a locator with two matches would throw.
  await wayHome
    .or(page.getByRole('button', { name: 'Volver' }))
    .first()
    .click();

  await button(page, 'Vida escolar').click();
  await expect(page.getByRole('heading', { name: 'Vida escolar' })).toBeVisible();
  await expect(button(page, 'Horario')).toBeVisible();
  await hardwareBack(page);
  await expect(button(page, 'Vida escolar')).toBeVisible();

  // The pushed id 77 must come back as a receipt with receiver_id '77'. Both fields have to stand
  // in one body, and polling allows for the delay after the frame.
  school.sendFrame({ type: 'WS_INCOMMING_MESSAGE', data: { id: 77 } });
  await expect
    .poll(() => school.requests.filter(asked('/social/')).map(({ body }) => body))
    .toContainEqual(
      expect.arrayContaining([
        { name: 'interaction', value: 'RECEIVED' },
        { name: 'receiver_id', value: '77' },
      ]),
    );
});

test('the school lays out the home', async ({ page, school }) => {
  const { settings } = school.school;
  const tabs = page.getByRole('tab');

  Object.assign(settings, { menu_app: '2', home_template: '2' });
  await signIn(page);
  await expect(page.getByRole('button', { name: /Ultimas noticias/ })).toBeVisible();
  await expect(button(page, 'Noticias 3 sin ver')).toBeVisible();
  await expect(tabs).toHaveCount(0);
  // The reload below should start from a device that has already kept a menu, so wait for the
  // store to hold one.
  await expect.poll(async () => (await keptStore(page)).menu_availables?.length).toBeTruthy();

  Object.assign(settings, { menu_app: '1', home_template: '1' });
  await page.reload();
  await expect(button(page, 'Eventos 2 sin ver')).toBeVisible();
  await expect(tabs).toHaveCount(0);

  Object.assign(settings, { menu_app: null, home_template: 3 });
  await page.reload();
  await expect(button(page, 'Mi Estado')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Inicio' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: 'Menú', exact: true })).toBeVisible();
});

test('a new user chooses interests first; the checks of the home then end the session', async ({
  page,
  school,
}) => {
  const mama = school.school.accounts.find(({ profile }) => profile.username === 'mama')!;
  mama.profile.last_login = null;
  const passwordCheck = '/es/api/v1/accounts/validate_change_password_web/';
  school.answerNext('GET', passwordCheck, { status: 200, body: { status: 1 } });
  // Installed before sign-in so that the page's timers run on the fake clock, which `runFor` then
  // moves on by 1.5 seconds.
  await page.clock.install();
  await signIn(page);
  await expect(page.getByText('¿Cuales son tus intereses?')).toBeVisible();
  // The home that lies below has long been ready when the user comes to it.
  await page.clock.runFor(1500);
  await hardwareBack(page);
  await expect(page.getByText('Aviso de seguridad')).toBeVisible();
  await page.getByRole('button', { name: 'CERRAR SESIÓN', exact: true }).click();
  await expect(signInForm(page)).toBeVisible();
  const logouts = school.requests.filter(asked('/accounts/logout/'));
  // Exactly one logout, carrying the push token of this device.
  expect(logouts.map(({ body }) => body)).toEqual([{ ostoken: 'suscripcion-1' }]);
  await expect.poll(() => school.sockets.filter(({ open }) => open)).toEqual([]);
});

test('a user without a headquarter is signed out again and told why', async ({ page, school }) => {
  await signIn(page, 'nueva');
  await expect.poll(() => school.requests.some(asked('/accounts/logout/'))).toBe(true);
  await closeAlert(page, 'Tu usuario no pertenece a ninguna sede.');
  await expect(signInForm(page)).toHaveValue('');
});
