/** The school's settings; a headquarter brings its own colours. */
const settings = () => ({
  id: 129,
  name: 'Colegio Dorvalequillón',
  avatar: '/media/school/logo.svg',
  icon: '/media/school/icon.svg',
  cover_image: '/media/school/cover.svg',
  header_image: '',
  primary_color: '#ED6E3A',
  secondary_color: '#23527C',
  header_color: '#ED6E3A',
  // The app compares the template as text.
  home_template: '1' as string | number,
  menu_app: '3' as string | number | null,
  home_menu: [] as { menu: { route: string; instance?: number | string | null } }[],
  website: 'https://colegio.example',
  twitter: 'https://microblog.example/dorvalequillon',
  facebook: 'https://comunidad.example/dorvalequillon',
  facebook_ios: 'https://comunidad.example/dorvalequillon',
  pinterest: '',
  instagram: 'https://fotos.example/dorvalequillon',
  youtube: 'https://videos.example/dorvalequillon',
  linkedin: '',
  url_store_app_android: 'https://tienda.example/android/dorvalequillon',
  url_store_app_ios: 'https://tienda.example/ios/dorvalequillon',
  url_store_app_huawei: null as string | null,
  check_user_session: true,
  time_popups: { to_open: 5, to_close: 10 },
  link_tyc: 'https://colegio.example/terminos',
  has_terms_and_conditions: true,
  show_register: false,
  version_app: '1.0.46',
  /** The path under which this server stands in for the school's realtime database. */
  database_url: '/realtime',
  image_video_gallery: '/media/school/video.svg',
  is_vorm_app: false,
  has_zunda_integration: true,
  tenant_teams: 'colegio-dorvalequillon',
  client_id_app_teams: '7d20c4e8-51ab-4f36-9e07-c8b3f6a1d952',
  client_secret_teams: 'secreto',
  token_teams: '',
  refresh_token_teams: '',
  zoom_jwt: '',
});

/**
 * The shape that the terms and the privacy policy share. The answers send it to the app as it
 * stands, so a field added here reaches the app too.
 */
interface LegalText {
  title: string;
  /** An HTML fragment. */
  body: string;
}

/**
 * The body is a template literal, so the line breaks between its sections are part of the text,
 * and indenting those lines would put the spaces into it as well.
 */
const terms = (): LegalText => ({
  title: 'Términos y condiciones de uso',
  body: `<p>Esta aplicación comunica a las familias, los estudiantes y el equipo del Colegio Dorvalequillón.</p>
<h3>Tu cuenta</h3><p>Es personal. Cuida tu contraseña y avisa a la secretaría si crees que otra persona la conoce.</p>
<h3>Lo que publicas</h3><p>Trata a los demás con respeto. El colegio puede retirar publicaciones que vayan contra el manual de convivencia.</p>
<p>Más información en <a href="https://colegio.example/terminos">colegio.example</a>.</p>`,
});

/**
 * The return type admits null although this text is present, because the answer for the privacy
 * policies has a case for a school without one and refuses it with a 404. With the narrower type,
 * a state could not be given null there.
 */
const privacy = (): LegalText | null => ({
  title: 'Política de privacidad',
  body: `<p>El colegio guarda tus datos de contacto para informarte sobre la vida escolar y no los entrega a terceros.</p>
<h3>Tus derechos</h3><p>Puedes conocer, corregir o pedir que se borren tus datos en la secretaría.</p>
<h3>Fotografías</h3><p>Las fotos de actividades se muestran solo a la comunidad del colegio.</p>`,
});

/** The pictures that present the app on its first start. */
const intro = () => [
  { img: '/media/intro/1.svg', background_color: '#ED6E3A' },
  { img: '/media/intro/2.svg', background_color: '#23527C' },
  { img: '/media/intro/3.svg', background_color: '#2A9D8F' },
];

/**
 * Each part comes from a function, so every call builds new objects. That matters because the
 * settings change while the server runs: the Teams return writes both token fields, and with
 * shared constants this would show in the next state that is seeded. The four keys are the names
 * under which the answers read the school, so renaming one means changing both places.
 */
export const seed = () => ({
  settings: settings(),
  terms: terms(),
  privacy: privacy(),
  intro: intro(),
});
