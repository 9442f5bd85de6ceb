/*
 * Follows bookmarks from the places where they are set to the list of favorites, and checks that
 * this list stays true when entries are removed, changed or loaded page by page. Some tests set
 * bookmarks by clicking, others write them straight into the interactions the server keeps before
 * signing in. The last test opens an event from an announcement on top of the list and answers it
 * there.
 */
import { samplePopups } from '../school-server/features/popups/seed.ts';
import { idOf } from '../school-server/people/people.ts';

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

const FAVORITES = '/es/api/v1/social/favorites/';

test('a user finds again what she saved, and lets it go', async ({ page, school }) => {
  await signIn(page);
  await button(page, /^Noticias/)
    .first()
    .click();
  await page.getByRole('switch', { name: 'Destacar' }).first().click();
  await expect(page.getByRole('switch', { name: 'Destacar' }).first()).toBeChecked();
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await button(page, /^Circulares/)
    .first()
    .click();
  await page.getByRole('switch', { name: 'Destacar' }).first().click();
  await expect(page.getByRole('switch', { name: 'Destacar' }).first()).toBeChecked();

  await page.getByRole('tab', { name: 'Inicio' }).click();
  await button(page, 'Vida escolar').click();
  await button(page, 'Favoritos').click();
  await button(page, /Manual de convivencia/).click();
  await expect(page.getByRole('heading', { name: /Manual de convivencia/ })).toBeVisible();
  // Its view goes the way of the bookmarks.
  await expect
    .poll(() => school.requests.some(({ body }) => JSON.stringify(body ?? '').includes('"VIEWED"')))
    .toBe(true);
  await hardwareBack(page);
  const bookmarks = page.getByRole('switch', { name: 'Destacar' });
  // One bookmark was set among the news and one among the circulars, and both meet in this list.
  await expect(bookmarks).toHaveCount(2);

  school.answerNext('POST', '/es/api/v1/social/', { status: 500, body: {} });
  await bookmarks.first().click();
  await closeAlert(page, 'Favoritos');
  // The failed removal has to put the switch back; only the second click really takes the bookmark
  // away.
  await expect(bookmarks.first()).toBeChecked();
  await bookmarks.first().click();
  await expect(bookmarks.first()).not.toBeChecked();

  school.answerNext('GET', FAVORITES, { status: 503, body: {} });
  await button(page, 'Actualizar').click();
  await closeAlert(page, 'Favoritos');
  // What lost its bookmark stays in the list until that is loaded anew. The failed refresh
  // therefore leaves both entries, and the retry leaves one.
  await expect(bookmarks).toHaveCount(2);
  await button(page, 'Reintentar').click();
  await expect(bookmarks).toHaveCount(1);
});

test('what was changed from the favorites stands there as it is now', async ({ page, school }) => {
  const me = idOf(school.school.accounts, 'rectora');
  // Both the note and the circular are her own, and each is changed below.
  const note = school.school.notes.find(({ created_by }) => created_by === me)!;
  const circular = school.school.mailshots.find(({ created_by }) => created_by === me)!;
  // Circulars are filed under 'note' like the notes, so one form of the key serves both.
  for (const { id } of [note, circular])
    school.school.interactions.add(`${me} HIGHLIGHTED note ${id}`);
  await signIn(page, 'rectora');
  await button(page, 'Vida escolar').click();
  await button(page, 'Favoritos').click();
  for (const [title, changed] of [
    [note.title, 'Nota cambiada'],
    [circular.title, 'Circular cambiada'],
  ] as const) {
    // The title becomes a pattern as it stands, so it must not contain characters with a meaning
    // in regular expressions. Only its beginning is tied down, since the name of the button may go
    // on after it.
    await button(page, new RegExp(`^${title}`)).click();
    await chooseOption(page, 'Modificar');
    await page.getByLabel('Agrega un título').fill(changed);
    await button(page, 'Hecho').click();
    await closeAlert(page, 'modificado correctamente');
    // The new title has to show without a refresh of the list.
    await expect(button(page, new RegExp(`^${changed}`))).toBeVisible();
  }
});

test('what lost its bookmark leaves no gap before the next page', async ({ page, school }) => {
  const me = idOf(school.school.accounts, 'mama');
  // Every news item is bookmarked, so that the list is longer than one page.
  for (const { id } of school.school.news) {
    school.school.interactions.add(`${me} HIGHLIGHTED news ${id}`);
  }
  await signIn(page);
  await button(page, 'Vida escolar').click();
  await button(page, 'Favoritos').click();
  const bookmark = page.getByRole('switch', { name: 'Destacar' }).first();
  await bookmark.click();
  await expect(bookmark).not.toBeChecked();
  await button(page, 'Cargar más').click();
  const pages = () => school.requests.filter(asked(FAVORITES)).map(({ query }) => query.page);
  // Once an entry is gone, those after it move up by one, and the first of page 2 becomes the last
  // of page 1. Asking only for page 2 would skip it, so page 1 is loaded again before it.
  await expect.poll(pages).toEqual(['1', '1', '2']);
});

test('an announcement opens an event among the favorites', async ({ page, school }) => {
  const event = school.school.events.find(({ title }) => title === 'Entrega de boletines')!;
  school.school.popups.push({
    ...samplePopups()[1]!,
    title: 'No te lo pierdas',
    button: 1,
    // Its view can be counted before the school says whether it may be shown.
    impact: 2,
    extra_parameters: { route: 'events.detail', id: event.id },
    show: { route: 'Favorites' },
  });
  // Lets the announcement open without delay and leaves it standing long enough for the steps that
  // follow.
  school.school.settings.time_popups = { to_open: 0, to_close: 60 };
  // The home asks for the announcements a moment after it has opened.
  const announcements = page.waitForResponse(/popups\/list/);
  await signIn(page);
  // The response is there as soon as its headers are; finished() also waits for the body, so the
  // list of announcements has arrived before the test moves on.
  await (await announcements).finished();
  await button(page, 'Vida escolar').click();
  await button(page, 'Favoritos').click();
  await page.getByRole('dialog').getByRole('button').last().click();

  await button(page, 'Asistir').click();
  await expect(button(page, 'Asistiré')).toBeVisible();
  // The button has changed its label, and the server must have been told the same.
  expect(school.requests.findLast(asked('/guest/'))?.body).toEqual({ status: true });

  const comment = page.getByPlaceholder('Añade un comentario');
  await comment.fill('Allá estaremos.');
  school.answerNext('POST', /\/comment\/$/, { status: 500, body: {} });
  await button(page, 'Enviar').click();
  await closeAlert(page, 'Eventos');
  // Sent again without typing, so the text has to survive the failure; the field is empty only
  // after the success.
  await button(page, 'Enviar').click();
  await expect(page.getByText('Laura Gómez Duque: Allá estaremos.')).toBeVisible();
  await expect(comment).toHaveValue('');

  school.answerNext('PUT', /\/guest\/$/, { lost: true });
  await button(page, 'Asistiré').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  school.answerNext('PUT', /\/guest\/$/, { status: 500, body: {} });
  await button(page, 'Asistiré').click();
  await closeAlert(page, 'Eventos');
  // The pattern fits 'Asistir' as well as 'Asistiré', so neither of the two may be left.
  await expect(button(page, /^Asistir/)).toBeHidden();
  await hardwareBack(page);
  // The event was only opened from here and never bookmarked, so going back leads to favorites
  // that are still empty.
  await expect(page.getByText('No hay contenido disponible')).toBeVisible();
});
