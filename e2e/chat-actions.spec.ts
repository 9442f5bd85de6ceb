/*
 * Tests what can be done with a message and with a whole chat. Actions on a message go through the
 * menu of a long press, those on a chat through the options of the conversation, and many end in
 * an alert that the test closes. Results are read from the page, the clipboard, the log of
 * requests or the messages on the server. What is allowed depends on who signs in: a mother is a
 * member of the group, the rector is its creator.
 */
import type { Locator, Page } from '@playwright/test';

import { asked, button, chooseOption, closeAlert, expect, signIn, test } from './app.ts';

const families = 'Familias de séptimo A';

/**
 * Starts from a fresh sign-in and picks the chat by its full name, as the mother unless another
 * user is given.
 */
async function openChat(page: Page, name: string, username = 'mama') {
  await signIn(page, username);
  await button(page, /^Chats/).click();
  await page.getByText(name, { exact: true }).click();
}

/** The list of the chats, which lies below the conversation, repeats the newest message. */
const bubble = (page: Page, text: string) => page.getByText(text).filter({ visible: true });

/** Chooses from the menu that a long press on a message opens. */
async function choose(page: Page, message: Locator, entry: string) {
  const item = page.getByRole('menuitem', { name: entry, exact: true });
  // The mouse goes down wherever the pointer is, so it has to be moved over the message first.
  await message.hover();
  await page.mouse.down();
  // The button stays down until the menu is there, which avoids guessing how long a long press
  // takes. It is let go before the entry is clicked.
  await expect(item).toBeVisible();
  await page.mouse.up();
  await item.click();
}

/**
 * Exact, since a short answer such as Si could otherwise match part of a longer label.
 */
const answer = (page: Page, text: string) =>
  page.getByRole('alertdialog').getByRole('button', { name: text, exact: true }).click();

test('messages are highlighted, shared, reported and deleted, and show who has read them', async ({
  page,
  context,
  school,
}) => {
  // Reading the clipboard back from the page needs these permissions; they must be given before
  // the first copy.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openChat(page, 'Mariana Restrepo Ángel');
  const own = bubble(page, 'Buenas tardes. ¿Ya están listos');
  const others = bubble(page, 'Sí, los puede recoger');

  await choose(page, own, 'Leído');
  await expect(page.getByRole('heading', { name: 'Mensajes vistos por' })).toBeVisible();
  const readers = page.getByRole('dialog');
  await expect(readers.getByText('Mariana Restrepo Ángel')).toBeVisible();
  await readers.getByRole('button', { name: 'Volver' }).click();

  await choose(page, others, 'Copiar');
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toBe('Sí, los puede recoger en la secretaría.');
  await choose(page, own, 'Compartir');
  await closeAlert(page, 'Enlace copiado');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('/es/chats/shared/');

  await choose(page, others, 'Reportar mensaje');
  await answer(page, 'OK');
  await closeAlert(page, 'Se ha reportado el mensaje');
  expect(school.requests.find(asked('/report_content/'))).toMatchObject({
    query: { user_chat: '101' },
    body: { id_content: expect.any(Number), model: 'chat_message' },
  });

  // Only the other person's message is highlighted, so the filter must hide the own one. All
  // messages are shown again afterwards, because the next step needs the own message.
  await choose(page, others, 'Destacar');
  await expect(page.getByRole('img', { name: 'Destacado' })).toBeVisible();
  await chooseOption(page, 'Mostrar Destacados');
  await expect(own).toBeHidden();
  await chooseOption(page, 'Mostrar Todos los mensajes');

  // Deleting comes last, as the steps above still use this message. The other one must remain.
  await choose(page, own, 'Eliminar');
  await expect(own).toBeHidden();
  await expect(others).toBeVisible();
});

