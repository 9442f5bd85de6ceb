import { button, chooseOption, expect, signIn, test } from './app.ts';

const EVENTS = '/es/api/v2/events/';

test('a parent looks through the days of the school', async ({ page, school }) => {
  await signIn(page);
  school.answerNext('GET', EVENTS, { status: 503, body: {} });
  await button(page, 'Eventos 2 sin ver').click();
  await button(page, 'Reintentar').click();
  await expect(page.getByText('Escuela de padres')).toBeVisible();
  const asked = () =>
    school.requests
      .filter(({ method, path }) => method === 'GET' && path === EVENTS)
      .map(({ query }) => query);
  await button(page, 'Cargar más').click();
  await expect.poll(() => asked().at(-1)).toEqual({ page: '2' });
  await expect(button(page, 'Cargar más')).toBeHidden();

  const days = page.getByRole('heading', { name: / de .* del / });
  await chooseOption(page, 'HOY', button(page, 'TODOS'));
  await expect(days).toHaveCount(1);
  await chooseOption(page, 'TERMINADOS', button(page, 'HOY'));
  await expect(page.getByText('Izada de bandera')).toBeVisible();
  await expect(page.getByText('Escuela de padres')).toBeHidden();
  expect(asked().slice(-2)).toEqual([
    { page: '1', filter: 'today' },
    { page: '1', filter: 'terminated' },
  ]);

  const bookmark = page.getByRole('switch', { name: 'Destacar' }).first();
  await bookmark.click();
  await expect(bookmark).toBeChecked();
  await expect(button(page, 'Crear evento')).toBeHidden();
});
