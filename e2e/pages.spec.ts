/*
 * Walks through the screens around the app's daily use: the slides and legal texts on a new
 * device, a web page opened from the menu, and the access QR when the school cannot be reached.
 * Outside addresses are answered by routes on the context and not on the page, because a tapped
 * link opens a page of its own that has to be covered too.
 */
import { asked, expect, signIn, signInForm, test } from './app.ts';

test('a new device shows the slides once, then the sign-in with its terms', async ({
  page,
  context,
  school,
}) => {
  await context.route('https://colegio.example/**', (route) => route.fulfill({ body: 'Afuera' }));
  // Only what the user taps may open.
  school.school.terms.body += `<script>
    parent.postMessage('https://colegio.example/sin-tocar', '*');
    document.querySelector('a').click();
  </script>`;
  // The changed terms have to be in place before this first visit. Its context is new, so nothing
  // is remembered yet.
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Omitir' })).toBeVisible();
  await page.getByRole('button', { name: 'Siguiente' }).click();
  await page.getByRole('button', { name: 'Siguiente' }).click();
  await expect(page.getByLabel('Imagen 3 de 3')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Atras' })).toBeVisible();
  await page.getByRole('button', { name: 'Listo' }).click();
  await expect(signInForm(page)).toBeVisible();

  // The boxes are told apart by their order on the form: terms first, policy second.
  const [terms, policy] = [page.getByRole('checkbox').nth(0), page.getByRole('checkbox').nth(1)];
  await page.getByRole('link', { name: 'Acepto los términos' }).click();
  const document = page.frameLocator('iframe');
  await expect(document.getByText('Es personal.')).toBeVisible();
  // The wait for the new page starts along with the click, so that a page that opens at once is
  // not missed.
  const [outside] = await Promise.all([
    context.waitForEvent('page'),
    document.getByRole('link', { name: 'colegio.example' }).click(),
  ]);
  await expect(outside).toHaveURL('https://colegio.example/terminos');
  await outside.close();
  // With the tapped page closed, just the app is left. An address opened by the script in the
  // terms would show up here as one more page.
  expect(context.pages()).toEqual([page]);
  await expect(document.getByText('Es personal.')).toBeVisible();
  await page.getByRole('button', { name: 'Acepto Terminos y condiciones' }).click();
  await expect(terms).toBeChecked();

  await page.getByRole('link', { name: 'Declaro que he leído' }).click();
  await page.getByRole('button', { name: 'Acepto Políticas de privacidad' }).click();
  await expect(policy).toBeChecked();

  // A reload keeps the storage of the context, so the accepted start has to be remembered. One
  // request for the slides over both visits proves it.
  await page.reload();
  await expect(signInForm(page)).toBeVisible();
  expect(school.requests.filter(asked('/intro/'))).toHaveLength(1);
});

test('a page of the web opens from the menu, and the app stays behind it', async ({
  page,
  context,
  school,
}) => {
  // Set before the sign-in, so that the app starts with it.
  school.school.settings.home_template = '2';
  await context.route('https://biblioteca.example/**', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<h1>Buscar un libro</h1>' }),
  );
  await signIn(page);
  await page.getByRole('button', { name: 'Abrir menú' }).click();
  await page.getByRole('button', { name: 'Biblioteca' }).click();
  await expect(page.getByRole('heading', { name: 'Biblioteca' })).toBeVisible();
  await expect(page.frameLocator('iframe').getByText('Buscar un libro')).toBeVisible();
  await expect(page.getByText('Cargando enlace, por favor espere')).toBeHidden();

  const [outside] = await Promise.all([
    context.waitForEvent('page'),
    page.getByRole('link', { name: 'Abrir en el navegador' }).click(),
  ]);
  // The link leads to the full address in the browser, while the frame inside the app shows the
  // same site through the same route.
  await expect(outside).toHaveURL('https://biblioteca.example/catalogo');
  await outside.close();
  await page.getByRole('button', { name: 'Volver' }).click();
  await expect(page.getByRole('button', { name: 'Biblioteca' })).toBeVisible();
});

test('the access QR opens without a connection', async ({ page, school }) => {
  // Queued before the visit because the app asks for the school as it starts. The QR has to open
  // in spite of the failure, and closing it leads back to the offer to reconnect.
  school.answerNext('GET', /\/schools\//, { status: 503, body: {} });
  await page.goto('/');
  await page.getByRole('button', { name: 'Escanear código QR' }).click();
  await expect(page.getByText('Aún no hay un código QR')).toBeVisible();
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await expect(page.getByRole('button', { name: 'Reconectar' })).toBeVisible();
});
