import { Platform } from 'react-native';

import { AppConstants } from '@/core/constants';
import { ServiceSettings } from '@/core/server/config';

import type { LocationRecord } from './requests';

const ZOOM = 13;
const SIZE = '640x400';

/** Where a place opens outside the app. */
export function mapOf({ address = '', url_open_ios }: LocationRecord) {
  if (Platform.OS === 'ios' && url_open_ios) return url_open_ios;
  return `${ServiceSettings.mapSearch}?api=1&query=${encodeURIComponent(address)}`;
}

/** The address of a place for people outside the app. */
export const sharedMapOf = ({ address = '' }: LocationRecord) =>
  ServiceSettings.mapPage + encodeURIComponent(address);

/** A picture of the streets around a place; none for a place without its degrees. */
export function mapPictureOf({ latitude, longitude }: LocationRecord) {
  if (!Number(latitude) || !Number(longitude)) return undefined;
  const place = `${latitude},${longitude}`;
  const key = AppConstants.GOOGLE_MAPS_STATIC_API_KEY;
  return `${ServiceSettings.mapPicture}?key=${key}&center=${place}&size=${SIZE}&zoom=${ZOOM}&markers=${place}`;
}
