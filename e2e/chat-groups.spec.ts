/*
 * Tests how chats are begun, diffused, administered and reopened, going through the Spanish pages
 * in a real browser. A test signs in, walks to a form or conversation by the helpers here, and
 * compares what the page shows with the state in `school.school`, which the app's requests change.
 * Where an answer must fail, get lost or come late, `answerNext` or `holdNext` is called before
 * the click that sends the request, because it applies to the next matching one. Screens stay in
 * the page while others lie over them, so several locators are narrowed to what is visible.
 */
import type { Locator, Page } from '@playwright/test';

import {
  button,
  chooseOption,
  closeAlert,
  expect,
  openPush,
  pickPictures,
  sendAnyway,
  signIn,
  test,
} from './app.ts';
import { MESSAGES, openChat, words } from './conversation.ts';

/**
 * Start of the paths given to `answerNext` and `holdNext`; the tests append `groups/` with its
 * closing slash.
 */
const CHATS = '/es/api/v1/chats/';

/**
 * Expects a page that shows the Chats button, so the tests call it right after `signIn`. The
 * pattern is open at its end because the button's name can go on with a count, as in "Chats 2 sin
 * ver".
 */
async function create(page: Page, entry: string) {
  await page.getByRole('button', { name: /^Chats/ }).click();
  await button(page, 'Crear chat').click();
  await button(page, entry).click();
}

/**
 * Without `exact`, Playwright accepts a part of the name in any letter case, so "Coro" would also
 * match a longer name that contains it.
 */
const box = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

/** Chooses in the search for users, which then closes the receivers' window too. */
async function pickUsers(page: Page, ...names: string[]) {
  // A click fails when its locator matches several elements, so `first()` settles it for a name
  // that is listed more than once.
  for (const name of names) await box(page, name).first().click();
  await button(page, 'SIGUIENTE').click();
}

/**
 * Gives back the promise of the click, so a caller has to await it before going on.
 */
const answer = (page: Page, text: string) =>
  page.getByRole('alertdialog').getByRole('button', { name: text }).click();

// Tries the three cases in turn on one form: nobody chosen, somebody with whom a conversation
// exists already, and somebody new. The first two must leave the form usable for the next.
test('a parent begins a chat with one person', async ({ page, school }) => {
  await signIn(page);
  await create(page, 'Crear Chat');
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'Se debe agregar un destinatario');
  await button(page, /^Para:/).click();
  await pickUsers(page, 'Andrés Cárdenas Mejía');
  await button(page, 'Iniciar Conversación').click();
  await closeAlert(page, 'Ya Tienes una conversación con este usuario');

  // The button that read "Para:" now bears the chosen person's name. The second choice has to
  // replace the first, since the chat made below is a single one with Tomás.
  await button(page, 'Andrés Cárdenas Mejía').click();
  await pickUsers(page, 'Tomás Ibarra León');
  await button(page, 'Iniciar Conversación').click();
  await expect(page.getByRole('heading', { name: 'Tomás Ibarra León' })).toBeVisible();
  // A new chat is appended, so `at(-1)` is the one just made. A chat with one person has an empty
  // name, and the heading shows the other person instead.
  expect(school.school.chats.at(-1)).toMatchObject({ single: true, name: '' });
  // The wait starts together with the click, because a response that came before the wait began
  // would be missed.
  const [list] = await Promise.all([
    page.waitForResponse(/\/chats\/groups\/\?page=1$/),
    button(page, 'Volver').click(),
  ]);
  expect((await list.json()).data.results[0]).toMatchObject({ id: school.school.chats.at(-1)!.id });
  await expect(button(page, 'Crear chat')).toBeVisible();
});

test('a chat whose beginning nobody confirmed is found in the list', async ({ page, school }) => {
  await signIn(page);
  await create(page, 'Crear Chat');
  await pickUsers(page, 'Tomás Ibarra León');
  // Not awaited here: the list is asked for only as a consequence of the click below, so awaiting
  // at this point would hang. Registering it early makes sure that the response is not missed.
  const listed = page.waitForResponse(/\/chats\/groups\/\?page=1$/);
  // With `lost` the chat is stored and just its answer fails to arrive, which is why the list can
  // show it afterwards.
  school.answerNext('POST', `${CHATS}groups/`, { lost: true });
  await button(page, 'Iniciar Conversación').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  await listed;
  await button(page, 'Cerrar').click();
  await expect(page.getByRole('button', { name: 'Tomás Ibarra León' })).toBeVisible();
});