test('a message is sent on to a user and to a group', async ({ page, school }) => {
  await openChat(page, families);
  await choose(page, bubble(page, 'Listo, allá nos vemos.'), 'Reenviar');
  // Sending with nobody chosen is refused, and the page stays open for the choice.
  await button(page, 'REENVIAR').click();
  await closeAlert(page, 'Para continuar debes seleccionar al menos un usuario.');
  await page.getByLabel('Buscar destinatarios').fill('carolina');
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await page.getByRole('checkbox', { name: 'Carolina Ibarra León' }).click();
  // A new search replaces the rows on screen but not the selection: Carolina is no longer listed
  // and still counts, which makes two.
  await page.getByLabel('Buscar destinatarios').fill('comité');
  await page.getByRole('checkbox', { name: 'Comité de padres' }).click();
  await expect(page.getByText('Seleccionados(2)')).toBeVisible();
  await button(page, 'REENVIAR').click();
  await closeAlert(page, 'El mensaje fue enviado con éxito');
  await expect(page.getByLabel('Buscar destinatarios')).toBeHidden();

  const names = ({ id }: { id: number }) =>
    school.school.chatMessages.filter(({ chat, body }) => chat === id && /allá nos/.test(body));
  // The text is now in three chats, the one it came from and the two it was sent on to. A fourth
  // entry would mean a receiver nobody chose.
  expect(school.school.chats.filter((chat) => names(chat).length).map(({ name }) => name)).toEqual([
    families,
    'Comité de padres',
    '',
  ]);
});

test('a member sees who is in a group, mutes it and leaves it', async ({ page, school }) => {
  await openChat(page, families);
  // The header's name only begins with that of the group, hence the pattern.
  await button(page, new RegExp(`^${families}`)).click();
  await expect(page.getByText('Administrador')).toHaveCount(1);
  await page.getByRole('tab', { name: 'Reconocimientos' }).nth(1).click();
  await expect(button(page, 'Innovación')).toBeVisible();
  await button(page, 'Cargar más').click();
  const people = page.getByRole('dialog', { name: 'Participantes' });
  await expect(people.getByText('Gloria Henao Cruz')).toBeVisible();
  await expect(people.getByText('Laura Gómez Duque')).toBeHidden();
  await page.getByRole('button', { name: 'Volver' }).last().click();

  await chooseOption(page, 'Activar Grupo/Silenciar Grupo');
  await expect(page.getByText('Mis Chats')).toBeVisible();
  // Muting leads back to the list of chats and must send one request, so the chat is opened again
  // for the rest.
  expect(school.requests.filter(asked('/silenced/'))).toHaveLength(1);
  await page.getByText(families).click();

  // After the error the member is still in the conversation and can try again; only the second
  // attempt leads back to the list.
  school.answerNext('POST', /leave_group/, { status: 500, body: {} });
  await chooseOption(page, 'Abandonar Grupo');
  await closeAlert(page, 'Error al salirse del grupo');
  await chooseOption(page, 'Abandonar Grupo');
  await closeAlert(page, 'Ya has abandonado el grupo y ahora lo puedes eliminar');
  await expect(page.getByText('Mis Chats')).toBeVisible();
});

test('the creator of a group administers it and deletes it for everybody', async ({
  page,
  school,
}) => {
  await openChat(page, families, 'rectora');
  // What the conversation asks and tells as it opens comes before the group goes.
  await expect
    .poll(() => school.requests.map(({ path, body }) => path + JSON.stringify(body)))
    .toEqual(
      expect.arrayContaining([
        expect.stringContaining('/chats/users/'),
        expect.stringMatching(/"VIEWED".*"messagechat"/),
      ]),
    );
  await button(page, 'Más opciones').click();
  // The texts are compared as a complete list, so an entry too many, one missing or another order
  // fails the test.
  await expect(page.getByRole('menuitem')).toHaveText([
    'Administrar Grupo',
    'Remover Usuarios',
    'Silenciar Usuarios',
    'Eliminar grupo',
    'Mostrar Destacados',
    'Activar Grupo/Silenciar Grupo',
    'Reportar usuario',
  ]);
  await page.getByRole('menuitem', { name: 'Eliminar grupo' }).click();
  // Deleting asks first, and only the confirmation removes the group, which must then be gone from
  // the list of chats too.
  await answer(page, 'Si');
  await closeAlert(page, 'El grupo fue eliminado');
  await expect(page.getByText('Mis Chats')).toBeVisible();
  await expect(page.getByText(families)).toBeHidden();
});
