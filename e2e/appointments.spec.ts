/*
 * Follows appointments between parents and a teacher: asking for one, proposing other hours,
 * confirming, inviting and cancelling. Most tests start from `openAgenda` and work on the sample
 * school's data, where `answerNext` and `holdNext` make a chosen request fail, lose its answer or
 * wait. They then check both the screen and the requests that the school received, so that nothing
 * is sent twice unasked. Several open a push notice over a page in use, to see that the pages
 * underneath keep their state.
 */
import type { Browser, Locator, Page } from '@playwright/test';

import { asked, button, closeAlert, expect, openPush, sendAnyway, signIn, test } from './app.ts';

const APPOINTMENTS = '/es/api/v1/appointments/';

async function openAgenda(page: Page, username: string) {
  await signIn(page, username);
  await button(page, 'Directorio').click();
  await button(page, 'Mi Agenda').click();
}

/** It is about the appointment "Plan lector". */
const NOTICE = { route: 'directory.detail_appointment', id: '8008', notification_id: 1 };

/**
 * A context of its own has separate storage, so a second person can be signed in beside the first.
 * The `context` fixture closes it after the test.
 */
const otherPage = async (browser: Browser) => (await browser.newContext()).newPage();

/**
 * Opens the field's own dialog and confirms the hour there. Callers find the field by the start of
 * its name and add `.last()` when several hours stand on the page.
 */
async function pickTime(page: Page, field: Locator, time: string) {
  await field.click();
  await page.getByRole('textbox', { name: 'Hora' }).fill(time);
  await button(page, 'Aceptar').click();
}

test('a parent asks a teacher for an appointment, and he takes another hour', async ({
  page,
  browser,
  school,
}) => {
  // The latitude goes out as the number 4.65 and is expected in the school's records as the text
  // '4.65'.
  const place = { geometry: { location: { lat: 4.65, lng: -74.05 } } };
  // Stands in for the map service, so the test needs no network. Requests for details get the
  // coordinates and all others the suggestion. The header is needed because the app runs under
  // another origin and the browser would withhold the answer from it.
  await page.route('https://mapas.example/**', (route) =>
    route.fulfill({
      headers: { 'Access-Control-Allow-Origin': '*' },
      json: route.request().url().includes('/details/')
        ? { result: place }
        : { predictions: [{ place_id: 'p1', description: 'Biblioteca central, Bogotá' }] },
    }),
  );
  await signIn(page, 'mama');
  await button(page, 'Directorio').click();
  await button(page, 'Agendar cita con Andrés Cárdenas Mejía').click();
  await button(page, 'Solicitar Cita').click();
  await closeAlert(page, 'El asunto es requerido.');

  await page.getByLabel('Asunto:').fill('Proyecto de ciencias');
  // 23:59 is the last minute of the day, so no start on that day can lie after the end.
  await pickTime(page, button(page, /^Fin/), '23:59');
  await page.getByLabel('Buscar lugar').fill('biblio');
  await button(page, 'Biblioteca central, Bogotá').click();
  await expect(button(page, 'Quitar lugar')).toBeVisible();
  // Two alternatives are added and the first is taken away, which leaves one. Its start is the
  // last on the page, after that of the appointment itself, hence `.last()` below.
  await button(page, 'Agregar horario').click();
  await button(page, 'Agregar horario').click();
  await button(page, 'Quitar horario 1').click();
  await pickTime(page, button(page, /^Inicio/).last(), '10:15');

  // The school has the appointment already when it refuses the alternatives.
  school.answerNext('POST', `${APPOINTMENTS}new_proposal/`, { status: 500, body: {} });
  await button(page, 'Solicitar Cita').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // The subject has gone because the appointment exists by now; what the next press sends is the
  // alternatives.
  await expect(page.getByLabel('Asunto:')).toBeHidden();
  await button(page, 'Solicitar Cita').click();
  await expect(page.getByRole('heading', { name: 'Resumen de Cita' })).toBeVisible();
  // Pressed twice, yet created once: the second press must not ask for the appointment again.
  expect(school.requests.filter(asked('/create/'))).toHaveLength(1);
  const made = school.school.appointments.at(-1)!;
  expect(made).toMatchObject({ place: 'Biblioteca central, Bogotá', latitude: '4.65' });
  expect(made.slots.map(({ init_time }) => init_time)).toContain('10:15');
  await button(page, 'Volver').last().click();
  await expect(button(page, /^Agendar cita con/).first()).toBeVisible();

  const teacher = await otherPage(browser);
  await openAgenda(teacher, 'profesor');
  // The pattern ties the subject to the status at the end of the name, so the teacher finds it
  // still unconfirmed.
  await button(teacher, /^Proyecto de ciencias.*Por confirmar$/).click();
  await button(teacher, 'Confirmar Cita').click();
  await closeAlert(teacher, 'Debe seleccionar un horario');
  const hours = teacher.getByRole('radio', { name: 'Seleccionar horario' });
  // The last hour is the parent's alternative, 10:15, and not the one first asked for.
  await hours.last().click();
  await button(teacher, 'Agregar horario').click();
  await closeAlert(teacher, 'ya confirmaste uno');
  await button(teacher, 'Confirmar Cita').click();
  await closeAlert(teacher, 'Se ha enviado tu confirmación de cita');
  // The alternative was given a start and no end; the end shown lies an hour after 10:15.
  await expect(teacher.getByText('10:15 am -11:15 am')).toBeVisible();
  // `made` was read before the confirmation, so this counts on the school changing that same
  // object.
  expect(made.slots[0]?.init_time).toBe('10:15');
});

