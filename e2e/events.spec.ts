/*
 * Goes through the list of events with its pages, filters and bookmarks, and through the schedule
 * when a month ends. The queries recorded by the server show which page and filter were really
 * asked for.
 */
import { button, chooseOption, expect, openLastModule, signIn, test } from './app.ts';

const EVENTS = '/es/api/v2/events/';

test('a parent looks through the days of the school', async ({ page, school }) => {
  await signIn(page);
  school.answerNext('GET', EVENTS, { status: 503, body: {} });
  await button(page, 'Eventos 2 sin ver').click();
  await button(page, 'Reintentar').click();
  await expect(page.getByText('Escuela de padres')).toBeVisible();
  // A function, because the requests keep growing and each check needs them as they are then.
  const asked = () =>
    school.requests
      .filter(({ method, path }) => method === 'GET' && path === EVENTS)
      .map(({ query }) => query);
  // By keyboard: the end moves on while what stands above it is drawn.
  await button(page, 'Cargar más').press('Enter');
  await expect.poll(() => asked().at(-1)).toEqual({ page: '2' });
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(button(page, 'Cargar más')).toBeHidden();

  const days = page.getByRole('heading', { name: / de .* del / });
  await chooseOption(page, 'HOY', button(page, 'TODOS'));
  await expect(days).toHaveCount(1);
  await chooseOption(page, 'TERMINADOS', button(page, 'HOY'));
  await expect(page.getByText('Izada de bandera')).toBeVisible();
  await expect(page.getByText('Escuela de padres')).toBeHidden();
  // Two pages had been loaded, yet each filter has to start again at the first.
  expect(asked().slice(-2)).toEqual([
    { page: '1', filter: 'today' },
    { page: '1', filter: 'terminated' },
  ]);

  const bookmark = page.getByRole('switch', { name: 'Destacar' }).first();
  await bookmark.click();
  await expect(bookmark).toBeChecked();
  await expect(button(page, 'Crear evento')).toBeHidden();
});

test('a schedule that was left open turns to the new month', async ({ page }) => {
  // In UTC this is already 03:00 on the first of February, so a month reckoned there would show
  // too early.
  await page.clock.setFixedTime('2027-01-31T22:00:00-05:00');
  await signIn(page);
  await openLastModule(page, /^Vida escolar/);
  await button(page, 'Horario').click();
  await expect(page.getByRole('heading', { name: 'Enero' })).toBeVisible();
  await page.clock.setFixedTime('2027-02-01T08:00:00-05:00');
  // Moving the clock alone tells the app nothing; this event plays its return to the foreground.
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(page.getByRole('heading', { name: 'Febrero' })).toBeVisible();
});
