/*
 * Tests bills from both ends: a mother pays, refuses or loses sight of a payment, and a rector
 * creates, filters and changes bills. Paying goes through a bank page in a frame, and the app asks
 * the school for the result once that page is left. Several tests break this chain at one point
 * and then count requests or records, to show that nothing is paid or created twice unasked.
 * Failures are queued on the school before the click that meets them, and bills are altered in its
 * records to stand for changes made elsewhere.
 */
import type { Page } from '@playwright/test';

import { CANCELLED } from '../school-server/features/payments/seed.ts';
import type { SchoolServer } from '../school-server/records.ts';

import {
  answer,
  button,
  closeAlert,
  enter,
  expect,
  openApp,
  openLastModule,
  openPush,
  signIn,
  signInForm,
  test,
} from './app.ts';
import { keptStore } from './device.ts';

const PAYMENTS = '/es/api/v1/payments/';
const BILLS = `${PAYMENTS}crud/`;
/**
 * Bills that the school has from the start. Both are addressed to the mother, who is the user when
 * signIn gets no name.
 */
const TRIP = 9102;
const POTTERY = 9104;

/**
 * Waits for a first bill, so it cannot be used where the list would be empty.
 */
async function openPayments(page: Page) {
  await openLastModule(page, /^Trámites/);
  await button(page, 'Pagos').click();
  await expect(button(page, /^ID/).first()).toBeVisible();
}

const bill = (page: Page, id: number) => button(page, new RegExp(`^ID ${id}`));

/** Chooses who has to pay a new bill. */
async function billTheMother(page: Page) {
  // The form behind the dialog has a 'SIGUIENTE' of its own, so the button that confirms the
  // receiver is looked up inside the dialog.
  await page.getByText('Agregar destinatario').click();
  await page
    .getByRole('checkbox', { name: /Laura Gómez/ })
    .first()
    .click();
  await page.getByRole('dialog').getByRole('button', { name: 'SIGUIENTE' }).click();
}

/**
 * The frame is looked up anew at each use, so this can be called before the bank page exists and
 * after it has been replaced.
 */
const gateway = (page: Page) => page.frameLocator('iframe[title="Plataforma de pagos"]');

/** Pays at the bank, and stays on its page. */
async function payTrip(page: Page) {
  // Stops while the bank page is still open, when the app has not yet asked for the result. The
  // caller decides how the page is left: by going back, by a notification or with an expired
  // session.
  await bill(page, TRIP).click();
  await button(page, 'Pagar').click();
  await gateway(page).getByRole('button').click();
  await expect(gateway(page).getByText('Recibimos tu pago.')).toBeVisible();
}

