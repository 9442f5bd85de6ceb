/*
 * Takes an employee from the form to the downloaded certificate, through two failures and a
 * departure while the school is still working. Each press of the generate button brings up a
 * notice, which `closeNotice` has to dismiss before the outcome can be handled.
 */
import { button, closeAlert, expect, hardwareBack, openLastModule, signIn, test } from './app.ts';

const CREATE = '/es/api/v1/certificate/create_certificate/';

test('an employee gets a work certificate for a bank @whole-browser', async ({ page, school }) => {
  await signIn(page, 'profesor');
  await openLastModule(page, /^Certificados laborales/);
  // Both fields work alike: a button opens a dialog, and a radio in it sets the value. Choosing
  // again replaces the earlier entry.
  const choose = async (field: string, entry: string) => {
    await page.getByRole('button', { name: field }).click();
    await page.getByRole('dialog').getByRole('radio', { name: entry }).click();
  };
  const generate = button(page, 'GENERAR CERTIFICADO');
  await choose('Dirigido a:', 'A solicitud del interesado');
  await choose('Con Salario:', 'Salario Básico');
  await expect(generate).toBeEnabled();
  // "Otro" calls for a name, so a form that was ready becomes incomplete again until the text is
  // filled in.
  await choose('Dirigido a:', 'Otro');
  await expect(generate).toBeDisabled();
  await page.getByLabel('Escribe a nombre de quien').fill('Banco del Valle');
  await choose('Con Salario:', 'Sin Salario');

  school.answerNext('POST', CREATE, { status: 500, body: {} });
  await generate.click();
  await closeNotice();
  await closeAlert(page, 'error al generar certificado');
  // A success status with a web page as body counts as a failure too, with an alert that differs
  // from the one for status 500.
  school.answerNext('POST', CREATE, { status: 200, body: '<html></html>' });
  await generate.click();
  await closeNotice();
  await closeAlert(page, 'error al guardar la solicitud');
  await generate.click();
  await closeNotice();
  await expect(page.getByRole('heading', { name: 'Certificado', exact: true })).toBeVisible();
  // `findLast` skips the failed attempts. The typed name is sent in place of "Otro", and the
  // salary is the later choice.
  expect(school.requests.findLast(({ path }) => path === CREATE)?.body).toEqual([
    { name: 'addressed_to', value: 'Banco del Valle' },
    { name: 'salary', value: 'Sin Salario' },
  ]);
  const [file] = await Promise.all([
    page.waitForEvent('download'),
    button(page, 'Descargar PDF').click(),
  ]);
  expect(file.suggestedFilename()).toBe('certificado-laboral.pdf');
  await closeAlert(page, 'Este pdf fue descargado');

  await button(page, 'Volver').click();
  await expect(page.getByRole('button', { name: 'Con Salario:' })).toContainText('Escoger');
  await choose('Dirigido a:', 'A solicitud del interesado');
  await choose('Con Salario:', 'Salario Básico');
  // The answer is held until the user has left the form. The finished certificate must not be lost
  // then, but be offered on the next visit.
  const release = school.holdNext('POST', CREATE);
  await generate.click();
  await closeNotice();
  await hardwareBack(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  release();
  await openLastModule(page, /^Certificados laborales/);
  await button(page, 'Ver el certificado generado').click();
  await expect(page.getByRole('heading', { name: 'Certificado', exact: true })).toBeVisible();

  // Callable from the lines above because function declarations are hoisted.
  async function closeNotice() {
    const notice = page.getByRole('dialog').filter({ hasText: 'Un momento por favor' });
    await notice.getByRole('button', { name: 'Cerrar' }).click();
  }
});
