/*
 * Walks through the store as a customer with an account and as a new one, from the sign-in to the
 * payment. The store works on samples inside the app, so its results are read from the screen, and
 * the first test also compares the requests before and after the purchase. Screens stay in the
 * document under the one on top, which is why the helpers look for visible elements.
 */
import type { Page } from '@playwright/test';

import { asked, button, expect, openLastModule, signIn, test } from './app.ts';

/**
 * Hidden screens can hold the same text, so they are left out before an expectation is checked.
 */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });

/** Screens that lie under the one on top keep their controls. */
const press = (page: Page, name: string | RegExp) =>
  button(page, name).filter({ visible: true }).last().click();

async function closeMessage(page: Page, text: string) {
  await expect(page.getByRole('dialog')).toContainText(text);
  await page.getByRole('dialog').getByRole('button', { name: 'Cerrar' }).click();
}

async function openStore(page: Page) {
  await openLastModule(page, /^Trámites/);
  await button(page, 'Tienda').click();
}

test('a customer signs in and buys the samples, and no server hears of it', async ({
  page,
  school,
}) => {
  await signIn(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  // The home's own questions end with this one.
  await expect
    .poll(() => school.requests.some(asked('/accounts/validate_change_password_web/')))
    .toBe(true);
  await openStore(page);
  await expect(page.getByLabel('Usuario')).toBeVisible();
  // Counted once the home has finished asking; requests from here on would belong to the store.
  const before = school.requests.length;

  await press(page, 'CONECTA');
  await press(page, 'Nombre Categoria 2');
  await expect(shown(page, 'sub 1').first()).toBeVisible();
  await press(page, 'Filtrar');
  await page.getByRole('radio', { name: 'Mayor Precio' }).click();
  await page.getByRole('checkbox', { name: 'sub 2' }).click();
  // An emptied field has to stay empty and not jump back to the lowest price, or the next number
  // could not be typed freely.
  await page.getByLabel('Minimo').fill('');
  await expect(page.getByLabel('Minimo')).toHaveValue('');
  await page.getByLabel('Minimo').fill('25000');
  // The field groups the digits by itself: 25000 is shown as 25.000.
  await expect(page.getByLabel('Minimo')).toHaveValue('25.000');
  await press(page, 'Limpiar Filtro');
  await expect(page.getByLabel('Minimo')).toHaveValue('1.000');
  await press(page, 'Cerrar');

  await press(page, /^Brisa 3/);
  await page.getByLabel('Cantidad').fill('5');
  await press(page, 'AGREGAR AL CARRITO');
  await expect(page.getByRole('dialog').getByLabel('Cantidad')).toHaveValue('5');
  await press(page, 'CONTINUAR COMPRANDO');
  await press(page, 'Carrito: 0');
  await expect(shown(page, '$ 360000')).toBeVisible();
  // Removing this product takes 360000 - 240000 = 120000 off the total.
  await page.getByLabel('Cordillera 2').getByText('Eliminar').click();
  await expect(shown(page, '$ 240000')).toBeVisible();
  await expect(button(page, 'Carrito: 2').last()).toBeVisible();

  await press(page, 'CONTINUAR COMPRAR');
  await press(page, 'Efectivo');
  await press(page, 'Modificar Ubicación');
  await expect(page.getByRole('radio', { checked: true })).toContainText('Calle 10');
  await press(page, 'Cerrar');
  await press(page, 'IR A PAGAR');
  await closeMessage(page, 'Compra confirmada');
  await expect(button(page, 'Carrito: 0').last()).toBeVisible();
  // The count of notifications is left out, as the app asks for it independently of the store.
  expect(
    school.requests.slice(before).filter(({ path }) => !path.includes('/notifications/count/')),
  ).toEqual([]);
});

test('a new customer makes an account and adds a place', async ({ page }) => {
  await signIn(page);
  await openStore(page);
  // Leaves the store's sign-in and enters again, so that the way to a new account starts from a
  // fresh screen.
  await press(page, 'Volver');
  await button(page, 'Tienda').click();
  await press(page, 'CREAR TU CUENTA');
  await press(page, 'REGISTRATE');
  await press(page, 'CREAR CUENTA');
  await closeMessage(page, '¡Se ha creado tu cuenta con exito!');
  await page.getByRole('checkbox', { name: 'Musica' }).click();
  await press(page, 'SIGUIENTE');
  await expect(shown(page, 'Lo más destacado')).toBeVisible();
  await expect(button(page, 'Ingresar')).toBeHidden();

  await press(page, 'Carrito: 0');
  await press(page, 'CONTINUAR COMPRAR');
  await press(page, 'PSE');
  await press(page, 'Modificar Ubicación');
  await press(page, 'Agregar Ubicación');
  // With the address alone the place is refused. It is saved once department and city are filled
  // in too, and the address typed before is still there.
  await page.getByLabel('Dirección').fill('Calle 1');
  await press(page, 'GUARDAR');
  await closeMessage(page, 'Faltan campos por llenar');
  await page.getByLabel('Departamento').fill('Antioquia');
  await page.getByLabel('Ciudad').fill('Medellín');
  await press(page, 'GUARDAR');
  await closeMessage(page, '¡Ubicación creada con exito!');
  // Saving the place leads back to the payment without a further press.
  await expect(button(page, 'IR A PAGAR')).toBeVisible();
});
