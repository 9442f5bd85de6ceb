/*
 * Follows the home that shows a timeline: its celebrations, likes and further pages, and how it
 * recovers after failures. `home_template` '3' chooses this home and has to be set before the
 * sign-in. The last test leaves it alone and changes to a headquarter that shows recent
 * publications instead. Time matters here, so the tests move the page's clock and send the
 * `app-state` event by which the app learns that it is in front again.
 */
import {
  asked,
  button,
  chooseOption,
  closeAlert,
  expect,
  hardwareBack,
  signIn,
  test,
} from './app.ts';

/**
 * Start of the addresses for headquarter 1; the name of a section follows, such as `news/`.
 */
const HOME = '/es/api/v1/timeline/1/';
/**
 * The first look at the timeline may take longer than the usual limit, as the opening screen goes
 * before it.
 */
const SPLASH = { timeout: 20_000 };

test('a parent follows the timeline of the headquarter', async ({ page, school }) => {
  school.school.settings.home_template = '3';
  await signIn(page);

  const birthday = button(page, /^Hoy es el cumpleaños de Camilo Ortiz Vélez/);
  await birthday.click(SPLASH);
  // Going back from an opened birthday has to remove it and show the next one in its place.
  await hardwareBack(page);
  await expect(button(page, /^Hoy es el cumpleaños de Diana Salazar Pinto/)).toBeVisible();
  await expect(birthday).toBeHidden();
  const interactions = school.requests.filter(asked('/add_interaction/'));
  expect(interactions.map(({ body }) => body)).toContainEqual({
    foreing_key_name: 'views_birth_date',
    id_foreing_key: 8001,
  });

  const like = page.getByRole('switch', { name: 'Me gusta' }).first();
  await like.click();
  await expect(like).toBeChecked();
  await expect(page.getByText('Le gustó a Laura Gómez Duque')).toBeVisible();

  await button(page, /Manual de convivencia/).click();
  await expect(page.getByRole('heading', { name: /Manual de convivencia/ })).toBeVisible();
  await hardwareBack(page);
  await expect(like).toBeChecked();

  // The home stays open for days, while its publications change on their boards.
  await page.getByRole('tab', { name: /^Noticias/ }).click();
  // The locator includes the ticked state, so it stops matching once the like is taken back. That
  // is why the count is expected to be 0 below.
  const liked = page.getByRole('switch', { name: 'Me gusta', checked: true });
  await liked.click();
  await expect(liked).toHaveCount(0);
  await page.getByRole('tab', { name: 'Inicio' }).click();
  // The like was taken back on the news board, and the home, which was not reloaded, has to show
  // it as well.
  await expect(like).not.toBeChecked();
  const before = school.requests.length;
  // 86,400,000 milliseconds are 24 hours. The clock alone tells the app nothing; the event makes
  // it look at the date, and the new day has to bring a new request for celebrations.
  await page.clock.setFixedTime(Date.now() + 86_400_000);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  const celebrations = asked('/interaction_birth-date_aniversary/');
  await expect.poll(() => school.requests.slice(before).some(celebrations)).toBe(true);

  // By keyboard: the end moves on while what stands above it is drawn.
  await button(page, 'Cargar más').press('Enter');
  await expect
    .poll(() => school.requests.filter(asked(`${HOME}coffeshop/`)).map(({ query }) => query.page))
    .toContain('3');
});

test('an event that is deleted on its own page leaves the timeline', async ({ page, school }) => {
  school.school.settings.home_template = '3';
  await signIn(page, 'rectora');
  const event = button(page, /Semana de la ciencia/);
  await event.click(SPLASH);
  await chooseOption(page, 'Eliminar');
  // No step back is made here: the deletion itself has to return to the home.
  await expect(page.getByRole('tab', { name: 'Inicio' })).toBeVisible();
  await expect(event).toBeHidden();
});

