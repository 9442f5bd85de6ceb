/*
 * Follows people into the app and out of it: a new account, a forgotten password, a deleted
 * account, and the sign-in of a corporate school by password or Microsoft. The tests change
 * settings, offers or menus on the school server before the app opens, then try the refusals
 * before the way that succeeds. What was sent matters as much as what is shown: an empty list of
 * requests proves that the app refused by itself, before asking the server.
 */
import type { Page } from '@playwright/test';

import {
  agree,
  asked,
  button,
  closeAlert,
  expect,
  hardwareBack,
  openApp,
  signIn,
  test,
} from './app.ts';
import { keptStore } from './device.ts';

/**
 * The keys are the labels of the fields. They are matched exactly, because 'Contraseña' would
 * otherwise also find 'Confirmar Contraseña'.
 */
async function fill(page: Page, fields: Record<string, string>) {
  for (const [name, text] of Object.entries(fields))
    await page.getByRole('textbox', { name, exact: true }).fill(text);
}

/**
 * The menu button marks the members' home, as visitors do not see it. This returns a promise, so
 * callers have to await it.
 */
const atHome = (page: Page) =>
  expect(page.getByRole('button', { name: 'Abrir menú' })).toBeVisible();

// Runs before the `beforeEach` of the corporate group below, which opens the app, so the template
// is set in time there too.
test.beforeEach(({ school }) => {
  school.school.settings.home_template = '2';
});