test('an appointment whose answer was lost is not asked for twice unasked', async ({
  page,
  school,
}) => {
  await signIn(page, 'mama');
  await button(page, 'Directorio').click();
  await button(page, 'Agendar cita con Andrés Cárdenas Mejía').click();
  await page.getByLabel('Asunto:').fill('Proyecto de ciencias');
  // The school keeps the appointment but its answer never arrives, so the app cannot tell whether
  // it was saved.
  school.answerNext('POST', `${APPOINTMENTS}create/`, { lost: true });
  await button(page, 'Solicitar Cita').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  // Changing the end shows that the app asks even when the form is no longer the one that was
  // sent.
  await pickTime(page, button(page, /^Fin/), '23:59');
  await button(page, 'Solicitar Cita').click();
  await sendAnyway(page, 'Cancel');
  // A function, because the list of requests grows and has to be filtered afresh for each check.
  const sent = () => school.requests.filter(asked(`${APPOINTMENTS}create/`));
  expect(sent()).toHaveLength(1);
  await button(page, 'Solicitar Cita').click();
  await sendAnyway(page, 'OK');
  await expect(button(page, 'Solicitar Cita')).toBeHidden();
  expect(sent()).toHaveLength(2);
  // The second request carries the end as changed after the loss, so it is made from the current
  // form and not from a kept copy of the first.
  expect(sent()[1]?.body).toContainEqual({ name: 'end_time', value: '23:59' });
});

