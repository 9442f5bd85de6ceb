import {
  asked,
  closeAlert,
  enter,
  expect,
  hardwareBack,
  openApp,
  openPush,
  signIn,
  signInForm,
  test,
} from './app.ts';

test('a notification opened before the sign-in leads on afterwards', async ({ page, school }) => {
  await openApp(page);
  await expect(signInForm(page)).toBeVisible();
  await openPush(page, { route: 'news.detail', notification_id: 3 });
  await enter(page);

  await closeAlert(page, 'Esta noticia ya no se encuentra disponible');
  await expect
    .poll(() => school.requests.filter(asked('/social/')).map(({ body }) => body))
    .toEqual([
      expect.arrayContaining([
        { name: 'interaction', value: 'VIEWED' },
        { name: 'receiver', value: 'notification' },
        { name: 'receiver_id', value: '3' },
      ]),
    ]);
});

test('the hardware back button closes what is on top, and the app at its end', async ({ page }) => {
  await openApp(page);
  await page.getByRole('link', { name: '¿Has olvidado tu contraseña?' }).click();
  await expect(signInForm(page)).toBeHidden();
  expect(await hardwareBack(page)).toBe(false);
  await expect(signInForm(page)).toBeVisible();
  expect(await hardwareBack(page)).toBe(true);
});

test('a school with the list menu shows what is new in each module', async ({ page, school }) => {
  Object.assign(school.school.settings, { menu_app: '1', home_template: '2' });
  await signIn(page);
  const menu = page.getByRole('button', { name: 'Menú', exact: true });
  const row = (name: string) => page.getByRole('button', { name, exact: true });
  await menu.click();
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  await expect(row('Noticias 3 sin ver')).toBeVisible();
  await expect(row('Perfil')).toBeVisible();
  await expect(page).toHaveTitle(/^\(\d+\) /);

  expect(await hardwareBack(page)).toBe(false);
  await expect(row('Perfil')).toBeHidden();

  await menu.click();
  await row('Vida escolar').click();
  await expect(page.getByRole('heading', { name: 'Vida escolar' })).toBeVisible();
  await expect(row('Horario')).toBeVisible();
  await expect(row('Perfil')).toBeHidden();
});
