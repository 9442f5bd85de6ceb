import type { Page } from '@playwright/test';

import { asked, button, closeAlert, expect, openLastModule, signIn, test } from './app.ts';

/** Holds a code before the camera. */
async function show(page: Page, code: string) {
  await expect(page.getByText('Analizando QR')).toBeHidden();
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('qr-read', { detail })), code);
}

async function openPaperwork(page: Page, module: string) {
  await openLastModule(page, /^Trámites/);
  await button(page, module).click();
}

test('an organiser admits people by the codes of their invitations', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openPaperwork(page, 'Invitaciones');
  await button(page, 'TODOS').click();
  await page.getByRole('menuitem', { name: 'HOY' }).click();
  await expect(page.getByText('Obra de teatro')).toBeHidden();
  await page.getByText('Noche de exalumnos').click();
  await expect(page.getByText('Evento: Noche de exalumnos')).toBeVisible();

  await button(page, 'Ir a escanear QR').click();
  await show(page, '{"code":"qr-117"}');
  await closeAlert(page, 'Ingreso registrado: Tomás Ibarra León.');
  await show(page, '{"code":"qr-117"}');
  await closeAlert(page, 'Tomás Ibarra León ya había ingresado.');
  await show(page, 'un boleto de cine');
  await closeAlert(page, 'Error al hacer la peticion');
  expect(school.requests.filter(asked('/assisted/'))).toHaveLength(3);

  await button(page, 'Volver').click();
  await button(page, 'Actualizar').click();
  await expect(page.getByText('Tomás Ibarra León')).toBeVisible();
});

test('a code tells whether somebody belongs to the school', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openPaperwork(page, 'Verificar carné');
  await show(page, 'un boleto de cine');
  await closeAlert(page, 'El codigo QR no es legitimo');
  await show(page, '{"code":"qr-999","info":{"id":999}}');
  await closeAlert(page, 'El codigo QR no es legitimo');
  expect(school.requests.filter(asked('/profile_info/999/'))).toEqual([]);

  await show(page, '{"code":"qr-104","info":{"id":104}}');
  await expect(page.getByRole('heading', { name: 'Sofía Ruiz Gómez' })).toBeVisible();
  for (const line of ['Student', 'Sede Norte', 'Bachillerato', 'Séptimo A'])
    await expect(page.getByText(line, { exact: true })).toBeVisible();
  await button(page, 'ESCANEAR OTRO CÓDIGO').click();
  await expect(page.getByText('Registra codigos QR Perfil')).toBeVisible();
});
