/*
 * Builds the sample menu that the app's home, tab bar and submenus are made from. A row of `items`
 * gives route, title and icon, plus the details in which it departs from the defaults; `menus`
 * fills in the rest and derives id, order, colour and cover from the row's position. `tiles` does
 * a similar job for the entries inside a submenu. The roles and headquarters set here are what
 * later decides who sees an item.
 */
import type { RoleName } from '../../people/permissions.ts';

type Font = 'IcomoonCustom' | 'FontAwesome' | 'FontAwesome5';

/**
 * An entry inside an item. Just route and title are required: "Redes sociales" has neither icon
 * nor cover, so whoever reads those fields must allow for their absence.
 */
interface SubMenu {
  route: string;
  title: string;
  icon?: string;
  iconColor?: string;
  cover_image?: string;
  url_link?: string;
  open_link_app?: boolean;
  social_networks?: boolean;
  /** The roles that see the entry; everybody when absent. */
  roles?: RoleName[];
}

export interface MenuItem {
  id: number;
  route: string;
  title: string;
  singular_title: string;
  icon: string;
  font: Font;
  /**
   * Changes with the item's position, by way of `colours`, while `icon_color` below is the same
   * for the whole menu.
   */
  iconColor: string;
  icon_color: string;
  order: number;
  /**
   * Null keeps the item out of the tab bar. It comes from `tab` in the details: Home has 1, News
   * 2, Notifications 3 and Profile 4.
   */
  order_in_tabs: number | null;
  /**
   * Items name their cover by id, as in `/media/menus/501.svg`, and tiles by route, as in
   * `/media/menus/Schedule.svg`. The two kinds share one folder without clashing, and the media
   * answers find an entry by comparing this very text.
   */
  cover_image: string;
  /**
   * Tells apart items that share a route: "Cafetería" is instance 1 of Coffeeshops and
   * "Restaurante" is instance 2.
   */
  instance: number | null;
  url_link: string;
  open_link_app: boolean;
  /**
   * Filled for the items with the route SubMenu and empty for the others.
   */
  sub_menus: SubMenu[];
  /** The headquarters that offer the item. */
  headquarters: number[];
  /** The roles that see the item; everybody when absent. */
  roles?: RoleName[];
  /** Shown among the few tiles of the home with menu layout "2". */
  featured: boolean;
  /** The model of its badge. */
  counter?: string;
}

/** Which badge counter belongs to which route. */
const counterOfRoute: Record<string, string> = {
  News: 'news',
  Profile: 'accounts',
  WorkOffers: 'workoffers',
  Messages: 'message',
  Events: 'event',
  Notifications: 'notification',
  StudentPermissionAdminGroups: 'permissions',
  StudentPermissionParent: 'permissions',
  Mailshots: 'mailshots',
  Polls: 'polls',
  Coffeeshops: 'coffeeshops',
  Gallery: 'albums',
  DailyReports: 'daily_reports',
  Chats: 'chats_messages',
  WorkEnvironment: 'work_environment',
  Complaints: 'complaints_status',
  PaymentMethods: 'payments',
  PollsForms: 'pollsforms',
};

/**
 * What a row may override. Route, title and icon are left out because the row states them itself,
 * and the id because it follows from the position.
 */
type Details = Partial<Omit<MenuItem, 'id' | 'route' | 'title' | 'icon'>> & {
  /** Its place in the tab bar. */
  tab?: number;
};

const staff: RoleName[] = ['rector', 'teacher', 'transport'];
/**
 * "Transporte" carries this list and "Rutas" carries `staff`. As the lists have no role in common,
 * a user with a single role sees at most one of the two bus items.
 */
const family: RoleName[] = ['parent', 'student'];

/**
 * Handed out in turn, starting again after the sixth. Items begin with the first colour and tiles
 * with the second, so the first tile of a submenu gets '#23527C'.
 */
const colours = ['#ED6E3A', '#23527C', '#2A9D8F', '#C8553D', '#7A5C9E', '#D9902F'];

/** Entries with the same kind of tile as the home has. */
const tiles = (
  ...entries: [route: string, title: string, icon: string, roles?: RoleName[]][]
): SubMenu[] =>
  entries.map(([route, title, icon, roles], index) => ({
    route,
    title,
    icon,
    iconColor: colours[(index + 1) % colours.length],
    cover_image: `/media/menus/${route}.svg`,
    roles,
  }));