test('a mother pays a bill and refuses another one', async ({ page, school }) => {
  await signIn(page);
  await openPayments(page);
  await expect(button(page, '+ CREAR PAGO')).toBeHidden();
  await expect(bill(page, TRIP)).toContainText('$ 85000');
  await bill(page, TRIP).click();
  await expect(button(page, 'Abrir archivo .PDF')).toBeVisible();
  await expect(button(page, 'Volver a enviar')).toBeHidden();

  const paying = `${PAYMENTS}online_pyment/${TRIP}/`;
  const errorMessage = 'El banco no responde';
  // The bank's refusal can come with a success status as well as with an error. In both cases its
  // own words have to reach the user, and no bank page may open.
  for (const status of [200, 400]) {
    school.answerNext('POST', paying, { status, body: { message: { errorMessage } } });
    await button(page, 'Pagar').click();
    await closeAlert(page, errorMessage);
  }
  // Without a message from the bank, the app has to fall back on its general one.
  school.answerNext('POST', paying, { status: 500, body: {} });
  await button(page, 'Pagar').click();
  await closeAlert(page, 'Ha ocurrido un error, vuelve a intentarlo');

  await button(page, 'Pagar').dblclick();
  await gateway(page).getByRole('button').click();
  await expect(gateway(page).getByText('Recibimos tu pago.')).toBeVisible();
  // The device's own way back must bring the result too, and ask for it once.
  await page.evaluate(() => {
    // Both events are fired in one go, so the second comes before any answer to the first. The
    // single result request counted below shows that it was ignored.
    dispatchEvent(new Event('hardware-back'));
    dispatchEvent(new Event('hardware-back'));
  });
  await expect(bill(page, TRIP)).toContainText('Pagado');
  const asked = (path: string) => school.requests.filter((request) => request.path === path);
  expect(asked(`${PAYMENTS}online_pyment_response/${TRIP}/`)).toHaveLength(1);
  // Two refusals by the bank, one failure without a message and one start for the double click
  // make four.
  expect(asked(paying)).toHaveLength(4);
  await bill(page, TRIP).click();
  await expect(button(page, 'Enviar mensaje')).toBeVisible();
  await expect(button(page, 'Pagar')).toBeHidden();

  await openPush(page, { route: 'payments', id: POTTERY });
  // Screens that are covered by another one can hold the same text, so only what is visible
  // counts.
  await expect(page.getByText('Taller de cerámica').filter({ visible: true })).toBeVisible();
  await button(page, 'Rechazar').click();
  // Declining the question must send nothing. The list of PUT requests below would otherwise have
  // two entries.
  await page.getByRole('alertdialog').getByRole('button', { name: 'No' }).click();
  await button(page, 'Rechazar').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Si' }).click();
  await closeAlert(page, 'Recibo modificado exitosamente');
  await expect(bill(page, POTTERY)).toContainText('Rechazado');
  const sent = school.requests.filter(({ method }) => method === 'PUT');
  // The decision travels in the query, with 'True' as text.
  expect(sent.map(({ query }) => query)).toEqual([{ update_state: 'True', to_refuse: 'True' }]);

  // A bill that cannot be found must end in a message and the list, not on an empty page.
  school.answerNext('GET', `${PAYMENTS}detail/1/`, { status: 404, body: {} });
  await openPush(page, { route: 'payments', id: 1 });
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(bill(page, POTTERY)).toBeVisible();
});

test('a notification that closes the payment page brings the result all the same', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openPayments(page);
  await payTrip(page);
  // The bank page is closed here by a notification and not by a way back. The result has to be
  // asked for all the same.
  await openPush(page, { route: 'payments', id: TRIP });
  await expect(page.getByText('Pagado').filter({ visible: true })).toBeVisible();
  await expect(button(page, 'Pagar')).toBeHidden();

  // Where another bill has come into its place, a late answer changes nothing.
  await openPush(page, { route: 'payments', id: POTTERY });
  // Held so that this refusal is still under way when the next notification brings the other bill
  // forward. Its late answer may show its message but must not replace or close what is in view.
  const release = school.holdNext('PUT', `${BILLS}${POTTERY}/`);
  await button(page, 'Rechazar').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Si' }).click();
  await openPush(page, { route: 'payments', id: TRIP });
  const trip = page.getByText('Salida al parque').filter({ visible: true });
  await expect(trip).toBeVisible();
  release();
  await closeAlert(page, 'Recibo modificado exitosamente');
  await expect(trip).toBeVisible();
  await expect(button(page, 'Enviar mensaje')).toBeVisible();
});

test('a bill whose payment has no result yet is not paid again, also after a restart', async ({
  page,
  school,
  context,
}) => {
  await signIn(page);
  await openPayments(page);
  // A tab in the same context shares the stored data, so it has to learn of the open payment
  // without a reload.
  const tab = await context.newPage();
  await openApp(tab);
  await openPayments(tab);
  await page.bringToFront();
  await payTrip(page);
  const result = `${PAYMENTS}online_pyment_response/${TRIP}/`;
  // Three failures cover the return from the bank and the later 'Consultar pago'. After them the
  // school answers as usual, which is how the reload finds the payment.
  school.answerNext('GET', result, { status: 500, body: {}, times: 3 });
  await button(page, 'Volver').last().click();
  await expect(bill(page, TRIP)).toContainText('Aún no sabemos cómo terminó tu pago.');
  await bill(page, TRIP).click();
  await button(page, 'Consultar pago').click();
  // Declining leaves the payment open: no new one is begun, and the bill still does not offer
  // 'Pagar'.
  await answer(page, 'No sabemos cómo terminó tu último pago.', 'Cancel');
  await expect(button(page, 'Pagar')).toBeHidden();
  await expect(bill(tab, TRIP)).toContainText('Aún no sabemos cómo terminó tu pago.');

  await page.reload();
  // The result is found without any press on the bill, so the app has to remember the open payment
  // across a restart and ask again by itself.
  await openPayments(page);
  await expect(bill(page, TRIP)).toContainText('Pagado');
});

