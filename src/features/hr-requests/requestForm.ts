import { dayjs, today } from '@/core/dates';
import type { FormParts, Id } from '@/core/server/http';
import { when } from '@/core/server/request';
import { NO_FILES, slotParts } from '@/ui/publishing/AttachmentSlots';
import type { Requirement } from '@/ui/publishing/isComplete';

import type { ClothingItem, DocumentedChoice, Licence } from './requests';
import { FORM_COMPONENTS as F } from './types';

/** A child that the user writes down. The server tells a date never asked for from an empty one. */
export interface WrittenChild {
  full_name: string;
  date_birth: string | null;
}

/** What the user has entered; days are "YYYY-MM-DD", times "HH:mm", empty while there is none. */
export const emptyForm = {
  date_to_request: '',
  birth_date: '',
  date_five_year: '',
  date_marriague: '',
  date_replacement: '',
  init_date: '',
  end_date: '',
  time: '',
  time_end: '',
  time_permission: '',
  time_replacement: '',
  boss: undefined as Id | undefined,
  reason: undefined as Id | undefined,
  licence: undefined as Licence | undefined,
  assistance: undefined as DocumentedChoice | undefined,
  gender: undefined as Id | undefined,
  /** The work clothing for the chosen gender, once it is known, and the size of each item. */
  clothing: undefined as ClothingItem[] | undefined,
  sizes: {} as Record<Id, Id>,
  /** The chosen ones, in the order of their lists. */
  supplies: [] as Id[],
  quantities: {} as Record<Id, number>,
  childrens: [] as Id[],
  written: [{ full_name: '', date_birth: null }] as WrittenChild[],
  files: NO_FILES,
  description: '',
  another_description: '',
};

export type RequestForm = typeof emptyForm;

/** The fields that a category's form has. */
export type Has = (component: number) => boolean;

const quantityOf = ({ quantities }: RequestForm, supply: Id) => quantities[supply] ?? 0;

/** What the form still needs, in the order in which the user is told. */
export function requirementsOf(form: RequestForm, has: Has): Requirement[] {
  const { date_to_request, date_replacement, init_date, end_date, clothing, sizes } = form;
  const needs = (component: number, holds: unknown, message: string): Requirement => [
    !has(component) || holds,
    message,
  ];
  const needsDay = (component: number, day: string): Requirement[] => [
    needs(component, day, 'Debes escoger una fecha de solicitud'),
    needs(
      component,
      day >= today(),
      'Debes escoger una fecha de solicitud mayor o igual a la actual',
    ),
  ];
  const lasts = has(F.END_DATE) || has(F.LICENCE_TYPE);
  return [
    needs(F.INMEDIATLY_BOSS, form.boss !== undefined, 'El jefe es obligatorio'),
    ...needsDay(F.REQUEST_DATE, date_to_request),
    ...needsDay(F.BIRTH_DATE, form.birth_date),
    ...needsDay(F.DATE_FIVE_YEAR, form.date_five_year),
    needs(F.DATE_MARRIAGE, form.date_marriague, 'Debes escoger una fecha de solicitud'),
    needs(F.DATE_REPLACEMENT, date_replacement, 'Debes escoger una fecha de reposición'),
    needs(
      F.DATE_REPLACEMENT,
      date_replacement >= date_to_request,
      'Debes escoger una fecha de reposición mayor a la solicitada',
    ),
    needs(F.INIT_DATE, init_date, 'Debes escoger una fecha de inicio'),
    needs(F.TIME_PERMISSION, form.time_permission, 'Debes escoger una hora de permiso'),
    needs(F.TIME_REPLACEMENT, form.time_replacement, 'Debes escoger una hora de reposición'),
    [!lasts || end_date, 'Debes escoger una fecha de fin'],
    [!lasts || end_date >= init_date, 'Debes escoger una fecha de fin mayor o igual a la inicial'],
    needs(
      F.SUPPLIES,
      form.supplies.every((supply) => quantityOf(form, supply) > 0),
      'Los elementos seleccionados no pueden ser 0',
    ),
    needs(F.SUPPLIES, form.supplies.length > 0, 'Debes seleccionar al menos un insumo'),
    needs(F.AUX_TYPE, form.assistance, 'Debes seleccionar el tipo de auxilio'),
    needs(F.LICENCE_TYPE, form.licence, 'Debes seleccionar el tipo de licencia'),
    needs(F.HOUR, form.time, 'Debes escoger una hora inicial'),
    needs(F.END_HOUR, form.time_end, 'Debes escoger una hora fin'),
    needs(F.REASON, form.reason !== undefined, 'El motivo del permiso es obligatorio'),
    needs(F.ENDOWMENT, form.gender !== undefined, 'Debes seleccionar tu género'),
    needs(
      F.ENDOWMENT,
      clothing?.every(({ id }) => sizes[id] !== undefined),
      'Debes seleccionar al menos una talla',
    ),
    needs(F.CHILDREN, form.childrens.length > 0, 'Debes escoger mínimo un estudiante.'),
    needs(F.ADD_SON, form.written.length > 0, 'Debes ingresr los datos por lo menos de un hijo '),
  ];
}

