/*
 * Covers two modules that lead out of the app: the school's links and its places. The rector's
 * test follows one link from creation to deletion, with a failure planned before each kind of
 * write except the change. The mother's tests read, search and open entries, and stub the outside
 * pages so that no real site is needed. Requests recorded by the school show what was saved or
 * shared, and how often.
 */
import type { Page } from '@playwright/test';

import {
  asked,
  button,
  chooseOption,
  closeAlert,
  expect,
  openLastModule,
  signIn,
  test,
} from './app.ts';

/**
 * Matched exactly for listing and creating. Deleting goes to a longer path, hence the pattern used
 * there.
 */
const LINKS = '/es/api/v1/headquarters/1/links/';

const link = (page: Page, name: string) => page.getByRole('link', { name });

/**
 * Waits for a known link, so a later check that something is hidden cannot pass merely because the
 * list has not loaded.
 */
async function openLinks(page: Page) {
  await openLastModule(page, /^Enlaces/);
  await expect(link(page, 'Biblioteca digital')).toBeVisible();
}

/** Opens the form for a link, which asks for the name that the school gives to links. */
const openForm = (page: Page, open: () => Promise<void>) =>
  Promise.all([page.waitForResponse(/key_module=Links/), open()]);

test('a rector adds a link, changes it and deletes it', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openLinks(page);
  // The form asks the school for the module's name as it opens. Waiting for that answer keeps it
  // from arriving in the middle of the typing that follows.
  await openForm(page, () => button(page, 'Crear enlace').click());
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Nombre es requerido');
  await page.getByLabel('Nombre').fill('Becas');
  await button(page, 'Hecho').click();
  // A name without a link is not enough either: the form answers with an alert and sends nothing,
  // as the count of POSTs further down confirms.
  await closeAlert(page, 'Nuevo enlace');
  await page.getByLabel('Enlace', { exact: true }).fill('becas.example/2027');

  await button(page, '¿Deseas filtrar el contenido?').click();
  await expect(page.getByText('Grupos Academicos:')).toBeHidden();
  await page.getByRole('checkbox', { name: 'Directivos' }).click();
  await page.getByRole('checkbox', { name: 'Ruta 4 Norte' }).click();
  // Once a route is ticked, the last "Padres" is the one that belongs to it. That is why the saved
  // route 41 has `parents: true` and the other two roles false.
  await page.getByRole('checkbox', { name: 'Padres' }).last().click();

  school.answerNext('POST', LINKS, { status: 500, body: {} });
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // A double click must save once. With the failed attempt before it that makes two POSTs, and a
  // third would mean a duplicate link.
  await button(page, 'Hecho').dblclick();
  await closeAlert(page, 'Nuevo enlace creado correctamente');
  const saved = school.requests.filter(({ method, path }) => method === 'POST' && path === LINKS);
  expect(saved).toHaveLength(2);
  // The audience travels as JSON inside strings, so routes and groups are compared as text, key
  // order included.
  expect(saved[1]!.body).toMatchObject({
    receivers: [],
    name: 'Becas',
    link: 'becas.example/2027',
    description: '',
    routes_transport: JSON.stringify({
      routes: [{ id: 41, students: false, parents: true, collaborator: false }],
    }),
    groups_free_asociation: '{"groups_free_asociation":[]}',
    globals: expect.stringContaining('"name":"Directivos"'),
  });

  await expect(link(page, 'Becas')).toBeVisible();
  // Opening the form again shows the stored link, which proves that it was read back and not just
  // listed.
  await openForm(page, () => chooseOption(page, 'Modificar'));
  await expect(page.getByLabel('Enlace', { exact: true })).toHaveValue('becas.example/2027');
  await page.getByLabel('Nombre').fill('Becas y créditos');
  await button(page, 'Hecho').click();
  await closeAlert(page, 'Enlace modificado correctamente');
  await expect(link(page, 'Becas y créditos')).toBeVisible();

  // After a refused deletion the link has to stay, since the same menu entry is used on it again.
  school.answerNext('DELETE', /links/, { status: 403, body: {} });
  await chooseOption(page, 'Eliminar');
  await closeAlert(page, 'Ha ocurrido un error');
  await chooseOption(page, 'Eliminar');
  // Names match by substring, so "Becas" also covers the changed name "Becas y créditos".
  await expect(link(page, 'Becas')).toBeHidden();
  await expect(link(page, 'Biblioteca digital')).toBeVisible();
});

