/*
 * Searches, filters and contacts people in the directory while a simulated school answers, and
 * checks how the screens bear failed and late answers. openDirectory signs in and presses the
 * entry without waiting for the list, so a test can have the first load refused and must itself
 * wait for what it needs. Answers are refused or held before the step that asks for them, and the
 * recorded queries show what the app searched for.
 */
import type { Page } from '@playwright/test';

import { asked, button, closeAlert, expect, openPush, signIn, test } from './app.ts';

const PEOPLE = '/es/api/v1/directory/';

async function openDirectory(page: Page, username: string) {
  await signIn(page, username);
  await button(page, 'Directorio').click();
}

test('a rector finds people by name, by area and by role', async ({ page, school }) => {
  school.answerNext('GET', PEOPLE, { status: 500, body: {} });
  await openDirectory(page, 'rectora');
  await closeAlert(page, 'Error al cargar Directorio');
  await button(page, 'Reintentar').click();
  // The lookahead drops the action buttons of a person: a name with 'Escribir' in it is rejected
  // even when a role word such as 'Mamá' follows.
  const people = button(page, /^(?!.*(Llamar|Escribir|Agendar)).*(Estudiante de|Prof|Mamá|Papá)/);
  await expect(people).toHaveCount(8);
  await button(page, 'Cargar más').click();
  await expect(people).not.toHaveCount(8);

  const search = page.getByLabel('Buscar personas');
  // Letter by letter, and faster than the search begins.
  await search.evaluate((field: HTMLElement) => {
    field.focus();
    for (const letter of 'nuñez') document.execCommand('insertText', false, letter);
  });
  await expect(people).toHaveText([/Beatriz Núñez Toro/]);
  const names = school.requests.filter(asked(PEOPLE)).map(({ query }) => query.name);
  // Five letters in one go must give one search with the whole word; filter(Boolean) leaves out
  // the loads with an empty name.
  expect(names.filter(Boolean)).toEqual(['nuñez']);
  await search.fill('nadie');
  await expect(page.getByText('No hubo resultados')).toBeVisible();
  await search.fill('');

  await button(page, 'Filtrar').click();
  await button(page, 'Áreas').click();
  await page.getByRole('checkbox', { name: 'Atletismo' }).click();
  // What is ticked stays so while other areas are searched.
  const areas = page.getByLabel('Buscar áreas');
  await areas.fill('ninguna');
  await expect(page.getByRole('checkbox', { name: 'Atletismo' })).toBeHidden();
  await areas.fill('aj');
  await page.getByRole('checkbox', { name: 'Ajedrez' }).click();
  await button(page, 'Roles').click();
  await page.getByRole('checkbox', { name: 'Estudiantes' }).click();
  // Both areas are sent, joined as '51,52', though the areas were searched anew between the two
  // ticks; the emptied name goes along as ''.
  await expect
    .poll(() => school.requests.filter(asked(PEOPLE)).map(({ query }) => query))
    .toContainEqual({ page: '1', name: '', group_free_id: '51,52', roles_id: '64' });
});

test('everybody reaches people as far as the school lets them', async ({ page, school }) => {
  const { profile } = school.school.accounts.find((one) => one.profile.username === 'mama')!;
  // Set before the sign-in, so that the profile the app is given already carries it.
  profile.user_permissions = [{ codename: 'hide_phone_directory' }];
  await openDirectory(page, 'mama');
  await expect(button(page, /^Escribir a/).first()).toBeVisible();
  // A count of zero holds on an empty page too, so it follows the check that a person's button is
  // there.
  await expect(button(page, /^Llamar a/)).toHaveCount(0);
  await expect(button(page, 'Roles')).toHaveCount(0);

  await button(page, 'Escribir a Mariana Restrepo Ángel').click();
  await expect(page.getByText('Sí, los puede recoger en la secretaría.')).toBeVisible();
  await button(page, 'Volver').last().click();

  // Whoever has gone on is not called back by a late answer.
  const chat = /chats\/getChat\/$/;
  const release = school.holdNext('POST', chat);
  const answered = page.waitForResponse(chat);
  await button(page, 'Escribir a Mariana Restrepo Ángel').click();
  await page.getByRole('tab', { name: /^Perfil/ }).click();
  await expect(button(page, 'Editar Perfil')).toBeVisible();
  release();
  await answered;
  await button(page, 'Editar Perfil').click();
  await expect(page.getByRole('heading', { name: 'Editar perfil' })).toBeVisible();
});

test('a list that fails behind a person says nothing over him', async ({ page, school }) => {
  await openDirectory(page, 'rectora');
  const more = button(page, 'Cargar más');
  await expect(more).toBeVisible();
  // Listening starts before the notification and is awaited only after it, so the refusal cannot
  // slip by unheard.
  const failing = page.waitForResponse((answer) => answer.status() === 500);
  school.answerNext('GET', PEOPLE, { status: 500, body: {} });
  await openPush(page, { route: 'directory.detail', id: 102 });
  await (await failing).finished();
  await expect(page.getByText('profesor@colegio.example')).toBeVisible();
  // An alert would lie over it by now, and take this press.
  await button(page, 'Volver').last().click();
  await expect(button(page, 'Reintentar')).toBeVisible();
});