/** The request as the server takes it, with only what the category asks for. */
export const requestParts = (category: Id, form: RequestForm, has: Has): FormParts => [
  ['category', category],
  ...when(has(F.REQUEST_DATE), ['date_to_request', form.date_to_request]),
  ...when(has(F.BIRTH_DATE), ['birth_date', form.birth_date]),
  ...when(has(F.DATE_FIVE_YEAR), ['date_five_year', form.date_five_year]),
  ...when(has(F.DATE_MARRIAGE), ['date_marriague', form.date_marriague]),
  ...when(has(F.DATE_REPLACEMENT), ['date_replacement', form.date_replacement]),
  ...when(has(F.INIT_DATE), ['init_date', form.init_date]),
  ...when(has(F.TIME_PERMISSION), ['time_permission', form.time_permission]),
  ...when(has(F.TIME_REPLACEMENT), ['time_replacement', form.time_replacement]),
  ...when(has(F.END_DATE) || has(F.LICENCE_TYPE), ['end_date', form.end_date]),
  ...when(
    has(F.SUPPLIES),
    ...form.supplies.flatMap((supply): FormParts => [
      ['supplies_number', supply],
      [`supplies_number_quantity[${supply}]`, quantityOf(form, supply)],
    ]),
  ),
  ...when(has(F.AUX_TYPE), ['economic_assistance_type', form.assistance?.id]),
  ...when(has(F.LICENCE_TYPE), ['license_type', form.licence?.id]),
  ...when(has(F.HOUR), ['time', form.time]),
  ...when(has(F.END_HOUR), ['time_end', form.time_end]),
  ...when(has(F.SUPPORT_FILES), ...slotParts('attacheds', form.files)),
  ...when(has(F.INMEDIATLY_BOSS), ['boss', form.boss]),
  ...when(form.another_description, ['another_description', form.another_description]),
  ...when(has(F.REASON), ['reason_permission_type', form.reason]),
  ...when(has(F.DESCRIPTION) && form.description, ['description', form.description]),
  ...when(
    has(F.ENDOWMENT),
    ...(form.clothing ?? []).map(({ id }) => ['sizes', form.sizes[id]] as const),
  ),
  ...when(has(F.CHILDREN), ['childrens_id', JSON.stringify(form.childrens.map((id) => ({ id })))]),
  ...when(has(F.ADD_SON), ['childrens_id2', JSON.stringify(form.written)]),
];

/** How many days a request lasts, its first and its last day among them. */
export const daysOf = (init_date?: string | null, end_date?: string | null) =>
  init_date && end_date ? dayjs(end_date).diff(dayjs(init_date), 'day') + 1 : NaN;

const dayAfter = (day: string, days: number) => dayjs(day).add(days, 'day').format('YYYY-MM-DD');

/**
 * The last day of a request that begins on another day now. A licence says how long it lasts, and
 * nothing lasts longer than `most` days.
 */
export function lastDayFrom(init_date: string, end_date: string, most: number, licence?: Licence) {
  const wanted = licence?.day ? dayAfter(init_date, licence.day - 1) : end_date;
  const fits = wanted ? !(daysOf(init_date, wanted) > most) : most === Infinity;
  return fits ? wanted : dayAfter(init_date, most - 1);
}