test('a payment during which the session has expired is known after the new sign-in', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openPayments(page);
  await payTrip(page);
  // The route refuses every payment request of this page until it is removed, while an answer
  // queued on the school is used up after a set number of requests.
  await page.route(`**${PAYMENTS}**`, (route) => route.fulfill({ status: 401, json: {} }));
  await button(page, 'Volver').last().click();
  await button(page, 'Iniciar sesión').last().click();
  await expect(signInForm(page)).toBeVisible();
  // The token must be gone from the store before the reload. A reload that came too early could
  // find the old session again and skip the sign-in.
  await expect.poll(async () => (await keptStore(page)).user?.token).toBeFalsy();
  await page.unroute(`**${PAYMENTS}**`);
  await page.reload();
  await enter(page);
  await openPayments(page);
  await expect(bill(page, TRIP)).toContainText('Pagado');
  // A second start would mean that the payment had been forgotten with the session.
  const begun = school.requests.filter(({ path }) => path === `${PAYMENTS}online_pyment/${TRIP}/`);
  expect(begun).toHaveLength(1);
});

test('a bill is not locked by a payment whose result never comes', async ({ page, school }) => {
  await signIn(page);
  await openPayments(page);
  await bill(page, TRIP).click();
  // A maintenance page with a success status is no result. A hundred repeats outlast the test, so
  // the app never gets a usable answer.
  const html = { status: 200, body: '<html>Mantenimiento</html>', times: 100 };
  school.answerNext('GET', `${PAYMENTS}online_pyment_response/${TRIP}/`, html);
  await button(page, 'Pagar').click();
  await expect(gateway(page).getByRole('button')).toBeVisible();
  await button(page, 'Volver').last().click();
  await bill(page, TRIP).click();
  await button(page, 'Consultar pago').click();
  // Accepting the warning has to open the bank again, as the bill would otherwise be locked for
  // good.
  await answer(page, 'No sabemos cómo terminó tu último pago.', 'OK');
  await expect(gateway(page).getByRole('button')).toBeVisible();
  await button(page, 'Volver').last().click();
  await bill(page, TRIP).click();
  await button(page, 'Rechazar').click();
  // Refusing stays possible too, but the question has to warn that a payment may still be under
  // way.
  await expect(page.getByRole('alertdialog')).toContainText('No sabemos cómo terminó');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Si' }).click();
  await closeAlert(page, 'Recibo modificado exitosamente');
  await expect(bill(page, TRIP)).toContainText('Rechazado');
});

test('a bill that is paid a little later is not paid again', async ({ page, school }) => {
  await signIn(page);
  await openPayments(page);
  await bill(page, TRIP).click();
  await button(page, 'Pagar').click();
  await expect(gateway(page).getByRole('button')).toBeVisible();
  // Left without pressing the bank's button, so the school can say for certain that no payment has
  // come in.
  await button(page, 'Volver').last().click();
  await bill(page, TRIP).click();
  await button(page, 'Pagar').click();
  await answer(page, 'El colegio no ha recibido el pago que empezaste.', 'Cancel');
  // Marks the bill as paid in the school's records, as if the money came in after the first
  // question. The next press has to notice this before it begins anything.
  school.school.bills.find(({ id }) => id === TRIP)!.isPaid = true;
  await button(page, 'Pagar').click();
  await expect(page.getByText('Pagado').filter({ visible: true })).toBeVisible();
  await expect(button(page, 'Pagar')).toBeHidden();
  const begun = school.requests.filter(({ path }) => path === `${PAYMENTS}online_pyment/${TRIP}/`);
  expect(begun).toHaveLength(1);
});

test('a bill that its author has cancelled meanwhile can no longer be paid', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openPayments(page);
  await bill(page, TRIP).click();
  await expect(button(page, 'Pagar')).toBeVisible();
  // The open bill still offers 'Pagar' although the school's record has changed. The press must
  // bring the new state and not a bank page.
  school.school.bills.find(({ id }) => id === TRIP)!.state = CANCELLED;
  await button(page, 'Pagar').click();
  await closeAlert(page, 'Este recibo ya no se puede pagar');
  await expect(button(page, 'Pagar')).toBeHidden();
  await button(page, 'Volver').last().click();
  await expect(bill(page, TRIP)).toContainText('Cancelado');
});