test('a parent proposes another hour, about which the teacher is asked then', async ({
  page,
  browser,
  school,
}) => {
  const teacher = await otherPage(browser);
  await openAgenda(teacher, 'profesor');
  // The teacher's list has to be loaded before the parent changes anything; otherwise he would not
  // hold the outdated view that the end of the test relies on.
  await expect(button(teacher, /^Avance en matemáticas/)).toBeVisible();
  await openAgenda(page, 'mama');
  await button(page, /^Avance en matemáticas/).click();
  await button(page, 'Agregar horario').click();
  await pickTime(page, button(page, /^Inicio/), '15:00');
  // A plain refusal leaves no doubt that nothing was saved, so the next attempt goes out without a
  // question. The lost answer further down does lead to one.
  school.answerNext('POST', `${APPOINTMENTS}new_proposal/`, { status: 500, body: {} });
  await button(page, 'Nueva propuesta de horario').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await pickTime(page, button(page, /^Inicio/), '14:00');
  school.answerNext('POST', `${APPOINTMENTS}new_proposal/`, { lost: true });
  await button(page, 'Nueva propuesta de horario').click();
  await closeAlert(page, 'Puede que ya se haya guardado');
  // The lost proposal said 14:00 and this one says 15:00. The app still asks, and it is 15:00 that
  // the teacher sees in the end.
  await pickTime(page, button(page, /^Inicio/), '15:00');
  await button(page, 'Nueva propuesta de horario').click();
  await sendAnyway(page, 'Cancel');
  await button(page, 'Nueva propuesta de horario').click();
  await sendAnyway(page, 'OK');
  await closeAlert(page, 'Se ha enviado la nueva propuesta de horario.');
  await expect(page.getByRole('heading', { name: 'Resumen de Cita' })).toBeVisible();
  await button(page, 'Volver').last().click();
  await expect(page.getByRole('heading', { name: 'Mi Agenda' })).toBeVisible();

  // His agenda still shows the appointment as he had proposed it.
  await button(teacher, /^Avance en matemáticas/).click();
  await expect(button(teacher, 'Confirmar Cita')).toBeVisible();
  await expect(teacher.getByText('3:00 pm - 4:00 pm')).toBeVisible();
  // The hour he had proposed must be gone, and not merely stand beside the new one.
  await expect(teacher.getByText('7:00 am - 7:30 am')).toHaveCount(0);
});

test('participants add somebody, talk, and cancel', async ({ page, school }) => {
  await openAgenda(page, 'mama');
  await button(page, /^Entrega de informes/).click();
  await button(page, 'Agregar Participantes').click();
  // Who takes part already cannot be added.
  await expect(page.getByRole('radio', { name: /Andrés/ })).toBeVisible();
  // Means something only after the check above: while the list is still loading, nobody would be
  // found in it either.
  await expect(page.getByRole('radio', { name: /Mariana/ })).toHaveCount(0);
  await page.getByRole('radio', { name: /Andrés/ }).click();
  school.answerNext('POST', `${APPOINTMENTS}add_attendees/`, { status: 500, body: {} });
  await button(page, 'Enviar Invitación').click();
  await closeAlert(page, 'Ha ocurrido un error');
  // Nobody is chosen again, so the choice has to outlast the refusal.
  await button(page, 'Enviar Invitación').click();
  await expect(button(page, 'Enviar Invitación')).toBeHidden();
  await expect(page.getByText('Andrés Cárdenas Mejía').last()).toBeVisible();

  await button(page, 'Estoy listo').click();
  await closeAlert(page, 'Se ha enviado tu notificación');
  await button(page, 'Crear Chat de Cita').click();
  await expect(button(page, 'Adjuntar')).toBeVisible();
  await button(page, 'Volver').last().click();

  await button(page, 'Cancelar').click();
  await closeAlert(page, 'Cancelar Cita');
  // Waiting for another appointment first makes sure that the agenda is loaded; an empty list
  // would pass the next check too soon.
  await expect(button(page, /^Saludo de la mañana/)).toBeVisible();
  await expect(button(page, /^Entrega de informes/)).toHaveCount(0);
  const [, informes] = school.school.appointments;
  // `toEqual` fixes the number and the order of the attendees as well as their statuses.
  expect(informes?.attendees.map(({ status }) => status)).toEqual([3, 6, 2]);
});

