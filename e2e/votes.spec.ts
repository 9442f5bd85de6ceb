/*
 * Walks through voting in a real page, from the list to the stored ballot, with a school that the
 * test can steer. `answerNext` replaces a coming answer, `holdNext` keeps one back until its
 * `release` is called, and `school.requests` shows what the app has sent. Forced and held answers
 * are set up before the click that asks for them. The cases cover a voter's own ballot, a guest's
 * ballot entered by a rector, and a vote that opens while the list is on the screen.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  closeAlert,
  expect,
  hardwareBack,
  openLastModule,
  openPush,
  signIn,
  test,
} from './app.ts';

const REGISTER = '/es/api/v1/votes/register_vote/';

const candidate = (page: Page, name: string) => page.getByRole('checkbox', { name });
const radio = (page: Page, name: string) => page.getByRole('radio', { name });

/**
 * Waits for a title from the list, since a check for a hidden or absent button would pass at once
 * on a list that is still loading.
 */
async function openVotes(page: Page) {
  await openLastModule(page, /^Trámites/);
  await button(page, 'Votaciones').click();
  await expect(page.getByText('Personero estudiantil')).toBeVisible();
}

/**
 * Only gives consent and presses on. It doesn't wait for the next step, so a caller can also use
 * it where the form is going to refuse.
 */
async function agree(page: Page) {
  await radio(page, 'SI').click();
  await button(page, 'SIGUIENTE').click();
}

test('a mother votes once for the candidate that she has looked for', async ({ page, school }) => {
  // Set on the context and not on the page, so that the popup opened below gets this body too and
  // needs no network.
  await page.context().route(/\.example/, (route) => route.fulfill({ body: 'Una página' }));
  await signIn(page);
  await openVotes(page);
  await expect(button(page, 'Resultados')).toBeHidden();
  await button(page, 'Ir a Votar').first().click();

  await expect(page.getByLabel('Nombre:')).toHaveValue('Laura');
  await expect(page.getByLabel('Nombre:')).not.toBeEditable();
  await expect(page.getByText('Participo de manera libre')).toBeVisible();
  await page.getByRole('link', { name: 'Acepto politíca de privacidad' }).click();
  const policy = page.frameLocator('iframe');
  // The wait has to start before the click, or the popup could open unnoticed.
  const [rights] = await Promise.all([
    page.waitForEvent('popup'),
    policy.getByText('Tus derechos').click(),
  ]);
  await expect(rights).toHaveURL('https://proteccion.example/datos');
  await rights.close();
  await hardwareBack(page);
  await radio(page, 'No').click();
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'Debes aceptar la política de privacidad');
  await agree(page);

  await button(page, 'VOTAR').click();
  await closeAlert(page, 'Debes elegir al menos un candidato');
  // With a maximum of 1, Tomás takes the only place and Valeria is refused. The second click on
  // Tomás unticks him, which frees the place for Marcela below.
  await candidate(page, 'Tomás Ibarra').click();
  await candidate(page, 'Valeria Arango').click();
  await closeAlert(page, 'Puedes escoger máximo 1 candidato(s)');
  await candidate(page, 'Tomás Ibarra').click();

  // The answer to the earlier question comes last.
  const release = school.holdNext('GET', '/es/api/v1/votes/candidates/');
  // This question is the one held back. Both searches overtake it, and it is released once Marcela
  // is ticked, so a late page 2 must not disturb the newer result.
  await button(page, 'Página 2').click();
  // The ampersand has to reach the school encoded. Left bare in a query, it would end the value
  // after "espriella", and the search could find somebody instead of nothing.
  await page.getByPlaceholder('Nombre candidato').fill('espriella & co');
  await expect(page.getByText('No hay contenido disponible')).toBeVisible();
  await expect(button(page, 'Página siguiente')).toBeHidden();
  await page.getByPlaceholder('Nombre candidato').fill('espriella');
  await candidate(page, 'Marcela Quiñones').click();
  release();

  school.answerNext('POST', REGISTER, { status: 400, body: { message: 'Vuelve en un minuto.' } });
  // Listening starts before the vote is sent, because the list may be asked for again before the
  // alert has been closed.
  const renewed = page.waitForRequest(/\/votes\/\?page=1$/);
  await button(page, 'VOTAR').click();
  await closeAlert(page, 'Vuelve en un minuto.');
  // The user can have voted elsewhere, which the list must know.
  await renewed;
  // A refused vote keeps the choice, so she can try again without another search.
  await expect(candidate(page, 'Marcela Quiñones')).toBeChecked();
  // The app can't tell here whether the vote was stored, so its alert leaves that open. The double
  // click also checks that impatience doesn't cast two votes.
  school.answerNext('POST', REGISTER, { lost: true });
  await button(page, 'VOTAR').dblclick();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await button(page, 'VOTAR').click();
  await closeAlert(page, 'El colegio ya tiene tu voto.');

  const sent = school.requests.filter(asked(REGISTER)).map(({ body }) => body);
  // One click, a double click and one more click are four presses, yet two requests are expected.
  // The last press has to learn of the stored vote without posting it again.
  expect(sent).toHaveLength(2);
  expect(sent[1]).toEqual({
    vote: 8300,
    first_name: 'Laura',
    last_name: 'Gómez Duque',
    identification: '1020303811',
    email: 'mama@colegio.example',
    invited: false,
    candidates: [830009],
  });
  await expect(button(page, 'Ir a Votar')).toHaveCount(1);

  // The list never offers a second vote, but a notification can.
  await openPush(page, { route: 'vote', id: 8300 });
  await closeAlert(page, 'Ya participaste en esta votación');
  await expect(button(page, 'Ir a Votar')).toBeVisible();
});

