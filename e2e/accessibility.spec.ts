/*
 * Signs in as a sample user, walks through the app to one page after another and has axe judge
 * each of them for accessibility faults. `PAGES` holds the ways: the loop turns every entry into a
 * test that presses all names but the last through `named`, waits for the last one to show and
 * then hands the page to `faultsOf`. That returns a line of text for each grave fault, leaving out
 * prescribed colours, so an empty list is a pass. A separate test follows the keyboard focus into
 * a page and back.
 */
import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import { day } from '../school-server/tools/days.ts';

import { button, expect, hardwareBack, signIn, test } from './app.ts';

/** As the month calendars name it: "enero de 2027". */
const nextMonth = new Date(`${day().slice(0, 7)}-15T12:00`);
// Starting from the 15th matters, since every month has that day: 15 January becomes 15 February,
// whereas 31 January would run over into March. December turns into January of the following year
// by itself.
nextMonth.setMonth(nextMonth.getMonth() + 1);
/**
 * `bookingDay` needs it as part of a day's label, after "Mes siguiente" has been pressed. As it is
 * worked out from `day()`, the way does not have to be changed from month to month.
 */
const nextMonthName = nextMonth.toLocaleDateString('es', { month: 'long', year: 'numeric' });

/** One page of each kind: what is pressed from the home on, and at last what the page shows. */
const PAGES = {
  home: ['Sede: Sede Norte'],
  timeline: ['Cambiar Sede', 'Sede Sur', 'Mi Estado'],
  list: ['Noticias', 'Manual de convivencia actualizado'],
  events: ['Eventos', 'Entrega de boletines'],
  detail: ['Noticias', 'Manual de convivencia actualizado', 'Agregar un Comentario'],
  // The news item can be edited once it has come, with its tags.
  form: [
    'Noticias',
    'Manual de convivencia',
    'Etiquetas',
    'Más opciones',
    'Editar',
    'Imagen de portada',
  ],
  window: ['Noticias', 'Compartir', 'Compartir en APP'],
  folders: ['Circulares', 'Salidas pedagógicas'],
  circular: ['Circulares', 'Autorización para la salida', 'Marcar circular como leído'],
  folderForm: ['Circulares', 'Crear circular', 'Crear Carpeta', 'Título de la carpeta'],
  notes: ['Vida escolar', 'Notas', 'Preguntas para la reunión'],
  notification: ['Avisos', 'Cambio en la ruta 4', 'VER NOTIFICACIÓN'],
  notificationForm: ['Avisos', 'Crear notificación', 'Adjuntar'],
  chats: ['Chats', 'Familias de séptimo A'],
  conversation: ['Chats', 'Familias de séptimo A', 'Adjuntar'],
  receivers: ['Chats', 'Crear chat', 'Crear Chat Grupal', 'Grupos Academicos:'],
  search: ['Chats', 'Buscar', 'Mensajes:'],
  thread: ['Mensajes', 'La factura de enero', 'Enviar'],
  participants: ['Chats', 'Familias de séptimo A', 'séptimo A: información', 'Llamar'],
  guests: ['Eventos', 'Entrega de boletines', 'asistirán', 'Buscar Invitado'],
  scanner: ['Trámites', 'Verificar carné', 'Registra codigos QR Perfil'],
  calendar: ['Cafetería', 'HOY', 'ESTE MES', 'Días del mes'],
  albums: ['Galería', 'Festival de danza'],
  newPhotos: [
    'Vida escolar',
    'Anuario',
    'Promoción',
    'Más opciones',
    'Agregar imagenes',
    'Agregar fotos',
  ],
  album: ['Galería', 'Festival de danza', 'Patio central'],
  photo: ['Galería', 'Festival de danza', 'Ver foto', 'Girar a la derecha'],
  video: ['Noticias', 'El recreo en movimiento', 'Reproducir video', 'Mostrar u ocultar'],
  eventForm: ['Eventos', 'Crear evento', 'Reunión teams', 'Iniciar sesión con'],
  profile: ['Perfil', 'Fecha de Aceptación'],
  profileForm: ['Perfil', 'Editar Perfil', 'Horarios de atención'],
  identityCard: ['Perfil', 'Carné', 'Carné Oficial'],
  event: ['Eventos', 'Entrega de boletines', 'Agregar un Comentario'],
  content: ['Vida escolar', 'Contenidos', 'Lista de útiles', 'Eliminar contenido'],
  contentForm: ['Vida escolar', 'Contenidos', 'Crear contenido', 'Selecciona los contenidos'],
  links: ['Enlaces', 'Biblioteca digital'],
  polls: ['Encuestas', 'Dueño'],
  poll: ['Encuestas', 'Salida pedagógica', 'Pregunta 1'],
  pollForm: ['Encuestas', 'Crear encuesta', 'Agregar Pregunta', 'Agregar respuesta', 'Quitar'],
  celebrations: ['Vida escolar', 'Cumpleaños', 'Hoy es el Aniversario de'],
  celebrationMonths: [
    'Vida escolar',
    'Cumpleaños',
    'Hoy es el Aniv',
    'Aniversarios que ya pasaron',
  ],
  celebration: ['Vida escolar', 'Cumpleaños', 'Camilo Ortiz Vélez', 'Hoy es su cumpleaños'],
  places: ['Vida escolar', 'Ubicación', 'Enviar Mensaje'],
  awards: ['Reconocimientos', 'Buen compañero'],
  grantees: ['Reconocimientos', 'Lectura', 'Otorgar Reconocimiento', 'Grupos Académicos'],
  directory: ['Directorio', 'Filtrar', 'Áreas', 'Ajedrez'],
  person: ['Directorio', 'Andrés Cárdenas Mejía', 'Fecha de Cumpleaños'],
  grantedAward: ['Directorio', 'Andrés Cárdenas', 'Reconocimientos', 'Innovación', 'otorgado'],
  ballot: ['Trámites', 'Votaciones', 'Ir a Votar', 'Mi Usuario', 'SIGUIENTE', 'CONSENTIMIENTO'],
  results: ['Trámites', 'Votaciones', 'Resultados', 'Página siguiente'],
  schoolForm: ['Trámites', 'Formularios', 'Alergias', 'Volver'],
  agenda: ['Directorio', 'Mi Agenda', 'Entrega de informes'],
  appointment: ['Directorio', 'Mi Agenda', 'Entrega de informes', 'Voy retrasado'],
  appointmentForm: ['Directorio', 'Agendar cita con', 'Agregar horario', 'Quitar horario'],
  survey: ['Clima laboral', '¿Cómo estuvo tu semana?', 'Muy mal'],
  surveyResults: ['Clima laboral', 'Resultados: ¿Cómo', 'Semana del'],
  surveyForm: ['Clima laboral', 'Crear encuesta de clima', 'Diario', 'Viernes'],
  roll: ['Vida escolar', 'Asistencia', 'Séptimo A', 'Encuesta de salud'],
  reportForm: ['Reportes diarios', 'Lista de', 'Mostrar grupo', 'Generar Reporte', 'Adjuntar'],
  reportCalendar: ['Reportes diarios', 'Lista de', 'Mostrar grupo', 'Ver Historial', 'sin reporte'],
  report: ['Reportes diarios', 'Lista de', 'Mostrar', 'Ver Historial', 'sin ver', 'Guardar PDF'],
  busRoute: ['Rutas', 'Ruta 4 Norte', 'Asistió'],
  checkList: ['Rutas', 'Lista de chequeo', 'Pregunta 1'],
  exitPermissions: ['Salidas', 'Consultar estado', 'Recibido'],
  healthMenu: ['Trámites', 'Reporte de salud', 'Configurar recordatorio'],
  healthSurvey: [
    'Trámites',
    'Reporte de salud',
    'Encuesta',
    'Siguiente',
    'Si',
    'Mariana Restrepo',
    '¿Dónde trabajas hoy?',
  ],
  healthReport: ['Trámites', 'Reporte de salud', 'Consulta', 'Más Info de Mariana'],
  safetyMenu: ['Seguridad en el trabajo', 'Reportar un riesgo'],
  safetyReport: ['Seguridad en el trabajo', 'Mis reportes', 'Condición Insegura', 'Lugar'],
  complaints: ['Quejas', 'Luz fundida', 'También falla'],
  complaintForm: ['Quejas', 'Crear Queja', 'Ubicación'],
  bills: ['Trámites', 'Pagos', 'Consultar estado', 'Rechazado'],
  bill: ['Trámites', 'Pagos', 'Salida al parque natural', 'Enviar mensaje'],
  billForm: ['Trámites', 'Pagos', '+ CREAR PAGO', 'Agregar PDF'],
  storeEntrance: ['Trámites', 'Tienda', 'CREAR TU CUENTA'],
  store: ['Trámites', 'Tienda', 'CONECTA', 'Lo más destacado'],
  productFilter: ['Trámites', 'Tienda', 'CONECTA', 'Nombre Categoria 1', 'Filtrar', 'sub 2'],
  cart: ['Trámites', 'Tienda', 'CONECTA', 'Carrito: 0', 'Subtotal'],
  resources: ['Reservas', 'Espacios'],
  bookingDay: [
    'Reservas',
    'Cancha de fútbol',
    'QUIERO RESERVAR',
    'Mes siguiente',
    `${nextMonthName}, disponible`,
    '14:00 a 14:50',
  ],
  reservation: ['Reservas', 'Mis Reservas', '03:00 PM', 'Agregar calendario'],
  requestForm: ['Solicitudes y novedades', 'Solicitar', 'Tiempo libre', 'Permiso por', 'SOLICITAR'],
  requestReview: ['Solicitudes y novedades', 'Julián Mora', 'GUARDAR'],
  certificate: ['Certificados laborales', 'GENERAR CERTIFICADO'],
  appointmentAnswer: ['Directorio', 'Mi Agenda', 'Cambio de horario', 'Seleccionar horario'],
  rollCall: [
    'Calificaciones',
    'Asignación Académica',
    'Ciencias Naturales',
    'Inasistencia',
    'SOFÍA: más sobre',
    'Llegada tarde',
  ],
  grades: ['Calificaciones', 'Asignación Académica', 'Laboratorio', 'Evaluaciones', 'Divisiones'],
  childGrades: ['Calificaciones', 'Mis Hijos', 'Sofía Ruiz', 'Matemáticas', 'Evaluación escrita'],
  freeHours: ['Calificaciones', 'Citas', 'Reservar', 'Sofía Ruiz', 'Matemáticas', 'Mes siguiente'],
  invoice: ['Calificaciones', 'Facturas', 'Seleccione', 'Sofía Ruiz', 'LIQUIDADO', 'Ruta escolar'],
};