test('neither a group nor a diffusion is made again when only its answer was lost', async ({
  page,
  school,
}) => {
  await signIn(page, 'profesor');
  // Fills a form, loses the answer to its first sending and sends it once more. The field is a
  // parameter because a group is recognized by its title and a diffusion by its message.
  const write = async (entry: string, field: Locator, text: string, confirm: string) => {
    await button(page, 'Crear chat').click();
    await button(page, entry).click();
    await button(page, /^Para:/).click();
    await pickUsers(page, 'Laura Gómez Duque', 'Mariana Restrepo Ángel');
    await field.fill(text);
    school.answerNext('POST', `${CHATS}groups/`, { lost: true });
    await button(page, confirm).click();
    await closeAlert(page, 'Puede que ya se haya guardado');
    await button(page, confirm).click();
    // The second attempt brings a question instead of a silent repetition. Declining it must store
    // nothing and leave the text in the form.
    await sendAnyway(page, 'Cancel');
    await expect(field).toHaveValue(text);
  };
  await page.getByRole('button', { name: /^Chats/ }).click();
  await write('Crear Chat Grupal', page.getByLabel('Título'), 'Paseo', 'Crear Grupo');
  expect(school.school.chats.filter(({ name }) => name === 'Paseo')).toHaveLength(1);

  await button(page, 'Cerrar').click();
  const message = page.getByPlaceholder('Escribe un mensaje...');
  await write('Crear Mensaje de Difusión', message, 'Mañana no hay clase.', 'Enviar');
  // A function and not a value, so that each call reads the messages as they are then: 2 after the
  // first sending, 4 after the repeated one.
  const said = () =>
    school.school.chatMessages.filter(({ body }) => body === 'Mañana no hay clase.');
  // One message for each of the two receivers, although the form was confirmed twice.
  expect(said()).toHaveLength(2);
  // The list shows only the last message of each chat.
  for (const one of said())
    school.school.chatMessages.push({ ...one, id: one.id + 100, body: 'Y el lunes sí.' });
  // The question has to come even now that a later message has taken the place of the first
  // sending in the list.
  await button(page, 'Enviar').click();
  await sendAnyway(page, 'OK');
  await closeAlert(page, 'El mensaje fue enviado con éxito');
  // Two from the lost sending and two from this one. The two pushed by hand have another body and
  // do not count.
  expect(said()).toHaveLength(4);
});

test('a rector makes a group and administers it', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await create(page, 'Crear Chat Grupal');
  // The groups are nested: the level opens the grade, the grade opens the class, and the class
  // offers its parents.
  await button(page, 'Bachillerato').click();
  await button(page, 'Séptimo').click();
  await box(page, 'Séptimo A').click();
  await box(page, 'Padres').click();
  const search = page.getByLabel('Buscar otros grupos');
  await search.fill('coro');
  await expect(box(page, 'Ajedrez')).toBeHidden();
  await box(page, 'Coro').click();
  // This search hides Coro, which is already chosen. The choice has to outlive the filter, as the
  // button's label shows after confirming.
  await search.fill('ajedrez');
  await expect(box(page, 'Coro')).toBeHidden();
  await button(page, 'Confirmar').click();
  await answer(page, 'Continuar');
  await expect(button(page, 'Séptimo A/Padres, Coro/teachers')).toBeVisible();

  await button(page, 'Crear Grupo').click();
  await closeAlert(page, 'Se debe agregar un título');
  await page.getByLabel('Título').fill('Feria de la ciencia');
  await pickPictures(page, 'Escoger imagen del grupo', 'feria.png');
  await expect(page.getByLabel('Imagen del grupo')).toBeVisible();
  // Fails the first complete attempt. The second click fills in nothing again, so the form must
  // have kept title, receivers and picture; the image checked below proves the last.
  school.answerNext('POST', `${CHATS}groups/`, { status: 500, body: {} });
  await button(page, 'Crear Grupo').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Crear Grupo').click();
  await closeAlert(page, 'Se creo el nuevo grupo de chat');
  await expect(page.getByRole('heading', { name: 'Feria de la ciencia' })).toBeVisible();
  const group = school.school.chats.at(-1)!;
  expect(group.image).toMatch(/png$/);

  const administer = async (entry: string) => {
    await button(page, 'Más opciones').click();
    await page.getByText(entry, { exact: true }).click();
  };
  await administer('Administrar Grupo');
  await page.getByLabel('Título').fill('Feria de las ciencias');
  await button(page, 'Agregar Destinatarios').click();
  // The receivers open with what the group already has, so the click that follows takes Coro out,
  // while the one on Directivos adds.
  await expect(box(page, 'Coro')).toBeChecked();
  await box(page, 'Coro').click();
  await box(page, 'Directivos').click();
  await button(page, 'Confirmar').click();
  await button(page, 'Actualizar Grupo').click();
  await expect(page.getByRole('heading', { name: 'Feria de las ciencias' })).toBeVisible();

  await administer('Remover Usuarios');
  const remove = async () => {
    await button(page, 'ELIMINAR').click();
    await answer(page, 'Continuar');
  };
  // Clicked without `remove()`, because with nobody selected an alert comes in place of the
  // confirmation that `remove()` would answer.
  await button(page, 'ELIMINAR').click();
  await closeAlert(page, 'Debes seleccionar minimo un usuario');
  const creator = 'Mariana Restrepo Ángel';
  const leaving = 'Laura Gómez Duque';
  await box(page, creator).click();
  await remove();
  await closeAlert(page, 'Ha ocurrido un error');
  // A refused removal keeps the selection. The creator has to be unchecked by hand, or the next
  // attempt would include her again.
  await expect(box(page, creator)).toBeChecked();
  await box(page, creator).click();
  await box(page, leaving).click();
  await remove();
  await closeAlert(page, 'El usuario fue removido con éxito');
  await expect(box(page, leaving)).toBeHidden();
  // There can be more than one "Volver" in the page at this point; the last one is taken.
  await button(page, 'Volver').last().click();

  await administer('Silenciar Usuarios');
  // Taken after the removal, so whoever left is not expected to be silenced. The members are read
  // again after the update, which counts on `school` changing these same objects and not replacing
  // them.
  const [first, ...others] = group.members;
  // Chosen before the remaining members are loaded, so those who come with "Cargar más" have to be
  // included too.
  await box(page, 'Seleccionar Todos').click();
  await button(page, 'Cargar más').click();
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(button(page, 'Cargar más')).toBeHidden();
  await box(page, creator).click();
  await expect(box(page, 'Seleccionar Todos')).not.toBeChecked();
  await button(page, 'SIGUIENTE').click();
  await closeAlert(page, 'Se actualizaron los usuarios silenciados');
  await expect(page.getByRole('heading', { name: 'Feria de las ciencias' })).toBeVisible();
  expect(first?.silenced).toBe(false);
  expect(others.every(({ silenced }) => silenced)).toBe(true);
});