test('the rector sends a bill, which its receiver finds', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openPayments(page);
  await button(page, '+ CREAR PAGO').click();
  // The lists of receivers move the button below them.
  await expect(page.getByText('Agregar destinatario')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  // Tries to go on and expects one complaint. The calls below mend one thing at a time, so the
  // order is fixed: title, then value, then the form of the value.
  const refused = async (message: string) => {
    await button(page, 'SIGUIENTE').click();
    await closeAlert(page, message);
  };
  await refused('El titulo del recibo es requerido');
  await page.getByLabel('Título del recibo').fill('Feria del libro');
  await refused('El valor del recibo es requerido');
  await page.getByLabel('Valor').fill('1,5');
  await refused('Ingrese un valor válido.');
  // A decimal comma was refused just before. The point is accepted, and the value is sent as
  // '1.5', exactly as typed.
  await page.getByLabel('Valor').fill('1.5');
  await billTheMother(page);
  const [picker] = await Promise.all([
    page.waitForEvent('filechooser'),
    button(page, 'Agregar PDF').click(),
  ]);
  const buffer = Buffer.from('%PDF-1.4');
  await picker.setFiles([{ name: 'cuenta.pdf', mimeType: 'application/pdf', buffer }]);
  await expect(page.getByText('cuenta.pdf')).toBeVisible();
  await button(page, 'SIGUIENTE').click();

  await button(page, /^Hora/).click();
  await page.getByLabel('Hora', { exact: true }).fill('00:05');
  await button(page, 'Aceptar').click();
  // Five past midnight takes two forms: the button shows 12:05 am, while '00:05 am' goes to the
  // school, as checked below.
  await expect(button(page, 'Hora: 12:05 am')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Si' }).click();
  school.answerNext('POST', BILLS, { status: 500, body: {} });
  await button(page, 'CREAR RECIBO').click();
  await closeAlert(page, 'Ha ocurrido un error, vuelve a intentarlo');
  await button(page, 'CREAR RECIBO').dblclick();
  await closeAlert(page, 'Recibo creado exitosamente');
  // Two steps lie between here and the list, the last page of the form and the one before it.
  await button(page, 'Volver').last().click();
  await button(page, 'Volver').last().click();
  await expect(button(page, /^ID.*Feria del libro/)).toBeVisible();

  const sent = school.requests.filter(({ method, path }) => method === 'POST' && path === BILLS);
  // One request is the failure that was queued, and the other is the double click, which may count
  // once.
  expect(sent).toHaveLength(2);
  // The second request is the one that succeeded. Its form is recorded as a list of named parts,
  // which is turned into an object here. Parts that are not named in the comparison, such as the
  // PDF, do not disturb it.
  const parts = sent[1]!.body as { name: string; value?: string }[];
  expect(Object.fromEntries(parts.map(({ name, value }) => [name, value]))).toMatchObject({
    description: '',
    value: '1.5',
    expiration_date: expect.stringMatching(/^\d{4}-\d\d-\d\dT23:59:59$/),
    shipping_hour: '00:05 am',
    receivers: '{"receivers":[103]}',
    globals: '[]',
  });

  // The mother needs a context of her own, since a page in this one would share the rector's
  // session.
  const other = await page.context().browser()!.newContext();
  const mother = await other.newPage();
  await signIn(mother);
  await openPayments(mother);
  await expect(mother.getByText('Feria del libro')).toBeVisible();
});

/** Writes a bill up to its last step. */
async function writeBill(page: Page, title: string) {
  // Starts from the rector's list and ends with 'CREAR RECIBO' in view but not pressed. Value and
  // receiver are fixed, so two calls with the same title write the same bill, which the tests for
  // duplicates build on.
  await button(page, '+ CREAR PAGO').click();
  await expect(page.getByText('Agregar destinatario')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await page.getByLabel('Título del recibo').fill(title);
  await page.getByLabel('Valor').fill('20000');
  await billTheMother(page);
  await button(page, 'SIGUIENTE').click();
}

test('a bill that the school may still be making is asked about in every tab, and not taken for an older one', async ({
  page,
  school,
  context,
}) => {
  // The new bill borrows the title of one that the school already has. That older bill must not be
  // taken as proof that the new one was made.
  const { title } = school.school.bills.find(({ id }) => id === TRIP)!;
  await signIn(page, 'rectora');
  await openPayments(page);
  const tab = await context.newPage();
  await openApp(tab);
  await openPayments(tab);
  // The second tab writes the title in lower case, and still has to recognize the bill that the
  // first tab sends.
  await writeBill(tab, title.toLowerCase());
  await page.bringToFront();
  await page.getByRole('searchbox').fill('nada de nada');
  await expect(page.getByText('No hay contenido disponible')).toBeVisible();
  await writeBill(page, title);
  // A gateway timeout leaves open whether the school has made the bill, so the app may not treat
  // it as a plain failure.
  school.answerNext('POST', BILLS, { status: 504, body: {} });
  await button(page, 'CREAR RECIBO').click();
  await closeAlert(page, 'No ha llegado la respuesta del colegio');
  for (const one of [page, tab]) {
    await one.bringToFront();
    await button(one, 'CREAR RECIBO').click();
    // The question speaks of not knowing. Had the older bill been mistaken for the new one, the
    // app would claim that the school already has it. Declining sends nothing, so one request
    // remains in the end.
    await answer(one, 'No sabemos si este recibo ya se creó.', 'Cancel');
  }
  const sent = school.requests.filter(({ method, path }) => method === 'POST' && path === BILLS);
  expect(sent).toHaveLength(1);
});

test('a new bill whose answer was lost is not sent twice unasked', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openPayments(page);
  await writeBill(page, 'Feria del libro');

  // Counts what the school really holds, which a count of requests would not tell when an answer
  // or a request is lost.
  const bills = () => school.school.bills.filter(({ title }) => title === 'Feria del libro').length;
  const create = () => button(page, 'CREAR RECIBO').click();
  // What is sent again after a success is wanted.
  for (const count of [1, 2]) {
    // The form stays on its last step after a success, so the same bill can be sent again with one
    // press.
    await create();
    await closeAlert(page, 'Recibo creado exitosamente');
    expect(bills()).toBe(count);
  }
  // Only the sending is cut off, before it reaches the school. Other requests pass, so the app can
  // still look up which bills exist.
  await page.route(`**${BILLS}`, (route) =>
    route.request().method() === 'POST' ? route.abort() : route.continue(),
  );
  await create();
  await closeAlert(page, 'No ha llegado la respuesta del colegio');
  await page.unroute(`**${BILLS}`);
  // This time the school does make the bill and just its answer is lost. To the app both cases
  // look alike, so the message is the same, but the count goes from two to three.
  school.answerNext('POST', BILLS, { lost: true });
  await create();
  await answer(page, 'No sabemos si este recibo ya se creó.', 'OK');
  await closeAlert(page, 'No ha llegado la respuesta del colegio');
  expect(bills()).toBe(3);
  await create();
  // The two earlier bills were confirmed and prove nothing. The third is new since the doubt
  // arose, so the app can now name it by its id.
  await answer(page, 'El colegio ya tiene este recibo: ID 9119, para Laura Gómez', 'Cancel');
  // When the list cannot be loaded either, the app is back to not knowing. It has to ask once
  // more, and accepting makes the fourth bill.
  school.answerNext('GET', BILLS, { status: 500, body: {} });
  await create();
  await answer(page, 'No sabemos si este recibo ya se creó.', 'OK');
  await closeAlert(page, 'Recibo creado exitosamente');
  expect(bills()).toBe(4);
});

test('the rector narrows the bills, and changes one of them', async ({ page, school }) => {
  await signIn(page, 'rectora');
  await openPayments(page);
  await button(page, 'Consultar estado').click();
  await page.getByRole('checkbox', { name: 'Pagado' }).click();
  await expect(page.getByText('Salida al parque natural')).toHaveCount(0);
  // A second click takes the tick away again, so the next steps work on the unfiltered list.
  await page.getByRole('checkbox', { name: 'Pagado' }).click();
  await button(page, 'Cargar Más').click();
  await expect(button(page, 'Cargar Más')).toBeHidden();

  // A slow answer to the first letters must not replace what the whole text finds.
  await page.getByRole('searchbox').fill('Carolina & cia');
  // If the '&' cut the search text short, 'Carolina' would be left and would find the three bills
  // expected below.
  await expect(page.getByText('No hay contenido disponible')).toBeVisible();
  await page.getByRole('searchbox').fill('Carolina');
  await expect(button(page, /^ID/)).toHaveCount(3);

  await button(page, /^ID.*Salida/).click();
  await page.getByLabel('Valor').fill('');
  await button(page, 'Volver a enviar').click();
  await closeAlert(page, 'El valor del recibo es requerido');
  await page.getByLabel('Valor').fill('90000');
  // Nor does the bill close when it cannot be loaded again either.
  school.answerNext('PUT', /crud/, { status: 500, body: {} });
  school.answerNext('GET', /detail/, { status: 500, body: {} });
  await button(page, 'Volver a enviar').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // The typed amount is not saved yet and has to survive both failures, so that the next press can
  // send it.
  await expect(page.getByLabel('Valor')).toHaveValue('90000');
  await button(page, 'Volver a enviar').click();
  await closeAlert(page, 'Recibo modificado exitosamente');
  // The list still shows what its filters say.
  await expect(button(page, /^ID.*Salida/)).toContainText('$ 90000');
  await expect(button(page, /^ID/)).toHaveCount(3);

  await page.getByRole('switch', { name: 'MIS RECIBOS' }).click();
  // The search text still narrows the list while the switch is on, so it is cleared before the
  // rector's own bills are counted.
  await page.getByRole('searchbox').fill('');
  await expect(button(page, /^ID/)).toHaveCount(1);
  await button(page, /^ID/).click();
  await expect(page.getByText('Ernesto Rojas Bernal')).toBeVisible();
  // On a bill addressed to her the rector is a payer like others.
  await expect(button(page, 'Pagar')).toBeVisible();
});

/** Opens the notification of a bill whose newest state does not come. */
async function openUnanswered(page: Page, school: SchoolServer, id: number) {
  const detail = `${PAYMENTS}detail/${id}/`;
  school.answerNext('GET', detail, { status: 500, body: {} });
  // Set up before the notification so that the failed answer is not missed. The helper returns
  // once that answer has arrived, perhaps before the app has dealt with it, so callers should
  // follow with checks that wait.
  const failed = page.waitForResponse((one) => one.url().endsWith(detail) && !one.ok());
  await openPush(page, { route: 'payments', id });
  await failed;
}

test('a bill that is being changed stays while a notification shows another one', async ({
  page,
  school,
}) => {
  await signIn(page, 'rectora');
  await openPayments(page);
  await bill(page, TRIP).click();
  // Several open bills can have this field, and the one in view is found anew at each use. So the
  // same locator reads 45000 on one bill and 90000 on the other.
  const value = page.getByLabel('Valor').filter({ visible: true });
  await value.fill('90000');
  await openPush(page, { route: 'payments', id: POTTERY });
  await expect(value).toHaveValue('45000');
  // Its own notification leads back to it.
  await openPush(page, { route: 'payments', id: TRIP });
  await expect(value).toHaveValue('90000');
  // A failed load of the bill that is already in view must not throw away the amount being typed.
  await openUnanswered(page, school, TRIP);
  await expect(value).toHaveValue('90000');
  // One press has to reach the list although three notifications have come in, so the bills may
  // not pile up behind each other.
  await button(page, 'Volver').click();
  await expect(button(page, '+ CREAR PAGO')).toBeVisible();
});

test('a bill that was not in view closes when its newest state does not come', async ({
  page,
  school,
}) => {
  await signIn(page);
  await openPayments(page);
  await bill(page, TRIP).click();
  await expect(button(page, 'Pagar')).toBeVisible();
  await openUnanswered(page, school, TRIP);
  // A bill that is in view stays when its reload fails. The same failure ends differently below,
  // once another screen has come in front.
  await expect(button(page, 'Pagar')).toBeVisible();
  await openPush(page, { route: 'events' });
  await expect(page.getByRole('heading', { name: 'Eventos' })).toBeVisible();
  // Moves the app's clock a minute on while its timers keep running, so that the bill loaded
  // before is no longer fresh.
  await page.clock.setFixedTime(Date.now() + 60_000);
  await openUnanswered(page, school, TRIP);
  await closeAlert(page, 'Ha ocurrido un error');
  // What may be out of date must not be offered for payment, so the bill has to be gone along with
  // its button.
  await expect(button(page, 'Pagar')).toBeHidden();
});
