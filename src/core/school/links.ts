/*
 * Turns the addresses in the school's settings into links ready to draw. Both builders write their
 * candidates as short tuples and pass them through one helper, which drops an entry without an
 * address, so a setting that is null, missing or empty yields no link.
 */
import { Platform } from 'react-native';

import { deviceBrand } from '@/platform/device';

import { RouteNames } from '../navigation/routeNames';

import type { MenuItem, SchoolSettings } from './types';

export interface OutsideLink {
  label: string;
  address: string;
  glyph: string;
  font: 'FontAwesome' | 'FontAwesome5';
}

interface Device {
  os: string;
  brand?: string | null;
}

type Entry = [label: string, address: string | null | undefined, glyph: string];

/**
 * Gives a list of one or none rather than a link or null, so that `flatMap` converts and filters
 * in one step.
 */
const present =
  (font: OutsideLink['font']) =>
  ([label, address, glyph]: Entry): OutsideLink[] =>
    address ? [{ label, address, glyph, font }] : [];

export const thisDevice = (): Device => ({ os: Platform.OS, brand: deviceBrand() });

/** Whether the school gathers its links in a sub-menu; the menu then does not show them again. */
export const hasSubMenu = (menu: MenuItem[]) =>
  menu.some(({ route, sub_menus }) => route === RouteNames.SUB_MENU && sub_menus?.length);

/** The school's page and social networks. */
export function socialLinks(school: SchoolSettings, os?: string): OutsideLink[] {
  const entries: Entry[] = [
    ['Sitio web', school.website, 'chrome'],
    ['Facebook', os === 'ios' ? school.facebook_ios : school.facebook, 'facebook'],
    ['Instagram', school.instagram, 'instagram'],
    ['Youtube', school.youtube, 'youtube'],
    ['Twitter', school.twitter, 'twitter'],
    ['Linkedin', school.linkedin, 'linkedin'],
    ['Pinterest', school.pinterest, 'pinterest'],
  ];
  return entries.flatMap(present('FontAwesome'));
}

/** The app's page in the store that the device uses. */
export function storeLinks(school: SchoolSettings, { os, brand }: Device): OutsideLink[] {
  const entries: Record<string, Entry> = {
    ios: ['App Store', school.url_store_app_ios, 'app-store-ios'],
    huawei: ['AppGallery', school.url_store_app_huawei, 'android'],
    android: ['Google Play', school.url_store_app_android, 'google-play'],
  };
  // The brand counts only on Android and only in this exact spelling. A Huawei device whose school
  // has no AppGallery address gets an empty list, not the Google Play link; so does an `os` that
  // is no key here, such as "web".
  const entry = entries[os === 'android' && brand === 'huawei' ? 'huawei' : os];
  return entry ? present('FontAwesome5')(entry) : [];
}
