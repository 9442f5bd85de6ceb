/*
 * Checks for a bill and for a message that ticking a group is not enough: until a kind of receiver
 * within it is ticked as well, the form warns and stays where it is.
 */
import { button, closeAlert, expect, openLastModule, signIn, test } from './app.ts';

const WARNING = 'Elige quiénes de Séptimo A lo reciben';

test('neither a bill nor a message goes to a group of which nobody is meant', async ({ page }) => {
  // Names match by substring unless exact is set, and the first match is taken where a name occurs
  // more than once.
  const tick = (name: string) => page.getByRole('checkbox', { name, exact: true }).first();
  const tickGroup = async () => {
    await button(page, 'Bachillerato').click();
    await button(page, 'Séptimo').click();
    await tick('Séptimo A').click();
  };
  await signIn(page, 'rectora');
  await openLastModule(page, /^Trámites/);
  await button(page, 'Pagos').click();
  await button(page, '+ CREAR PAGO').click();
  await page.getByLabel('Título del recibo').fill('Feria del libro');
  await page.getByLabel('Valor').fill('15000');
  await tickGroup();
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, WARNING);
  // The refusal leaves the group ticked, so adding the parents is all that is needed to go on.
  await expect(tick('Séptimo A')).toBeChecked();
  await tick('Padres').click();
  await button(page, 'SIGUIENTE').click();
  await expect(page.getByLabel('Título del recibo')).toBeHidden();

  await signIn(page, 'rectora');
  await openLastModule(page, /^Mensajes/);
  await button(page, 'Crear mensaje').click();
  await tickGroup();
  await button(page, 'Confirmar').click();
  await closeAlert(page, WARNING);
  await tick('Padres').click();
  await button(page, 'Confirmar').click();
  await expect(button(page, 'GRUPO')).toBeVisible();
});