test('a rector registers the vote of a guest, and sees the results', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
  // The status says success but the body is a web page, which has to lead to a retry and not to an
  // empty vote.
  school.answerNext('GET', '/es/api/v1/votes/8301/', { status: 200, body: '<html></html>' });
  await openPush(page, { route: 'vote', id: 8301 });
  await button(page, 'Reintentar').click();
  await button(page, 'SIGUIENTE').click();
  await radio(page, 'Usuario Invitado').click();
  await button(page, 'SIGUIENTE').click();
  await agree(page);
  // Consent alone isn't enough for a guest, whose fields start empty. The e-mail is left out
  // afterwards, and is expected as an empty string in the request.
  await closeAlert(page, 'Debes completar el formulario');
  await page.getByLabel('Nombre:').fill('Inés');
  await page.getByLabel('Apellido:').fill('Lara');
  await page.getByLabel('Identificación:').fill('52000111');
  await button(page, 'SIGUIENTE').click();

  await candidate(page, 'Tomás Ibarra').click();
  await button(page, 'VOTAR').click();
  await closeAlert(page, 'Debes escoger 2 candidato(s)');
  // The tick on the first page must outlive the change of page: 830100 and 830105 go out together
  // and make up the required 2.
  await button(page, 'Página 2').click();
  await candidate(page, 'Antonia Vélez').click();
  // Held so that another vote can open while this one is still being registered. The success
  // message must then appear without closing the newer screen.
  const release = school.holdNext('POST', REGISTER);
  await button(page, 'VOTAR').click();
  await openPush(page, { route: 'vote', id: 8300 });
  const meanwhile = page.getByRole('heading', { name: 'Personero estudiantil' });
  await expect(meanwhile).toBeVisible();
  release();
  await closeAlert(page, 'Tu voto fue registrado');
  // The vote that was opened meanwhile stays.
  await expect(meanwhile).toBeVisible();
  await button(page, 'Volver').click();
  const sent = school.requests.find(asked(REGISTER))!.body;
  expect(sent).toMatchObject({ invited: true, email: '', candidates: [830100, 830105] });

  // Another vote opens over the one that has begun.
  await button(page, 'Ir a Votar').first().click();
  await radio(page, 'Mi Usuario').click();
  // Vote 8301 opens again although a guest's ballot was just registered in it, unlike the mother's
  // 8300, which was closed to her after her own.
  await openPush(page, { route: 'vote', id: 8301 });
  await expect(page.getByRole('heading', { name: 'Consejo de padres' })).toBeVisible();
  // `last()` picks the radio of the upper screen, as the one below may still match. The choice
  // made below must neither show up here nor be lost on the way back.
  await expect(radio(page, 'Mi Usuario').last()).not.toBeChecked();
  await button(page, 'Volver').click();
  await expect(meanwhile).toBeVisible();
  await expect(radio(page, 'Mi Usuario')).toBeChecked();
  await button(page, 'Volver').click();

  await button(page, 'Resultados').first().click();
  await expect(page.getByText('34.17%')).toBeVisible();
  await expect(page.getByText('41 Votos')).toBeVisible();
  school.answerNext('GET', '/es/api/v1/votes/candidates_results/', { status: 500, body: {} });
  await button(page, 'Página siguiente').click();
  await button(page, 'Reintentar').click();
  // Without `exact`, "4.17%" would also match inside "34.17%" from the first page, and the check
  // would prove nothing.
  await expect(page.getByText('4.17%', { exact: true })).toBeVisible();
  await expect(page.getByText('41 Votos')).toBeHidden();
});

test('an election opens for a list that was left in view', async ({ page, school }) => {
  const MINUTE = 60_000;
  // Changed before signing in, so the first list the app loads holds votes that open in 5 minutes.
  for (const vote of school.school.votes)
    vote.vote_available_since = new Date(Date.now() + 5 * MINUTE).toISOString();
  await signIn(page);
  await openVotes(page);
  await expect(button(page, 'Ir a Votar')).toHaveCount(0);
  // Only the page's clock moves, to 10 minutes ahead and so about 5 past the opening. The event
  // then plays the app's return to the foreground, with no reload.
  await page.clock.setFixedTime(Date.now() + 10 * MINUTE);
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(button(page, 'Ir a Votar').first()).toBeVisible();
});