test('a visitor finds the way from an empty board to a new account', async ({ page, school }) => {
  school.school.settings.show_register = true;
  school.school.offers = [];
  await openApp(page);
  await expect(page.getByRole('heading', { name: 'Clasificados' })).toBeVisible();
  // The members' home is not below it.
  expect(await hardwareBack(page)).toBe(true);
  await expect(page.getByRole('heading', { name: 'Clasificados' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Abrir menú' })).toBeHidden();
  await button(page, 'INGRESA O REGÍSTRATE').click();
  await button(page, 'REGÍSTRATE').click();

  const send = page.getByRole('button', { name: 'Enviar' });
  const email = page.getByLabel('Correo electrónico');
  // Typed key by key, since the warning comes at the space: of 'mama f' only 'mama' stays.
  await email.pressSequentially('mama f');
  await closeAlert(page, 'El nombre de correo no puede contener espacios');
  await expect(email).toHaveValue('mama');
  await fill(page, {
    Nombres: 'Lucía',
    Apellidos: 'Peña Gómez',
    'Correo electrónico': 'mama@familias.example',
    Contraseña: 'clave+segura',
  });
  await send.click();
  await closeAlert(page, 'Las contraseñas no coinciden');
  await fill(page, { 'Confirmar Contraseña': 'clave+segura' });
  // The box starts out ticked: this click clears it, which brings the refusal, and the one after
  // the alert ticks it again.
  await page.getByRole('checkbox', { name: /^Acepto/ }).click();
  await send.click();
  await closeAlert(page, 'Debes aceptar los términos y condiciones');
  await page.getByRole('checkbox', { name: /^Acepto/ }).click();
  expect(school.requests.filter(asked('/signup/'))).toEqual([]);

  // Gives the address to an existing account, so that this time the refusal comes from the server.
  school.school.accounts[0]!.profile.email = 'mama@familias.example';
  await send.click();
  await closeAlert(page, 'El nombre de usuario ya existe.');
  await fill(page, { 'Correo electrónico': 'lucia@familias.example' });
  // Marks where the successful attempt begins. Without it, the search for '/signup/' would find
  // the refused request first.
  const before = school.requests.length;
  await send.click();
  await closeAlert(page, 'Tu cuenta ya se encuentra activada.');
  // The home offers interests to a new user at once.
  await expect.poll(() => school.requests.slice(before).some(asked('/public_groups/'))).toBe(true);

  const accepted = asked('/accept_policy_accept/');
  // The acceptance may go out after the alert is closed, so it is polled for; until then `find`
  // gives undefined, which does not match.
  await expect
    .poll(() => school.requests.slice(before).find(accepted)?.query)
    .toEqual({ username: 'lucia@familias.example' });
  const sent = school.requests.slice(before);
  // The form is sent as a list of names and values, with the email serving as the username as
  // well.
  expect(sent.find(asked('/signup/'))?.body).toEqual(
    Object.entries({
      username: 'lucia@familias.example',
      password: 'clave+segura',
      first_name: 'Lucía',
      last_name: 'Peña Gómez',
      email: 'lucia@familias.example',
      is_user_zunda: 'false',
      username_zunda: '',
      password_user_zunda: '',
    }).map(([name, value]) => ({ name, value })),
  );
  // A new account reports its consent through the address checked above; this other one is used
  // after a Microsoft sign-in.
  expect(sent.find(asked('/accept_terms_and_conditions/'))).toBeUndefined();
});

test('a forgotten password is mailed to those who may still ask', async ({ page, school }) => {
  await openApp(page);
  await page.getByText('¿Has olvidado tu contraseña?').click();
  const name = page.getByLabel('Ingresar correo');
  const recover = page.getByRole('button', { name: 'RESTABLECER' });
  // The app asks here first whether another attempt is allowed. Both a server error and a `status`
  // of false stop it, so no mail is requested until the third press, which the server answers by
  // itself.
  const validation = '/es/api/v1/accounts/reset_password_five_validate/';

  await name.fill('mama');
  school.answerNext('GET', validation, { status: 500, body: {} });
  await recover.click();
  await closeAlert(page, 'Ha ocurrido un error, vuelve a intentarlo');
  school.answerNext('GET', validation, { status: 200, body: { status: false } });
  await recover.click();
  await closeAlert(page, 'Has agotado los intentos');
  expect(school.requests.filter(asked('/forgot-password/'))).toEqual([]);

  await expect(name).toHaveValue('mama');
  await recover.click();
  await closeAlert(page, 'Solicitud de cambio de contraseña completa.');
  // The single field takes a username or an email, so its text is sent as both.
  expect(school.requests.find(asked('/forgot-password/'))?.body).toEqual([
    { name: 'username', value: 'mama' },
    { name: 'email', value: 'mama' },
  ]);
  await expect(page.getByRole('button', { name: 'CONECTA' })).toBeVisible();
});

test('a user deletes the account after typing the password again', async ({ page, school }) => {
  // The profile's entry for it leads to the same screen.
  const entry = { id: 999, route: 'DisableUser', title: 'Eliminar cuenta', order_in_tabs: null };
  // Copies an existing entry for the fields that do not matter here. The order counts: `entry`
  // comes last, so its id, route and title win.
  school.school.menus.push({ ...school.school.menus[0]!, ...entry });
  await signIn(page);
  await page.getByRole('button', { name: 'Abrir menú' }).click();
  await page.getByRole('button', { name: 'Eliminar cuenta' }).click();

  const ask = async () => {
    await page.getByRole('button', { name: 'ELIMINAR USUARIO' }).click();
    await page.getByRole('button', { name: 'ACEPTAR' }).click();
  };
  const confirm = async (username: string, password: string) => {
    await fill(page, { 'Usuario, Identificación o Email': username, Contraseña: password });
    await page.getByRole('button', { name: 'CONTINUAR' }).click();
  };
  // A function, so that each call counts the requests made up to then.
  const deletions = () => school.requests.filter(asked('/disable_user/')).length;

  await ask();
  // The password is right for that account, but it is not the one signed in, so the app refuses.
  await confirm('rectora', 'rectora123');
  await closeAlert(page, 'El nombre de usuario ingresado es diferente');
  await confirm('mama', 'otra');
  await closeAlert(page, 'Usuario y/o contraseña incorrectos.');
  school.answerNext('GET', '/es/api/v1/accounts/disable_user/', { status: 500, body: {} });
  await confirm('mama', 'mama123');
  await closeAlert(page, 'error al deshabilitar usuario');
  await page.getByRole('button', { name: 'CERRAR' }).click();
  // Only the attempt that the server failed has reached it; the other username and the wrong
  // password were stopped earlier.
  expect(deletions()).toBe(1);

  // A new attempt needs a new confirmation.
  await ask();
  await confirm('mama', 'mama123');
  await expect(page.getByRole('button', { name: 'CONECTA' })).toBeVisible();
  expect(deletions()).toBe(2);
  // The token has to be gone from the device before the page reloads, or the reload could still
  // find the user signed in.
  await expect.poll(async () => (await keptStore(page)).user?.token ?? '').toBe('');
  await page.reload();
  await expect(page.getByRole('button', { name: 'CONECTA' })).toBeVisible();
});

test.describe('at a corporate school', () => {
  test.beforeEach(async ({ page, school }) => {
    // This id gives the school its corporate rules. It is set before the app opens, so that the
    // sign-in screen shows them.
    school.school.settings.id = 35;
    await openApp(page);
  });

  test('a password is tried only after the company has agreed', async ({ page, school }) => {
    const connect = page.getByRole('button', { name: 'CONECTA' });
    const user = 'Usuario, Identificación o Email';
    // An address of the company has to come in through Microsoft, so its password is not even sent
    // for validation.
    await fill(page, { [user]: 'ana@varnoth.example', Contraseña: 'mama123' });
    await connect.click();
    await closeAlert(page, 'Para ingresar debes hacerlo por el botón de Microsoft');
    expect(school.requests.filter(asked('/validate_user_login_varnoth/'))).toEqual([]);

    await fill(page, { [user]: 'mama' });
    const refusal = { status: false, message: 'Espera 10 minutos.' };
    // Shows the order of the checks: first whether attempts are left, then the consent, and only
    // then the password. The second press passes the first check and stops at the second, so no
    // token has been asked for.
    school.answerNext('GET', /login_attempts/, { status: 200, body: refusal });
    await connect.click();
    await closeAlert(page, 'Espera 10 minutos.');
    await connect.click();
    await closeAlert(page, 'Debes aceptar los términos y condiciones');
    expect(school.requests.filter(asked('/api-token-auth/'))).toEqual([]);

    await agree(page);
    await connect.click();
    await atHome(page);
  });

  test('a Microsoft account leads in @whole-browser', async ({ page, school }) => {
    const microsoft = page.getByRole('button', { name: 'Microsoft' });
    await microsoft.click();
    await closeAlert(page, 'Debes aceptar los términos y condiciones');
    await agree(page);

    /** Presses the button and answers on the platform's page. */
    const choose = async (answer: string) => {
      // Waiting starts before the click, or the window could open unnoticed. Its closing is
      // awaited together with the answer for the same reason.
      const opened = page.waitForEvent('popup');
      await microsoft.click();
      const platform = await opened;
      // It would go on with the account of whoever used the device last.
      await platform.waitForURL(/[?&]prompt=select_account/);
      await Promise.all([
        platform.waitForEvent('close'),
        platform.getByRole('link', { name: answer }).click(),
      ]);
    };
    // Cancelling closes the window and sends nothing to the school.
    await choose('Cancelar');
    expect(school.requests.filter(asked('/auth_azure/'))).toEqual([]);

    const refusal = { message: 'Tu cuenta no tiene acceso.' };
    school.answerNext('POST', /auth_azure/, { status: 400, body: refusal });
    await choose('rectora');
    await closeAlert(page, 'Tu cuenta no tiene acceso.');

    await choose('mama');
    await atHome(page);
    // The consent was given before anyone was signed in, so it is reported afterwards, when the
    // username is known.
    await expect
      .poll(() => school.requests.find(asked('/accept_terms_and_conditions/'))?.query)
      .toEqual({ username: 'mama' });
  });
});
