import type { Page } from '@playwright/test';

import { button, expect, signIn, test } from './app.ts';

const EVENTS = '/es/api/v2/events/';

async function chooseView(page: Page, from: string, to: string) {
  await button(page, from).click();
  await page.getByRole('menuitem', { name: to }).click();
}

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
  await chooseView(page, 'TODOS', 'HOY');
  await expect(days).toHaveCount(1);
  await chooseView(page, 'HOY', 'TERMINADOS');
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
