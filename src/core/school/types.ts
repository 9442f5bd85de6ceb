import type { Id } from '../server/http';
import type { ModuleInstance } from '../session/types';

/** An entry of a menu: the side menu, the tab bar, the home grid or a sub-menu. */
export interface MenuItem {
  id: Id;
  /** A route name, or "external_link". */
  route: string;
  title?: string;
  singular_title?: string;
  icon?: string;
  font?: string;
  iconColor?: string;
  icon_color?: string;
  order?: number;
  order_in_tabs?: number;
  cover_image?: string | null;
  instance?: ModuleInstance;
  url_link?: string;
  open_link_app?: boolean;
  sub_menus?: MenuItem[];
  /** Marks the entry of a sub-menu that stands for the school's social networks. */
  social_networks?: boolean;
}

/** What the school calls a module. */
export interface ModuleDisplayName {
  key: string;
  name_plural: string;
  name_singular: string;
  /** The article before the singular name, such as "La". */
  complement_title?: string;
}

export interface SchoolSettings {
  id: Id | null;
  name?: string;
  avatar?: string | null;
  icon: string | null;
  cover_image: string | null;
  header_image: string | null;
  primary_color: string;
  secondary_color: string;
  header_color: string;
  home_template: string | number;
  menu_app: string | number | null;
  website: string | null;
  twitter: string | null;
  facebook: string | null;
  facebook_ios: string | null;
  pinterest: string | null;
  instagram: string | null;
  youtube: string | null;
  linkedin: string | null;
  url_store_app_android?: string | null;
  url_store_app_ios?: string | null;
  url_store_app_huawei: string | null;
  check_user_session?: boolean;
  time_popups?: { to_open: number; to_close: number };
  link_tyc: string | null;
  has_terms_and_conditions?: boolean;
  show_register?: boolean;
  version_app?: string;
  home_menu?: { menu?: MenuItem }[];
  database_url: string | null;
  image_video_gallery?: string | null;
  is_vorm_app?: boolean;
  has_zunda_integration?: boolean;
  tenant_teams?: string;
  client_id_app_teams?: string;
  url_response_teams?: string;
  client_secret_teams?: string;
  token_teams?: string;
  refresh_token_teams?: string;
  zoom_jwt?: string;
}