test('a mother finds a link, reads it in the app and opens another outside', async ({
  page,
  school,
}) => {
  // Set on the context and not on the page, so that it also answers for popups the app opens.
  await page
    .context()
    .route(/\.example/, (route) =>
      route.fulfill({ contentType: 'text/html; charset=utf-8', body: 'Una página' }),
    );
  const library = school.school.links.find(({ name }) => name === 'Biblioteca digital')!;
  // Changed before sign-in so that the list loads with it. An address without a host cannot be
  // shown, and the reader has to offer a retry under the link's name.
  library.link = 'https://';
  await signIn(page);
  await openLinks(page);
  await expect(button(page, 'Crear enlace')).toBeHidden();
  await expect(button(page, 'Más opciones')).toBeHidden();

  // The answer to the earlier text comes last.
  await button(page, 'Buscar').click();
  // The first search is held open with an empty result. If it were taken when it comes late,
  // "Cuentos en voz alta" would vanish and the click after `release()` would fail.
  const release = school.holdNext('GET', LINKS, { status: 200, body: { data: { results: [] } } });
  const search = page.getByPlaceholder('Buscar...');
  await search.fill('uniformes');
  // The first search must have reached the school before the text changes, or the held answer
  // would go to a later one.
  await expect.poll(() => school.requests.some(({ query }) => query.search_text)).toBe(true);
  // Left unencoded, the ampersand would end the parameter after "cuentos " and could find the
  // story. The empty list shows that the whole text was searched.
  await search.fill('cuentos & más');
  await expect(page.getByText('No hay contenido disponible')).toBeVisible();
  await search.fill('cuentos');
  await expect(link(page, 'Biblioteca digital')).toBeHidden();
  await expect(link(page, 'Cuentos en voz alta')).toBeVisible();
  release();
  await link(page, 'Cuentos en voz alta').click();
  await expect(page.frameLocator('iframe').getByText('Una página')).toBeVisible();
  await button(page, 'Volver').click();

  await button(page, 'Cerrar búsqueda').click();
  await link(page, library.name).click();
  await expect(button(page, 'Reintentar')).toBeVisible();
  await expect(page.getByRole('heading', { name: library.name })).toBeVisible();
  await button(page, 'Volver').click();
  const [outside] = await Promise.all([
    page.waitForEvent('popup'),
    link(page, 'Plataforma de matemáticas').click(),
  ]);
  await expect(outside).toHaveURL('https://numeros.example');
  await outside.close();

  // A 200 answer that holds HTML instead of data counts as a failure, and the links already listed
  // stay on screen.
  school.answerNext('GET', LINKS, { status: 200, body: '<html></html>' });
  await button(page, 'Actualizar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(link(page, 'Biblioteca digital')).toBeVisible();
});

test('a mother finds a place, shares it and writes to whoever is there', async ({
  page,
  school,
}) => {
  await page
    .context()
    .route(/mapas\.example/, (route) =>
      route.fulfill({ contentType: 'text/html; charset=utf-8', body: 'Un mapa' }),
    );
  await signIn(page);
  await openLastModule(page, /^Vida escolar/);
  // The first load of the places fails, so the list appears through the retry button.
  school.answerNext('GET', /location/, { status: 500, body: {} });
  await button(page, 'Ubicación').click();
  await button(page, 'Reintentar').click();
  await expect(link(page, 'Sede Norte Bachillerato')).toBeVisible();
  await expect(button(page, 'Cargar más')).toBeVisible();

  await button(page, 'Buscar').click();
  await page.getByPlaceholder('Buscar...').fill('coliseo');
  await expect(link(page, 'Sede Norte Bachillerato')).toBeHidden();
  // The popup is awaited from before the click, because it may open at once.
  const [map] = await Promise.all([page.waitForEvent('popup'), link(page, 'Coliseo').click()]);
  const address = 'Carrera 12 # 98-62, bloque C, entrada por el parqueadero de visitantes, Bogotá';
  // The address contains "#", which would begin the fragment if it were not encoded. The query
  // would then read "Carrera 12 " and the rest would be lost.
  expect(new URL(map.url()).searchParams.get('query')).toBe(address);
  // A page behind another one draws late.
  await map.close();

  await button(page, 'Compartir').click();
  await button(page, 'Compartir en APP').click();
  await page.getByText('Agregar destinatario').click();
  const receiver = page.getByRole('checkbox', { name: /Andrés Cárdenas/ });
  await receiver.click();
  await expect(receiver).toBeChecked();
  await button(page, 'SIGUIENTE').click();
  // The ticked receiver has to leave the screen before confirming, which shows that the step of
  // choosing is over.
  await expect(receiver).toBeHidden();
  await button(page, 'Confirmar').click();
  await closeAlert(page, 'La Ubicación fue compartida');
  expect(school.requests.some(asked('/location/share/'))).toBe(true);

  await button(page, 'Enviar Mensaje').click();
  await page.getByPlaceholder('Escribe').fill('¿Está abierto el sábado?');
  await button(page, 'Enviar').click();
  // Writing to a place goes out as a chat group. No alert marks the end of sending, so the request
  // is polled for.
  await expect.poll(() => school.requests.some(asked('/es/api/v1/chats/groups/'))).toBe(true);
});