test('the timeline is drawn where the keyboard has led, also after the way back', async ({
  page,
  school,
}) => {
  school.school.settings.home_template = '3';
  await signIn(page);
  const more = button(page, 'Cargar más');
  await expect(more).toBeAttached(SPLASH);
  // The browser tells nothing of a scroll when the screen is hidden in the same moment.
  await page.evaluate(() =>
    addEventListener('scroll', (event) => event.isTrusted && event.stopPropagation(), true),
  );
  // Focusing makes the browser scroll to the button, while the listener above keeps that scroll
  // event from the app. The app therefore has to find out the position in another way.
  await more.focus();
  await expect(more).toBeInViewport();
  // Clicks through the node, since Playwright's own click would first scroll to this button and
  // lose the place that the keyboard has led to.
  await button(page, 'Mi Estado').evaluate((node: HTMLElement) => node.click());
  const home = page.getByRole('tab', { name: 'Inicio' });
  await expect(home).toBeHidden();
  await hardwareBack(page);
  await expect(home).toBeVisible();
  // What follows is drawn there, and the end moves on.
  await expect(more).not.toBeInViewport();
});

test('what fails on the timeline can be asked for again', async ({ page, school, context }) => {
  const { settings } = school.school;
  settings.home_template = '3';
  school.answerNext('GET', `${HOME}news/`, { status: 503, body: {} });
  // Has to come before the sign-in, so that the timers of the page belong to this clock and
  // `runFor` can advance them.
  await page.clock.install();
  await signIn(page);
  await page.clock.runFor(5000);

  await expect(page.getByText('Semana de la ciencia')).toBeVisible(SPLASH);
  await expect(page.getByText('Manual de convivencia actualizado')).toBeHidden();
  // The timeline reports an entry without content there.
  const interactions = asked('/add_interaction/');
  await expect.poll(() => school.requests.some(interactions)).toBe(true);
  // Queued after the timeline has sent its own report, which would otherwise take the failure
  // meant for the click.
  school.answerNext('POST', /add_interaction/, { status: 500, body: {} });
  await button(page, /Hoy es el aniversario de Julián Mora Castaño/).click();
  await closeAlert(page, 'Interacciones');
  await hardwareBack(page);
  await button(page, 'Actualizar').click();
  await expect(page.getByText('Manual de convivencia actualizado')).toBeVisible();

  await context.setOffline(true);
  // Eleven seconds pass on the page's clock without a real wait, and the lost connection must be
  // noticed by then.
  await page.clock.runFor(11_000);
  await expect(page.getByText('Parece que no estás conectado')).toBeVisible();
  await context.setOffline(false);
  // Marks where the reconnection starts, as the album was possibly asked for before.
  const before = school.requests.length;
  await button(page, 'Reconectar').click();
  await expect(page.getByText('Parece que no estás conectado')).toBeHidden();
  await expect.poll(() => school.requests.slice(before).some(asked(`${HOME}album/`))).toBe(true);
});

test('a headquarter can show its newest publications instead', async ({ page, school }) => {
  // Adds a headquarter to the first offer before the sign-in, so that it is in the list to choose
  // from.
  school.school.offers[0]!.headquarters.push(3);
  await signIn(page, 'rectora');
  await button(page, 'Cambiar Sede').click();
  await button(page, 'Sede Campestre').click();
  await expect(page.getByText('Campaña de reciclaje')).toBeVisible();
  const bookmark = page.getByRole('switch', { name: 'Destacar' }).first();
  await bookmark.click();
  await expect(bookmark).toBeChecked();
  // Celebrations belong to the timeline, so this home must not ask for them.
  expect(school.requests.some(asked('/interaction_birth-date_aniversary/'))).toBe(false);

  await button(page, /Bicicleta para niños/).click();
  await expect(page.getByRole('heading', { name: 'Bicicleta para niños' })).toBeVisible();
  const before = school.requests.length;
  // Coming back from a publication has to load the recent ones again.
  await hardwareBack(page);
  await expect.poll(() => school.requests.slice(before).some(asked('/recents/'))).toBe(true);
});
