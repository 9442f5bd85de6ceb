import type { Id } from '@/core/server/http';

/** One field of a category's form. */
interface FieldEntry {
  id: Id;
  order: number;
  /** `fix_id` is one of `FORM_COMPONENTS`; `component` is the field's label. */
  form_component: { fix_id: number; component: string };
}

/** What can be asked for. */
export interface RequestCategory {
  id: Id;
  name: string;
  description?: string | null;
  /** One of `CATEGORY_KINDS`, or any other number for an ordinary category. */
  fix_id: number;
  /** Under which the categories are listed. */
  type?: { id: Id; name: string };
  form_components?: FieldEntry[];
  /** The address of a PDF document. */
  requirements?: string | null;
}

export const CATEGORY_KINDS = {
  FAMILY_DAY: 1,
  HOLIDAYS: 2,
  FIVE_YEARS: 8,
  WORK_CERTIFICATE: 9,
} as const;

/** The fields that a category's form can have, by the number that the server gives them. */
export const FORM_COMPONENTS = {
  REQUEST_DATE: 1,
  HOUR: 2,
  INIT_DATE: 3,
  END_DATE: 4,
  INMEDIATLY_BOSS: 5,
  DESCRIPTION: 6,
  AUX_TYPE: 9,
  LICENCE_TYPE: 10,
  REQUERIMENT_FILE: 11,
  SUPPORT_FILES: 12,
  ENDOWMENT: 13,
  SUPPLIES: 14,
  END_HOUR: 15,
  REASON: 16,
  CHILDREN: 17,
  BIRTH_DATE: 18,
  DATE_FIVE_YEAR: 19,
  TIME_PERMISSION: 20,
  TIME_REPLACEMENT: 21,
  DATE_REPLACEMENT: 22,
  DIAS: 23,
  DATE_MARRIAGE: 24,
  ADD_SON: 25,
  OTHER_DATA: 26,
} as const;

/** The days and the times of day among them, by their names in a request. */
export const DAY_FIELDS = {
  [FORM_COMPONENTS.REQUEST_DATE]: 'date_to_request',
  [FORM_COMPONENTS.INIT_DATE]: 'init_date',
  [FORM_COMPONENTS.END_DATE]: 'end_date',
  [FORM_COMPONENTS.BIRTH_DATE]: 'birth_date',
  [FORM_COMPONENTS.DATE_FIVE_YEAR]: 'date_five_year',
  [FORM_COMPONENTS.DATE_REPLACEMENT]: 'date_replacement',
  [FORM_COMPONENTS.DATE_MARRIAGE]: 'date_marriague',
} as const;

export const TIME_FIELDS = {
  [FORM_COMPONENTS.HOUR]: 'time',
  [FORM_COMPONENTS.END_HOUR]: 'time_end',
  [FORM_COMPONENTS.TIME_PERMISSION]: 'time_permission',
  [FORM_COMPONENTS.TIME_REPLACEMENT]: 'time_replacement',
} as const;

interface Named {
  name?: string;
}

export interface Person {
  first_name?: string;
  last_name?: string;
  bio?: string;
}

export interface Student extends Person {
  id: Id;
  group_info?: Named | null;
}

interface Attachment {
  attached: string;
}

/** What somebody has asked for. The lists leave most of it out. */
export interface HrRequest {
  id: Id;
  category_data?: RequestCategory | null;
  /** Days are "YYYY-MM-DD", times of day "HH:mm". */
  date_to_request?: string | null;
  init_date?: string | null;
  end_date?: string | null;
  birth_date?: string | null;
  date_five_year?: string | null;
  date_marriague?: string | null;
  date_replacement?: string | null;
  time?: string | null;
  time_end?: string | null;
  time_permission?: string | null;
  time_replacement?: string | null;
  /** One of `REQUEST_STATES`, and who set it when. */
  status?: { status: number; changed_by?: Person | null; created_on?: string };
  created_on?: string;
  user?: Person;
  /** The requester gets an id, the reviewer a person. */
  boss?: Id | Person | null;
  description?: string | null;
  another_description?: string | null;
  childrens?: Student[];
  /** Children that the requester has written down. */
  childrens2?: { full_name?: string; date_birth?: string | null }[];
  supplies_number?: { supply_data?: Named; quantity: number }[];
  implements_size?: {
    implement?: { implement_type?: Named; gender?: Named };
    size: string | number;
  }[];
  license_type_data?: { name?: string; day?: number } | null;
  economic_assistance_type_data?: Named | null;
  reason_permission_data?: Named | null;
  /** The requester's files, and those that came with the decision. */
  attached?: Attachment[];
  attached_answer?: Attachment[];
  /** What the reviewer says. */
  text_pending?: string | null;
  date_visit?: string | null;
}

export const WAITING = '#A4B2BE';

/**
 * The states of a request by their number; the reviewer sees what has lapsed in another colour. A
 * draft has only a frame of its own.
 */
export const REQUEST_STATES: Record<
  number,
  { label: string; color?: string; review?: string; frame?: string }
> = {
  1: { label: 'Borrador', frame: WAITING },
  2: { label: 'Pendiente por aprobar', color: WAITING },
  3: { label: 'Aprobado', color: '#29CC81' },
  4: { label: 'No Aprobado', color: '#BF4C4C' },
  5: { label: 'Vencido', color: WAITING, review: '#dea657' },
};

export const APPROVED = 3;
export const REFUSED = 4;
export const LAPSED = 5;
