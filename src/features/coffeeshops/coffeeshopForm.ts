import { dayjs, isToCome, today } from '@/core/dates';
import { mediaOf } from '@/core/server/addresses';
import type { Requirement } from '@/ui/publishing/isComplete';

import type { CoffeeshopContent } from './requests';
import type { OpenCoffeeshop } from './slice';

/** What the author has entered so far; the publish step adds when the menu appears. */
export type CoffeeshopEntries = Omit<CoffeeshopContent, 'published' | 'publication_date'>;

/** A new menu begins on the day on which it is written. */
export const newEntries = (): CoffeeshopEntries => ({
  date: today(),
  date_end: '',
  title: '',
  description: '',
  body: '',
  image: null,
  image_add: false,
  document: null,
  document_add: false,
  snack: '',
  lunch: '',
});

export const entriesOf = (menu: OpenCoffeeshop): CoffeeshopEntries => ({
  ...newEntries(),
  date: menu.date ?? '',
  date_end: menu.date_end ?? '',
  title: menu.title ?? '',
  description: menu.description ?? '',
  body: menu.body ?? '',
  image: mediaOf(menu.image),
});

/** When an edited menu appears: one that is still to come keeps its moment. */
export function momentOf({ publication_date }: OpenCoffeeshop) {
  const moment = isToCome(publication_date) ? dayjs(publication_date) : dayjs();
  return moment.format('YYYY-MM-DD HH:mm');
}

const textsOf = ({ title, description }: CoffeeshopEntries): Requirement[] => [
  [title, 'Título es requerido'],
  [description, 'Descripcion es requerida'],
];
const bodyOf = ({ body }: CoffeeshopEntries): Requirement => [
  body,
  'Descripción del menú es requerido',
];

export const newRequirements = (entries: CoffeeshopEntries): Requirement[] => [
  [entries.date_end, 'Fecha final es requerido'],
  [entries.date_end > entries.date, 'Fecha final debe ser futura'],
  ...textsOf(entries),
  [entries.image, 'Image de portada es requerido'],
  bodyOf(entries),
];

export const editedRequirements = (entries: CoffeeshopEntries): Requirement[] => [
  [entries.date, 'Fecha inicial es requerido'],
  [entries.date_end, 'Fecha final es requerido'],
  ...textsOf(entries),
  bodyOf(entries),
];