/** Who opens the pages that the rector has not. */
const USERS: Record<string, string> = {
  rollCall: 'profesor',
  grades: 'profesor',
  childGrades: 'mama',
  freeHours: 'mama',
  invoice: 'mama',
};

/**
 * Tabs, labels over text fields, white letters on a button, good health and waiting requests have
 * prescribed colours.
 */
const PRESCRIBED =
  '[role=tab] *, [aria-label="Abrir menú"] *, [aria-hidden=true], [style*="rgb(130, 202, 141)"], [style*="rgb(164, 178, 190)"]';

/**
 * Written exactly as `getComputedStyle` spells an opaque colour, because it is compared as text;
 * "white" or "#fff" would match nothing.
 */
const WHITE = 'rgb(255, 255, 255)';

/** The closed side menu lies beside the page, with the same names. */
const named = (page: Page, name: string) =>
  page
    .getByLabel(name)
    .or(page.getByText(name))
    .and(page.locator(':not([inert] *)'))
    .filter({ visible: true })
    .first();

/**
 * Lists the faults of the page as it stands now. When an element has vanished before its colour
 * could be looked at, the whole analysis starts again and the faults gathered so far are dropped,
 * since they describe a state that is gone. Nothing here limits the repeats; the test's timeout
 * ends them for a page that does not settle.
 */