test('the agenda shows the day that was pressed last, and a notice its own appointment', async ({
  page,
  school,
}) => {
  await openAgenda(page, 'mama');
  await expect(button(page, /^Avance en matemáticas/)).toBeVisible();
  await button(page, 'Mes siguiente').click();
  const days = page.getByRole('radio');
  // Holds the answer for the tenth day of the next month, so that it can arrive after another day
  // has been chosen.
  const release = school.holdNext('GET', `${APPOINTMENTS}list/`);
  await days.nth(9).click();
  // The old day's appointments have to go at once, even though the new day's are still on their
  // way.
  await expect(button(page, /^Avance en matemáticas/)).toHaveCount(0);
  await button(page, 'Mes anterior').click();
  await page
    .getByRole('radio', { name: /con contenido/ })
    .first()
    .click();
  await expect(button(page, /^Avance en matemáticas/)).toBeVisible();
  // The late answer belongs to a day that is no longer chosen. The press below works only if it
  // has not replaced the list.
  release();
  await button(page, /^Entrega de informes/).click();
  await expect(page.getByText('Mariana Restrepo Ángel').last()).toBeVisible();

  // Another appointment must not be taken for the one that stands there.
  const show = school.holdNext('GET', `${APPOINTMENTS}detail/${NOTICE.id}/`);
  await openPush(page, NOTICE);
  // While the notice's appointment is loading, no buttons may show that would act on the one
  // opened before.
  await expect(button(page, 'Agregar Participantes')).toHaveCount(0);
  show();
  await expect(page.getByText('Plan lector')).toBeVisible();
  await expect(button(page, 'Agregar Participantes')).toBeVisible();
});

test('an agenda keeps its day while another one is looked at above a form', async ({ page }) => {
  await openAgenda(page, 'mama');
  await button(page, 'Mes siguiente').click();
  await page.getByRole('radio').nth(9).click();
  // Two agendas lie on top of each other later on; the filter makes this mean the one in view.
  const today = button(page, /^Avance en matemáticas/).filter({ visible: true });
  await expect(today).toHaveCount(0);
  await button(page, 'Solicitar Nueva Cita').click();
  await page.getByRole('radio').filter({ visible: true }).first().click();
  await button(page, 'Crear Cita').click();
  await expect(page.getByLabel('Asunto:')).toBeVisible();
  // Without an id the notice leads to the agenda itself, which opens a second time above the form
  // and starts on its own day.
  await openPush(page, { route: 'directory.detail_appointment' });
  await expect(today).toBeVisible();

  await button(page, 'Volver').last().click();
  await expect(page.getByLabel('Asunto:')).toBeVisible();
  await button(page, 'Cerrar').last().click();
  await button(page, 'Volver').last().click();
  await expect(page.getByRole('heading', { name: 'Mi Agenda' })).toBeVisible();
  // The lower agenda is still on the day chosen in the next month, where this appointment does not
  // stand.
  await expect(today).toHaveCount(0);
});

test('an appointment that lies on two pages is confirmed once', async ({ page, school }) => {
  await signIn(page, 'mama');
  const hours = page.getByRole('radio', { name: 'Seleccionar horario' }).filter({ visible: true });
  // Waiting for the subject comes first, or the press could hit an hour on the page that is about
  // to be covered.
  const choose = async (id: number, subject: string) => {
    await openPush(page, { route: 'directory.confirm_appointment', id });
    await expect(page.getByText(subject).filter({ visible: true })).toBeVisible();
    await hours.last().click();
  };
  // Appointment 8001 ends up on two pages with 8005 between them, and is confirmed on the upper
  // one.
  await choose(8001, 'Avance en matemáticas');
  await choose(8005, 'Ruta del bus');
  await choose(8001, 'Avance en matemáticas');
  await button(page, 'Confirmar Cita').filter({ visible: true }).click();
  await closeAlert(page, 'Se ha enviado tu confirmación de cita');
  await button(page, 'Volver').filter({ visible: true }).click();
  await expect(page.getByText('Ruta del bus').filter({ visible: true })).toBeVisible();
  await button(page, 'Cerrar').filter({ visible: true }).click();
  // The lowest page shows the summary without having been touched, so it has learnt of the
  // confirmation made above it. One request in all confirms that.
  await expect(page.getByRole('heading', { name: 'Resumen de Cita' })).toBeVisible();
  expect(school.requests.filter(asked('/status_assistance/8001/'))).toHaveLength(1);
});