/** Route, title, icon and what else the item has, in the order of the menu. */
const items: [string, string, string, Details?][] = [
  ['Home', 'Inicio', 'home', { tab: 1 }],
  ['News', 'Noticias', 'news', { singular_title: 'Noticia', instance: 1, featured: true, tab: 2 }],
  ['Events', 'Eventos', 'calendar', { singular_title: 'Evento', featured: true }],
  ['Chats', 'Chats', 'chat', { singular_title: 'Chat' }],
  ['Mailshots', 'Circulares', 'circular', { singular_title: 'Circular', instance: 1 }],
  ['Notifications', 'Avisos', 'bell', { singular_title: 'Aviso', tab: 3 }],
  ['Gallery', 'Galería', 'gallery', { singular_title: 'Álbum', featured: true }],
  ['zunda', 'Calificaciones', 'grades', { singular_title: 'Calificación' }],
  ['Transport', 'Transporte', 'bus', { roles: family }],
  ['TransportAdmin', 'Rutas', 'bus', { singular_title: 'Ruta', font: 'FontAwesome', roles: staff }],
  ['Polls', 'Encuestas', 'poll', { singular_title: 'Encuesta' }],
  ['Reservations', 'Reservas', 'reservation', { singular_title: 'Reserva', instance: 1 }],
  ['Directory', 'Directorio', 'directory', { singular_title: 'Persona' }],
  ['Coffeeshops', 'Cafetería', 'coffee-shop', { instance: 1, featured: true }],
  [
    'Coffeeshops',
    'Restaurante',
    'cutlery',
    { instance: 2, font: 'FontAwesome', headquarters: [1] },
  ],
  ['WorkOffers', 'Clasificados', 'store', { singular_title: 'Oferta', instance: 1 }],
  ['Messages', 'Mensajes', 'email', { singular_title: 'Mensaje' }],
  ['Links', 'Enlaces', 'link', { singular_title: 'Enlace' }],
  [
    'external_link',
    'Biblioteca',
    'book',
    { font: 'FontAwesome5', url_link: 'https://biblioteca.example/catalogo', headquarters: [1] },
  ],
  [
    'SubMenu',
    'Vida escolar',
    'star',
    {
      sub_menus: tiles(
        ['Schedule', 'Horario', 'calendar'],
        ['Contents', 'Contenidos', 'book'],
        ['YearBook', 'Anuario', 'gallery'],
        ['Notes', 'Notas', 'notes'],
        ['AttendancesGroups', 'Asistencia', 'clipboard-list', ['rector', 'teacher']],
        ['Favorites', 'Favoritos', 'star'],
        ['Location', 'Ubicación', 'map-marker'],
        ['Anniversary', 'Cumpleaños', 'birthday-cake'],
      ),
    },
  ],
  [
    'SubMenu',
    'Trámites',
    'clipboard-list',
    {
      sub_menus: tiles(
        ['PaymentMethods', 'Pagos', 'money'],
        ['PollsForms', 'Formularios', 'circular'],
        ['Votes', 'Votaciones', 'vote'],
        ['PollsCovid', 'Reporte de salud', 'medkit'],
        ['EventsInvitation', 'Invitaciones', 'email'],
        ['VerifyProfile', 'Verificar carné', 'qrcode'],
        ['LoginStore', 'Tienda', 'store'],
      ),
    },
  ],
  [
    'SubMenu',
    'Redes',
    'share',
    { sub_menus: [{ route: 'SubMenu', title: 'Redes sociales', social_networks: true }] },
  ],
  ['Profile', 'Perfil', 'profile', { tab: 4 }],
  ['Awards', 'Reconocimientos', 'star', { singular_title: 'Reconocimiento' }],
  [
    'WorkEnvironment',
    'Clima laboral',
    'smile-o',
    { singular_title: 'Encuesta de clima', font: 'FontAwesome', roles: staff },
  ],
  ['DailyReports', 'Reportes diarios', 'notes', { singular_title: 'Reporte diario' }],
  [
    'StudentPermissionParent',
    'Permisos de salida',
    'sign-out',
    { font: 'FontAwesome', roles: ['parent'] },
  ],
  [
    'StudentPermissionAdminGroups',
    'Salidas',
    'sign-out',
    { font: 'FontAwesome', roles: ['rector'] },
  ],
  [
    'WorkCertificate',
    'Certificados laborales',
    'certificate',
    { singular_title: 'Certificado laboral', roles: staff },
  ],
  [
    'Permissions',
    'Solicitudes y novedades',
    'calendar',
    { singular_title: 'Solicitud', roles: staff },
  ],
  [
    'Reports_SGSST',
    'Seguridad en el trabajo',
    'medkit',
    { singular_title: 'Reporte de seguridad', font: 'FontAwesome', roles: staff },
  ],
  ['Complaints', 'Quejas', 'complaint', { singular_title: 'Queja' }],
];

/**
 * The details are spread last and so win over the defaults. "Restaurante" at index 14 gets id 515,
 * order 14, cover `/media/menus/515.svg` and the colour at 14 % 6 = 2, '#2A9D8F'; its details then
 * replace instance, font and headquarters. A row inserted in the middle shifts the ids, covers and
 * colours of those after it, so new rows disturb least at the end. `tab` is taken out first
 * because the item calls it `order_in_tabs`.
 */
const menus = () =>
  items.map(([route, title, icon, { tab = null, ...details } = {}], index): MenuItem => {
    // The remainder stays within the list; the empty text is there for the type checker, which
    // sees an index that might miss.
    const colour = colours[index % colours.length] ?? '';
    return {
      id: 501 + index,
      route,
      title,
      singular_title: title,
      icon,
      font: 'IcomoonCustom',
      iconColor: colour,
      icon_color: '#ED6E3A',
      order: index,
      order_in_tabs: tab,
      cover_image: `/media/menus/${501 + index}.svg`,
      instance: null,
      url_link: '',
      open_link_app: false,
      sub_menus: [],
      headquarters: [1, 2, 3],
      featured: false,
      counter: counterOfRoute[route],
      ...details,
    };
  });

/**
 * Each call makes new items, but the arrays given in the details, such as `sub_menus`, are those
 * of the rows themselves. Changing one in place would show in later seeds too.
 */
export const seed = () => ({ menus: menus() });