async function faultsOf(page: Page): Promise<string[]> {
  // No rule and no region is left out here, so every exemption has to be made in the loop below.
  const { violations } = await new AxeBuilder({ page }).analyze();
  const faults = [];
  for (const { id, impact, nodes } of violations) {
    // axe grades the impact as minor, moderate, serious or critical. The two lower grades are
    // passed over and do not fail a test.
    if (impact !== 'critical' && impact !== 'serious') continue;
    for (const { html, target, failureSummary } of nodes) {
      // The exemption concerns contrast alone: a tab without a name is still reported, even though
      // the letters in it have a prescribed colour.
      if (id === 'color-contrast') {
        // `evaluateAll` runs at once on whatever matches, even on nothing, where `evaluate` would
        // wait for the element. That gives three results: undefined when the element is gone, true
        // when its colour is exempt, and false when the fault counts.
        const isPrescribed = await page
          .locator(String(target[0]))
          .evaluateAll(
            ([it], [fixed, white]) =>
              it && (it.matches(fixed!) || getComputedStyle(it).color === white),
            [PRESCRIBED, WHITE],
          );
        // The page has changed meanwhile, such as a badge that has gone.
        if (isPrescribed === undefined) return faultsOf(page);
        if (isPrescribed) continue;
      }
      // The markup and axe's explanation belong in the text, because the failed comparison prints
      // these strings and they have to be enough to find the element.
      faults.push(`${id}: ${html} ${failureSummary}`);
    }
  }
  return faults;
}