test('a teacher sends pictures to several people at once @whole-browser', async ({
  page,
  school,
  context,
}) => {
  // Granted before anything is recorded, so that no permission prompt stands in the way of the
  // voice note.
  await context.grantPermissions(['microphone']);
  await signIn(page, 'profesor');
  await create(page, 'Crear Mensaje de Difusión');
  await page.getByRole('dialog').getByRole('button', { name: 'Cerrar' }).click();
  const field = page.getByPlaceholder('Escribe un mensaje...');
  // The mouse is pressed and released wherever the pointer is, so it has to be moved onto the
  // button first. Holding records, and the field counts the seconds meanwhile.
  await page.getByRole('button', { name: /nota de voz/ }).hover();
  await page.mouse.down();
  await expect(field).toHaveValue('00:01');
  await page.mouse.up();
  // Letting go tries to send at once, which fails without a receiver. The note must survive that,
  // as the next line checks.
  await closeAlert(page, 'Se debe agregar un destinatario');
  await expect(page.getByText(/^Nota de voz/)).toBeVisible();

  await button(page, 'Agregar destinatario').click();
  await button(page, /^Para:/).click();
  await pickUsers(page, 'Mariana Restrepo Ángel', 'Laura Gómez Duque');
  await button(page, 'Cámara').click();
  await pickPictures(page, 'GALERIA', 'uno.png', 'dos.png');
  await expect(page.getByText('2 archivos')).toBeVisible();
  await field.fill('Así quedó la maqueta');
  await button(page, 'Enviar').click();
  await closeAlert(page, 'El mensaje fue enviado con éxito');
  await expect(button(page, 'Crear chat')).toBeVisible();

  // Two receivers and two pictures make 2 × 2 = 4 messages, each with the same text, spread over
  // two chats.
  const written = school.school.chatMessages.slice(-4);
  expect(written.map(({ body }) => body)).toEqual(Array(4).fill('Así quedó la maqueta'));
  expect(written.every(({ document_name }) => /(png|jpg)$/.test(document_name))).toBe(true);
  expect(new Set(written.map(({ chat }) => chat)).size).toBe(2);
});