test('an agenda below a form is whole after a change in the one above', async ({ page }) => {
  await openAgenda(page, 'mama');
  await expect(button(page, /^Avance en matemáticas/)).toBeVisible();
  await button(page, 'Solicitar Nueva Cita').click();
  await page.getByRole('radio').filter({ visible: true }).first().click();
  await button(page, 'Crear Cita').click();
  await expect(page.getByLabel('Asunto:')).toBeVisible();
  await openPush(page, { route: 'directory.detail_appointment' });
  const inView = (name: string | RegExp) => button(page, name).filter({ visible: true });
  await inView(/^Avance en matemáticas/).click();
  await page.getByRole('radio', { name: 'Seleccionar horario' }).first().click();
  await inView('Confirmar Cita').click();
  await closeAlert(page, 'Se ha enviado tu confirmación de cita');
  // Goes back through the whole pile: from the appointment to the upper agenda, to the form, to
  // the choice of a day and to the first agenda.
  await inView('Volver').last().click();
  await inView('Volver').last().click();
  await inView('Cerrar').last().click();
  await inView('Volver').last().click();
  await expect(inView(/^Avance en matemáticas/)).toBeVisible();
  // With neither a progress bar nor "Reintentar" left, the lower agenda has finished loading after
  // the change above it.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(inView('Reintentar')).toHaveCount(0);
});

test('an agenda that was left open turns to the new month', async ({ page }) => {
  // In UTC this moment is already 03:00 on 1 February, so "Enero" also shows that the month is not
  // counted in UTC. The clock stands still while timers run on.
  await page.clock.setFixedTime('2027-01-31T22:00:00-05:00');
  await openAgenda(page, 'mama');
  await expect(page.getByRole('heading', { name: 'Enero', exact: true })).toBeVisible();
  await page.clock.setFixedTime('2027-02-01T08:00:00-05:00');
  // Tells the app that it is in the foreground again, which is when it has to notice the new date.
  await page.evaluate(() => dispatchEvent(new CustomEvent('app-state', { detail: 'active' })));
  await expect(page.getByRole('heading', { name: 'Febrero', exact: true })).toBeVisible();
  await expect(page.getByText('Lunes, 1 de Febrero de 2027')).toBeVisible();
});

test('a notice that is opened meanwhile costs no proposal, and is not closed by the answer', async ({
  page,
  school,
}) => {
  await openAgenda(page, 'mama');
  await button(page, /^Avance en matemáticas/).click();
  await button(page, 'Agregar horario').click();
  await openPush(page, NOTICE);
  await expect(page.getByText('Plan lector')).toBeVisible();
  await button(page, 'Volver').last().click();
  // The added hour is still there, so opening and leaving the notice did not cost the unsent
  // proposal.
  await expect(button(page, 'Quitar horario 1')).toBeVisible();

  const release = school.holdNext('POST', `${APPOINTMENTS}new_proposal/`);
  await button(page, 'Nueva propuesta de horario').click();
  await openPush(page, NOTICE);
  await expect(page.getByText('Plan lector')).toBeVisible();
  // The answer arrives while the notice covers the page that sent the proposal. Whatever closes
  // now must be that page, and not the one on top.
  release();
  await closeAlert(page, 'Se ha enviado la nueva propuesta de horario.');
  await expect(page.getByText('Plan lector')).toBeVisible();
  // One step back leads straight to the agenda, which shows that the proposal's page was taken out
  // from under the notice.
  await button(page, 'Volver').last().click();
  await expect(page.getByRole('heading', { name: 'Mi Agenda' })).toBeVisible();
});