// The tests are made while the file loads, one for each key, so a new entry in `PAGES` is tested
// without further code. The key also picks the user from `USERS`.
for (const [kind, way] of Object.entries(PAGES))
  test(`everyone can use a page of the kind "${kind}"`, async ({ page }) => {
    // A page without an entry in `USERS` is opened as the rector. If her screens do not lead
    // there, a press on the way waits in vain until the test times out.
    await signIn(page, USERS[kind] ?? 'rectora');
    // For `circular` this presses "Circulares" and "Autorización para la salida", and leaves
    // "Marcar circular como leído" for the check below. `home` has a single name, so nothing is
    // pressed. Each press waits for its name to appear, and part of a name is enough to find it.
    for (const name of way.slice(0, -1)) await named(page, name).click();
    // The last name has to be something that appears on the page aimed at and not on the one
    // before; otherwise the analysis could start on the wrong page.
    await expect(named(page, way.at(-1)!)).toBeVisible();
    // A window takes its role a moment after it is drawn.
    await expect(page.locator('[aria-modal="true"]:not([role])')).toHaveCount(0);
    // Comparing with an empty list, and not just its length, makes a failure show every fault at
    // once.
    expect(await faultsOf(page)).toEqual([]);
  });

// Enter and Space do all the pressing here, so the test also fails if a control reacts to the
// pointer alone.
test('a keyboard gets to what a page is about, and back to where it was', async ({ page }) => {
  await signIn(page, 'rectora');
  // A locator is looked up anew at each use, so this one stands for the heading of the list first
  // and for that of the opened item later.
  const heading = page.getByRole('heading', { name: 'Noticias' });
  await button(page, 'Noticias 3 sin ver').press('Enter');
  await expect(heading).toBeFocused();

  const item = page.getByRole('button', { name: /Manual de convivencia actualizado/ });
  await item.press('Enter');
  // Has to come before the next check: the list's heading had the focus already, so without this
  // wait the check could pass before the item has opened.
  await expect(button(page, 'Volver')).toBeVisible();
  await expect(heading).toBeFocused();
  await hardwareBack(page);
  // Focus returns to the very entry that was pressed, not to the top of the list, so a keyboard
  // user can go on from there.
  await expect(item).toBeFocused();

  // Counts on the first bookmark being off in the sample data; if it were on, Space would switch
  // it off and the check would fail.
  const bookmark = page.getByRole('switch', { name: 'Destacar' }).first();
  await bookmark.press('Space');
  await expect(bookmark).toBeChecked();
});