test('a conversation is still there when another one was opened over its form', async ({
  page,
  school,
}) => {
  await openChat(page, 'rectora', 'Familias de séptimo A');
  // Leaves three layers: the conversation, its administration form, and another conversation
  // opened by a push. `comeBack` takes off the upper two in the opposite order.
  const visitOther = async () => {
    await chooseOption(page, 'Administrar Grupo');
    await expect(button(page, 'Cerrar')).toBeVisible();
    await openPush(page, { route: 'chats.detail', group_id: school.school.chats[2]!.id });
    await expect(words(page, 'Sí, los puede recoger en la secretaría.')).toBeVisible();
  };
  const comeBack = async () => {
    await button(page, 'Volver').click();
    await button(page, 'Cerrar').click();
  };
  await visitOther();
  // Held after the first visit, so that it catches the messages asked for on the return and not
  // those of the other conversation.
  const release = school.holdNext('GET', MESSAGES);
  await comeBack();
  // Its messages are still on their way when the other one opens again.
  await visitOther();
  await comeBack();
  release();
  await expect(words(page, 'Bienvenidos al grupo de séptimo A.')).toBeVisible();
});

test('a conversation that does not come again keeps what is being written there', async ({
  page,
  school,
}) => {
  await openChat(page, 'rectora', 'Familias de séptimo A');
  // Covered conversations have such a field as well, so the locator keeps to the visible one and
  // follows whichever is on top.
  const field = page.getByPlaceholder('Escribe un mensaje...').filter({ visible: true });
  await field.fill('Mañana salimos a las');
  await chooseOption(page, 'Administrar Grupo');
  await expect(button(page, 'Cerrar')).toBeVisible();
  await openPush(page, { route: 'chats.detail', group_id: school.school.chats[2]!.id });
  await expect(words(page, 'Sí, los puede recoger en la secretaría.')).toBeVisible();
  await button(page, 'Volver').click();
  // Prepared after leaving the other conversation and before closing the form, so the failure
  // meets the reload of the first one.
  school.answerNext('GET', MESSAGES, { status: 500, body: {} });
  await button(page, 'Cerrar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(field).toHaveValue('Mañana salimos a las');
  await button(page, 'Reintentar').filter({ visible: true }).click();
  await expect(words(page, 'Bienvenidos al grupo de séptimo A.')).toBeVisible();
  // Counts zero instead of checking that it is hidden, so no retry button may remain in a covered
  // screen either.
  await expect(button(page, 'Reintentar')).toHaveCount(0);
  await expect(field).toHaveValue('Mañana salimos a las');
});

test('a chat that is open asks about the newest offer, but takes nothing from its author', async ({
  page,
  school,
}) => {
  await signIn(page, 'rectora');
  // The gap in the pattern skips the second offer.
  const [bicycle, , laptop] = school.school.offers;
  const field = page.getByPlaceholder('Escribe un mensaje...').filter({ visible: true });
  const ask = async ({ id, title }: { id: number; title: string }) => {
    await openPush(page, { route: 'workoffers.detail', id, instance: 1 });
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await button(page, 'Enviar mensaje').filter({ visible: true }).click();
  };
  await ask(bicycle!);
  await expect(field).toHaveValue(/Bicicleta/);
  // Nobody has typed yet, so the text about the bicycle may give way to the one about the laptop.
  await ask(laptop!);
  await expect(field).toHaveValue(/Portátil/);
  // The chat's id is read from the latest request for messages. The query holds text, hence
  // `Number(group)` in the push.
  const { group } = school.requests.findLast(({ path }) => path.endsWith('/messages/'))!.query;
  await openPush(page, { route: 'chats.detail', group_id: Number(group) });
  await expect(field).toHaveValue(/Portátil/);
  await field.fill('¿Todavía la vende?');
  await ask(bicycle!);
  // Now the field holds the author's own words, and asking about another offer must not replace
  // them.
  await expect(field).toHaveValue('¿Todavía la vende?');
});

test('a chat that was begun takes the place of its form below what was opened meanwhile', async ({
  page,
  school,
}) => {
  await signIn(page);
  await create(page, 'Crear Chat');
  await pickUsers(page, 'Tomás Ibarra León');
  // Keeps the chat's creation pending, so that another conversation can open over the form before
  // the answer arrives.
  const release = school.holdNext('POST', `${CHATS}groups/`);
  await button(page, 'Iniciar Conversación').click();
  await openPush(page, { route: 'chats.detail', group_id: school.school.chats[0]!.id });
  await expect(words(page, 'Allá estaremos')).toBeVisible();
  // The pattern ends at the slash, which leaves out the list with its `?page=1`. The wait stands
  // first in the array, so it is listening before `release()` runs.
  const [begun] = await Promise.all([page.waitForResponse(/\/chats\/groups\/$/), release()]);
  await begun.finished();
  // The form must be gone from under the open conversation, while that conversation stays on top.
  // "Volver" then uncovers the new chat where the form was.
  await expect(button(page, 'Iniciar Conversación')).toHaveCount(0);
  await expect(words(page, 'Allá estaremos')).toBeVisible();
  await button(page, 'Volver').click();
  await expect(page.getByRole('heading', { name: 'Tomás Ibarra León' })).toBeVisible();
});
