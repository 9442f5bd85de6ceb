/*
 * Opens the list of likes from a news item, with one failed load on the way.
 */
import { asked, button, expect, signIn, test } from './app.ts';

test('a parent sees who else likes a news item', async ({ page, school }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await button(page, 'Buscar').click();
  await page.getByPlaceholder('Buscar...').fill('feria de la ciencia');
  // Once the search has removed the other items, a single Comentar button is left to press.
  await page.getByText('Manual de convivencia actualizado').waitFor({ state: 'hidden' });
  await button(page, 'Comentar').click();
  // Meets the first opening, so Reintentar has to bring the names.
  school.answerNext('GET', '/es/api/v1/others_likes/', { status: 503, body: {} });
  await button(page, /más$/).click();
  await button(page, 'Reintentar').click();
  await expect(page.getByText('Abuela de Samuel')).toBeVisible();
  expect(school.requests.find(asked('/others_likes/'))?.query).toMatchObject({ type: 'news' });
  await button(page, 'Volver').last().click();
  await expect(page.getByPlaceholder('Agregar un Comentario')).toBeVisible();
});
