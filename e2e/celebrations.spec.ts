/*
 * Walks through the birthdays and anniversaries of the school as a parent: the overview, the page
 * of one person with likes and comments, and the lists of other months. The pages are reached by
 * menu or by push notification, and the way back is checked as well as the way in. Liking and
 * commenting are two-step affairs, a post to the timeline and then a notice to the person
 * concerned, so the tests also watch that a notice goes out only for what succeeded.
 */
import type { Page } from '@playwright/test';

import { day } from '../school-server/tools/days.ts';

import { asked, button, closeAlert, expect, hardwareBack, openPush, signIn, test } from './app.ts';

const TIMELINE = '/es/api/v1/timeline/';
const CAMILO = 109;

async function openCelebrations(page: Page) {
  await button(page, 'Vida escolar').click();
  await button(page, 'Cumpleaños').click();
}

test('a parent wishes a teacher a happy birthday', async ({ page, school }) => {
  // A function and not a value, as the log of requests grows; the polls below call it until the
  // notice has been sent.
  const notices = () =>
    school.requests.filter(asked(`/notifications/${CAMILO}/`)).map(({ body }) => body);
  await signIn(page);
  await openCelebrations(page);
  const camilo = button(page, /^Camilo Ortiz Vélez déjale un mensaje/);
  await expect(camilo).toBeVisible();
  await expect(page.getByText('Tomás Ibarra León')).toBeHidden();
  await camilo.click();
  await expect(page.getByText('Hoy es su cumpleaños')).toBeVisible();

  const heart = page.getByRole('switch', { name: 'Me gusta' });
  school.answerNext('POST', `${TIMELINE}birth_date_like/`, { status: 500, body: {} });
  await heart.click();
  await closeAlert(page, 'Ha ocurrido un error');
  // A like that could not be saved must not stay lit.
  await expect(heart).not.toBeChecked();
  await heart.click();
  await expect(heart).toBeChecked();
  // The list has to hold exactly one notice, so the like that failed sent none. Polling is needed
  // because the notice can follow after the heart has changed.
  await expect.poll(notices).toEqual([{ modelslug: 'birth_date_current_like' }]);
  await heart.click();
  await expect(heart).not.toBeChecked();

  const field = page.getByPlaceholder('Agregar un Comentario');
  await field.fill('¡Feliz día!');
  school.answerNext('POST', `${TIMELINE}birth_date_comment/`, { status: 500, body: {} });
  await button(page, 'Publicar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // The text survives the error and can be sent again as it is; only success empties the field,
  // which keeps the focus.
  await expect(field).toHaveValue('¡Feliz día!');
  await button(page, 'Publicar').click();
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();
  await expect(page.getByText('¡Feliz día!')).toBeVisible();
  await button(page, 'Responder').nth(1).click();
  const sheet = page.getByRole('dialog', { name: 'Responder' });
  // The search stays within the sheet, because the page below has a field with the same
  // placeholder.
  await sheet.getByPlaceholder('Agregar un Comentario').fill('Eso mismo');
  await sheet.getByRole('button', { name: 'Publicar' }).click();
  await expect(page.getByText('Eso mismo')).toBeVisible();
  await expect
    .poll(() => notices().slice(1))
    .toEqual([
      { modelslug: 'birth_date_comment' },
      { modelslug: 'birth_date_comment_response', pk_user: 108 },
    ]);

  await button(page, /y 1 personas más/).click();
  await expect(page.getByText('Abuela de Samuel')).toBeVisible();
  await button(page, 'Volver').last().click();
  await expect(page.getByText('Eso mismo')).toBeVisible();
  await hardwareBack(page);
  await button(page, 'Volver al Inicio').click();
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
});

test('a parent looks who celebrates in these months', async ({ page, school }) => {
  const { profile } = school.school.accounts.find((one) => one.profile.username === 'mama')!;
  // The first four characters, the year, are replaced: 2025-03-14 would become 2019-03-14. The
  // mother thus has her own anniversary today, and it is set before she signs in so that the app
  // reads it.
  profile.date_admission = `2019${day().slice(4)}`;
  await signIn(page);
  school.answerNext('GET', `${TIMELINE}user_birth_date_now/`, { status: 503, body: {} });
  await openCelebrations(page);
  await expect(button(page, 'Hoy es tu Aniversario, Ver mensajes')).toBeVisible();
  await button(page, 'Reintentar').click();
  await button(page, 'Hoy es el cumpleaños de').click();

  // The pattern wants exactly three words before the invitation, so it counts only people with
  // such a name.
  const today = button(page, /^\S+ \S+ \S+ déjale un mensaje/);
  await expect(today).toHaveCount(2);
  await button(page, 'Ver más').first().click();
  await expect(today).toHaveCount(3);
  await button(page, 'Ver otros meses').click();
  const months = () =>
    new Set(
      school.requests
        .map(({ path }) => path)
        .filter((path) => /user_birth_date_(?!now)/.test(path)),
    );
  await expect.poll(() => months().size).toBe(4);
  await hardwareBack(page);

  await button(page, 'Hoy es el Aniversario de').click();
  await expect(page.getByRole('heading', { name: 'Aniversarios que ya pasaron' })).toBeVisible();
  await button(page, 'Ver mensajes de tu aniversario').click();
  await expect(page.getByRole('heading', { name: 'Mi aniversario' })).toBeVisible();
});

test('another notification shows the other person, and leads back to the celebrations', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openPush(page, { route: 'aniversary_comment', id: 112 });
  await expect(page.getByText('Hoy es su aniversario #5')).toBeVisible();
  // This text is not sent. It is there to show below that a draft for one person does not turn up
  // on the page of the next.
  await page.getByPlaceholder('Agregar un Comentario').fill('Gracias, Julián');
  // Set before the push arrives, so that the first load of Camilo's page is the one that fails.
  school.answerNext('GET', `${TIMELINE}aniversary_like/${CAMILO}/`, { status: 503, body: {} });
  await openPush(page, { route: 'aniversary_like_month', id: CAMILO });
  await button(page, 'Reintentar').click();
  await expect(page.getByRole('heading', { name: 'Camilo Ortiz Vélez' })).toBeVisible();
  await expect(page.getByText('Julián Mora Castaño')).toBeHidden();
  await expect(page.getByPlaceholder('Agregar un Comentario')).toHaveValue('');
  await button(page, 'Volver').click();
  await expect(button(page, 'Volver al Inicio')).toBeVisible();
  // A push without an id names nobody, so the celebrations themselves stay on screen.
  await openPush(page, { route: 'birth_date_comment' });
  await expect(button(page, 'Volver al Inicio')).toBeVisible();
});

test('a menu can lead to the birthdays of the month', async ({ page, school }) => {
  const { sub_menus } = school.school.menus.find(({ title }) => title === 'Vida escolar')!;
  // The entry goes into the server's own menu, and before signing in, so that the app finds it
  // there.
  sub_menus.push({ route: 'AnniversaryMonth', title: 'Cumpleaños del mes' });
  await signIn(page);
  await button(page, 'Vida escolar').click();
  await button(page, 'Cumpleaños del mes').click();
  const passed = button(page, /déjale un mensaje/);
  await expect(passed).toHaveCount(3);
  // By keyboard: the list above can still arrive and move the button away.
  await button(page, 'Ver más').last().press('Enter');
  await expect(passed).toHaveCount(4);
  await button(page, /Beatriz Núñez Toro déjale un mensaje/).click();
  await expect(page.getByText('Este mes cumplió años')).toBeVisible();
  await button(page, 'Volver').last().click();
  // Four rows and not three: the list keeps what was loaded when one returns from a person.
  await expect(passed).toHaveCount(4);
});
